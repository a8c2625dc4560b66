namespace Tovana.Common.Extensions;

/// <summary>Shorter ways to what the animations of a figure offer.</summary>
public static class SpineExtension
{
    public static bool ExTryGetCurrentTrackEntry(this AnimationState state, out TrackEntry? entry, int trackIndex = 0) =>
        (entry = state.Current(trackIndex)) is not null;

    /// <summary>Whether the animation plays now: a loop for ever, another until its end.</summary>
    public static bool ExIsPlayingAnimation(this AnimationState state, string animationName, int trackIndex = 0) =>
        state.Current(trackIndex) is { } entry && entry.Is(animationName) && (entry.Loop || !entry.IsComplete);

    /// <summary>Plays an animation, but lets it go on when it plays already.</summary>
    public static TrackEntry ExSetUninterruptedAnimation(this AnimationState state, int trackIndex, string animationName, bool loop)
    {
        if (state.Current(trackIndex) is not { IsComplete: false } current || !current.Is(animationName))
            return state.Set(trackIndex, animationName, loop);
        current.Loop = loop;
        return current;
    }

    public static float ExGetTrackTimeRatio(this TrackEntry entry) => entry.TrackTime / entry.Duration;

    public static TrackEntry ExSetTrackTimeAsRatio(this TrackEntry entry, float ratio) =>
        entry.ExSetTrackTimeAsSeconds(Math.Clamp(ratio, 0, 1) * entry.Duration);

    public static TrackEntry ExSetTrackTimeAsSeconds(this TrackEntry entry, float seconds)
    {
        entry.TrackTime = Math.Clamp(seconds, 0, entry.Duration);
        return entry;
    }

    public static Tween ExFadeSkeleton(this Skeleton skeleton, float endAlpha, float duration) => skeleton.FadeTo(endAlpha, duration);

    public static Tween ExFadeSlot(this Slot slot, float endAlpha, float duration) => slot.FadeTo(endAlpha, duration);

    /// <summary>Ends all tweens of a figure and tells how many there were.</summary>
    public static int ExDoKill(this Skeleton skeleton, bool complete = false) => Game.Current.Tweens.Kill(skeleton, complete);
}
