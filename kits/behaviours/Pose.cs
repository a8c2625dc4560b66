namespace Tovana.Modules.Pabbo;

/// <summary>How a thing is drawn, seen from how it stands.</summary>
/// <param name="Move">How far beside its place.</param>
/// <param name="Turn">How far it leans, in degrees.</param>
/// <param name="Size">How many times as wide and as high.</param>
public readonly record struct Pose(Vector2 Move, float Turn, Vector2 Size)
{
    /// <summary>Just as it stands.</summary>
    public static Pose None { get; } = new(default, 0, Vector2.One);
}
