namespace Tovana.Modules.BugCatchers;

/// <summary>The child brings two groups of one kind into the bug house, and sees how many they are together.</summary>
public abstract class CatcherStage : AskingStage
{
    private const string Lifted = "mo523_03_dragtouch", Back = "mo523_02_back_02_01", Inside = "mo523_01_smalldrop", Wrong = "kr_m_py_08_02";
    private const string Solved = "mn607_07_marimba", Cleared = "mn401_02_stageclear";

    private const float KindSeconds = 1.1f;

    public Catcher catcher = null!;
    public BugSlot[] bugSlots = [];

    /// <summary>Who lives in the house.</summary>
    public BugKind kind = null!;

    /// <summary>"2 + 3 = 5".</summary>
    public string sum = "";

    /// <summary>The key of what is said when all are at home.</summary>
    public string home = "";

    /// <summary>The key of what is said of others who are just as many as the roof tells.</summary>
    protected virtual string AsMany => Wrong;

    /// <summary>Whether the lecture ends with a shower of stars over the last house.</summary>
    protected virtual bool ShinesAtEnd => true;

    private BugSlot[] Residents => [.. bugSlots.Where(group => group.kind == kind)];

    /// <summary>Who stays outside isn't at home.</summary>
    protected override bool CountsSlips => true;

    protected override Task Run()
    {
        PopUp(bugSlots.Select(static group => group.Node));
        ShowKind().Forget();
        GiveTask(task);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        foreach (var group in bugSlots)
        {
            group.Node.IsSwitchedOn = false;
            group.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(Lifted);
                SoundLoader.PlaySfxFromKey(group.kind.Sound);
            };
            group.Dropped += Judge;
            group.Settled += () => MoveIn(group).Forget();
        }
    }

    /// <summary>Twice one sees and hears who lives there.</summary>
    private async Task ShowKind()
    {
        for (var i = 0; i < 2; i++)
        {
            SoundLoader.PlaySfxFromKey(kind.Sound);
            catcher.sign.Pulse(1.25f, KindSeconds);
            await Pause(KindSeconds);
        }
    }

    /// <summary>The groups that are still outside move, and the hand shows the way.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        foreach (var bug in bugSlots.Where(static group => group.IsLoose).SelectMany(static group => group.bugs))
            bug.Node.Pulse(1.2f, 1, 2);
        return base.OnNoReactionGuideStart(token);
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            CloseTurn();
            Hit();
            SoundLoader.PlaySfxFromKey(Inside);
            catcher.Node.Pulse(1.05f);
            return;
        }
        SoundLoader.PlaySfxFromKey(Back);
        // Where mistakes are forgotten, a house that nobody came near stands still.
        if (KeepsMistakes || drop.Place is not null)
            catcher.Node.SayNo();
        MissAndHelp();
        // Whoever encourages the child may finish; and whoever comes nowhere has only missed the door.
        if (drop is { Place: not null, Piece: BugSlot group } && group.kind != kind)
            SoundLoader.PlayFromKeyIfNonePlaying(group.bugs.Length == Residents.Sum(static group => group.bugs.Length) ? AsMany : Wrong);
        catcher.sign.Pulse(1.25f);
    }

    private async Task MoveIn(BugSlot group)
    {
        // Of two groups as large as each other, the one that comes first lives upstairs.
        var isUpper = Residents.Select(static group => group.bugs.Length).Distinct().Count() == 1 ? catcher.place.IsFree : group == Residents[0];
        foreach (var (bug, place) in group.bugs.Zip(Catcher.Floor(isUpper, group.bugs.Length)))
            bug.MoveIn(place);
        if (catcher.place.IsFree)
        {
            await GoOn(() => Greet(group));
            return;
        }
        await Greet(group);
        await Finish();
    }

    /// <summary>They are glad to be at home, each kind in its own way.</summary>
    private async Task Greet(BugSlot group)
    {
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(kind.Sound);
        await Pause(SpokenNumber.Say(group.bugs.Length));
    }

    private async Task Finish()
    {
        SoundLoader.PlaySfxFromKey(Solved);
        await Pause(1);
        await Say(home);
        await Pause(1);
        await ExplainGroups(sum, [.. Residents.OrderByDescending(static group => group.bugs[0].Node.Position.Y).Select(static group => group.bugs.Select(static bug => bug.Node)), [catcher.sign]]);
        if (IsLastStage && ShinesAtEnd)
            Node.Effect(Particles.Clear, order: 100).PlayOnce(catcher.Node.Position);
        await Pause(1);
        await CompleteStage(Cleared, seconds: 1);
    }
}
