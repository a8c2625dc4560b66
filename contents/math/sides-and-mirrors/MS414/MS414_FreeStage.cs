namespace Tovana.Contents.Math.MS414;

/// <summary>The child lays a pattern as it likes; a grid holds the pieces.</summary>
public sealed class MS414_FreeStage : MS414_Stage
{
    public const float Cell = 80;

    private const float GridSeconds = 0.15f;

    public DropPlace page = null!;

    protected override void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            Refuse(drop, "");
            return;
        }
        // What was laid last lies on top.
        drop.Piece.Node.SiblingIndex = -1;
        drop.Piece.Node.MoveTo(OnGrid(drop.Piece.Node), GridSeconds);
        Praise(drop.Piece.Node, MS414_SoundKey.ld409_02_success_01);
        if (page.IsFree)
            Spread();
        else
            Uncover().Forget();
    }

    /// <summary>The nearest place on the grid where all of the piece lies on the page.</summary>
    private Vector2 OnGrid(Node piece)
    {
        var corner = board.Position.AsVector2() + new Vector2(MirrorBoard.Page.Left, MirrorBoard.Page.Bottom);
        var half = piece.ExGetSeenArea()!.Value.Size / 2;
        var cells = (piece.Position.AsVector2() - corner - half) / Cell;
        var most = (MirrorBoard.Page.Size - (2 * half)) / Cell;
        return corner + half + (Cell * new Vector2(MathF.Round(float.Clamp(cells.X, 0, most.X)), MathF.Round(float.Clamp(cells.Y, 0, most.Y))));
    }
}
