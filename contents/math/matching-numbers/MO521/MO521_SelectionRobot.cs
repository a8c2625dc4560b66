namespace Tovana.Contents.Math.MO521.Scripts;

/// <summary>A robot without a head, held by its feet.</summary>
public sealed class MO521_SelectionRobot : Component
{
    /// <summary>Where the middle of a head comes to lie.</summary>
    public static readonly Vector2 Neck = new(0, 432);

    public int number;
    public Node plate = null!;
}
