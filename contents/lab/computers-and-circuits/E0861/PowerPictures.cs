namespace Tovana.Contents.Exp.E0861;

/// <summary>The buildings through which electricity comes to the concert hall, dark at first and then lit.</summary>
internal static class PowerPictures
{
    private static readonly Color s_night = Color.Rgb(0x5C6480), s_lit = Color.Rgb(0xFFE27A), s_steel = Color.Rgb(0xA9B4C8);

    /// <summary>The child takes it along a line.</summary>
    public static Picture Spark { get; } = Picture.Draw("spark", 150, 150, static p =>
    {
        p.Fill(Shape.Circle(74), Color.White);
        p.Solid(Shape.Circle(64), Colors.Orange, 10);
        Bolt(p, new(0, 4), 1.1f, Color.White);
    });

    /// <summary>What the wind turns.</summary>
    public static Picture Rotor { get; } = Picture.Draw("rotor", 260, 260, static p =>
    {
        for (var i = 0; i < 3; i++)
            p.At(Craft.Turned(0, 0, i * 120), static p => p.Solid(Shape.Soft(new(-10, 0), new(-20, 40), new(-4, 122), new(6, 122), new(12, 30)), Color.White, 5));
        p.Solid(Shape.Circle(16), Colors.Red, 5);
    });

    /// <summary>It means "here".</summary>
    public static Picture Triangle { get; } = Picture.Draw("triangle", 110, 100, static p =>
    {
        var triangle = Shape.Rounded(12, new(-46, 40), new(46, 40), new(0, -42));
        p.Stroke(triangle, Color.White, 14);
        p.Solid(triangle, Colors.Orange, 8);
    });

    /// <summary>A house with machines, and the mast of a wind wheel.</summary>
    public static Picture Station(bool isLit) => Building("power station", 360, 330, isLit, p =>
    {
        p.Solid(Shape.Polygon(new(70, -160), new(84, 120), new(98, 120), new(116, -160)), Color.Rgb(0xE8EDF5), 0);
        House(p, -60, 210, 130, Color.Rgb(0xE57B5E), Color.Rgb(0xA8484A), isLit);
        Sign(p, new(-60, -72), 0.8f);
    });

    /// <summary>Two coils behind a fence.</summary>
    public static Picture Coils(bool isLit) => Building("coils", 300, 250, isLit, p =>
    {
        foreach (var x in new[] { -62f, 62 })
        {
            p.Solid(Craft.Box(x, -40, 92, 140, 14), Color.Rgb(0x6FA38E), 10);
            for (var i = 0; i < 4; i++)
                p.Solid(Craft.Box(x, 40 + (i * 18), 52 - (i * 8), 12, 6), Color.Rgb(0xD9895B), 3);
            p.Solid(Shape.Circle(new(x, 112), 13), isLit ? s_lit : s_steel, 4);
        }
        Sign(p, new(0, -66), 0.72f);
        for (var x = -130; x <= 130; x += 26)
            p.Fill(Craft.Box(x, -92, 7, 56, 3), s_steel);
        p.Fill(Craft.Box(0, -76, 270, 7, 3), s_steel);
    });

    /// <summary>It fills when electricity comes.</summary>
    public static Picture Battery(bool isLit) => Building("large battery", 220, 300, isLit, p =>
    {
        p.Solid(Craft.Box(0, 126, 70, 30, 8), s_steel, 6);
        p.Solid(Craft.Box(0, -14, 180, 250, 30), Color.Rgb(0x4C5A7A), 12);
        p.Fill(Craft.Box(0, -8, 146, 210, 18), Color.Rgb(0x2F3A55));
        for (var i = 0; i < 4; i++)
            p.Fill(Craft.Box(0, -82 + (i * 49), 126, 40, 8), isLit ? Color.Rgb(0x6FD96B) : Color.Rgb(0x46536F));
        Bolt(p, new(0, -8), 1.2f, isLit ? Color.White : s_steel);
    });

    /// <summary>Carries cables over the land.</summary>
    public static Picture Pylon(bool isLit) => Building("pylon", 300, 430, isLit, p =>
    {
        p.Stroke(Shape.Draw(static o =>
        {
            o.Move(-74, -206).Line(-16, 196).Line(16, 196).Line(74, -206);
            o.Move(-66, -150).Line(50, -60).Move(66, -150).Line(-50, -60).Move(-52, -60).Line(38, 30).Move(52, -60).Line(-38, 30).Move(-38, 30).Line(26, 110).Move(38, 30).Line(-26, 110);
            o.Move(-130, 110).Line(130, 110).Line(0, 150).Line(-130, 110).Move(-100, 30).Line(100, 30);
        }), s_steel, 10);
        foreach (var (x, y) in new[] { (-126f, 94f), (126, 94), (-98, 14), (98, 14), (0, 200) })
            p.Solid(Shape.Circle(new(x, y), 13), isLit ? s_lit : Color.Rgb(0x7A859C), 4);
    });

    /// <summary>A small green house, the last one before the hall.</summary>
    public static Picture Hut(bool isLit) => Building("hut", 260, 240, isLit, p =>
    {
        House(p, 0, 190, 120, Color.Rgb(0x7CC08A), Color.Rgb(0x3F7F5B), isLit);
        Sign(p, new(0, -62), 0.72f);
    });

    /// <summary>People live in it, and wait for light.</summary>
    public static Picture Cottage(bool isLit) => Building("cottage", 190, 180, isLit, p => House(p, 0, 120, 78, Color.Rgb(0xF2D2A2), Color.Rgb(0xC4614E), isLit));

    public static Picture Hall(bool isLit) => Building("concert hall", 520, 440, isLit, p =>
    {
        var wall = Color.Rgb(0xF3D9C0);
        p.Solid(Shape.Pie(new(0, 40), 190, 0, 180), Color.Rgb(0x7E5BB5), 0);
        p.Solid(Craft.Box(0, 20, 420, 50, 10), Color.Rgb(0xD9B48F), 8);
        p.Fill(Craft.Box(0, -90, 400, 200), wall);
        for (var i = -2; i <= 2; i++)
        {
            p.Fill(Shape.Box(Rect.Around(new(i * 74, -92), new(50, 130)), 25), isLit ? s_lit : s_night);
            p.Solid(Craft.Box((i * 74) + 37, -92, 16, 190, 5), Color.White, 0);
        }
        p.Solid(Craft.Box(-185, -92, 16, 190, 5), Color.White, 0);
        p.Solid(Craft.Box(0, -198, 450, 26, 8), Color.Rgb(0xD9B48F), 8);
        p.Fill(Shape.Circle(new(0, 118), 52), isLit ? s_lit : s_night);
        p.Draw(Pictures.Get("musical notes"), Rect.Around(new(0, 118), new(70)));
    });

    /// <summary>Without electricity a building is only a blue shape in the evening.</summary>
    private static Picture Building(string name, float width, float height, bool isLit, Action<Painter> draw) => Picture.Draw($"{name} {isLit}", width, height, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 14 - (height / 2)), new(width * 0.92f, 30))), Color.Rgb(0x14213A).WithAlpha(0.35f));
        if (!isLit)
            p.Tint = Color.Rgb(0x8C93B8);
        draw(p);
    });

    private static void House(Painter p, float x, float width, float height, Color wall, Color roof, bool isLit)
    {
        var foot = -height - 20;
        p.Solid(Craft.Box(x, foot + (height / 2) + 8, width, height, 8), wall, 10);
        p.Solid(Shape.Rounded(8, new(x - (width / 2) - 18, foot + height), new(x - (width / 2) + 26, foot + height + 62), new(x + (width / 2) - 26, foot + height + 62), new(x + (width / 2) + 18, foot + height)), roof, 8);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(x + (side * width * 0.33f), foot + (height * 0.6f), 36, 40, 6), isLit ? s_lit : s_night);
    }

    /// <summary>It says: electricity, keep out.</summary>
    private static void Sign(Painter p, Vector2 at, float size) => p.At(Craft.Turned(at.X, at.Y, 0, size), static p =>
    {
        p.Solid(Shape.Rounded(10, new(-46, -36), new(0, 46), new(46, -36)), Colors.Yellow, 6);
        Bolt(p, new(0, -8), 0.5f, Colors.Ink);
    });

    private static void Bolt(Painter p, Vector2 at, float size, Color color) => p.At(Craft.Turned(at.X, at.Y, 0, size), p =>
        p.Fill(Shape.Rounded(3, new(8, 46), new(-28, -8), new(-4, -8), new(-10, -46), new(28, 12), new(4, 12)), color));
}
