namespace Tovana.Contents.Math.MM413;

/// <summary>What is drawn for the house: its room, its dirt, and what cleans it.</summary>
internal static class HousePictures
{
    /// <summary>Where the door is in the picture of the house from the garden.</summary>
    public const float DoorAt = 250;

    public static Picture Room { get; } = Picture.Draw("untidy room", Backdrop.Width, Backdrop.Height, static p =>
    {
        var (wall, wood) = (Color.Rgb(0xFFE9C9), Color.Rgb(0xD9A877));
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), wall);
        for (var x = -1180; x <= 1200; x += 80)
            p.Fill(Craft.Box(x, 200, 26, 720), wall.Darker(0.04f));
        p.Fill(Craft.Box(0, -345, Backdrop.Width, 390), wood);
        for (var y = -210; y > -540; y -= 66)
            p.Fill(Craft.Box(0, y, Backdrop.Width, 4), wood.Darker(0.1f));
        p.Fill(Craft.Box(0, -144, Backdrop.Width, 26), Color.White);
        p.Fill(Shape.Ellipse(new(-160, -520, 640, 230)), Color.Rgb(0x8FD3C6));
        p.Fill(Shape.Ellipse(new(-130, -506, 580, 202)), Color.Rgb(0xA9E3D6));
    });

    /// <summary>What one sees of the garden through the open door.</summary>
    public static Picture Outdoors { get; } = Picture.Draw("garden behind the door", Things.Door().Size.X, Things.Door().Size.Y, static p => p.Within(Craft.Box(0, -26, 212, 376), static p =>
    {
        p.Fill(Craft.Box(0, 0, 300, 460), Color.Rgb(0xA9DDF7));
        p.Fill(Shape.Circle(new(50, 100), 30), Colors.Yellow);
        p.Fill(Shape.Ellipse(new(-220, -300, 440, 300)), Color.Rgb(0xA5D96F));
        p.Fill(Shape.Ellipse(new(-60, -380, 440, 300)), Color.Rgb(0x86C65A));
        foreach (var (x, y, color) in new[] { (66f, -60f, Colors.Pink), (24, -120, Colors.Yellow), (80, -160, Colors.Red) })
        {
            p.Fill(Shape.Circle(new(x, y), 17), color);
            p.Fill(Shape.Circle(new(x, y), 7), Color.White);
        }
    }));

    public static Picture Bookcase { get; } = Picture.Draw("bookcase", 300, 260, static p =>
    {
        p.Solid(Craft.Box(0, 0, 296, 256, 12), Colors.Wood, 10);
        foreach (var y in new[] { 64, -52 })
            p.Fill(Craft.Box(0, y, 262, 100, 6), Colors.Wood.Darker(0.35f));
        foreach (var (i, color) in new[] { Colors.Red, Colors.Yellow, Colors.Purple, Colors.Green, Colors.Pink, Colors.Blue, Colors.Orange }.Index())
            p.Solid(Craft.Box((i * 34) - 104, 56 - (i % 3 * 4), 28, 84 - (i % 3 * 8), 4), color, 5);
    });

    public static Picture Scribble { get; } = Picture.Draw("scribble", 240, 180, static p =>
    {
        foreach (var (color, y) in new[] { (Colors.Red, 34f), (Colors.Purple, -6), (Colors.Green, -44) })
            p.Stroke(Shape.Draw(o => o.Move(-100, y).Curve(-70, y + 70, -50, y - 60, -20, y).Curve(10, y + 60, 30, y - 60, 56, y).Curve(70, y + 40, 90, y + 10, 104, y - 10)), color, 12);
    });

    /// <summary>Where it shows.</summary>
    public static Picture Ink { get; } = Picture.Draw("ink", Scribble.Size.X, Scribble.Size.Y, static p => p.Fill(Shape.Box(Rect.Around(default, Scribble.Size)), Color.White));

    public static Picture Dust { get; } = Picture.Draw("heap of dust", 240, 120, static p =>
    {
        var grey = Color.Rgb(0xA79C93);
        p.Fill(Shape.Ellipse(new(-116, -56, 232, 50)), grey.Darker(0.12f));
        foreach (var (x, y, r) in new[] { (-66f, -18f, 38f), (66, -20, 36), (0, -2, 52), (-26, 14, 34), (34, 10, 32) })
            p.Fill(Shape.Circle(new(x, y), r), grey.Lighter(r / 260));
        foreach (var (x, y) in new[] { (-90f, 16f), (96, 18), (10, 40) })
            p.Fill(Shape.Circle(new(x, y), 8), grey);
    });

    /// <summary>A vacuum cleaner; its mouth is at the lower left corner.</summary>
    public static Picture Cleaner { get; } = Picture.Draw("vacuum cleaner", 250, 180, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(40, 10).Curve(10, 110, -60, 80, -84, -54)), Color.Rgb(0x6B6478), 16);
        p.Solid(Craft.Box(-86, -70, 74, 28, 10), Color.Rgb(0x4A4452), 7);
        p.Solid(Craft.Box(62, -28, 120, 84, 38), Colors.Red, 12);
        p.Fill(Craft.Box(74, -10, 60, 16, 8), Colors.Red.Lighter(0.4f));
        foreach (var x in new[] { 28, 98 })
            p.Fill(Shape.Circle(new(x, -68), 20), Color.Rgb(0x4A4452));
    });

    /// <summary>The lawn, from the house to the fence.</summary>
    public static Picture Lawn { get; } = Picture.Draw("lawn", Backdrop.Width, 720, static p =>
    {
        var grass = Color.Rgb(0x86C865);
        var hill = Shape.Draw(static o => o.Move(-1200, -360).Line(-1200, 290).Curve(-500, 375, 500, 375, 1200, 290).Line(1200, -360).Close());
        p.Fill(hill, grass);
        p.Within(hill, p =>
        {
            p.Fill(hill.Move(0, -150), grass.Darker(0.05f));
            p.Fill(hill.Move(0, -330), grass.Darker(0.1f));
            for (var i = 0; i < 60; i++)
                p.Fill(Craft.Box((i * 131 % 2400) - 1200, 260 - (i * 47 % 560), 22, 6, 3), grass.Darker(0.16f));
        });
    });

    /// <summary>The house, seen from the garden, with its open door. Its other end is beyond the left edge of the screen.</summary>
    public static Picture Outside { get; } = Picture.Draw("house from the garden", 760, 460, static p =>
    {
        var wall = Color.Rgb(0xFFE0B0);
        p.Fill(Craft.Box(-18, -50, 706, 340), wall);
        p.Fill(Craft.Box(-18, -214, 706, 14), wall.Darker(0.2f));
        p.Solid(Shape.Rounded(12, new(-376, 112), new(366, 112), new(310, 220), new(-376, 220)), Color.Rgb(0xE0604C), 16);
        p.Draw(Things.Window(170, 160), Rect.Around(new(5, -20), new(170, 160)));
        p.Fill(Craft.Box(DoorAt, -88, 128, 250, 10), Colors.Green.Darker(0.2f));
        p.Fill(Craft.Box(DoorAt, -94, 106, 238, 6), Color.Rgb(0x6B4A3A));
        p.Fill(Craft.Box(DoorAt + 44, -94, 18, 238, 4), Colors.Green);
    });

    /// <summary>Where the towel hangs.</summary>
    public static Picture Hook { get; } = Picture.Draw("hook", 90, 44, static p =>
    {
        p.Solid(Craft.Box(0, 6, 86, 26, 10), Colors.Wood, 6);
        p.Fill(Shape.Circle(new(0, -2), 13), Colors.Steel);
    });
}
