namespace Tovana.Contents.Exp.E1262;

/// <summary>The child rubs the fog away, and then paddles along as long as it likes.</summary>
public sealed class E1262Stage2 : FennikExpStage
{
    private const float Rest = 0.25f, StrokeSeconds = 0.75f;

    private static readonly Vector3 s_halfStroke = new(300, 0, 0);

    public E1262FogContents fog = null!;
    public E1262Paddle paddle = null!;

    protected override Func<Storyboard> FirstFilm => AcrossTheWater.FogComesUp;

    protected override bool IsBegun => fog.Rubbing.Progress > 0;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        SoundLoader.PlayBgm(E1262_SoundKey.BGM001);
        fog.Node.IsSwitchedOn = true;
        await PlayVideo_1(AcrossTheWater.SeesNothing, isLoop: true, isPlayBgm: true);
        GiveTask(E1262_SoundKey.RubTheFog);
        ShowStroke();
        await Wait.Until(() => fog.Rubbing.IsFinished, Visit);
        CloseTurn();
        Hit();
        await fog.Clear(Visit);
        await Say(E1262_SoundKey.FogHasGone);
        await PlayVideo_1(AcrossTheWater.Paddles, events: [new(AcrossTheWater.Paddling, () => OfferPaddle().Forget()), new(AcrossTheWater.Tired, paddle.CloseUI)]);
        // Whoever skips the film leaves the paddle, too, and the hand that points at it.
        paddle.CloseUI();
        shareData?.HandGuide?.Stop();
        CompleteStage();
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        if (ShowStroke() is { } hand)
            await hand.SequenceToUniTask(token);
    }

    /// <summary>Once over the fog, and back.</summary>
    private LectureHandGuide? ShowStroke()
    {
        var (hand, middle) = (shareData?.HandGuide, fog.Node.Position);
        hand?.Stop();
        return hand?.ShowAt(middle - s_halfStroke).Delay(Rest).PressDown().Move(middle + s_halfStroke, StrokeSeconds).Delay(Rest).Move(middle - s_halfStroke, StrokeSeconds).PressUp().Delay(Rest).Hide();
    }

    private async Task OfferPaddle()
    {
        await paddle.OpenUI().Finished(Visit);
        if (paddle.Node.IsSwitchedOn && !paddle.HasRowed)
            HandGuideUtils.Click(shareData?.HandGuide, paddle.Node.Position);
    }
}
