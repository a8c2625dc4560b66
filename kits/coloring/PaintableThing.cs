namespace Tovana.Modules.Coloring;

/// <summary>Something that can also be touched, once its tool is picked.</summary>
internal sealed class PaintableThing : Component, IKnowsNextMoves
{
    /// <summary>Whether the picked tool fits this thing, and it isn't painted yet.</summary>
    public Func<bool> isNext = static () => false;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact.Above(Node) is { CanInteract: true } && isNext() ? [new Move.Tap(Node)] : [];
}
