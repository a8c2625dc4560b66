namespace Tovana.Contents.Exp.E0862;

/// <summary>Where a piece of wire is missing. It takes any piece, and the child can change its mind.</summary>
public sealed class WireGap : Component
{
    private const float FadeSeconds = 0.4f, Pale = 0.35f;

    private WireCell _cell = null!;
    private bool _showsAnswer;

    private DropPlace Place => field ??= Node.Get<DropPlace>()!;

    public WirePiece? Piece => Place.Pieces is [WirePiece piece] ? piece : null;

    /// <summary>Whether the wire goes on here.</summary>
    public bool IsRight => Piece?.sides == _cell.Sides;

    /// <summary>Whether power gets into the piece that lies here, even if it comes out where no wire is.</summary>
    public bool LetsIn => Piece?.sides.HasFlag(_cell.From) == true;

    internal static WireGap Add(Node board, WireCell cell, Vector2 at, int order)
    {
        var node = board.Picture(WireTile.Gap, at, order: order).Node;
        node.Name = "gap in the wire";
        node.Area(new(WireTile.Size));
        return node.Add<WireGap>(gap =>
        {
            gap._cell = cell;
            node.Add<DropPlace>(place => (place.LetsGo, place.Exchanges, place.Wants) = (true, true, piece => piece is WirePiece { sides: var sides } && sides == cell.Sides));
        });
    }

    /// <summary>Shows pale which piece belongs here.</summary>
    public void ShowAnswer()
    {
        if (_showsAnswer)
            return;
        _showsAnswer = true;
        var answer = Node.Picture(WireTile.Bare(_cell.Sides), default, order: Node.Get<SpriteRenderer>()!.SortingOrder + 1);
        answer.Color = Color.White.WithAlpha(0);
        answer.FadeTo(Pale, FadeSeconds);
    }
}
