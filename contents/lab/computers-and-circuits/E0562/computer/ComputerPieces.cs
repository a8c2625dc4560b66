namespace Tovana.Contents.Exp.E0562;

/// <summary>Puts the open laptop on a table, and the three parts beside it.</summary>
internal static class ComputerPieces
{
    public const int EffectOrder = 90;

    /// <summary>The parts lie over their sockets, and below the keyboard when it comes back.</summary>
    private const int TableOrder = 5, LaptopOrder = 10, PartOrder = 35;
    private const float LaptopSize = 0.85f, Aside = 235, OnBoard = 0.62f, PartSize = OnBoard * LaptopSize;

    private static readonly Vector2 s_hinge = new(0, -90), s_fan = new(-368, -185);

    public static void Fill(E0562_Interactive2_Notebook stage)
    {
        Backdrops.Nursery.AddTo(stage.Node);
        stage.Node.Figure(Cast.Vezez, new(-530, -300), 1.25f, order: 2);
        stage.Node.AddTabletop(Colors.Wood.Lighter(0.15f), TableOrder);
        var laptop = stage.laptop = Laptop.Add(stage.Node, s_hinge, LaptopOrder, LaptopSize, LaptopPictures.Board);
        stage.aside = Aside;
        stage.fan = laptop.Inside.Picture(ComputerParts.Fan, s_fan, order: LaptopOrder + 12).Node;
        stage.slots =
        [
            Slot(stage, ComputerParts.Processor, new(-196, -180), new(-600, -200), E0562_SoundKey.kr_E0562_po_11, E0562_SoundKey.kr_E0562_po_13, ""),
            Slot(stage, ComputerParts.Memory, new(120, -100), new(-390, -200), E0562_SoundKey.kr_E0562_po_14, E0562_SoundKey.kr_E0562_po_16, E0562_SoundKey.IsMemory),
            Slot(stage, ComputerParts.GraphicsCard, new(130, -246), new(-480, -380), E0562_SoundKey.kr_E0562_po_17, E0562_SoundKey.GraphicsCardIsIn, E0562_SoundKey.IsGraphicsCard),
        ];
        stage.mainboard = WordBubble.Add(stage.Node, GlobalStringKeyDefine.E0562_3, new(0, 130), EffectOrder);
        stage.hardware = WordBubble.Add(stage.Node, GlobalStringKeyDefine.E0562_4, new(0, 130), EffectOrder);
        stage.power = laptop.Screen.Picture(Things.Button(Symbol.Play, Colors.Green, 200), default, order: LaptopOrder + 3).Node;
        stage.desktop = laptop.Screen.Picture(LaptopPictures.Wallpaper(Colors.Blue, Pictures.Get("sun-with-face")), default, order: LaptopOrder + 2).Node;
        (stage.power.IsSwitchedOn, stage.desktop.IsSwitchedOn) = (false, false);
        stage.buttons = stage.Node.Add<FilmButtons>();
        stage.clear = stage.Node.Effect(Particles.Confetti, order: EffectOrder);
    }

    /// <param name="at">Where it belongs, seen from the hinge.</param>
    /// <param name="lies">Where it lies on the table.</param>
    private static E0562_Interactive2_Slot Slot(E0562_Interactive2_Notebook stage, ShapeFriend friend, Vector2 at, Vector2 lies, string request, string praise, string name)
    {
        var area = friend.Outline.Transform(Matrix3x2.CreateScale(OnBoard)).Bounds.Size;
        var socket = stage.laptop.Inside.Picture(Socket(area, Color.Rgb(0x1F6B52)), at, order: LaptopOrder + 11).Node;
        socket.Area(area + new Vector2(20));
        var light = socket.Picture(Socket(area + new Vector2(24), Colors.Yellow), default, order: LaptopOrder + 10).Node;
        light.IsSwitchedOn = false;
        var part = LivingShape.Add(stage.Node, friend, lies, PartSize, PartOrder);
        part.Touchable(margin: 12);
        return socket.Add<E0562_Interactive2_Slot>(slot =>
        {
            (slot.part, slot.figure, slot.light) = (part.Node.Add<LoosePiece>(), part.Figure, light);
            (slot.place, slot.request, slot.praise, slot.name) = (socket.Add<DropPlace>(static place => place.TakesAlong = true), request, praise, name);
        });
    }

    private static Picture Socket(Vector2 size, Color color) => Picture.Draw($"socket {size} {color}", size.X + 20, size.Y + 20, p =>
    {
        p.Fill(Craft.Box(0, 0, size.X, size.Y, 14), color);
        p.Stroke(Craft.Box(0, 0, size.X, size.Y, 14), color.Lighter(0.35f), 6);
    });
}
