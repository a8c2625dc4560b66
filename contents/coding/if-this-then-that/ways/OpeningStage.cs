namespace Tovana.Contents.Coding.IfThisThenThat;

/// <summary>A story that waits for the child: it goes on when a thing is touched.</summary>
public abstract class OpeningStage : StageBase, IKnowsNextMoves
{
    private bool _isTouched;

    protected OpeningStage() => hasStar = false;

    /// <summary>What the child touches.</summary>
    protected abstract Node Starter { get; }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(Starter)] : [];

    protected override void OnCreate() => WhenTapped(Starter, () => _isTouched = true);

    /// <summary>Ends when the child has done what this line asks for.</summary>
    protected async Task Ask(string line)
    {
        await Say(line);
        OpenTurn();
        await Wait.Until(() => _isTouched, Visit);
        CloseTurn();
        Starter.Pulse();
    }
}
