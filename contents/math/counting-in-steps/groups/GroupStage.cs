namespace Tovana.Contents.Math.Groups;

/// <summary>Groups of the same size are counted, one after the other. A board shows how many things there are by now.</summary>
public abstract class GroupStage : ToldStage
{
    /// <summary>How many things are in a group, and how many groups are wanted.</summary>
    public int size, answer;

    /// <summary>Shows how many there are, from the first group on.</summary>
    public Numeral numbers = null!;

    /// <summary>Plays where a group is counted.</summary>
    public ParticleSystem correct = null!;

    /// <summary>Plays when a stage is done and another follows.</summary>
    public ParticleSystem stageClear = null!;

    /// <summary>Who sells or drives them, or has ordered them: it claps for each group, and says thanks at the end.</summary>
    public SkeletonRenderer? friend;

    /// <summary>Whether each number is said to its end before the next group can be touched.</summary>
    public bool saysOut;

    /// <summary>Where all things come into lines of ten, if they do.</summary>
    public TensBoard? bundleLine;

    private const float CountSeconds = 1;

    /// <summary>Whoever hasn't touched anything for so long doesn't count any more.</summary>
    private const float SecondsToGoOn = 4;

    /// <summary>What the child has counted by itself, in this order: one group, or one whole group after the other.</summary>
    private readonly List<Node> _oneByOne = [];

    private double _countsUntil;

    /// <summary>How many groups have been counted.</summary>
    protected int OpenCount { get; private set; }

    /// <summary>The groups that have been counted, in their order.</summary>
    protected abstract IEnumerable<Bundle> Counted { get; }

    protected override async Task Run()
    {
        await Arrive();
        // Every other stage brings something new to do.
        await Tell(isNew: Index % 2 == 0);
    }

    /// <summary>What happens before anything is said.</summary>
    protected virtual Task Arrive() => Task.CompletedTask;

    protected virtual void Praise() => friend?.State.PlayOnce("clap");

    /// <summary>Calls this when the child taps a thing that has still to be counted.</summary>
    protected void WhenCounted(Node thing, Func<bool> isLeft, Action take) => WhenTapped(thing, take).ClickPredicate += (_, _) => isLeft();

    /// <summary>The child has done something right: nothing else may happen until it is counted.</summary>
    protected void Accept()
    {
        _oneByOne.Clear();
        CloseTurn();
        Hit();
        shareData?.HandGuide?.Stop();
        Praise();
    }

    /// <summary>
    /// Whoever doesn't believe how many things there are can touch one after the other, and hears each number, on into the next group when one is whole.
    /// Whoever goes back to what is counted, or comes back after a pause, begins with one.
    /// </summary>
    /// <returns>Whether the child doesn't seem to count: it has touched only this thing before, or just one of another group.</returns>
    protected bool CountOne(Bundle group, Vector3 finger)
    {
        // A hasty second tap shall not cut off how many there are in all.
        if (OpenCount > 0 && _oneByOne.Count == 0 && SoundLoader.IsSaying(SpokenNumber.KeyOf(OpenCount * size)))
            return false;
        var thing = group.Items.MinBy(thing => Vector3.Distance(thing.Position, finger))!;
        if (Game.Clock.Time >= _countsUntil)
            _oneByOne.Clear();
        _countsUntil = Game.Clock.Time + SecondsToGoOn;
        var isLost = _oneByOne is [var only] && (only == thing || !group.Items.Contains(only));
        // A second tap on the last one is no new count, unless all were counted and one has heard how many.
        var isWhole = _oneByOne.Count % size == 0;
        if (_oneByOne.LastOrDefault() != thing || (isWhole && !SoundLoader.IsSaying(SpokenNumber.KeyOf(_oneByOne.Count))))
        {
            if (_oneByOne.Contains(thing) || (!isWhole && !group.Items.Contains(_oneByOne[^1])))
                _oneByOne.Clear();
            _oneByOne.Add(thing);
        }
        thing.Pulse(1.2f);
        SpokenNumber.Say(_oneByOne.Count);
        return isLost;
    }

    /// <summary>Nobody talks into counting: a hint waits for its end, and whoever counts on needs none.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        var until = _countsUntil;
        await Wait.While(() => _countsUntil == until && Game.Clock.Time < until, token);
        if (_countsUntil == until)
            await base.OnNoReactionGuideStart(token);
    }

    /// <summary>Adds a group to the number, and goes on.</summary>
    protected async Task Count(Node group)
    {
        OpenCount++;
        correct.PlayOnce(group.Position);
        SoundLoader.PlaySfxFromKey(Groups_SoundKey.ld409_03_success_02);
        var said = ShowNumber(OpenCount);
        if (OpenCount < answer)
        {
            await Pause(saysOut ? said : CountSeconds);
            ReopenTurn();
            return;
        }
        await Pause(MathF.Max(CountSeconds, said));
        await Finish();
    }

    /// <summary>Shows and says how many things so many groups have. Gives the seconds that this takes.</summary>
    protected float ShowNumber(int groups)
    {
        numbers.Node.Parent!.IsSwitchedOn = true;
        numbers.Show(groups * size);
        numbers.Node.Parent.Pulse(1.2f, 0.5f);
        return SpokenNumber.Say(groups * size);
    }

    /// <summary>What is shown once more before the closing words.</summary>
    protected virtual Task Recount() => Task.CompletedTask;

    /// <summary>What happens after them.</summary>
    protected virtual Task Leave()
    {
        Praise();
        return Pause(friend?.Call(Cry.Thanks) ?? 0);
    }

    private async Task Finish()
    {
        await Recount();
        if (bundleLine is not null)
        {
            numbers.Node.Parent!.IsSwitchedOn = false;
            // Empty trays would peek out beside the board.
            foreach (var group in Counted)
                group.Untie();
            await bundleLine.Read([.. Counted.SelectMany(static group => group.Items)], Visit);
        }
        await Say(closing);
        await Leave();
        if (IsLastStage)
        {
            CompleteStage();
            return;
        }
        stageClear.PlayOnce(seconds: 1);
        await CompleteStage(Groups_SoundKey.mn509_01_clear);
    }
}
