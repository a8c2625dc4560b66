namespace Tovana.Contents.Exp.E1262;

/// <summary>The child rubs the fog away, and then paddles along as long as it likes.</summary>
public sealed class E1262Stage2 : FennikExpStage
{
    public E1262FogContents fog = null!;
    public E1262Paddle paddle = null!;

    protected override Func<Storyboard> FirstFilm => AcrossTheWater.FogComesUp;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        SoundLoader.PlayBgm(E1262_SoundKey.BGM001);
        fog.Node.IsSwitchedOn = true;
        await PlayVideo_1(AcrossTheWater.SeesNothing, isLoop: true, isPlayBgm: true);
        GiveTask(E1262_SoundKey.RubTheFog);
        HandGuideUtils.Show(shareData?.HandGuide, new Move.Scrub(fog.Node));
        await Wait.Until(() => fog.Rubbing.IsFinished, Visit);
        CloseTurn();
        Hit();
        await fog.Clear(Visit);
        await Say(E1262_SoundKey.FogHasGone);
        await PlayVideo_1(AcrossTheWater.Paddles, events: [new(AcrossTheWater.Paddling, OfferPaddle), new(AcrossTheWater.Tired, paddle.CloseUI)]);
        paddle.CloseUI();
        CompleteStage();
    }

    private void OfferPaddle()
    {
        paddle.OpenUI();
        HandGuideUtils.Show(shareData?.HandGuide, new Move.Tap(paddle.Node));
    }
}
