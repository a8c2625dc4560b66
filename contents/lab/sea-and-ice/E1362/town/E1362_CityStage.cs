namespace Tovana.Contents.Exp.E1362;

/// <summary>A town with a factory, a house and a car. In each of them the child finds out what warms the air.</summary>
public sealed class E1362_CityStage : StageBase, IShowsOnCard
{
    private const float DoneSeconds = 0.6f, BreathSeconds = 0.5f, LookSeconds = 1, SmokeSeconds = 1.2f;

    /// <summary>So far along its way the frame begins: behind the car.</summary>
    private const float FrameStart = 0.54f;

    private readonly HashSet<Node> _found = [];
    private bool _isSmokeTold;

    /// <summary>The town, and what one sees of it: the places in their order, with the smoke that comes of them: a house has no fire, so it rises from the factory.</summary>
    public Node town = null!;
    public TellingThings places = null!;
    public Node factory = null!, house = null!, car = null!;

    /// <summary>A bright edge around each place that the child hasn't looked into yet.</summary>
    public IReadOnlyDictionary<Node, Node> edges = null!;
    public IReadOnlyList<Node> smoke = [];

    /// <summary>In the windows of the house, as soon as its machines have run.</summary>
    public Node light = null!;
    public SkeletonRenderer bimo = null!, dozo = null!;

    /// <summary>What one sees inside, and the buttons that lead back.</summary>
    public Node factoryRoom = null!, houseRoom = null!, carRoom = null!;
    public FilmButton leaveFactory = null!, leaveCar = null!;

    public LoosePiece lens = null!;
    public DropPlace fire = null!;
    public TellingThings machines = null!;
    public IReadOnlyList<HomeMachine> homeMachines = [];

    /// <summary>The smoke of the factory behind the window: it grows with each machine.</summary>
    public IReadOnlyList<Node> puffs = [];
    public XRayFrame frame = null!;

    /// <summary>Whether somebody still has to say what the machines do to the air.</summary>
    private bool IsSmokeDue => !_isSmokeTold && homeMachines.Count(static machine => machine.IsOn) > 1;

    Node IShowsOnCard.OnCard => town;

    /// <summary>The lecture is about the egg.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    protected override void OnCreate()
    {
        foreach (var node in smoke.Concat(puffs).Concat([factoryRoom, houseRoom, carRoom, light, dozo.Node]))
            node.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Pause(BreathSeconds);
        GiveTask(E1362_SoundKey.kr_E1362_bi_01);
        Talk(bimo, E1362_SoundKey.kr_E1362_bi_01).Forget();
        PointOutRest();
        await places.Explore(Enter, E1362_SoundKey.kr_E1362_bi_01, Visit);
        CloseTurn();
        CompleteStage();
    }

    /// <summary>Whoever reminds the child is there.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        Meet(places.IsEnough ? dozo : bimo);
        return base.OnNoReactionGuideStart(token);
    }

    /// <summary>One of both friends waits in the town.</summary>
    private void Meet(SkeletonRenderer friend) => (bimo.Node.IsSwitchedOn, dozo.Node.IsSwitchedOn) = (friend == bimo, friend == dozo);

    private async Task Enter(Node place)
    {
        var (room, look) = place == factory ? (factoryRoom, LookIntoFactory) : place == house ? (houseRoom, SwitchOnMachines) : (carRoom, (Func<Task>)LookIntoCar);
        (town.IsSwitchedOn, room.IsSwitchedOn) = (false, true);
        foreach (var edge in edges.Values)
            edge.IsSwitchedOn = false;
        try
        {
            await look();
        }
        finally
        {
            if (town.IsAlive)
                (town.IsSwitchedOn, room.IsSwitchedOn) = (true, false);
        }
        var (friend, line) = Game.Random.Pick([(bimo, E1362_SoundKey.kr_E1362_bi_05), (bimo, E1362_SoundKey.kr_E1362_bi_06), (dozo, E1362_SoundKey.kr_E1362_ppi_05), (dozo, E1362_SoundKey.kr_E1362_ppi_06)]);
        Meet(friend);
        if (_found.Add(place))
            await Praise(place, friend, line);
        PointOutRest();
    }

    /// <summary>From now on one sees its smoke, and the light in the house.</summary>
    private async Task Praise(Node place, SkeletonRenderer friend, string line)
    {
        var cloud = smoke[place == factory ? 0 : place == house ? 1 : 2];
        cloud.IsSwitchedOn = true;
        cloud.PopUp(DoneSeconds);
        SoundLoader.PlaySfxFromKey(E1362_SoundKey.Smoke);
        light.IsSwitchedOn |= place == house;
        var said = Say(line);
        Talk(friend, line).Forget();
        await said;
    }

    /// <summary>Moves as long as this is said.</summary>
    private async Task Talk(SkeletonRenderer friend, string line)
    {
        friend.State.Set(0, "talk", loop: true);
        await Wait.While(() => SoundLoader.IsSaying(line), Visit);
        friend.State.Set(0, "idle", loop: true);
    }

    /// <summary>Where the child hasn't looked yet something stirs.</summary>
    private void PointOutRest()
    {
        foreach (var (place, edge) in edges)
        {
            edge.IsSwitchedOn = !_found.Contains(place);
            if (edge.IsSwitchedOn)
                place.Pulse(times: 2);
        }
    }

    /// <summary>Through the lens one sees the fire that makes power.</summary>
    private async Task LookIntoFactory()
    {
        if (_found.Contains(factory))
        {
            await lens.GoHome();
            await LookAgain(factoryRoom, leaveFactory, E1362_SoundKey.kr_E1362_bi_03);
            return;
        }
        await Pause(BreathSeconds);
        await Say(E1362_SoundKey.kr_E1362_ppi_02);
        await Pause(LookSeconds);
        GiveTask(E1362_SoundKey.kr_E1362_bi_03);
        ShowHow();
        // Whoever draws the lens across the fire has seen it, and may go on looking around.
        await Wait.Until(() => AreaOf(lens).Overlaps(AreaOf(fire)), Visit);
        Hit();
        SoundLoader.PlaySfxFromKey(E1362_SoundKey.Fire);
        await leaveFactory.Press(E1362_SoundKey.BackToTown, Visit);
    }

    private static Rect AreaOf(Component thing) => thing.Node.Get<BoxCollider>()!.Bounds;

    /// <summary>Whoever has been here can play, and leave whenever it likes.</summary>
    private Task LookAgain(Node room, FilmButton leave, string task)
    {
        Remind(room, task).Forget();
        return leave.Press(Visit, E1362_SoundKey.BackToTown);
    }

    /// <summary>Unless the child has left already.</summary>
    private async Task Remind(Node room, string task)
    {
        await Pause(BreathSeconds);
        if (room.IsSwitchedOn)
            SoundLoader.PlayFromKey(task);
    }

    /// <summary>The more machines run, the more the factory smokes.</summary>
    private async Task SwitchOnMachines()
    {
        foreach (var machine in homeMachines)
            machine.IsOn = false;
        foreach (var puff in puffs)
            puff.IsSwitchedOn = false;
        if (_found.Contains(house))
        {
            RemindOfMachines().Forget();
        }
        else
        {
            await Pause(LookSeconds);
            await Say(E1362_SoundKey.kr_E1362_ppi_03);
            await Pause(LookSeconds);
            GiveTask(E1362_SoundKey.kr_E1362_bi_04);
        }
        await machines.Explore(SwitchOn, E1362_SoundKey.kr_E1362_bi_04, Visit);
    }

    /// <summary>Whoever comes back and knows what to do needn't hear it.</summary>
    private async Task RemindOfMachines()
    {
        await Pause(LookSeconds);
        if (houseRoom.IsSwitchedOn && !homeMachines.Any(static machine => machine.IsOn))
            SoundLoader.PlayFromKey(E1362_SoundKey.kr_E1362_bi_04);
    }

    private async Task SwitchOn(Node touched)
    {
        var machine = homeMachines.First(machine => machine.Node == touched);
        if (!machine.IsOn)
        {
            Start(machine);
        }
        else if (!IsSmokeDue)
        {
            await Say(E1362_SoundKey.StaysOn);
            return;
        }
        // The next touch cuts this off. Then it comes after that one.
        await Pause(SmokeSeconds);
        if (!IsSmokeDue)
            return;
        await Say(E1362_SoundKey.kr_E1362_ppi_04);
        _isSmokeTold = true;
    }

    private void Start(HomeMachine machine)
    {
        machine.IsOn = true;
        machines.ShowButton();
        var running = homeMachines.Count(static machine => machine.IsOn);
        if (running <= puffs.Count)
        {
            puffs[running - 1].IsSwitchedOn = true;
            puffs[running - 1].PopUp(DoneSeconds);
        }
        SoundLoader.PlaySfxFromKey(machine.sound);
    }

    /// <summary>The frame shows the engine, and the smoke that it makes.</summary>
    private async Task LookIntoCar()
    {
        frame.Way.Progress = FrameStart;
        if (_found.Contains(car))
        {
            await LookAgain(carRoom, leaveCar, E1362_SoundKey.kr_E1362_bi_02);
            return;
        }
        await Pause(BreathSeconds);
        await Say(E1362_SoundKey.kr_E1362_ppi_01);
        await Pause(LookSeconds);
        GiveTask(E1362_SoundKey.kr_E1362_bi_02);
        ShowHow();
        await Wait.Until(() => frame.IsThere, Visit);
        Hit();
        await leaveCar.Press(E1362_SoundKey.BackToTown, Visit);
    }
}
