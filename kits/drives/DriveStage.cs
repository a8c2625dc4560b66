using static Tovana.Modules.Drives.Driving_SoundKey;

namespace Tovana.Modules.Drives;

/// <summary>The child drives a friend along a road. At each sign the car stops, and its number is read.</summary>
public sealed class DriveStage : StageBase, IKnowsNextMoves
{
    /// <summary>Where the middle of the car stands when it stops at a sign, and how long before it brakes.</summary>
    private const float BeforeSign = 400, BrakingWay = 400, BehindSign = 350;
    private const float BrakeSeconds = 1.5f, RestSeconds = 1, CheerFrom = 0.9f, HoldSeconds = 3;
    private const float RunSeconds = 0.8f, HopSeconds = 0.5f, HopHeight = 200, SettleSeconds = 0.5f, RevealSeconds = 0.5f;

    public Drive drive = null!;
    public SkeletonRenderer driver = null!;

    /// <summary>Who waits at the end.</summary>
    public SkeletonRenderer host = null!;
    public RoadSign[] signs = [];

    /// <summary>What lies on the road, and where.</summary>
    public (RoadThing Thing, float X)[] things = [];
    public Node barrier = null!;
    public DriveProgress progress = null!;

    /// <summary>Where the way ends.</summary>
    public float goal;

    /// <summary>Keys of what is said: how to drive, what the driver wants, and what is said at the end.</summary>
    public string task = "", wish = "", arrival = "";

    /// <summary>Whether a number is read as tens and ones, which stand out one after the other.</summary>
    public bool readsPlaces;

    private DriveTouch _touch = null!;
    private DriverLines _lines = null!;
    private ParticleSystem _clear = null!;
    private bool _isFast;

    public IEnumerable<Move> NextMoves() => Interact is { CanInteract: true } ? [new Move.Hold(_touch.Node, HoldSeconds)] : [];

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        _touch = DriveTouch.Add(Node, drive.car);
        _clear = Node.Effect(Particles.Clear, order: 50);
        _lines = DriverLines.Of(driver.Data!);
        foreach (var (i, sign) in signs.Index())
        {
            var (stop, isKnown) = (sign.Node.Position.X - BeforeSign, false);
            drive.Meet(stop - BrakingWay, stop + BeforeSign + BehindSign, () =>
            {
                if (isKnown)
                    ReadAgain(sign);
                else
                    StopAt(i, stop).Forget();
                isKnown = true;
            });
        }
        foreach (var (thing, x) in things)
            thing.AddTo(Node, drive, new(x, Road.Lane), Startle);
        drive.car.Leftmost = barrier.Position.X + 270;
        drive.Meet(float.MinValue, drive.car.Leftmost + 1, () => BumpInto(barrier).Forget());
        drive.Meet(goal - BrakingWay, float.MaxValue, () => Arrive().Forget());
        drive.Moved += Look;
        Begin().Forget();
    }

    private async Task Begin()
    {
        driver.State.Set(0, "greeting", loop: true);
        await Say(wish);
        await Task.WhenAll(Say(task), Board());
        drive.car.Go();
        OpenTurn();
        if (IsFirstStage)
            await ShowNextMove(Visit);
    }

    /// <summary>The driver runs to the car and hops in.</summary>
    private async Task Board()
    {
        var (node, ride) = (driver.Node, drive.car.ride);
        driver.Skeleton.ScaleX = -1;
        driver.State.Set(0, "run", loop: true);
        await node.MoveTo(new Vector2(drive.car.X + 120, Road.Edge), RunSeconds).Ease(Ease.Linear).Finished(Visit).OrThrow();
        SoundLoader.PlaySfxFromKey(hop);
        driver.State.Set(0, "surprise", loop: false);
        await node.JumpTo(ride.Seats[0].Position, HopHeight, HopSeconds).Finished(Visit).OrThrow();
        driver.Skeleton.ScaleX = 1;
        ride.Take(node, 0);
        await Pause(SettleSeconds);
    }

    /// <summary>The first time the car stops, and the number is read.</summary>
    private async Task StopAt(int index, float place)
    {
        Interact!.CanInteract = false;
        SoundLoader.PlaySfxFromKey(mn607_07_marimba);
        drive.car.StopAt(place);
        await Pause(BrakeSeconds);
        await Wait.While(static () => SoundManager.Instance.IsPlayingNar, Visit).OrThrow();
        Hit();
        progress.Light(index);
        if (signs[index].IsHidden)
        {
            SoundLoader.PlaySfxFromKey(surprise);
            signs[index].Reveal();
            await Pause(RevealSeconds);
        }
        await Read(signs[index]);
        if (index == signs.Length - 1)
            await Say(lastSign);
        drive.car.Go();
        Interact.CanInteract = true;
    }

    private async Task Read(RoadSign sign)
    {
        var length = MathF.Max(RestSeconds, SpokenNumber.Say(sign.Number));
        if (!readsPlaces)
            sign.Pulse();
        else
            foreach (var (part, start) in SpokenNumber.Parts(sign.Number).ToArray())
                DelayCallUtils.DelayCallCoroutine(this, start, () => sign.Pulse(part));
        await Pause(length);
    }

    /// <summary>Whoever comes by again hears the number again, without a stop.</summary>
    private void ReadAgain(RoadSign sign)
    {
        if (!drive.car.IsFree || SoundManager.Instance.IsPlayingNar)
            return;
        sign.Pulse();
        SpokenNumber.Say(sign.Number);
    }

    private async Task BumpInto(Node barrier)
    {
        if (!drive.car.IsFree)
            return;
        SoundLoader.PlaySfxFromKey(Driving_SoundKey.barrier);
        barrier.ShakeTurn(8);
        drive.car.StopAt(drive.car.Leftmost + 120);
        await Pause(RestSeconds);
        drive.car.Go();
    }

    private void Look()
    {
        progress.Show(drive.car.X);
        var isFast = drive.car.Share > CheerFrom;
        if (isFast && !_isFast)
            Cheer().Forget();
        _isFast = isFast;
    }

    private async Task Cheer()
    {
        if (Game.Random.Range(0, 4) > 0)
            SoundLoader.PlaySfxFromKey(mn512_04_carhorn02_02);
        await Pause(0.5f);
        Call(_lines.Fast, "laugh");
    }

    private void Startle(RoadThing thing)
    {
        if (thing.Startles)
            Call(_lines.Startled, "surprise");
    }

    /// <summary>The driver calls out, unless a line is being said.</summary>
    private void Call(string line, string animation)
    {
        if (IsCompleted || !Interact!.CanInteract)
            return;
        driver.State.PlayOnce(animation, then: "sit");
        SoundLoader.PlayFromKeyIfNonePlaying(line);
    }

    private async Task Arrive()
    {
        Interact!.CanInteract = false;
        NoReactionGuide?.StopDelayGuide();
        drive.car.StopAt(goal);
        SoundLoader.PlaySfxFromKey(mn607_07_marimba);
        host.State.Set(0, "greeting", loop: true);
        await Pause(BrakeSeconds);
        var node = driver.Node;
        node.SetParent(Node);
        SoundLoader.PlaySfxFromKey(hop);
        driver.State.Set(0, "surprise", loop: false);
        await node.JumpTo(new Vector2(goal + 200, Road.Edge), HopHeight, HopSeconds).Finished(Visit).OrThrow();
        driver.State.Set(0, "run", loop: true);
        await node.MoveTo(new Vector2(host.Node.Position.X - 240, Road.Edge), RunSeconds).Ease(Ease.Linear).Finished(Visit).OrThrow();
        driver.State.Set(0, "greeting", loop: true);
        await Say(arrival);
        SoundLoader.PlaySfxFromKey(mn401_02_stageclear);
        _clear.PlayOnce((driver.Node.Position + host.Node.Position) / 2 + new Vector3(0, 200, 0));
        foreach (var friend in new[] { driver, host })
            friend.State.Set(0, "clear", loop: true);
        await Pause(2);
        CompleteStage();
    }
}
