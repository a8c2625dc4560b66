namespace Tovana.Modules.Common.Selk;

/// <summary>Plays animations on a figure: several times, with a beginning and an end, or held at a moment.</summary>
public sealed class SpineAnimationPlayer : SpineController
{
    private const float Mix = 0.2f;

    private SpineAnimationPlayer(ISkeletonView view) : base(view) { }

    public Node Target => ISkeletonAnimation.Node;

    /// <summary>The player of the figure on a node or below it, rather one in the world than one on a canvas.</summary>
    public static SpineAnimationPlayer CreatePlayer(Node node) => new(
        (ISkeletonView?)node.Find<SkeletonRenderer>() ?? node.Find<SkeletonGraphic>() ?? throw new ArgumentException($"{node.Name} has no figure.", nameof(node)));

    /// <param name="animName">The animation.</param>
    /// <param name="loop">Whether it goes on for ever.</param>
    /// <param name="onCompleted">Called at the end of each pass.</param>
    /// <param name="mix">The seconds in which it takes over.</param>
    /// <param name="speedRatio">How fast it is.</param>
    /// <param name="track">Higher ones lie over lower ones.</param>
    public TrackEntry Play(string animName, bool loop = false, Action? onCompleted = null, float mix = Mix, float speedRatio = 1, int track = 0)
    {
        var entry = AnimationState.Set(track, animName, loop);
        (entry.MixDuration, entry.TimeScale) = (mix, speedRatio);
        if (onCompleted is not null)
            entry.Complete += _ => onCompleted();
        return entry;
    }

    /// <summary>Plays it so many times, then tells.</summary>
    public void PlayRepeat(string animName, int playCount = 1, Action? onCompleted = null, float mix = Mix)
    {
        if (playCount < 1)
            return;
        var last = Play(animName, mix: mix);
        for (var i = 1; i < playCount; i++)
        {
            last = AnimationState.Add(0, animName);
            last.MixDuration = 0;
        }
        if (onCompleted is not null)
            last.Complete += _ => onCompleted();
    }

    /// <summary>Plays it once and waits for its end.</summary>
    public Task PlayAsync(string animName, CancellationToken token = default, float mix = Mix, float speedRatio = 1, int track = 0)
    {
        Play(animName, mix: mix, speedRatio: speedRatio, track: track);
        return TrovikSpineUtility.WaitForSpineComplete(ISkeletonAnimation, track, token);
    }

    /// <summary>Plays the first once, the second for some seconds, the third once.</summary>
    public void PlayStartLoopEnd(StartLoopEndAnimInfo info, float loopDuration, float mix = Mix, int track = 0)
    {
        Play(info.start, mix: mix, track: track);
        AnimationState.Add(track, info.loop, loop: true).MixDuration = mix;
        if (info.end is not null)
            AnimationState.Add(track, info.end, delay: loopDuration).MixDuration = mix;
    }

    public bool IsPlaying(int track = 0) => AnimationState.Current(track) is { IsComplete: false };

    public bool IsPlaying(string animName) => AnimationState.ExIsPlayingAnimation(animName);

    public bool IsExistAnimation(string animName) => AnimationState.HasAnimation(animName);

    /// <summary>Holds the figure as an animation begins, or so many seconds later.</summary>
    public void SetFirstFrame(string animName, float offset = 0, int track = 0) => Hold(animName, track, _ => offset);

    /// <summary>Holds the figure as an animation ends, or so many seconds before.</summary>
    public void SetLastFrame(string animName, float offset = 0, int track = 0) => Hold(animName, track, entry => entry.Duration - offset);

    public void Pause() => AnimationState.TimeScale = 0;

    public void Resume() => AnimationState.TimeScale = 1;

    public void SetSpeed(float speedRatio, int track = 0)
    {
        if (AnimationState.Current(track) is { } entry)
            entry.TimeScale = speedRatio;
    }

    public void Stop(int track = 0) => AnimationState.SetEmpty(track, mix: 0);

    /// <summary>In seconds; 0 for an animation that isn't there.</summary>
    public float GetAnimDurationWithName(string animName) => Skeleton.Data.FindNearestAnimation(animName)?.Length ?? 0;

    public Slot? FindSlot(string slotName) => Skeleton.FindSlot(slotName);

    public void SetSlotVisible(string slotName, bool on = true) => FindSlot(slotName)?.ExSetAlpha(on ? 1 : 0);

    public void SetAttachment(string slotName, string? attachmentName) => Skeleton.SetAttachment(slotName, attachmentName);

    private void Hold(string animName, int track, Func<TrackEntry, float> moment)
    {
        var entry = Play(animName, mix: 0, speedRatio: 0, track: track);
        entry.TrackTime = moment(entry);
    }
}
