namespace Tovana.Contents.Social.SE624.Scripts;

/// <summary>A boy always says yes, and hears that he needn't.</summary>
public sealed class SE624_Intro : StageBase
{
    private const float FadeSeconds = 0.5f, LookSeconds = 1, SecondsBetween = 0.5f;

    public SkeletonRenderer boySpine = null!, dozoSpine = null!;

    /// <summary>Shows what the boy could say.</summary>
    public Node bubbleImage = null!;

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        boySpine.State.PlayOnce("nod");
        await Say(SE624_SoundKey.always);
        await Pause(SecondsBetween);
        SoundLoader.PlaySfxFromKey(SE624_SoundKey.bubble);
        bubbleImage.PopUp();
        await Pause(SecondsBetween);
        await Say(SE624_SoundKey.may);
        bubbleImage.ExFadeActive(false, FadeSeconds);
        await Pause(SecondsBetween);
        boySpine.State.PlayOnce("nod");
        await Say(SE624_SoundKey.willTry);
        await Pause(LookSeconds);
        CompleteStage();
    }

    protected override void OnCreate() => bubbleImage.IsSwitchedOn = false;
}
