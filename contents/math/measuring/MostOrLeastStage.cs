namespace Tovana.Contents.Math.Measuring;

/// <summary>Some things are drawn by lot, and the child finds the one with the most, or with the least.</summary>
public abstract class MostOrLeastStage<T> : AskingStage, IKnowsNextMoves where T : Component, IMeasured
{
    private const int MissesToSwell = 3;
    private const float Calling = 1.1f;

    /// <summary>What can be drawn.</summary>
    public T[] measurementObjects = [];

    /// <summary>How many things are shown, and by how much they differ at least.</summary>
    public int count = 3, apart = 1;

    /// <summary>What is asked, what is said of a wrong one, and of the right one.</summary>
    public MostOrLeast question, reason, closing;

    /// <summary>What the child wants to find out, said before it weighs or pours.</summary>
    public MostOrLeast aim;

    /// <summary>Whether the most is asked for; up to chance unless it is set.</summary>
    public bool? findsMost;

    private int _misses;
    private ScaleGuide? _calling;
    private bool _isAsking;

    /// <summary>What was drawn, from the left.</summary>
    protected T[] Showing { get; private set; } = [];

    protected T Correct { get; private set; } = null!;

    protected bool FindsMost { get; private set; }

    protected override IEnumerable<Node> Choices => _isAsking ? Showing.Select(static thing => thing.Node) : [];

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _isAsking && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(Correct.Node)] : [];

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        Draw();
        base.StartStage(completeCallback);
    }

    protected override void OnCreate()
    {
        foreach (var thing in measurementObjects)
            thing.Node.IsSwitchedOn = false;
    }

    /// <summary>What happens from the first moment on. What is shown is drawn already, but out of sight.</summary>
    protected abstract override Task Run();

    /// <summary>Draws things of which no two are equal, and what is asked for.</summary>
    private void Draw()
    {
        var drawn = new List<T>();
        // What is all there stands where the lecture has put it.
        foreach (var thing in measurementObjects.Length > count ? measurementObjects.ExShuffle() : measurementObjects)
            if (drawn.Count < count && drawn.TrueForAll(other => System.Math.Abs(other.Amount - thing.Amount) >= apart))
                drawn.Add(thing);
        (Showing, FindsMost) = ([.. drawn], findsMost ?? RandomUtil.RandomBool());
        Correct = FindsMost ? drawn.MaxBy(static thing => thing.Amount)! : drawn.MinBy(static thing => thing.Amount)!;
    }

    /// <summary>Something that stands for a thing can be touched in its place.</summary>
    protected void StandsFor(Node other, T thing) => WhenTapped(other, () => Judge(thing));

    /// <summary>The key of the line that suits what is asked for.</summary>
    protected string Of(MostOrLeast lines) => FindsMost ? lines.Most : lines.Least;

    /// <summary>Asks, and ends with the right answer. Whether the most or the least is asked for, nobody can know sooner.</summary>
    protected async Task Find()
    {
        // What came before has had its own help.
        shareData?.MindSet?.Reset();
        foreach (var thing in Showing)
            WhenTapped(thing.Node, () => Judge(thing));
        task = Of(question);
        _isAsking = true;
        GiveTask(task);
        await Wait.While(() => _isAsking, Visit);
    }

    /// <summary>The key of why a thing is wrong.</summary>
    protected virtual string Why(T wrong) => Of(reason);

    /// <summary>What is seen and heard at once of an answer.</summary>
    protected abstract void React(bool isRight);

    private void Judge(T thing)
    {
        _calling?.Stop();
        React(thing == Correct);
        if (thing != Correct)
        {
            thing.Node.SayNo();
            MissAndReply(Why(thing)).Forget();
            SwellForHelp(Correct.Node);
            if (++_misses == MissesToSwell)
                (_calling = new ScaleGuide(Choices, Calling)).Start();
            return;
        }
        CloseTurn();
        Hit();
        _isAsking = false;
    }
}
