namespace Tovana.Contents.Coding.C1265;

/// <summary>A part of the day. It begins anew whenever it comes, and its gate is closed until it opens the child's turn.</summary>
public abstract class C1265_Phase : PlavoPhase
{
    private readonly HashSet<Node> _listening = [];
    private IReadOnlyList<Node> _choices = [];
    private TaskCompletionSource<Node>? _choice;

    /// <summary>Whether it plays in the room of Jake and Vezez.</summary>
    public bool isInRoom;

    /// <summary>So long the child may hesitate before it is helped.</summary>
    public float secondsToHelp = Hesitation.Usual;

    protected C1265_MainStage Stage => (C1265_MainStage)phaseChanger;

    protected C1265_ShareData c1265Share => Stage.Share;

    public override IEnumerable<Move> NextMoves() => _choices.Select(static thing => new Move.Tap(thing));

    /// <summary>Helps a child who hesitates, where the usual help isn't enough; else null.</summary>
    public virtual Task? Help(CancellationToken token) => null;

    /// <summary>The key of what whoever waits hears in place of the task, if anything.</summary>
    /// <param name="hints">How often the child has been reminded, with this time.</param>
    public virtual string? FindReminder(int hints) => null;

    protected override void OnFirstEnter(object? data) => Begin();

    protected override void OnNotFirstEnter(object? data) => Begin();

    protected override void OnExit()
    {
        Stop();
        base.OnExit();
    }

    /// <summary>The child has no turn any more, and nobody speaks.</summary>
    protected void Stop()
    {
        _choices = [];
        Stage.CloseTurn();
        SoundLoader.StopNarration();
    }

    /// <summary>All that happens, until another phase comes.</summary>
    protected abstract Task Run();

    protected void GoTo(C1265_MainStage.EPhaseType phase) => ChangePhase((int)phase);

    /// <summary>Says a line while the things that it names swell one after the other.</summary>
    protected async Task Explain(string line, params IReadOnlyList<Node> things)
    {
        var seconds = SoundLoader.PlayFromKey(line);
        foreach (var thing in things)
        {
            thing.Pulse(1.2f);
            await Pause(seconds / things.Count);
        }
    }

    /// <summary>Lets the child choose one of these things, of which none is wrong. What was said last is said again to whoever waits.</summary>
    protected Task<Node> Choose(params IReadOnlyList<Node> things) => Choose(null, things);

    /// <summary>The same where something else is said to whoever waits: the line with this key.</summary>
    protected async Task<Node> Choose(string? task, IReadOnlyList<Node> things)
    {
        foreach (var thing in things)
            if (_listening.Add(thing))
                WhenTapped(thing, () => Answer(thing));
        var choice = _choice = new();
        using var left = Visit.Register(() => choice.TrySetCanceled());
        _choices = things;
        if (task is null)
            Stage.OpenTurn();
        else
            Stage.OpenTurn(task);
        var chosen = await choice.Task;
        _choices = [];
        Stage.CloseTurn();
        Stage.Hit();
        return chosen;
    }

    /// <summary>What was chosen before, and isn't asked for now, only stirs.</summary>
    private void Answer(Node thing)
    {
        if (!_choices.Contains(thing))
        {
            SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0262_01_waterpop);
            thing.Pulse();
        }
        Take(thing);
    }

    /// <summary>The child has chosen it, with the finger or in another way.</summary>
    protected void Take(Node thing)
    {
        if (_choices.Contains(thing))
            _choice!.TrySetResult(thing);
    }

    private void Begin()
    {
        Stage.room.Node.IsSwitchedOn = isInRoom;
        Stage.NoReactionGuide?.SetInterval(secondsToHelp);
        Run().Forget();
    }
}
