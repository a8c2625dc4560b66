namespace Tovana.Engine;

/// <summary>What a figure plays: numbered tracks, each with an animation and those that wait behind it.</summary>
public sealed class AnimationState(Skeleton skeleton)
{
    public Skeleton Skeleton { get; } = skeleton;
}
