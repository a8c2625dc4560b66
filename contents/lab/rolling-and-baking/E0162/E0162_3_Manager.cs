namespace Tovana.Contents.Exp.E0162;

/// <summary>The child drives the wagon through the country, until a fallen tree lies in the way.</summary>
public sealed class E0162_3_Manager : RoadStage
{
    private const float Going = 40, Running = 500, HeardEvery = 1100, InMud = 480, SecondsToNose = 0.5f;
    private const float TractorComes = 1200, Ahead = 1500, TractorWay = 3000, TractorSeconds = 30;

    private readonly List<DrivePedal> _pedals = [];
    private float _rolled;

    /// <summary>Papa bear, who sleeps on; Tobi, who enjoys it; and Bimo, who pulls.</summary>
    public SkeletonRenderer bearAnim = null!, tobi = null!, bimAnim = null!;

    /// <summary>Comes the other way along the fence, slowly.</summary>
    public SkeletonRenderer tractor = null!;

    public E0162_3_Manager() => noReactionGuideInterval = Hesitation.Short;

    /// <summary>Whether a wheel is in the mud, which holds it.</summary>
    private bool IsInMud => Array.Exists(things, thing => thing.Thing == RoadThing.Mud && MathF.Abs(thing.X - drive.car.X) < drive.car.ToWheel + (RoadThing.Mud.Look.Size.X / 2));

    protected override IReadOnlyList<SkeletonRenderer> Riders => [tobi];

    protected override DriverLines LinesOf(SkeletonRenderer caller) => new(E0162_SoundKey.tobi_fast, E0162_SoundKey.tobi_oops);

    protected override void OnCreate() => progress.Node.IsSwitchedOn = tractor.Node.IsSwitchedOn = false;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E0162_SoundKey.BGM001);
        drive.Moved += Pull;
        drive.Meet(TractorComes, TractorComes + Ahead, SendTractor);
        bimAnim.State.PlayOnce("talk");
        await SetOff(E0162_SoundKey.bi_01);
        // How far it is one sees after one has listened.
        await SoundLoader.Quiet(Visit);
        progress.Node.IsSwitchedOn = true;
        progress.Node.PopUp();
    }

    protected override DriveTouch CreateTouch()
    {
        var touch = base.CreateTouch();
        _pedals.AddRange([DrivePedal.Add(touch, -1, Colors.Blue), DrivePedal.Add(touch, 1, Colors.Green)]);
        return touch;
    }

    /// <summary>Whoever waits hears one of two lines.</summary>
    protected override Task RepeatTask(CancellationToken token) => Remind(Game.Random.Pick([E0162_SoundKey.bi_04, E0162_SoundKey.bi_05]), token);

    /// <summary>Nothing wakes papa up.</summary>
    protected override void Pass(RoadThing thing)
    {
        base.Pass(thing);
        if (thing == Wayside.Bee)
            TurnOver().Forget();
        else if (thing == RoadThing.Puddle || thing == RoadThing.Mud)
            bearAnim.Node.PunchTurn(7);
    }

    /// <summary>The bee has to come to his nose first.</summary>
    private async Task TurnOver()
    {
        await Pause(SecondsToNose);
        bearAnim.Node.PunchTurn(-12);
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.snore);
    }

    protected override async Task Arrive()
    {
        Hit();
        foreach (var pedal in _pedals)
            pedal.Node.IsSwitchedOn = false;
        tobi.State.PlayOnce("surprise", then: "sit");
        await Say(E0162_SoundKey.tobi_tree);
        CompleteStage();
    }

    private void SendTractor()
    {
        var node = tractor.Node;
        if (node.IsSwitchedOn)
            return;
        node.IsSwitchedOn = true;
        node.ExSetLocalPositionX(TractorComes + Ahead);
        tractor.Skeleton.ScaleX = -1;
        tractor.State.Set(0, "move", loop: true);
        node.MoveLocalXTo(TractorComes + Ahead - TractorWay, TractorSeconds).Ease(Ease.Linear).OnComplete(() => node.IsSwitchedOn = false);
    }

    private void Pull()
    {
        if (IsInMud)
            drive.car.Slow(InMud);
        var speed = drive.car.Speed;
        var act = MathF.Abs(speed) < Going ? "idle" : MathF.Abs(speed) < Running ? "walk" : "run";
        if (bimAnim.State.Current()?.Is(act) != true)
            bimAnim.State.Set(0, act, loop: true);
        bimAnim.Skeleton.ScaleX = speed < -Going ? -1 : 1;
        // He is ahead of the wagon, and walks upright over the hills.
        var x = drive.car.X + PapasWagon.ToBar;
        (bimAnim.Node.Position, bimAnim.Node.LocalAngles) = (new(x, Road.Lane + drive.car.HeightAt(x), 0), -drive.car.Node.LocalAngles);
        _rolled += MathF.Abs(speed) * Game.Clock.Step;
        if (_rolled < HeardEvery)
            return;
        _rolled = 0;
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.wagonLoop);
    }
}
