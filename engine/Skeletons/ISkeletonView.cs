namespace Tovana.Engine;

/// <summary>A figure on show, in the world or on a canvas.</summary>
public interface ISkeletonView : IColored
{
    Node Node { get; }
    Skeleton Skeleton { get; }
    AnimationState State { get; }

    /// <summary>How fast this figure moves, apart from the game's own time scale.</summary>
    float TimeScale { get; set; }

    /// <summary>A node that is always where the bone is: to hold something, or to aim at. Moving, turning or scaling it moves the bone.</summary>
    Node Bone(string name);

    /// <summary>Whether something hangs on the node of this bone.</summary>
    bool Carries(string bone);
}
