namespace Tovana.Contents.Math.Comparing;

/// <summary>
/// Two sides that the child changes. After each change it hears how they compare, and the one that has more swells first; whoever goes on
/// meanwhile ends that. When all is done it is said once more.
/// </summary>
public abstract class CompareStage : StageBase
{
    private const float Swelling = 1.12f, SwellSeconds = 0.5f;

    private int _words;
    private (int, int)? _told;
    private bool _isOver;

    public ComparedSide first = null!, second = null!;

    /// <summary>The keys of the task, and of what is said when the first side has more, the second one, or none.</summary>
    public string task = "", firstMore = "", secondMore = "", same = "";

    /// <summary>The keys of what is heard when all is done, and of what is said where something doesn't belong, if there is more to say than that.</summary>
    public string doneKey = "", wrong = "";

    /// <summary>Whether nothing is left to do.</summary>
    protected abstract bool IsDone { get; }

    protected (int First, int Second) Numbers => (first.Number(), second.Number());

    /// <summary>What happens between the last change and the last comparison.</summary>
    protected virtual Task Tidy() => Pause(1);

    /// <summary>What happens after the last comparison.</summary>
    protected abstract Task Leave();

    /// <summary>Pieces tell of what they change: when one lies in its place, and when one that was taken out is back at home.</summary>
    protected void Listen(IEnumerable<LoosePiece> pieces)
    {
        foreach (var piece in pieces)
        {
            piece.Dropped += OnDropped;
            piece.Settled += () => OnSettled(piece).Forget();
            piece.CameHome += () =>
            {
                if (_told is { } told && told != Numbers)
                    Tell().Forget();
            };
        }
    }

    /// <summary>What a piece does in its place before the sides are compared.</summary>
    protected virtual Task OnSettled(LoosePiece piece) => Tell();

    protected virtual void OnDropped(Drop drop)
    {
        if (drop.IsRight)
        {
            Begin();
            Hit();
            if (IsDone)
                CloseTurn();
        }
        else if (drop.Place is not null)
        {
            MissAndHelp();
            SoundLoader.PlayFromKey(wrong);
        }
    }

    /// <summary>Something changes: what was said about the sides is over.</summary>
    protected void Begin()
    {
        _words++;
        SoundLoader.StopNarration();
    }

    /// <summary>Something has changed: tells how the sides compare, or ends the stage. Whoever has the next piece in hand hears it when that lies.</summary>
    protected Task Tell() => _isOver ? Task.CompletedTask : IsDone ? End() : Interact is { CanInteractAndNotInteracting: true } ? Compare() : Task.CompletedTask;

    /// <summary>Ends the stage, also before all is done.</summary>
    protected async Task End()
    {
        if (_isOver)
            return;
        _isOver = true;
        Begin();
        CloseTurn();
        SoundLoader.PlaySfxFromKey(doneKey);
        await Tidy();
        await Compare();
        await Leave();
        CompleteStage();
    }

    /// <summary>Says which side has more, and lets it swell before the other.</summary>
    protected async Task Compare()
    {
        var words = ++_words;
        // What is just said about a mistake is heard to its end.
        await Wait.While(static () => SoundManager.Instance.IsPlayingNar, Visit).OrThrow();
        if (words != _words)
            return;
        var (one, other) = Numbers;
        _told = (one, other);
        var seconds = SoundLoader.PlayFromKey(one > other ? firstMore : one < other ? secondMore : same);
        Swell(one >= other ? first : second);
        if (one == other)
            Swell(second);
        await Pause(seconds / 2);
        if (words == _words && one != other)
            Swell(one > other ? second : first);
        await Pause(seconds / 2);
    }

    protected static void Swell(ComparedSide side)
    {
        foreach (var thing in side.Things())
            thing.Pulse(Swelling, SwellSeconds, times: 2);
    }
}
