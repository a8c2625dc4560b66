namespace Tovana.Contents.Math.SidesAndMirrors;

/// <summary>The child tries something as long as it likes. From its first try on it may say itself that it is done.</summary>
public abstract class TryOutStage : StageBase, IKnowsNextMoves
{
    private bool _mayEnd;

    /// <summary>Whether there is something with which the child can end: it may have taken back what it has tried.</summary>
    protected virtual bool MayEnd => _mayEnd;

    /// <summary>The key of what is said about the tick.</summary>
    protected abstract string Reminder { get; }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => MayEnd && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Confirm()] : [];

    /// <summary>Who has tried and waits hears how to end it.</summary>
    protected override Task RepeatTask(CancellationToken token) => MayEnd ? Remind(Reminder, token) : base.RepeatTask(token);

    /// <summary>The child has let go.</summary>
    protected void EndTry()
    {
        Hit();
        if (_mayEnd)
            return;
        _mayEnd = true;
        End().Forget();
    }

    /// <summary>What is said and seen when the child has had enough.</summary>
    protected abstract Task Leave();

    private async Task End()
    {
        await this.UntilDone(Reminder, Visit);
        await Leave();
        CompleteStage();
    }
}
