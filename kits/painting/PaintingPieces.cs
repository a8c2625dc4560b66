namespace Tovana.Modules.Painting;

/// <summary>Lays out what a child needs for painting, each in one line.</summary>
public static class PaintingPieces
{
    private const int SheetOrder = 10, ToolOrder = 40;
    private const float Step = 126, ToolHeight = 400, ToolsAt = -30, BoxHeight = 84, BasketHeight = 150;

    private static readonly Color[] s_colors = [Colors.Red, Colors.Orange, Colors.Yellow, Colors.Green, Colors.Blue, Colors.Purple, Colors.Pink, Colors.Brown, Colors.Ink];

    /// <summary>Something to paint on. It shows nothing of its own but the paint.</summary>
    /// <param name="parent">What it lies on.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="size">Its width and height.</param>
    /// <param name="order">Before what it shows.</param>
    /// <param name="limits">Where paint holds, seen from the middle; everywhere unless it is given.</param>
    /// <param name="cover">What can be wiped away.</param>
    public static PaintSurface PaintSurface(this Node parent, Vector2 at, Vector2 size, int order, Shape? limits = null, Picture? cover = null)
    {
        var node = new Node("paint", parent) { LocalPosition = new(at, 0) };
        node.Add<SpriteRenderer>(paint => (paint.SortingLayer, paint.SortingOrder) = (SortingLayers.Object, order));
        return node.Add<PaintSurface>(surface => (surface.Size, surface.Limits, surface.Cover) = (size, limits, cover));
    }

    /// <summary>A desk with a page to paint on, and a box of crayons with an eraser at the lower edge of the screen.</summary>
    /// <param name="parent">What it belongs to.</param>
    /// <param name="colors">The crayons; nine of them unless it is given.</param>
    /// <param name="place">Where the board is the page; a desk with a wide one unless it is given.</param>
    public static PlavoPaintController PaintingDesk(this Node parent, IReadOnlyList<Color>? colors = null, Backdrop? place = null)
    {
        place ??= Backdrops.PaintingDesk;
        var desk = new Node("painting desk", parent);
        place.AddTo(desk);
        var page = place.Where(Place.Board);
        var surface = desk.PaintSurface(page.Center, page.Size, SheetOrder);
        var palette = desk.Crayons(colors ?? s_colors);
        return desk.Add<PlavoPaintController>(controller => (controller.paintManager, controller.paintPalette) = (surface, palette));
    }

    /// <summary>The box of crayons alone.</summary>
    public static PlavoPaintPalette Crayons(this Node parent, IReadOnlyList<Color> colors)
    {
        var node = new Node("crayons", parent);
        node.Add<AtEdge>(static edge => edge.Side = new(0, -1));
        var row = new Node("row", node);
        var width = (colors.Count + 1.4f) * Step;
        var box = Box(width);
        row.Picture(box, new(0, (BoxHeight / 2) - 10), order: ToolOrder + 2);
        row.Area(new(width, BoxHeight), new(0, BoxHeight / 2));
        var tools = new List<PlavoPaintTool>();
        foreach (var color in colors)
            tools.Add(Tool<PlavoBrushTool>(row, Things.Crayon(color), PlaceOf(tools.Count), own => (own.color, own.paintingSoundKey) = (color, "e0363_draw_1")));
        tools.Add(Tool<PlavoEraserTool>(row, Eraser(), PlaceOf(tools.Count), static own => own.paintingSoundKey = "e0363_eraser_2"));
        return node.Add<PlavoPaintPalette>(palette =>
        {
            (palette.content, palette.contentWidth, palette.defaultSelectedPaintTool) = (row, width, tools[0]);
            palette.paintToolClickSoundKey = "mn607_13_touch";
        });

        Vector2 PlaceOf(int tool) => new((tool - (colors.Count / 2f)) * Step, ToolsAt);
    }

    /// <summary>A waste basket that leaves the sheet clean again.</summary>
    /// <param name="paint">What is painted on.</param>
    /// <param name="parent">Where the basket stands.</param>
    /// <param name="at">Its middle.</param>
    public static Node AddBasket(this PaintSurface paint, Node parent, Vector2 at)
    {
        var basket = parent.Picture(Pictures.Get("wastebasket"), at, BasketHeight, ToolOrder).Node;
        basket.Area(new(BasketHeight));
        var touch = basket.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => Interact.Above(basket) is null or { CanInteractAndNotInteracting: true };
        touch.OnClick += (_, _) =>
        {
            Interact.Above(basket)?.ClickInteraction();
            SoundLoader.PlaySfxFromKey("e0363_eraser_2");
            basket.Pulse();
            paint.Clear();
        };
        return basket;
    }

    private static T Tool<T>(Node row, Picture look, Vector2 at, Action<T> build) where T : PlavoPaintTool, new()
    {
        var node = row.Picture(look, at, ToolHeight, ToolOrder).Node;
        node.Area(new(Step, ToolHeight));
        return node.Add(build);
    }

    /// <summary>The front of the box, which hides the feet of what stands in it.</summary>
    private static Picture Box(float width) => Picture.Draw($"crayon box {width}", width + 20, BoxHeight + 20, p =>
    {
        var front = Craft.Box(0, 0, width, BoxHeight, 26);
        p.Lift(front);
        p.Solid(front, Colors.Blue, 12);
        p.Fill(Craft.Box(0, 34, width - 40, 12, 6), Color.White.WithAlpha(0.35f));
    });

    private static Picture Eraser() => Picture.Draw("eraser that stands", 120, ToolHeight, static p =>
    {
        p.Solid(Craft.Box(0, 60, 96, 250, 26), Colors.Pink.Lighter(0.2f), 0);
        p.Solid(Craft.Box(0, -60, 104, 260, 10), Colors.Blue, 10);
        p.Fill(Craft.Box(0, 30, 104, 16), Color.White);
        p.Fill(Craft.Box(-32, 60, 10, 200, 5), Color.White.WithAlpha(0.35f));
    });
}
