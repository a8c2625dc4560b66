namespace Tovana.Modules.Common.Trovik;

/// <summary>What the figure on a node, or below it, plays in a directed stage.</summary>
public sealed class Trovik_SpineAttribute : Component
{
    private ISkeletonView Figure => field ??= Node.Find<ISkeletonView>() ?? throw new InvalidOperationException($"\"{Node.Name}\" has no figure.");

    private Trovik_SpineCrossAnimator Cross => Figure.Node.Get<Trovik_SpineCrossAnimator>() ?? Figure.Node.Add<Trovik_SpineCrossAnimator>();

    public ISkeletonView GetAnimation() => Figure;

    /// <summary>What plays already goes on where it is.</summary>
    /// <param name="aniName">The animation.</param>
    /// <param name="loop">Whether it goes on for ever.</param>
    /// <param name="onComplete">Called once, at the end of the first pass.</param>
    public TrackEntry SetAnimation(string aniName, bool loop = false, Action? onComplete = null)
    {
        Figure.Node.Get<Trovik_SpineCrossAnimator>()?.Stop();
        var entry = Figure.State.ExSetUninterruptedAnimation(0, aniName, loop);
        if (onComplete is not null)
            entry.Complete += Once;
        return entry;

        void Once(TrackEntry entry)
        {
            entry.Complete -= Once;
            onComplete();
        }
    }

    public void PlayLoopAnimation(string animationName) => SetAnimation(animationName, loop: true);

    /// <summary>Plays it once and stays as it ends.</summary>
    public void PlayAnimationToLastPeek(string animationName) => SetAnimation(animationName);

    /// <summary>Plays it once, then goes on for ever with another one, or with what it did before.</summary>
    public void PlayAnimation(string animationName, string? nextLoopAnimationName = null)
    {
        var next = nextLoopAnimationName ?? Figure.State.Current()?.Name ?? "";
        SetAnimation(animationName);
        if (next.Length > 0)
            Figure.State.Add(0, next, loop: true);
    }

    /// <summary>The same, until the first one is over.</summary>
    public Task PlayAnimationAsync(string animationName, string? nextLoopAnimationName = null)
    {
        PlayAnimation(animationName, nextLoopAnimationName);
        return TrovikSpineUtility.WaitForSpineComplete(Figure);
    }

    /// <summary>Plays it once, then the others one after another for ever.</summary>
    public void PlayAnimationNextCross(string animationName, params string[] nextLoopAnimationNames) =>
        SetAnimation(animationName, onComplete: () => Cross.Play(nextLoopAnimationNames));

    public void PlayCrossLoopAnimation(params string[] animationNames) => Cross.Play(animationNames);

    public void StopCrossLoopAnimation() => Cross.Stop();

    /// <summary>In seconds, as fast as the figure moves now; 0 while it is held.</summary>
    public float GetSpineDuration(string animationName) =>
        Figure.TimeScale <= 0 ? 0 : (Figure.Skeleton.Data.FindNearestAnimation(animationName)?.Length ?? 0) / Figure.TimeScale;

    /// <summary>Comes to a halt within some seconds.</summary>
    public void PauseAnimation(float smoothDuration = 0.3f) => Slow(0, smoothDuration);

    public void ResumeAnimation(float smoothDuration = 0.3f) => Slow(1, smoothDuration);

    public void SetAttachment(string slotName, string? attachmentName) => Figure.Skeleton.SetAttachment(slotName, attachmentName);

    public void FadeSpineSlot(string slotName, float alpha, float duration)
    {
        if (Slot(slotName) is { } slot)
            slot.ExFadeSlot(alpha, duration);
    }

    public void FadeSpineSlots(IEnumerable<string> slotNames, float alpha, float duration)
    {
        foreach (var name in slotNames)
            FadeSpineSlot(name, alpha, duration);
    }

    public void SetAlphaSpineSlot(string slotName, float alpha) => Slot(slotName)?.ExSetAlpha(alpha);

    private void Slow(float timeScale, float duration)
    {
        Game.Tweens.Kill(this);
        Tween.Value(() => Figure.TimeScale, value => Figure.TimeScale = value, timeScale, duration).On(this);
    }

    /// <summary>No fade may go on beside the next one.</summary>
    private Slot? Slot(string name)
    {
        var slot = Figure.Skeleton.FindSlot(name);
        if (slot is not null)
            Game.Tweens.Kill(slot);
        return slot;
    }
}
