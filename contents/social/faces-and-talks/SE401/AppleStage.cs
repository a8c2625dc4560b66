namespace Tovana.Contents.Social.SE401.Scripts;

/// <summary>An apple falls right into a girl's hand.</summary>
public sealed class AppleStage : SE401_Stage
{
    private const float AppleHeight = 100, FallSeconds = 0.8f;

    public Node apple = null!;

    protected override async Task Happen()
    {
        friend.LookAt(apple);
        await Pause(0.6f);
        await apple.MoveTo(friend.Bone("hand").Position, FallSeconds).Ease(Ease.InQuad).Finished(Visit);
        apple.IsSwitchedOn = false;
        friend.LookAt(null);
        friend.Hold(Pictures.RedApple, AppleHeight);
        SoundLoader.PlaySfxFromKey(SE401_SoundKey.fall);
        friend.Feel(feeling);
        friend.State.PlayOnce("correct");
        await Say(SE401_SoundKey.kr_se401_fch_01);
        Laugh();
        await Pause(0.6f);
    }

    protected override void SighOnce() => Laugh();

    protected override async Task Enjoy()
    {
        SoundLoader.PlaySfxFromKey(SE401_SoundKey.eat);
        await Pause(friend.State.PlayOnce("eat").Duration);
        friend.Hold(null);
        await Say(SE401_SoundKey.bite);
        await Pause(0.6f);
    }

    /// <summary>She is heard and seen again now and then while the child thinks.</summary>
    private void Laugh()
    {
        SoundLoader.PlaySfxFromKey(SE401_SoundKey.laughs);
        friend.State.PlayOnce("smile");
    }
}
