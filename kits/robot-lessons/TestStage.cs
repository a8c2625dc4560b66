namespace Tovana.Modules.RobotLessons;

/// <summary>
/// The robot shows what it has learned: the child taps a card or an animal, and the robot scans it and tells what it is. Nothing that the child
/// taps is wrong: it is the robot that is tested.
/// </summary>
public abstract class TestStage : StageBase, IKnowsNextMoves
{
    private readonly HashSet<LessonCard> _tested = [];
    private CancellationTokenSource? _scan;

    public LearningRobot robot = null!;

    /// <summary>All that can be tapped, now or later.</summary>
    public IReadOnlyList<LessonCard> things = [];

    /// <summary>The keys of what the robot says while it thinks, if anything: one of them each time, before it tells what it sees.</summary>
    public IReadOnlyList<string> thoughts = [];

    /// <summary>Whether the robot goes to what it scans.</summary>
    public bool robotComes;

    /// <summary>So long the robot only looks before it says anything.</summary>
    public float looks = LearningRobot.SaysAfter;

    /// <summary>How far beside it the robot stops then; else it stands behind it.</summary>
    public float aside;

    /// <summary>How long a card flies to where the robot keeps it.</summary>
    public float flightSeconds = 0.8f;

    /// <summary>How many different ones were tested.</summary>
    protected int Tested => _tested.Count;

    /// <summary>How many tests there were, also of the same thing again.</summary>
    protected int Tests { get; private set; }

    /// <summary>Whether the stage ends by itself now.</summary>
    protected virtual bool IsOver => false;

    protected override bool IsAllRight => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? NextMoves() : [];

    /// <summary>What leads on: what wasn't tested yet.</summary>
    protected virtual IEnumerable<Move> NextMoves() =>
        things.Where(thing => thing.Node.IsActive && !_tested.Contains(thing)).Select(static thing => new Move.Tap(thing.Node));

    protected override void OnCreate()
    {
        foreach (var thing in things)
        {
            WhenTapped(thing.Node, () => Test(thing).Forget());
            // A finger that slides a little has tapped it all the same.
            thing.Node.Get<LoosePiece>()?.Enabled = false;
        }
    }

    protected sealed override async Task Run()
    {
        await Begin();
        OpenTurn();
        ShowHow();
        await WhileTesting();
    }

    /// <summary>The task is said.</summary>
    protected abstract Task Begin();

    /// <summary>What goes on beside the tests, such as the offer to end them.</summary>
    protected virtual Task WhileTesting() => Task.CompletedTask;

    /// <summary>The robot has told what it is; now that one answers, or goes where it belongs.</summary>
    protected abstract Task Answer(LessonCard thing);

    /// <summary>How the robot takes what it has seen.</summary>
    protected virtual void React(LessonCard thing) => robot.Rejoice(1);

    /// <summary>Enough was tested.</summary>
    protected virtual Task Finish() => Task.CompletedTask;

    /// <summary>The robot keeps a card: it flies to the next free spot.</summary>
    protected virtual async Task Keep(LessonCard card, DropPlace slots)
    {
        SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.Flight);
        card.Node.Get<LessonPiece>()!.FlyTo(slots, flightSeconds);
        await Pause(flightSeconds);
        SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.InPlace);
        Node.Effect(Particles.Stars, order: 100).PlayOnce(card.Node.Position);
    }

    /// <summary>Cuts a scan short that still goes on: it doesn't count, and the child needn't wait for it.</summary>
    protected void StopScan()
    {
        if (_scan is not { } scan)
            return;
        _scan = null;
        scan.Cancel();
        SoundLoader.StopNarration();
        robot.Rest();
        ReopenTurn();
    }

    private async Task Test(LessonCard thing)
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.Touched);
        if (robotComes)
            await ScanLight.Mark(thing.Node, robot.GoTo(thing.Node, Visit, aside));
        _scan = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        if (thoughts.Count > 0)
            await robot.Ponder(thing, Game.Random.Pick(thoughts), () => React(thing), _scan.Token);
        else
        {
            await robot.Scan(thing, _scan.Token, looks);
            React(thing);
        }
        _scan = null;
        if (_tested.Add(thing))
            Hit();
        await Answer(thing);
        Tests++;
        if (IsOver)
        {
            await Finish();
            CompleteStage();
            return;
        }
        ReopenTurn();
    }
}
