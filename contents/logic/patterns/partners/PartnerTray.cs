namespace Tovana.Contents.Logic.Patterns;

/// <summary>Two or three pictures to choose from, one below the other, at the left edge of every screen. It waits outside until it is asked to come.</summary>
public sealed class PartnerTray : Component
{
    /// <summary>How much of the screen it takes.</summary>
    public const float Width = 300;

    /// <summary>No plant in the foreground covers a card, and no card the hand that shows what to do.</summary>
    public const int Order = ShareData.DefaultHandGuideSortingOrder - 10;

    private const float CardWidth = 236, CardHeight = 256, Room = 176, SlideSeconds = 0.5f;

    private static readonly Color s_wood = Color.Rgb(0xE8B878);

    private Node _board = null!;
    private SpriteRenderer _look = null!;

    public static PartnerTray Add(Node stage, int cards)
    {
        var edge = new Node("tray", stage).Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(-1, 0), new(Width / 2, 0))).Node;
        edge.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Foreground, Order));
        var look = Board(cards);
        var tray = edge.Add<PartnerTray>();
        tray._look = edge.Picture(look, new(-Width, 0), order: 200);
        tray._board = tray._look.Node;
        tray._board.IsSwitchedOn = false;
        return tray;
    }

    /// <summary>A card with this picture at its place from above.</summary>
    public Node Card(Picture picture, int place, int cards)
    {
        var card = _board.Picture(Things.Card("", Colors.Orange, CardWidth, CardHeight), new(-6, (((cards - 1) / 2f) - place) * Apart(cards)), CardHeight + (2 * Things.ShadowMargin), order: 210).Node;
        card.Name = $"card {picture.Name}";
        card.Picture(picture, new(0, 4), picture.Size.Y * MathF.Min(Room / picture.Size.X, Room / picture.Size.Y), order: 211);
        return card;
    }

    public async Task Come()
    {
        _board.IsSwitchedOn = true;
        _look.Color = Color.White.WithAlpha(0);
        _look.FadeTo(1, SlideSeconds);
        await _board.MoveLocalXTo(0, SlideSeconds).Ease(Ease.OutCubic).Finished(Lifetime.Token);
    }

    public void Leave()
    {
        // Its cards go by themselves.
        _look.FadeTo(0, SlideSeconds);
        _board.MoveLocalXTo(-Width, SlideSeconds).Ease(Ease.InCubic).OnComplete(() => _board.IsSwitchedOn = false);
    }

    private static float Apart(int cards) => cards > 2 ? 296 : 340;

    private static Picture Board(int cards) => Picture.Draw($"tray of {cards} pictures", Width + 60, (cards * Apart(cards)) + 60, p =>
    {
        // Its left end lies beyond the edge of the screen.
        var board = Shape.Box(Rect.FromEdges((-Width / 2) - 60, -cards * Apart(cards) / 2, (Width / 2) - 8, cards * Apart(cards) / 2), 46);
        p.Lift(board);
        p.Solid(board, s_wood, 12);
    });
}
