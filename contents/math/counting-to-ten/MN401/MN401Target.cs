using Tovana.Contents.Math.MN401.Scripts;

namespace Tovana.Contents.Math.MN401;

/// <summary>A friend behind the window.</summary>
public sealed class MN401Target : MonoSpineController
{
    public string animSilhouette = "idle", animDefault = "idle", animOnClick = "correct", animHello = "greeting", animClearStart = "greeting", animClearLoop = "dance";

    public void Show() => AnimationState.Set(0, animDefault, loop: true);

    /// <summary>Moves because it is counted, and tells for how long.</summary>
    public float PlayCountingAnimation()
    {
        if (!AnimationState.HasAnimation(animOnClick))
            return 0;
        var counting = AnimationState.PlayOnce(animOnClick, animDefault);
        return counting.Duration;
    }

    /// <summary>Does the same and waits for its end.</summary>
    public async Task PlayCountingAnimationAsync()
    {
        var length = PlayCountingAnimation();
        if (length > 0)
            await Wait.Seconds(length, Lifetime.Token);
    }

    public void PlayClearAnimation()
    {
        SoundLoader.PlayFromKey(MN401_SoundKey.Greeting);
        AnimationState.PlayOnce(animClearStart, animClearLoop);
    }
}
