namespace Tovana.Contents.Math.MN628.Scripts;

/// <summary>An island to tap, and the star above it that shows its number.</summary>
public sealed class MN628_Item : Component, IKnowsNextMoves
{
    public int number;
    public bool isCorrect;
    public Island island = null!;
    public Node star = null!;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => isCorrect ? [new Move.Tap(Node)] : [];
}
