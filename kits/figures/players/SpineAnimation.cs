namespace Tovana.Modules.Common.Olmar;

/// <summary>The figure on this node: what it plays, wears and holds.</summary>
public class SpineAnimation : MonoSpineController
{
    private const int Track = 0;

    /// <summary>Makes another figure of it.</summary>
    public void SetSpine(SkeletonData asset)
    {
        if (SkeletonGraphic is { } graphic)
            graphic.Data = asset;
        else
            SkeletonAnimation!.Data = asset;
    }

    /// <param name="animationName">The animation.</param>
    /// <param name="loop">Whether it goes on for ever.</param>
    /// <param name="onComplete">Called at the end of each pass.</param>
    /// <param name="mixDuration">The seconds in which it takes over; at first it cuts in.</param>
    public TrackEntry SetAnimation(string animationName, bool loop = false, Action? onComplete = null, float mixDuration = 0)
    {
        var entry = AnimationState.Set(Track, animationName, loop);
        entry.MixDuration = mixDuration;
        return Tell(entry, onComplete);
    }

    /// <summary>Plays an animation after the present one, or so many seconds after its beginning.</summary>
    public TrackEntry AddAnimation(string animationName, bool loop = false, Action? onComplete = null, float delay = 0) =>
        Tell(AnimationState.Add(Track, animationName, loop, delay), onComplete);

    /// <summary>Holds it as it is.</summary>
    public void StopAnimation() => ISkeletonAnimation.TimeScale = 0;

    public void StartAnimation() => ISkeletonAnimation.TimeScale = 1;

    public void SetAttachment(string slotName, string attachmentName) => Skeleton.SetAttachment(slotName, attachmentName);

    public void ClearAttachment(string slotName) => Skeleton.SetAttachment(slotName, null);

    public Slot? GetSlot(string slotName) => Skeleton.FindSlot(slotName);

    public void SetSlotAlpha(string slotName, float alpha) => GetSlot(slotName)?.ExSetAlpha(alpha);

    private static TrackEntry Tell(TrackEntry entry, Action? onComplete)
    {
        if (onComplete is not null)
            entry.Complete += _ => onComplete();
        return entry;
    }
}
