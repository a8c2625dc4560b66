namespace Tovana.Stock;

/// <summary>
/// What a machine works with. It moves on a joint of its own, seen from the joint of what carries it, and has a slot of its own, so that a scene can take it off.
/// </summary>
internal sealed record Tool(string Name, float X, float Y, Func<Color, Attachment[]> Looks)
{
    /// <summary>The bone that carries it.</summary>
    public string On { get; init; } = "frame";

    /// <summary>Whether it is away until a scene puts on one of its looks: <c>drone.Skeleton.SetAttachment("tool", "hook")</c>.</summary>
    public bool IsAway { get; init; }
}
