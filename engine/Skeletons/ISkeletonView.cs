namespace Tovana.Engine;

/// <summary>A figure on show, in the world or on a canvas.</summary>
public interface ISkeletonView : IColored
{
    Node Node { get; }
    Skeleton Skeleton { get; }
    AnimationState State { get; }

    /// <summary>How fast this figure moves, apart from the game's own time scale.</summary>
    float TimeScale { get; set; }
}
