namespace Tovana.Contents.Math.Comparing;

/// <summary>
/// Two sides that the child changes. After each change it hears how they compare, and the one that has more swells first; whoever goes on
/// meanwhile ends that. When all is done it is said once more.
/// </summary>
public abstract class CompareStage : StageBase, IKnowsNextMoves
{
    private (int, int)? _told;
    private int _hints;

    public Comparison sides = null!;

    /// <summary>The key of the task.</summary>
    public string task = "";

    /// <summary>The keys of what is heard when all is done, and of what is said where something doesn't belong, if there is more to say than that.</summary>
    public string doneKey = "", wrong = "";

    /// <summary>The key of what is heard when something glides home that was let go beside its place, and not over the board.</summary>
    public string backKey = "";

    /// <summary>The entry with the tick, and the key of what is said about it: where the child may end before all is done.</summary>
    public TickEntry? main;
    public string tickKey = "";

    /// <summary>Whether nothing changes any more.</summary>
    protected bool IsOver { get; private set; }

    /// <summary>Whether the child may say itself that it is done.</summary>
    protected bool MayEnd { get; private set; }

    /// <summary>The key of a sound that tells how the sides compare, where words would be too much.</summary>
    protected virtual string Cheer => "";

    /// <summary>Whether nothing is left to do.</summary>
    protected abstract bool IsDone { get; }

    /// <summary>Places know what else is right.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => MayEnd && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Confirm()] : [];

    /// <summary>Whoever may end is told so at every second time.</summary>
    protected sealed override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (MayEnd && _hints++ % 2 == 1)
        {
            await RemindOfEnd(token);
            return;
        }
        await RepeatTask(token);
        await ShowHint(token);
    }

    /// <summary>Says and shows how the child can end, as soon as nobody speaks.</summary>
    protected async Task RemindOfEnd(CancellationToken token)
    {
        await SoundLoader.Quiet(token);
        // The child may have done so meanwhile.
        if (!MayEnd)
            return;
        await Remind(tickKey, token);
        await PlavoCheckGuide.Remind(Node, token);
    }

    /// <summary>Shows a child who waits what it can do.</summary>
    protected virtual Task ShowHint(CancellationToken token) => Hint(token);

    /// <summary>From now on the child ends the stage when it likes.</summary>
    protected void OfferEnd()
    {
        if (main is null || MayEnd || IsOver)
            return;
        MayEnd = true;
        main.OfferEnd(() => End().Forget());
    }

    /// <summary>There is nothing to end any more: all is as it was at first.</summary>
    protected void TakeBackEnd()
    {
        if (!MayEnd)
            return;
        MayEnd = false;
        main!.TakeBack();
    }

    /// <summary>What happens between the last change and the last comparison.</summary>
    protected virtual Task Tidy() => Pause(1);

    /// <summary>What happens after the last comparison.</summary>
    protected abstract Task Leave();

    /// <summary>Pieces tell of what they change: when one lies in its place, and when one that was taken out is back at home.</summary>
    protected void Listen(IEnumerable<LoosePiece> pieces)
    {
        // Before the child changes anything, one sees how they compare.
        _told = sides.Numbers;
        foreach (var piece in pieces)
        {
            piece.Dropped += OnDropped;
            piece.Dropped += SoundBack;
            piece.Slipped += SoundBack;
            piece.SaysWhenTaken(wrong);
            piece.Settled += () => OnSettled(piece).Forget();
            piece.CameHome += () =>
            {
                if (_told is { } told && told != sides.Numbers)
                    Tell().Forget();
            };
        }
    }

    private void SoundBack(Drop drop)
    {
        if (!drop.IsRight && !Board.Holds(drop.Piece.Node.Position))
            SoundLoader.PlaySfxFromKey(backKey);
    }

    /// <summary>What a piece does in its place before the sides are compared.</summary>
    protected virtual Task OnSettled(LoosePiece piece) => Tell();

    protected virtual void OnDropped(Drop drop)
    {
        if (drop.IsRight)
        {
            sides.Stop();
            Hit();
            if (IsDone)
                CloseTurn();
        }
        // A side that has enough gives it back: that is no mistake.
        else
            SoundLoader.PlayFromKey(wrong);
    }

    /// <summary>Something has changed: tells how the sides compare, or ends the stage. Whoever has the next piece in hand hears it when that lies.</summary>
    protected Task Tell() => IsOver ? Task.CompletedTask : IsDone ? End() : Interact is { CanInteractAndNotInteracting: true } ? Compare() : Task.CompletedTask;

    /// <summary>Ends the stage, also before all is done.</summary>
    protected async Task End()
    {
        if (IsOver)
            return;
        IsOver = true;
        if (MayEnd)
            main!.TakeBack();
        MayEnd = false;
        CloseTurn();
        SoundLoader.PlaySfxFromKey(doneKey);
        await Tidy();
        await Compare(isLast: true);
        await Leave();
        CompleteStage();
    }

    private Task Compare(bool isLast = false)
    {
        _told = sides.Numbers;
        return sides.Tell(Visit, isLast, isLast ? "" : Cheer);
    }
}
