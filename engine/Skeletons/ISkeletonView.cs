namespace Tovana.Engine;

/// <summary>A skeleton on show, in the world or on a canvas.</summary>
public interface ISkeletonView
{
    Node Node { get; }
    Skeleton Skeleton { get; }
    AnimationState State { get; }

    /// <summary>How fast this skeleton moves, apart from the game's own time scale.</summary>
    float TimeScale { get; set; }
}
