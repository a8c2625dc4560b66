namespace Tovana.Modules.Ulvi.Common;

/// <summary>A figure that knows some animations by keys; a key may stand for several, of which one after another is played by chance.</summary>
public sealed class UlviSkeletonGraphicAssist : MonoSpineController
{
    public Dictionary<string, string[]> animNameKeyValue = [];

    /// <summary>The seconds between two animations of a key.</summary>
    public float delayOnLoop;

    /// <summary>Plays an animation; null for a key of several.</summary>
    public TrackEntry? Play(string animKey, bool loop = false, float mixDuration = 0)
    {
        if (animNameKeyValue.TryGetValue(animKey, out var names))
        {
            IdleLoop.Play(ISkeletonAnimation, names, _ => delayOnLoop);
            return null;
        }
        var entry = AnimationState.Set(0, animKey, loop);
        entry.MixDuration = mixDuration;
        return entry;
    }

    /// <summary>Plays an animation after the present one. A key of several begins with any of them, and goes on as if it were played.</summary>
    public TrackEntry Add(string animKey, bool loop = false, float mixDuration = 0)
    {
        var isKey = animNameKeyValue.TryGetValue(animKey, out var names);
        var entry = AnimationState.Add(0, isKey ? names!.ExPick() : animKey, loop && !isKey);
        if (isKey)
            entry.Complete += _ => Play(animKey);
        entry.MixDuration = mixDuration;
        return entry;
    }

    /// <summary>Comes to rest, and forgets what was to come.</summary>
    public void Stop(float mixDuration = 0) => AnimationState.SetEmpty(0, mixDuration);

    /// <summary>Plays an animation and waits for its end.</summary>
    public Task IEPlay(string animKey, bool loop = false)
    {
        Play(animNameKeyValue.TryGetValue(animKey, out var names) ? names[0] : animKey, loop);
        return TrovikSpineUtility.WaitForSpineComplete(ISkeletonAnimation);
    }
}
