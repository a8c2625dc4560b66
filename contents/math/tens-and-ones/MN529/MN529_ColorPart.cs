namespace Tovana.Contents.Math.MN529.Scripts;

/// <summary>A piece of the picture that can also be touched, once its crayon is picked: who does so while another piece is still being coloured needn't do it again.</summary>
public sealed class MN529_ColorPart : Component, IKnowsNextMoves
{
    /// <summary>Whether the picked crayon has the number of this piece, and the piece has no colour yet.</summary>
    public Func<bool> isNext = static () => false;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact.Above(Node) is { CanInteract: true } && isNext() ? [new Move.Tap(Node)] : [];
}
