/*
 * Builds the last cupcake and the table around it, and hands the finished parts to the decorating
 * stage. Cupcake has to run first, because the pages that Set builds look up the DropPlace and the
 * Sprinkles on its node. Set lays out the scenery, then a node at the lower edge that carries
 * three shelves, for creams, sprinkles and decorations, and the buttons. Every shelf is a page
 * with its own component, which gets the cupcake's parts and the sound key of its task.
 */
namespace Tovana.Contents.Exp.E0363;

/// <summary>Sets the table on which the last cupcake is decorated, with three shelves of things for it.</summary>
internal static class DecoratingTable
{
    /// <summary>
    /// Foot lies 42 below TableEdge, so the cupcake stands on the tabletop and not on its rim. The
    /// buttons begin at 612 - 65 = 547, which is 27 beyond the end of the shelf at 520.
    /// </summary>
    private const float CupcakeSize = 1.62f, Foot = -282, TableEdge = -240, ShelfY = 106, ShelfWidth = 1040, ShelfHeight = 176, ButtonSize = 130, ButtonX = 612, CreamApart = 280;
    /// <summary>
    /// From back to front. Some things are placed one below or ten above these numbers, so the gaps
    /// between them are needed.
    /// </summary>
    private const int Table = 5, Plate = 12, Work = 15, PaintOrder = 20, Shelf = 30, OnShelf = 40, Buttons = 60;

    /// <summary>
    /// Each name has to be one that Pictures.Get knows.
    /// </summary>
    private static readonly string[] s_decorations =
    [
        "cherries", "blueberries", "kiwi-fruit", "strawberry", "tangerine", "candy", "lollipop", "cookie",
        "star", "red-heart", "butterfly", "lady-beetle", "cherry-blossom", "ribbon", "crown",
    ];

    /// <summary>It is baked already, and stands where all stages can have it.</summary>
    public static Cupcake Cupcake(Node share)
    {
        // Inside this class the plain name Cupcake means this method, so the type needs its
        // namespace before it.
        var cupcake = Exp.Cupcake.Add(share, Flavour.Strawberry, new(0, Foot), CupcakeSize, Work);
        cupcake.Bake();
        cupcake.Feel(Mood.Glad);
        // The area follows the outline of the cupcake, so the empty corners around it don't count.
        cupcake.Node.Add<PolygonCollider>(static area => (area.Points, area.IsTrigger) = (CupcakePictures.Outline, true));
        // Tray and Strewing fetch this and the Sprinkles without checking for null, so neither may
        // be left out.
        cupcake.Node.Add<DropPlace>();
        cupcake.Node.Add<Sprinkles>(sprinkles => sprinkles.cupcake = cupcake);
        // It hangs on the shared node, where other stages could show it too, so it stays hidden
        // until it is switched on.
        cupcake.Node.IsSwitchedOn = false;
        return cupcake;
    }

    public static void Set(E0363_4_Manager stage, Cupcake cupcake)
    {
        Bakery.Kitchen.At(Daytime.Evening).AddTo(stage.Node);
        stage.Node.AddTabletop(Color.Rgb(0x9AD3C6), Table, TableEdge, ShapePattern.Dots);
        stage.Node.Picture(Cakes.Stand, new(0, Foot - 14), 64, Plate);
        // His feet are 150 below the table's edge, and one order behind the table, so it hides his
        // legs.
        stage.baker = stage.Node.Figure(Bakery.Brad, new(-540, TableEdge - 150), 1.3f, order: Table - 1);
        stage.cupcake = cupcake;
        stage.clearEffect = stage.Node.Effect(Particles.Clear, order: Buttons + 10);
        // Everything below is placed relative to this node, so ShelfY counts from the lower edge
        // and not from the middle of the screen.
        var edge = new Node("shelves", stage.Node).Add<AtEdge>(static edge => edge.Side = new(0, -1)).Node;
        // All three pages lie on the same spot, so only one of them can be seen properly at a
        // time.
        stage.pages = [Creams(edge, cupcake), Strewing(edge, cupcake), Decorations(edge, cupcake)];
        // The upper edge of the shelf: 106 + 88 = 194.
        stage.swipe = edge.Add<ShelfSwipe>(static swipe => swipe.top = ShelfY + (ShelfHeight / 2));
        stage.leftBtn = Button(edge, Symbol.Left, Colors.Blue, new(-ButtonX, ShelfY));
        stage.rightBtn = Button(edge, Symbol.Right, Colors.Blue, new(ButtonX, ShelfY));
        stage.clearBtn = Button(edge, Symbol.Check, Colors.Green, new(ButtonX, ShelfY + 180));
    }

    private static E0363_4_ToppingLarge Creams(Node edge, Cupcake cupcake)
    {
        var page = Page(edge, "creams");
        // The picture is the key, so that the cream can be found from the picture that was taken.
        // Two creams with equal pictures would make this throw.
        var creams = Enum.GetValues<Cream>().ToDictionary(CupcakePictures.Portion);
        // The same row as the tray uses for its spots, so a saucer lies under every portion.
        foreach (var at in Arrange.Row(creams.Count, CreamApart))
            page.Picture(s_saucer, at - new Vector2(0, 42), order: OnShelf - 1);
        var tray = Tray(page, cupcake, [.. creams.Keys], creams.Count, CreamApart, 142);
        // Cream is soft: one doesn't hear it fall.
        (tray.stickKey, tray.fallKey) = (E0363_SoundKey.down, "");
        return page.Add<E0363_4_ToppingLarge>(own => (own.cupcake, own.creams, own.task, own.tray) = (cupcake, creams, E0363_SoundKey.br_02, tray));
    }

    private static E0363_4_ToppingMiddle Decorations(Node edge, Cupcake cupcake)
    {
        var page = Page(edge, "decorations");
        // Fifteen kinds share five spots, unlike the creams, which have a spot each. The row is 4
        // x 190 + 126 = 886 wide and fits on the shelf of 1040.
        return page.Add<E0363_4_ToppingMiddle>(own => (own.cupcake, own.task, own.tray) = (cupcake, E0363_SoundKey.br_03_2, Tray(page, cupcake, [.. s_decorations.Select(Pictures.Get)], 5, 190, 126)));
    }

    private static E0363_4_ToppingSmall Strewing(Node edge, Cupcake cupcake)
    {
        var page = Page(edge, "sprinkles");
        // One place more than there are kinds, for the eraser. Zip stops at the last kind, so that
        // place stays free.
        var places = Arrange.Row(SprinklePictures.Kinds.Count + 1, 180);
        var tools = places.Zip(SprinklePictures.Kinds, (at, looks) => (PlavoPaintTool)Tool<SprinkleTool>(page, SprinklePictures.Jar(looks), at, own => (own.looks, own.paintingSoundKey) = (looks, E0363_SoundKey.draw_1))).ToArray();
        Tool<PlavoEraserTool>(page, Things.Button(Symbol.Eraser, Colors.Pink, 130), places[^1], static own => own.paintingSoundKey = E0363_SoundKey.draw_2);
        var surface = cupcake.Node.PaintSurface(new(0, 270), new(310, 270), PaintOrder);
        // It lies on the cupcake, which the other pages use as well, so it takes no paint at
        // first. The page gets the surface and can change that.
        surface.TakesPaint = false;
        // The first jar is chosen from the start, so there has to be at least one kind of
        // sprinkles.
        var palette = page.Add<PlavoPaintPalette>(own => (own.content, own.defaultSelectedPaintTool, own.paintToolClickSoundKey) = (new Node("no more", page), tools[0], E0363_SoundKey.waterpop));
        page.Add<PlavoPaintController>(own => (own.paintManager, own.paintPalette) = (surface, palette));
        return page.Add<E0363_4_ToppingSmall>(own => (own.surface, own.palette, own.sprinkles, own.task) = (surface, palette, cupcake.Node.Get<Sprinkles>()!, E0363_SoundKey.br_03));
    }

    /// <summary>Even white cream is seen on it.</summary>
    private static readonly Picture s_saucer = Picture.Draw("saucer", 236, 96, static p =>
    {
        p.Solid(Shape.Ellipse(Rect.Around(default, new(230, 90))), Color.Rgb(0x6FB7DC), 9);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 6), new(170, 54))), Color.Rgb(0x9AD0EC));
    });

    private static T Tool<T>(Node page, Picture look, Vector2 at, Action<T> build) where T : PlavoPaintTool, new()
    {
        var node = page.Picture(look, at, 132, OnShelf).Node;
        // Tools stand 180 apart and their areas are 140 wide, so neighbours never overlap.
        node.Area(new(140, 160));
        return node.Add<T>(own =>
        {
            // Set before build runs, so that a tool can still choose its own value.
            own.additionalYPosWhenSelected = 34;
            build(own);
        });
    }

    private static Node Page(Node edge, string name)
    {
        // The page's origin is the middle of its board, and the rows on it are placed from there.
        var page = new Node(name, edge) { LocalPosition = new(0, ShelfY, 0) };
        page.Picture(Things.Board(ShelfWidth, ShelfHeight), default, order: Shelf);
        return page;
    }

    /// <summary>
    /// Things from the tray go to the cupcake's DropPlace. The sounds set here are the usual ones,
    /// and a caller may replace them afterwards.
    /// </summary>
    private static DecorTray Tray(Node page, Cupcake cupcake, IReadOnlyList<Picture> kinds, int spots, float apart, float size) => new Node("tray", page).Add<DecorTray>(tray =>
    {
        (tray.thing, tray.kinds, tray.spots, tray.size, tray.order) = (cupcake.Node.Get<DropPlace>()!, kinds, Arrange.Row(spots, apart), size, OnShelf);
        (tray.takeKey, tray.stickKey, tray.fallKey) = (E0363_SoundKey.waterpop, E0363_SoundKey.attached, E0363_SoundKey.scroll);
    });

    /// <summary>
    /// Makes only the look and the area to touch. What a tap does is left to the stage that
    /// receives the node.
    /// </summary>
    private static Node Button(Node edge, Symbol symbol, Color color, Vector2 at)
    {
        var button = edge.Picture(Things.Button(symbol, color, ButtonSize), at, order: Buttons).Node;
        button.Area(new(ButtonSize));
        return button;
    }
}
