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
            IdleLoop.Play(AnimationState, names, _ => delayOnLoop);
            return null;
        }
        var entry = AnimationState.Set(0, animKey, loop);
        entry.MixDuration = mixDuration;
        return entry;
    }

    /// <summary>Plays an animation after the present one.</summary>
    public TrackEntry Add(string animKey, bool loop = false, float mixDuration = 0)
    {
        var entry = AnimationState.Add(0, animKey, loop);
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
