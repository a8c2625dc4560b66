namespace Tovana.Contents.Exp;

/// <summary>A piece of a <see cref="CatchingTool"/> that turns on a joint.</summary>
/// <param name="Look">Drawn as it is when it lies straight ahead.</param>
/// <param name="Middle">Of the picture, seen from the joint.</param>
/// <param name="Closed">How far it is turned when the tool is closed.</param>
/// <param name="Open">The same when it is open.</param>
internal sealed record ToolPiece(Picture Look, Vector2 Middle, float Closed = 0, float Open = 0)
{
    /// <summary>Where it turns.</summary>
    public Vector2 Joint { get; init; }

    /// <summary>How much longer and wider it gets as it opens.</summary>
    public float Reach { get; init; } = 1;
    public float Spread { get; init; } = 1;
}
