namespace Tovana.Modules.Common.Ruskel.BaseFramework;

/// <summary>An animation of a figure.</summary>
public readonly record struct SpineAnimationInfo(ISkeletonView target, string animationName, bool loop = false);
