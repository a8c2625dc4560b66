namespace Tovana.Contents.Exp.E1962;

/// <summary>The child flies the rocket: a button, a lever, three switches and another button, and it gets lighter and lighter.</summary>
public sealed class E1962Game1 : FennikExpStage
{
    private const int Countdown = 5;
    private const float ClimbSeconds = 9, LastClimbSeconds = 5, LeaveSeconds = 3, Leave = 1500, CenterSeconds = 1.2f, RestSeconds = 1, DeskSeconds = 1.5f, SwitchSeconds = 0.5f, SwitchWay = 450;

    /// <summary>The place by the sea, and the sky behind the flying rocket.</summary>
    public Node spaceLaunchRoot = null!, spaceShipRoot = null!, bg2 = null!;
    public CarrierRocket spaceLaunch = null!, spaceShip = null!;
    public Numeral countImage = null!;
    public FilmButton button1 = null!, lever = null!, button2 = null!;

    /// <summary>The lever when it is pulled, and the three switches with their panel.</summary>
    public Node pulledLever = null!, switchRoot = null!;
    public IReadOnlyList<TraceInput> switchActions = [];
    public ParticleSystem clearEffect = null!;

    private Node _cargo = null!;
    private Tween? _climb;

    protected override void OnCreate()
    {
        spaceShipRoot.IsSwitchedOn = countImage.Node.IsSwitchedOn = pulledLever.IsSwitchedOn = switchRoot.IsSwitchedOn = false;
        _cargo = CargoShip.Add(spaceShip.Load, PackedModules.Load(), order: 22);
        foreach (var one in switchActions)
        {
            one.OnAllGeometryFinish += Click;
            one.OnGeometryCancel += () => one.Progress = 0;
        }
    }

    protected override async Task Run()
    {
        await TakeOff();
        await DropFirstTank();
        await DropSecondTank();
        await OpenTip();
        CompleteStage();
    }

    private void Click()
    {
        SoundLoader.PlaySfxFromKey(E1962_SoundKey.Switch);
        Hit();
    }

    private async Task TakeOff()
    {
        // It is seen from the start, and works when the countdown is over.
        button1.Rise();
        await Pause(DeskSeconds);
        countImage.Show(Countdown);
        countImage.Node.PopUp();
        await Say(E1962_SoundKey.Count);
        for (var number = Countdown; number > 0; number--)
        {
            countImage.Show(number);
            await Task.WhenAll(SayNumber(number, countImage), Pause(1));
        }
        countImage.Node.ExFadeActive(false, 0.3f);
        SoundLoader.PlayFromKey(E1962_SoundKey.Start);
        var pressed = button1.Press(Visit, E1962_SoundKey.Start);
        ShowStep();
        await pressed;
        await Pause(RestSeconds);
        SoundLoader.PlaySfxFromKey(E1962_SoundKey.Launch);
        await spaceLaunch.LiftOff(Visit);
        await ChangeScene(() => (spaceLaunchRoot.IsSwitchedOn, spaceShipRoot.IsSwitchedOn) = (false, true));
        spaceShip.Burn(true);
        Climb(0.3f);
        await LookInside(RocketCabin.FliesOverTheBeach);
    }

    private async Task DropFirstTank()
    {
        spaceShip.Burn(false);
        await Press(lever, E1962_SoundKey.Leo3);
        pulledLever.IsSwitchedOn = true;
        await Pause(RestSeconds);
        SoundLoader.PlaySfxFromKey(E1962_SoundKey.Rocket1);
        await spaceShip.DropTank(Visit);
        spaceShip.Burn(true);
        pulledLever.ExFadeActive(false, 0.3f);
        Center();
        Climb(0.62f);
        await LookInside(RocketCabin.IsLighter);
    }

    private async Task DropSecondTank()
    {
        spaceShip.Burn(false);
        switchRoot.IsSwitchedOn = true;
        var desk = switchRoot.LocalPosition.Y;
        switchRoot.ExSetLocalPositionY(desk - SwitchWay);
        await switchRoot.MoveLocalYTo(desk, SwitchSeconds).Finished(Visit);
        GiveTask(E1962_SoundKey.Leo7);
        ShowHow();
        await Wait.Until(() => switchActions.All(static one => one.IsFinished), Visit);
        CloseTurn();
        await Pause(RestSeconds);
        switchRoot.MoveLocalYTo(desk - SwitchWay, SwitchSeconds).OnComplete(() => switchRoot.IsSwitchedOn = false);
        SoundLoader.PlaySfxFromKey(E1962_SoundKey.Rocket2);
        var climb = Climb(1, LastClimbSeconds);
        await spaceShip.DropTank(Visit);
        Center();
        await LookInside(RocketCabin.SeesStars);
        // The moon is seen before anybody speaks of it.
        await climb.Finished(Visit);
    }

    private async Task OpenTip()
    {
        button2.Rise();
        SoundLoader.PlayFromKey(E1962_SoundKey.Leo8);
        var pressed = button2.Press(Visit, E1962_SoundKey.Leo8);
        ShowStep();
        await pressed;
        await Pause(RestSeconds);
        SoundLoader.PlaySfxFromKey(E1962_SoundKey.Rocket3);
        await spaceShip.OpenTip(Visit);
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(E1962_SoundKey.GameClear);
        await Pause(RestSeconds);
        await LookInside(RocketCabin.SeesItsHouse);
        await Pause(RestSeconds);
        var leaving = _cargo.MoveBy(new(0, Leave), LeaveSeconds).Ease(Ease.InBack).Finished(Visit);
        await Pause(RestSeconds);
        SoundLoader.PlaySfxFromKey(E1962_SoundKey.Fly);
        await leaving;
    }

    /// <summary>One sees who is in the rocket, and then the rocket again, which has flown on.</summary>
    private async Task LookInside(Func<Storyboard> film)
    {
        await PlayVideo_1(film, isPlayBgm: true);
        expShare.EndVideo(0);
    }

    /// <summary>Each of them is new, so the hand shows all.</summary>
    private async Task Press(FilmButton button, string task)
    {
        var pressed = button.Press(task, Visit);
        ShowStep();
        await pressed;
    }

    /// <summary>What is left of the rocket comes to the middle.</summary>
    private void Center() => spaceShip.Node.MoveLocalTo(new Vector2(spaceShip.Node.LocalPosition.X, -spaceShip.Middle.Y), CenterSeconds).Ease(Ease.InOutSine);

    /// <summary>The sky glides down behind the rocket, up to this share of its height.</summary>
    private Tween Climb(float share, float seconds = ClimbSeconds)
    {
        _climb?.Kill();
        return _climb = bg2.MoveLocalTo(new Vector2(0, Ascent.Start + ((Ascent.End - Ascent.Start) * share)), seconds).Ease(Ease.InOutSine);
    }
}
