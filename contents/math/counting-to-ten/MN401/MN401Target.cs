namespace Tovana.Contents.Math.MN401;

/// <summary>A friend behind the window.</summary>
public sealed class MN401Target : MonoSpineController
{
    /// <summary>What it does when it is counted, and when all are glad.</summary>
    public string animOnClick = "correct", animClearStart = "greeting", animClearLoop = "dance";

    /// <summary>Gives the seconds that this takes.</summary>
    public float PlayCountingAnimation() => AnimationState.PlayOnce(animOnClick).Duration;

    public void PlayClearAnimation()
    {
        SoundLoader.PlayFromKey(MN401_SoundKey.Greeting);
        AnimationState.PlayOnce(animClearStart, then: animClearLoop);
    }
}
