namespace Tovana.Contents.Exp.E1662;

/// <summary>The child launches the rocket with the cleaner in its tip. In space the cleaner comes out, and catches its first piece of junk.</summary>
public sealed class E1662Game4 : FennikExpStage
{
    private const int Countdown = 10;
    private const float CleanerSize = 0.85f, ReadySeconds = 1.5f, LaunchSeconds = 2.5f, ReachSeconds = 1.5f, OpenSeconds = 4.6f, ArriveSeconds = 2, UnfoldSeconds = 1.4f, LastTankSeconds = 0.8f, EndSeconds = 1;

    private static readonly Vector2 s_free = new(-150, 20), s_reach = CleanerParts.ToolAt + new Vector2(230, 0);

    /// <summary>The place by the sea, and the one in space.</summary>
    public Node step1Root = null!, step2Root = null!;
    public CarrierRocket launched = null!, inSpace = null!;
    public Numeral countImage = null!;
    public FilmButton completeButton = null!;
    public Node junk = null!;
    public FennikLastTalk ending = null!;
    public ChosenTool chosen = null!;

    /// <summary>It lies in the tip of the rocket.</summary>
    public Cleaner cleaner = null!;

    protected override Func<Storyboard> FirstFilm => JunkStory.GoesToTheRocket;

    protected override void OnCreate()
    {
        step2Root.IsSwitchedOn = countImage.Node.IsSwitchedOn = false;
        cleaner.Burn(false);
        // It is there during the countdown, too.
        ClickableObject.OnlyHops(completeButton.Node);
    }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(JunkStory.GoesToTheRocket);
        expShare.EndVideo(0);
        SoundLoader.PlayBgm(E1662_SoundKey.BGM001);
        await Say(E1662_SoundKey.Pong21);
        // One sees what waits for the end of the countdown.
        completeButton.Rise();
        await Pause(ReadySeconds);
        await CountDown();
        GiveTask(E1662_SoundKey.Pong22);
        var pressed = completeButton.Press(Visit);
        ShowHow();
        await pressed;
        SoundLoader.PlaySfxFromKey(E1662_SoundKey.Launch);
        // It still rises when the picture changes.
        launched.LiftOff(Visit).Forget();
        await Pause(LaunchSeconds);
        await ChangeScene(() => (step1Root.IsSwitchedOn, step2Root.IsSwitchedOn) = (false, true));
        await SetFree();
        SoundLoader.StopBGM();
        await SayGoodbye(ending, E1662_SoundKey.Goodbye);
        CompleteStage();
    }

    private async Task CountDown()
    {
        countImage.Node.IsSwitchedOn = true;
        for (var number = Countdown; number > 0; number--)
        {
            countImage.Show(number);
            await Task.WhenAll(SayNumber(number, countImage), Pause(1));
        }
        countImage.Node.ExFadeActive(false, 0.3f);
    }

    private async Task SetFree()
    {
        inSpace.Burn(true);
        SoundLoader.PlaySfxFromKey(E1662_SoundKey.Launch);
        await inSpace.Node.MoveBy(new(0, Screen.Height), ReachSeconds).Ease(Ease.OutCubic).Finished(Visit);
        inSpace.Burn(false);
        inSpace.DropTank(Visit).Forget();
        SoundLoader.PlaySfxFromKey(E1662_SoundKey.SeparationTop);
        await Task.WhenAll(Say(E1662_SoundKey.Tip), inSpace.OpenTip(Visit), Pause(OpenSeconds));
        cleaner.Node.SetParent(step2Root);
        SoundLoader.PlaySfxFromKey(E1662_SoundKey.SeparationBottom);
        inSpace.DropTank(Visit).Forget();
        await Pause(LastTankSeconds);
        await Unfold();
        var told = Say(E1662_SoundKey.Free);
        await junk.MoveLocalTo(s_free + (s_reach * CleanerSize), ArriveSeconds).Ease(Ease.OutSine).Finished(Visit);
        shareData!.Node.Get<FennikExpEntry>()!.SlideCloseButtonAway();
        SoundLoader.PlaySfxFromKey(chosen.Sound);
        await cleaner.Tool.Catch(junk, Visit);
        await told;
        await Pause(EndSeconds);
    }

    private async Task Unfold()
    {
        cleaner.Burn(true);
        cleaner.Node.TurnTo(Vector3.Zero, UnfoldSeconds).Ease(Ease.InOutSine);
        cleaner.Node.ScaleTo(CleanerSize, UnfoldSeconds).Ease(Ease.OutBack);
        await cleaner.Node.MoveLocalTo(s_free, UnfoldSeconds).Ease(Ease.InOutSine).Finished(Visit);
    }
}
