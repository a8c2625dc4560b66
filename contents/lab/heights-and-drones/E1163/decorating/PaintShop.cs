namespace Tovana.Contents.Exp.E1163;

/// <summary>Where the car is made beautiful: it hangs before the child, with crayons and pretty things below it.</summary>
internal static class PaintShop
{
    private const float RopeY = 425, ButtonSize = 130, ButtonX = 600;
    private const int Rope = 12, Tray = 40, Pieces = 130, Buttons = 60;

    private static readonly Color[] s_colors = [Colors.Yellow, Colors.Orange, Colors.Green, Colors.Blue, Colors.Pink];

    private static readonly Picture[] s_stickers =
    [
        Pictures.Get("star"), Pictures.Get("red heart"), Pictures.Get("rainbow"), Pictures.Get("ribbon"), Pictures.Get("musical notes"), Pictures.Get("hibiscus"),
    ];

    public static void Set(E1163_Stage_2 stage, CableCar car)
    {
        Backdrops.Mountainside.AddTo(stage.Node);
        stage.car = car;
        stage.Node.Picture(UpTheMountain.Rope, new(0, RopeY), order: Rope);
        stage.cableRoot = new("hook", stage.Node) { LocalPosition = new(0, RopeY, 0) };
        stage.window = new("window", stage.Node) { LocalPosition = new(0, 128, 0) };
        stage.window.Area(new(390, 250));
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-500, -290), 1.2f, order: 10);
        stage.Node.Figure(SlothTrees.Sloth, new(480, -280), order: 10);

        var palette = stage.Node.Crayons(s_colors);
        stage.draw = palette.Node;
        palette.Node.Add<PlavoPaintController>(own => (own.paintManager, own.paintPalette) = (car.Paint, palette));

        var edge = new Node("things", stage.Node).Add<AtEdge>(static edge => edge.Side = new(0, -1)).Node;
        stage.attach = new("stickers", edge) { LocalPosition = new(0, 100, 0) };
        stage.attach.Picture(Things.Board(860, 170), default, order: Tray - 5);
        stage.tray = new Node("tray", stage.attach).Add<DecorTray>(tray =>
        {
            (tray.thing, tray.kinds, tray.spots, tray.size, tray.order) = (car.Wall, s_stickers, Arrange.Row(4, 200), 128, Pieces);
            (tray.takeKey, tray.stickKey, tray.fallKey) = (E1163_SoundKey.c0262_01_waterpop, E1163_SoundKey.e0363_attached_2, E1163_SoundKey.e0363_scroll_1);
        });
        (stage.next, stage.back) = (Button(Symbol.Right, Colors.Blue, new(ButtonX, 110)), Button(Symbol.Left, Colors.Blue, new(-ButtonX, 110)));
        stage.swipe = edge.Add<ShelfSwipe>(static swipe => swipe.top = 200);
        stage.clearBtn = Button(Symbol.Check, Colors.Green, new(ButtonX, 280));

        Node Button(Symbol symbol, Color color, Vector2 at)
        {
            var button = edge.Picture(Things.Button(symbol, color, ButtonSize), at, order: Buttons).Node;
            button.Area(new(ButtonSize));
            return button;
        }
    }
}
