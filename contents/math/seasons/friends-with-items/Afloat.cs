namespace Tovana.Contents.Math.Seasons;

/// <summary>Bobs on the water, or in it up to the belly.</summary>
public sealed class Afloat : Motion
{
    /// <summary>How far a figure sinks, in its own units.</summary>
    public const float Depth = 60;

    private const float Wave = 5, Lean = 2;

    public bool isSunk;

    protected override Pose At(float time) => Pose.None with
    {
        Move = new(0, (Wave * MathF.Sin(time * 2)) - (isSunk ? Depth * Node.Get<SkeletonRenderer>()!.Size : 0)),
        Turn = Lean * MathF.Sin(time * 1.3f),
    };
}
