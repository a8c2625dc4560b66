namespace Tovana.Contents.Exp.E1461;

/// <summary>The child drives the rover over Mars. It digs, drills, gets through a storm, and finds ice.</summary>
public sealed class E1461_Stage3 : RoadStage, IShowsOnCard
{
    private const int WorkTrack = 1, PedalOrder = 600;
    private const float StrokeSeconds = 2, StormComes = 700, JoySeconds = 2, BlinkSeconds = 0.6f, Further = 200, LookSeconds = 1.5f;

    private static readonly Picture s_ring = Picture.Draw("ring around an arrow", 290, 290, static p =>
    {
        p.Stroke(Shape.Circle(130), Color.White, 20);
        p.Stroke(Shape.Circle(130), Colors.Yellow, 11);
    });

    private readonly List<DrivePedal> _pedals = [];
    private Node _start = null!;
    private int _curStep;
    private bool _isInStorm, _isWarned, _isThrough;

    /// <summary>In the order of the way.</summary>
    public RoverStop[] stops = [];
    public DustStorm storm = null!;

    Node IShowsOnCard.OnCard => drive.car.Node;

    private SkeletonRenderer Rover => drive.car.ride.Front;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1461_SoundKey.BGM011);
        foreach (var stop in stops)
        {
            drive.Meet(stop.x - BrakingWay, stop.x + BrakingWay, () => Reach(stop).Forget());
            WhenTapped(stop.kept, () => LookAgain(stop).Forget());
        }
        drive.Meet(storm.From - StormComes, storm.To, Warn);
        drive.Moved += LookForTheStorm;
        drive.Moved += HideStart;
        await Pause(1);
        SoundLoader.PlayFromKey(E1461_SoundKey.kr_E1461_mars_01);
        await SetOff();
    }

    protected override DriveTouch CreateTouch()
    {
        var touch = base.CreateTouch();
        touch.isStrict = true;
        _pedals.AddRange([DrivePedal.Add(touch, -1, Colors.Blue), DrivePedal.Add(touch, 1, Colors.Green)]);
        // Until the child has found out how to set off.
        _start = _pedals[^1].Node.Picture(s_ring, default, order: PedalOrder - 1).Node;
        _start.ScaleTo(1.1f, BlinkSeconds).Ease(Ease.InOutSine).BackAndForth();
        return touch;
    }

    protected override async Task Arrive()
    {
        Hit();
        SwitchPedals(false);
        Tween.Value(() => drive.ahead, ahead => drive.ahead = ahead, drive.ahead + Further, LookSeconds).On(this).Ease(Ease.InOutSine);
        Rover.State.Set(WorkTrack, "correct");
        await Say(E1461_SoundKey.kr_E1461_mars_05);
        await Pause(JoySeconds);
        CompleteStage();
    }

    /// <summary>Each place is looked at once; later only its picture is.</summary>
    private async Task Reach(RoverStop stop)
    {
        if (_curStep >= stops.Length || stops[_curStep] != stop)
            return;
        var step = _curStep++;
        await StopAt(stop.x);
        // Only the tool leads on.
        SwitchPedals(false);
        var pressed = stop.stepButton.Press(stop.task, Visit);
        ShowStepWhenFree().Forget();
        await pressed;
        await Work(stop);
        await Show(stop, stop.x, isAgain: false);
        stop.kept.IsSwitchedOn = true;
        stop.kept.PopUp();
        progress.Light(step);
        DriveOn();
    }

    private void HideStart()
    {
        if (MathF.Abs(drive.car.X) > 1)
            _start.IsSwitchedOn = false;
    }

    private async Task Work(RoverStop stop)
    {
        Rover.Skeleton.SetAttachment("shovel", stop.tool);
        Rover.State.Set(WorkTrack, "work", loop: true);
        var dust = Node.Effect(DustStorm.Cloud, order: 15);
        for (var i = 0; i < stop.find.Strokes; i++)
        {
            await Pause(StrokeSeconds / 4);
            SoundLoader.PlaySfxFromKey(stop.find.Sound);
            dust.PlayOnce(Rover.Bone("shovel").Position);
            await Pause(StrokeSeconds * 3 / 4);
        }
        Rover.State.SetEmpty(WorkTrack);
    }

    /// <summary>The picture covers the rover, and meanwhile there is nothing to drive with.</summary>
    private async Task Show(RoverStop stop, float here, bool isAgain)
    {
        SwitchPedals(false);
        await stop.ShowPicture(here + drive.ahead, Say, isAgain, Visit);
        SwitchPedals(true);
    }

    private void SwitchPedals(bool isOn) => _pedals.ForEach(pedal => pedal.Node.IsSwitchedOn = isOn);

    private async Task LookAgain(RoverStop stop)
    {
        if (!drive.car.IsFree)
            return;
        CloseTurn();
        var here = drive.car.X;
        drive.car.StopAt(here);
        await Show(stop, here, isAgain: true);
        DriveOn();
    }

    private void DriveOn()
    {
        drive.car.Go();
        OpenTurn(E1461_SoundKey.kr_E1461_mars_01);
        ShowStep();
    }

    private void Warn()
    {
        if (_isWarned)
            return;
        _isWarned = true;
        SoundLoader.PlayFromKey(E1461_SoundKey.kr_e1461_mini_16);
    }

    private void LookForTheStorm()
    {
        var isIn = drive.car.X > storm.From && drive.car.X < storm.To;
        if (isIn == _isInStorm)
            return;
        _isInStorm = isIn;
        storm.Blow(isIn);
        if (isIn || _isThrough || drive.car.X < storm.To)
            return;
        _isThrough = true;
        SoundLoader.PlayFromKey(E1461_SoundKey.kr_e1461_mini_17);
    }
}
