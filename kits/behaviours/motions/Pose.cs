namespace Tovana.Modules.Pabbo;

/// <summary>How a thing is drawn, seen from how it stands.</summary>
/// <param name="Move">How far beside its place.</param>
/// <param name="Turn">How far it leans, in degrees.</param>
/// <param name="Size">How many times as wide and as high.</param>
/// <param name="Alpha">How much of it is seen.</param>
public readonly record struct Pose(Vector2 Move, float Turn, Vector2 Size, float Alpha)
{
    /// <summary>Just as it stands.</summary>
    public static Pose None { get; } = new(default, 0, Vector2.One, 1);

    /// <summary>Both at once.</summary>
    public static Pose operator +(Pose one, Pose other) => new(one.Move + other.Move, one.Turn + other.Turn, one.Size * other.Size, one.Alpha * other.Alpha);
}
