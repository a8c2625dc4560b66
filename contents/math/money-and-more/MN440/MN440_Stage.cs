namespace Tovana.Contents.Math.MN440;

/// <summary>
/// At each stop a friend gets in, and all in the car are counted. Whoever is driven back to the own stop gets out again, and is fetched on the way to the fair.
/// </summary>
public sealed class MN440_Stage : RoadStage, IShowsOnCard
{
    private const float RowStart = 420, RowStep = 175, LookAtRow = 640, ApproachSeconds = 1.5f, Leaning = 6, LeanSeconds = 0.3f;

    private static readonly string[] s_countSoundKeys = [MN440_SoundKey.kr_m_na_11_01, MN440_SoundKey.kr_m_na_12_01, MN440_SoundKey.kr_m_na_13_01, MN440_SoundKey.kr_m_na_14_01, MN440_SoundKey.kr_m_na_15_01];

    /// <summary>So they get out at the fair.</summary>
    private static readonly int[] s_out = [0, 1, 3, 2, 4];

    /// <summary>Where the car stops, and who waits there. The first of them drives.</summary>
    public float[] stations = [];
    public SkeletonRenderer[] monsters = [];

    /// <summary>Shows how many sit in the car.</summary>
    public Numeral count = null!;

    /// <summary>The country before the fair, until the last friend is there.</summary>
    public Node approach = null!;

    private DrivePedal[] _pedals = [];
    private float[] _waiting = [];
    private bool[] _isRide = [];
    private bool[] _isKnown = [];
    private int _lean;

    Node IShowsOnCard.OnCard => drive.car.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [count.Node];

    bool IShowsOnCard.IsWorthShowing => count.Node.IsSwitchedOn;

    protected override IReadOnlyList<SkeletonRenderer> Riders => [.. monsters.Where((_, i) => _isRide[i])];

    protected override async Task Run()
    {
        (_isRide, _isKnown) = (new bool[monsters.Length], new bool[monsters.Length]);
        _waiting = [.. monsters.Select(static friend => friend.Node.Position.X)];
        for (var i = 1; i < stations.Length; i++)
        {
            var station = i;
            drive.Meet(stations[i] - BrakingWay, stations[i] + BrakingWay, () => Stop(station).Forget());
        }
        drive.Meet(stations[0] - BrakingWay, stations[0] + BrakingWay, () => RestAtStart().Forget());
        drive.Moved += Lean;
        // Whoever touches the number wants to know it, and doesn't drive back.
        WhenTapped(count.Node.Parent!, () =>
        {
            count.Node.Pulse();
            SoundLoader.PlayFromKeyIfNonePlaying(s_countSoundKeys[Riders.Count - 1]);
        });
        foreach (var friend in monsters)
            friend.State.Set(0, "greeting", loop: true);
        await Board(monsters[0], SeatOf(0));
        _isRide[0] = true;
        count.Node.PopUp();
        await Say(s_countSoundKeys[0]);
        await SetOff(MN440_SoundKey.kr_m_2na_24_01);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        count.Node.IsSwitchedOn = false;
    }

    protected override DriveTouch CreateTouch()
    {
        var touch = base.CreateTouch();
        _pedals = [DrivePedal.Add(touch, -1, Colors.Blue), DrivePedal.Add(touch, 1, Colors.Green)];
        return touch;
    }

    /// <summary>Whoever has backed up to the barrier learns which way it goes on.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        drive.car.X < stations[0] ? Remind(MN440_SoundKey.RoadEnds, token) : base.RepeatTask(token);

    /// <summary>All get out, one after the other, and are counted once more. Who was left behind comes running.</summary>
    protected override async Task Arrive()
    {
        foreach (var pedal in _pedals)
            pedal.Node.IsSwitchedOn = false;
        progress.Swell();
        Tween.Value(() => drive.ahead, ahead => drive.ahead = ahead, LookAtRow, 1.5f).Ease(Ease.InOutQuad).On(drive);
        Node.Effect(Particles.Clear, order: 50).PlayOnce(new(goal + LookAtRow, Road.Edge + 400, 0));
        if (Riders.Count < monsters.Length)
            await Say(MN440_SoundKey.OthersRun);
        foreach (var (count, i) in s_out.Index())
        {
            var friend = monsters[i];
            var place = goal + RowStart + ((monsters.Length - 1 - i) * RowStep);
            (_isRide[i] ? GetOut(friend, place) : Run(friend, place)).Forget();
            await Pause(MathF.Max(0.5f, SpokenNumber.Say(count + 1)));
        }
        await Pause(1);
        await Say(MN440_SoundKey.kr_m_mn_59);
        SoundLoader.PlaySfxFromKey(MN440_SoundKey.Cheer);
        await Celebrate(monsters);
    }

    /// <summary>The first one drives, and sits in front.</summary>
    private int SeatOf(int friend) => monsters.Length - 1 - friend;

    /// <summary>All are pressed back as the car is driven on, and forward as it backs up.</summary>
    private void Lean()
    {
        var way = drive.car.IsFree ? drive.car.Direction : 0;
        if (way == _lean)
            return;
        _lean = way;
        foreach (var rider in Riders)
            rider.Node.TurnLocalTo(way * Leaning, LeanSeconds);
    }

    /// <summary>Nobody waits at the first stop any more.</summary>
    private async Task RestAtStart()
    {
        // There it sets off.
        if (!drive.car.IsFree)
            return;
        drive.car.StopAt(stations[0]);
        await Pause(RestSeconds);
        drive.car.Go();
    }

    private async Task Stop(int station)
    {
        var friend = monsters[station];
        // Whoever waits here needn't wait for what was told of the last one.
        SoundLoader.StopSaying(MN440_SoundKey.GetsOut);
        await StopAt(stations[station]);
        var (getsOut, toldAt) = (_isRide[station], Game.Clock.Time);
        if (getsOut)
        {
            toldAt += SoundLoader.PlayFromKey(MN440_SoundKey.GetsOut);
            await GetOut(friend, _waiting[station]);
        }
        else
            await Board(friend, SeatOf(station));
        _isRide[station] = !_isRide[station];
        count.Roll(Riders.Count).Forget();
        count.Node.Pulse(1.4f, 0.7f);
        if (!_isKnown[station])
        {
            _isKnown[station] = true;
            Hit();
            progress.Light(station - 1);
        }
        else if (_isRide[station])
            progress.Swell();
        // Whoever drives back from the last stop is out in the country again.
        var isAtFair = station == stations.Length - 1;
        if (approach.IsSwitchedOn == isAtFair)
            approach.ExFadeActive(!isAtFair, ApproachSeconds);
        var riders = Riders;
        // Once all stops are known, whoever still waits may be anywhere.
        var sum = riders.Count == monsters.Length - 1 && _isKnown.Skip(1).All(static isKnown => isKnown) ? MN440_SoundKey.LastRuns : s_countSoundKeys[riders.Count - 1];
        drive.car.Go();
        // With the last one comes a new task, which is said after the count.
        OpenTurn(riders.Count == monsters.Length ? sum : MN440_SoundKey.kr_m_2na_24_01);
        // They are counted on the way. The next stop cuts that off.
        await GoOn(async () =>
        {
            await Pause(MathF.Max(0, (float)(toldAt - Game.Clock.Time)));
            await CountAloud(riders.Select(static rider => rider.Node));
            await Say(sum);
        });
    }
}
