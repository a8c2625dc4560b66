using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>
/// A child's turn, as something that one awaits: it begins when the child may act, and ends with what was asked for. What counts meanwhile, what hand and
/// robot may show, mistakes and their reasons are in here. A stage begins one with <c>Touch</c>, <c>Choose</c>, <c>Find</c>, <c>Tell</c> or <c>Fill</c>.
/// </summary>
internal sealed partial class Turn : Component, IKnowsNextMoves
{
    private readonly TaskCompletionSource<Node> _end = new();
    private readonly CompositeDisposable _listening = [];

    private StageBase _stage = null!;
    private CancellationToken _left;

    /// <summary>What can be touched, and what of it is right.</summary>
    public IReadOnlyList<Node> things = [];
    public Func<Node, bool> isRight = static _ => true;

    /// <summary>
    /// The key of why a thing is wrong. Where it is empty, the child hears what it has chosen; where it is null, the lecture shows what comes of it, and the
    /// turn is over.
    /// </summary>
    public Func<Node, string?> why = static _ => "";

    /// <summary>What else is seen and heard of a wrong one, which mostly shakes its head by itself.</summary>
    public Action<Node>? react;

    /// <summary>Whether the hand leads on where the child could choose: nothing is wrong, and what comes first is new.</summary>
    public bool isLed;

    /// <summary>What the child can touch as long as the turn lasts.</summary>
    public IReadOnlyList<Node> Offered => _end.Task.IsCompleted ? [] : [.. things.Where(static thing => thing.IsActive)];

    private bool IsOpen => Offered.Count > 0 && _stage.Interact is { CanInteractAndNotInteracting: true };

    /// <summary>Gives what has ended it. The stage goes on in the same moment, so that its answer to a touch is seen at once.</summary>
    /// <param name="task">The key of the line that asks for it, unless that was said last.</param>
    public async Task<Node> Play(StageBase stage, string task, CancellationToken token)
    {
        (_stage, _left) = (stage, token);
        foreach (var thing in things)
            ListenTo(thing);
        ListenToPlaces();
        using var left = token.Register(() => _end.TrySetCanceled(token));
        if (task.Length > 0)
            stage.OpenTurn(task);
        else
            stage.OpenTurn();
        stage.ShowHow();
        try
        {
            return await _end.Task;
        }
        finally
        {
            _listening.Dispose();
            this.Destroy();
        }
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => IsOpen ? Offered.Where(isRight).Select(HowTo) : [];

    private void Judge(Node thing) => Choose(() =>
    {
        if (isRight(thing))
            Accept(thing);
        else
        {
            if (_stage.ShakesWrongOnes)
                thing.SayNo();
            Refuse(thing, () => why(thing));
        }
    });

    private void Choose(Action answer)
    {
        _stage.Interact!.ClickInteraction();
        // Whoever has chosen needs no task and no encouragement any more.
        SoundLoader.StopNarration();
        TouchSound.With(answer);
    }

    private void Accept(Node thing)
    {
        thing.Pulse();
        _stage.CloseTurn();
        _stage.Hit();
        _end.TrySetResult(thing);
    }

    /// <summary>It has counted already when its reason is looked for: that may depend on how many there were.</summary>
    private void Refuse(Node thing, Func<string?> why)
    {
        _stage.CloseTurn();
        var needsHelp = _stage.Miss();
        react?.Invoke(thing);
        if (why() is { } reason)
            _stage.Explain(reason, needsHelp).Forget();
        else
            _end.TrySetResult(thing);
    }
}
