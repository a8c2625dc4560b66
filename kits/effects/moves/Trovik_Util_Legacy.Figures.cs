namespace Tovana.Modules.Common.Trovik;

/// <content>What the figure on a node, or below it, plays.</content>
public static partial class Trovik_Util_Legacy
{
    /// <param name="onComplete">Called once, after so many passes of the animation.</param>
    public static void SetAnimation(Node component, string aniName, bool loop = false, Action? onComplete = null, int completeAtLoopCount = 1, int trackIndex = 0)
    {
        if (component.Find<ISkeletonView>() is not { } figure)
            return;
        var entry = figure.State.Set(trackIndex, aniName, loop);
        if (!loop && completeAtLoopCount > 1)
        {
            // It has one pass only, and rests for as long as the others would take.
            DelayCallUtils.DelayCallCoroutine(component.Find<ISkeletonView>() as Component, entry.Duration * completeAtLoopCount, onComplete);
            return;
        }
        var passes = 0;
        entry.Complete += _ =>
        {
            if (++passes == completeAtLoopCount)
                onComplete?.Invoke();
        };
    }

    public static void ResetAnimation(Node component, int track = 0) => component.Find<ISkeletonView>()?.State.Clear(track);

    /// <summary>In seconds; 0 for an animation that isn't there.</summary>
    public static float GetSpineDuration(Node component, string aniName) =>
        component.Find<ISkeletonView>()?.Skeleton.Data.FindNearestAnimation(aniName)?.Length ?? 0;
}
