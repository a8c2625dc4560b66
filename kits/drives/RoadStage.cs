using static Tovana.Modules.Drives.Driving_SoundKey;

namespace Tovana.Modules.Drives;

/// <summary>A way along a road, from a barrier to a goal. The child drives; what happens at the stops, lectures say.</summary>
public abstract class RoadStage : StageBase, IKnowsNextMoves
{
    /// <summary>So long before a stop the car brakes, and so long it takes then.</summary>
    protected const float BrakingWay = 400, BrakeSeconds = 0.9f;

    protected const float RestSeconds = 1;

    private const float BarrierWidth = 90, BumpWay = 120, CheerFrom = 0.9f, TopFrom = 0.97f;
    private const float RunSeconds = 0.8f, HopSeconds = 0.5f, HopHeight = 200, SettleSeconds = 0.5f;
    private const int BehindTheCar = 6;

    public Drive drive = null!;

    /// <summary>Where the road begins.</summary>
    public Node barrier = null!;

    /// <summary>Where the middle of the car is at the end.</summary>
    public float goal;
    public DriveProgress progress = null!;

    /// <summary>What lies on the road, and where.</summary>
    public (RoadThing Thing, float X)[] things = [];

    /// <summary>How high friends stand beside the road.</summary>
    public float beside = Road.Beside;

    /// <summary>Whether the hand shows at each start where to touch, not only at the first one.</summary>
    public bool showsHand;

    /// <summary>Whether a banner tells who has driven as fast as one can, and who has done so backwards.</summary>
    public bool tellsOfTopSpeed;

    private DriveTouch _touch = null!;
    private ParticleSystem _clear = null!;
    private PabboAchievement _banner = null!;
    private bool _isFast;
    private string _called = "";

    /// <summary>Whether somebody in the car is calling out.</summary>
    protected bool IsCalling => SoundLoader.IsSaying(_called);

    /// <summary>Who sits in the car. All of them show it when it is fun, and one calls out.</summary>
    protected virtual IReadOnlyList<SkeletonRenderer> Riders => [];

    /// <summary>So long the hand rests where it shows how to drive on.</summary>
    protected virtual float ShownSeconds => 3;

    public virtual IEnumerable<Move> NextMoves() => Interact is { CanInteract: true } && drive.car.IsFree ? [new Move.Hold(_touch.Forward, ShownSeconds)] : [];

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        _touch = CreateTouch();
        _clear = Node.Effect(Particles.Clear, order: 50);
        _banner = shareData!.Node.GetOrAdd<PabboAchievement>();
        (_banner.sound, _banner.soundOut) = (achievement, mn607_08_pop);
        foreach (var (thing, x) in things)
            thing.AddTo(Node, drive, new(x, Road.Lane + drive.car.HeightAt(x)), Pass);
        var car = drive.car;
        car.Leftmost = barrier.Position.X + BarrierWidth + car.X - car.Rear;
        drive.Meet(float.MinValue, car.Leftmost + 1, () => BumpIntoBarrier().Forget());
        drive.Meet(goal - BrakingWay, float.MaxValue, () => End().Forget());
        drive.Moved += Look;
        base.StartStage(completeCallback);
    }

    protected virtual DriveTouch CreateTouch() => DriveTouch.Add(Node, drive.car);

    /// <summary>The car has come to the goal and stands.</summary>
    protected abstract Task Arrive();

    /// <summary>What somebody calls out. Friends have lines of their own.</summary>
    protected virtual DriverLines LinesOf(SkeletonRenderer caller) => DriverLines.Of(caller.Data!);

    /// <summary>The car has come to something that lies on the road.</summary>
    protected virtual void Pass(RoadThing thing)
    {
        if (thing.Startles)
            Call(static lines => lines.Startled, "surprise");
    }

    /// <summary>The child may drive from now on.</summary>
    /// <param name="task">The key of what is said meanwhile, unless that was said before.</param>
    protected async Task SetOff(string task = "")
    {
        drive.car.Go();
        if (task.Length > 0)
            GiveTask(task);
        else
            OpenTurn();
        if (IsFirstStage || showsHand)
            await ShowNextMove(Visit);
    }

    /// <summary>Brakes, and ends when the car stands. A finger that stays on the road drives on after <see cref="GoOn"/>.</summary>
    protected async Task StopAt(float place)
    {
        // Whoever has got here needn't hear how one drives, and a friend who waits here needn't wait for it.
        CloseTurn();
        SoundLoader.PlaySfxFromKey(mn607_07_marimba);
        drive.car.StopAt(place);
        await Pause(BrakeSeconds);
        // Whoever is still calling out may end.
        await SoundLoader.Quiet(Visit);
    }

    /// <param name="task">The key of what the child shall do now, if that is something new: it is said meanwhile.</param>
    protected void GoOn(string task = "")
    {
        drive.car.Go();
        if (task.Length > 0)
            GiveTask(task);
        else
            ReopenTurn();
    }

    /// <summary>A friend runs to the car and hops onto a seat.</summary>
    protected async Task Board(SkeletonRenderer friend, int seat)
    {
        var (node, place) = (friend.Node, drive.car.ride.Seats[seat]);
        await Run(friend, place.Position.X);
        SoundLoader.PlaySfxFromKey(hop);
        friend.State.Set(0, "surprise");
        await node.JumpTo(place.Position, HopHeight, HopSeconds).Finished(Visit);
        friend.Skeleton.ScaleX = 1;
        drive.car.ride.Take(node, seat);
        await Pause(SettleSeconds);
    }

    /// <summary>A friend hops out of the car and runs to a place beside the road.</summary>
    protected async Task GetOut(SkeletonRenderer friend, float x)
    {
        var node = friend.Node;
        node.SetParent(Node);
        friend.SortingOrder = BehindTheCar;
        SoundLoader.PlaySfxFromKey(hop);
        friend.State.Set(0, "surprise");
        var way = MathF.Sign(x - node.Position.X) * 150;
        await node.JumpTo(new Vector2(node.Position.X + way, beside), HopHeight, HopSeconds).Finished(Visit);
        await Run(friend, x);
        friend.Skeleton.ScaleX = 1;
        friend.State.Set(0, "greeting", loop: true);
    }

    protected Task Run(SkeletonRenderer friend, float x) => friend.Go(new(x, beside, 0), Gait.Run, Visit, RunSeconds);

    /// <summary>Friends are glad together, and the stage is over.</summary>
    protected async Task Celebrate(params SkeletonRenderer[] friends)
    {
        _clear.PlayOnce(new(friends.Average(static friend => friend.Node.Position.X), Road.Edge + 400, 0));
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        await Pause(2);
        CompleteStage();
    }

    /// <summary>All in the car are startled or laugh, and one of them calls out, unless a line is being said.</summary>
    private void Call(Func<DriverLines, string> line, string animation)
    {
        if (!Interact!.CanInteract)
            return;
        foreach (var rider in Riders)
            rider.State.PlayOnce(animation, then: "sit");
        string[] lines = [.. Riders.Select(LinesOf).Select(line).Where(static key => key.Length > 0)];
        if (lines.Length == 0 || SoundManager.Instance.IsPlayingNar)
            return;
        _called = Game.Random.Pick(lines);
        SoundLoader.PlayFromKey(_called);
    }

    private void Look()
    {
        progress.Show(drive.car.X);
        if (tellsOfTopSpeed && drive.car.Share is > TopFrom or < -TopFrom)
            _banner.ON(drive.car.Speed > 0 ? PabboACHIEVEMENT._2 : PabboACHIEVEMENT._3);
        var isFast = MathF.Abs(drive.car.Share) > CheerFrom;
        if (isFast && !_isFast)
            Cheer().Forget();
        _isFast = isFast;
    }

    private async Task Cheer()
    {
        var isForward = drive.car.Speed > 0;
        if (isForward && drive.car.IsCar && Game.Random.Range(0, 4) > 0)
            SoundLoader.PlaySfxFromKey(mn512_04_carhorn02_02);
        await Pause(0.5f);
        Call(lines => isForward ? lines.Fast : lines.Backwards, "laugh");
    }

    private async Task BumpIntoBarrier()
    {
        if (!drive.car.IsFree)
            return;
        SoundLoader.PlaySfxFromKey(Driving_SoundKey.barrier);
        barrier.ShakeTurn(8);
        drive.car.StopAt(drive.car.Leftmost + BumpWay);
        await Pause(RestSeconds);
        drive.car.Go();
        // Whoever goes the wrong way hears again where to go, as soon as no finger pushes any more: once, however often it has bumped.
        await Wait.While(() => Interact is { IsInteracting: true }, Visit);
        if (drive.car.X < drive.car.Leftmost + BrakingWay && (IsCalling || !SoundManager.Instance.IsPlayingNar))
            AskAgain();
    }

    private async Task End()
    {
        NoReactionGuide?.StopDelayGuide();
        await StopAt(goal);
        await Arrive();
    }
}
