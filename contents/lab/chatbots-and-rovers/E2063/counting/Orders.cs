namespace Tovana.Contents.Exp.E2063;

/// <summary>Lays out the six orders, and the bars that grow with them.</summary>
internal static class Orders
{
    private const int Behind = 5, Friends = 20, Bubbles = 30;
    private const float Cell = 34, CakesAt = -612, GraphAt = 28, RowHeight = 124, WordSize = 26, GuestHeight = 350, Floor = -515, BubbleY = -62, BoardTop = 344;

    private static readonly (bool IsChocolate, int Count, string Line)[] s_orders =
    [
        (false, 3, E2063_SoundKey.kr_E2063_ro_03), (false, 7, E2063_SoundKey.kr_e2063_ro_20), (false, 10, E2063_SoundKey.kr_e2063_ro_19),
        (true, 5, E2063_SoundKey.kr_E2063_ro_10), (true, 10, E2063_SoundKey.kr_e2063_ro_17), (true, 15, E2063_SoundKey.kr_e2063_ro_18),
    ];

    private static readonly Picture s_wish = Bubble("bubble with three dots", static p =>
    {
        foreach (var x in new[] { -44, 0, 44 })
            p.Fill(Shape.Circle(new(x, 14), 14), Colors.Steel);
    });

    private static readonly SkeletonData[] s_guests = [Cast.Dozo, Cafe.FirstGuest, Cast.Rudov, Cafe.SecondGuest, Cast.Vovev, Cast.Zoder];

    public static void Lay(E2063_Stage1 stage)
    {
        var node = stage.Node;
        Cafe.Counter.AddTo(node);
        stage.buttons = node.Add<FilmButtons>();
        var board = stage.graphRoot = new Node("board", node);
        board.Picture(Things.Board(1430, 306), new(0, 194), order: Behind - 1);
        foreach (var (i, cake) in new[] { CafeCakes.Chocolate, CafeCakes.Strawberry, CafeCakes.Chocolate }.Index())
            board.Picture(cake, new(310 + (i * 118), BoardTop + 50), 100, Behind - 2);
        stage.strawberry = Row(board, CafeCakes.Strawberry, GlobalStringKeyDefine.E2063_0, Colors.Pink, s_orders.Where(static order => !order.IsChocolate).Sum(static order => order.Count), 260);
        stage.chocolate = Row(board, CafeCakes.Chocolate, GlobalStringKeyDefine.E2063_1, Colors.Brown, s_orders.Where(static order => order.IsChocolate).Sum(static order => order.Count), 128);
        stage.talkAnim = node.Figure(Cafe.Robot, new(0, Floor), order: Friends + 1, height: GuestHeight + 70);
        float[] places = [-610, -405, -200, 200, 405, 610];
        stage.countSlot = [.. Game.Current.Random.Shuffle(s_orders).Zip(s_guests, places).Select(one => Slot(node, one.First, one.Second, one.Third))];
    }

    private static CakeRow Row(Node board, Picture cake, string word, Color color, int sold, float y)
    {
        var row = new Node("sold cakes", board) { LocalPosition = new(0, y, 0) };
        row.Area(new(1360, RowHeight));
        return row.Add<CakeRow>(own =>
        {
            own.cake = row.Picture(cake, new(CakesAt, 14), 86, Behind + 2).Node;
            row.Words(Game.Current.Locales.Text(word), new(CakesAt, -42), WordSize, Colors.Ink, Behind + 2);
            own.graph = Graph.Add(row, new(GraphAt, 0), new(Cells: 30, Cell: Cell, Lies: true), [new(cake, color, sold)], Behind);
            // The whole row is touched, not only the thin bar.
            own.graph.Bars[0].Node.Get<BoxCollider>()!.Enabled = false;
        });
    }

    private static E2063_Stage1CountSlot Slot(Node stage, (bool IsChocolate, int Count, string Line) order, SkeletonData who, float x)
    {
        var guest = stage.Figure(who, new(x, Floor), order: Friends, height: GuestHeight);
        var place = new Node("order", stage) { LocalPosition = new(x, -270, 0) };
        place.Area(new(195, 520));
        var wish = Balloon(s_wish);
        var balloon = Balloon(Order(order.IsChocolate ? CafeCakes.Chocolate : CafeCakes.Strawberry, order.Count));
        return place.Add<E2063_Stage1CountSlot>(slot => (slot.guest, slot.wish, slot.balloon, slot.isChocolate, slot.count, slot.line) = (guest, wish, balloon, order.IsChocolate, order.Count, order.Line));

        Node Balloon(Picture look) => place.Picture(look, new(0, BubbleY + 270), order: Bubbles).Node;
    }

    private static Picture Bubble(string name, Action<Painter> content) => Picture.Draw(name, 200, 210, p =>
    {
        var bubble = Craft.Box(0, 14, 186, 170, 40).Add(Shape.Rounded(6, new(-22, -64), new(22, -64), new(0, -100)));
        p.Lift(bubble);
        p.Fill(bubble, Color.White);
        content(p);
    });

    private static Picture Order(Picture cake, int count) => Bubble($"bubble with {count} of {cake.Name}", p =>
    {
        p.Draw(cake, Rect.Around(new(0, 50), cake.Size * (84 / cake.Size.Y)));
        p.Text($"{count}", Rect.Around(new(0, -26), new(150, 76)), new TextStyle { Font = Fonts.Letters, Size = 70, Color = Colors.Ink });
    });
}
