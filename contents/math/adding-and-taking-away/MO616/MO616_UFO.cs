using Tovana.Contents.Math.SumsToCarry;

namespace Tovana.Contents.Math.MO616;

/// <summary>A flying saucer that looks for its star.</summary>
public sealed class MO616_UFO : CarriedSum
{
    /// <summary>Who gets out.</summary>
    public SkeletonRenderer alien = null!;
}
