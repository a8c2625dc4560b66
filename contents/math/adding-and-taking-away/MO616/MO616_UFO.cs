namespace Tovana.Contents.Math.MO616;

/// <summary>A flying saucer with a sum, which looks for the star with the answer.</summary>
public sealed class MO616_UFO : Component
{
    public LoosePiece piece = null!;
    public SkeletonRenderer figure = null!;
    public Formula formula = null!;

    /// <summary>Who gets out.</summary>
    public SkeletonRenderer alien = null!;

    public int number;
}
