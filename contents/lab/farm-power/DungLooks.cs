namespace Tovana.Contents.Exp;

/// <summary>How three lumps of dung look, and what becomes of them. All stand on the line at 0, and are some 300 units wide.</summary>
internal static class DungLooks
{
    private static readonly Color s_straw = Color.Rgb(0xF0CF7E);

    private static readonly Lump[] s_lumps =
    [
        new("dung boy", Color.Rgb(0x9A6A42), Swirl(), [(-150, 150, 98), (-108, 112, 168)]),
        new("dung girl", Color.Rgb(0x8A6B3C), Pat(), [(-162, 168, 92)]),
        new("small dung boy", Color.Rgb(0xA87449), Heap(), [(-118, 120, 84)]),
    ];

    /// <summary>Its blade lies below what it carries, its handle leads to the lower right.</summary>
    public static Picture Shovel { get; } = Picture.Draw("shovel for dung", 620, 460, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(60, -10).Line(270, -200)), Colors.Wood, 26);
        p.Stroke(Shape.Draw(static o => o.Move(236, -222).Line(300, -158)), Colors.Red, 30);
        p.Solid(Shape.Draw(static o => o.Move(-270, 36).Line(130, 36).Curve(140, -10, 100, -40, 60, -44).Line(-190, -44).Curve(-250, -40, -290, 0, -270, 36).Close()), Colors.Steel, 14);
        p.Glint(Rect.Around(new(-60, 22), new(340, 12)), 0.5f);
    });

    /// <summary>How many there are.</summary>
    public static int Count => s_lumps.Length;

    public static ShapeFriend Get(int kind, DungState state)
    {
        var lump = s_lumps[kind % Count];
        return state switch
        {
            DungState.Fresh => new(lump.Name, lump.Color, lump.Outline) { Marks = p => Fresh(p, lump) },
            DungState.Dried => new(lump.Name, Dry(lump.Color), lump.Outline.Transform(Matrix3x2.CreateScale(0.92f, 0.84f))) { Marks = p => Dried(p, lump) },
            DungState.Fuel => new(lump.Name, Pressed(lump.Color), Craft.Box(0, 88, 290, 176, 40)) { Marks = p => Fuel(p, lump) },
            _ => throw new ArgumentOutOfRangeException(nameof(state)),
        };
    }

    private static Color Dry(Color color) => Color.Lerp(color, Color.Rgb(0xE5C48F), 0.62f);

    private static Color Pressed(Color color) => Color.Lerp(color, Color.Rgb(0xE08E45), 0.6f);

    /// <summary>Three soft rolls on each other, with a tip.</summary>
    private static Shape Swirl() => Craft.Box(0, 52, 304, 104, 52).Add(Craft.Box(2, 130, 222, 92, 46)).Add(Craft.Box(0, 196, 136, 76, 38))
        .Add(Shape.Draw(static o => o.Move(-46, 214).Curve(-40, 262, 2, 250, 26, 288).Curve(52, 262, 58, 234, 50, 206).Close()));

    /// <summary>Flat and broad, as a cow leaves it.</summary>
    private static Shape Pat() => Craft.Box(0, 48, 336, 96, 48).Add(Craft.Box(-6, 116, 244, 100, 50));

    private static Shape Heap() => Shape.Draw(static o => o.Move(-128, 40).Curve(-128, 128, -62, 150, -34, 214).Curve(-20, 244, 18, 240, 30, 206).Curve(58, 146, 130, 132, 130, 40).Curve(130, 0, 96, 0, 84, 0)
        .Line(-84, 0).Curve(-100, 0, -128, 0, -128, 40).Close());

    private static void Fresh(Painter p, Lump lump)
    {
        foreach (var (from, to, y) in lump.Folds)
            p.Stroke(Shape.Draw(o => o.Move(from, y + 10).Curve(from / 2, y - 16, to / 2, y - 16, to, y + 6)), lump.Color.Darker(0.2f), 9);
        foreach (var (from, _, y) in lump.Folds)
            p.At(Craft.Turned((from * 0.72f) + 8, y - 34, 14), static p => p.Glint(Rect.Around(default, new(44, 13)), 0.4f));
        Straws(p, lump.Color.Lighter(0.3f), 3);
    }

    /// <summary>It has cracks where it was soft.</summary>
    private static void Dried(Painter p, Lump lump)
    {
        var dark = Dry(lump.Color).Darker(0.24f);
        foreach (var (x, y, side) in new[] { (-116f, 30f, 1), (112, 26, -1), (-70, 128, 1), (76, 120, -1) })
            p.Stroke(Shape.Draw(o => o.Move(x - (22 * side), y + 22).Line(x - (4 * side), y + 8).Line(x + (2 * side), y - 8).Line(x + (20 * side), y - 14)), dark, 6);
        Straws(p, s_straw, 5);
    }

    /// <summary>Grooves of the press on both sides, and straw in between.</summary>
    private static void Fuel(Painter p, Lump lump)
    {
        var dark = Pressed(lump.Color).Darker(0.2f);
        foreach (var side in new[] { -1, 1 })
            foreach (var x in new[] { 104, 126 })
                p.Stroke(Shape.Draw(o => o.Move(side * x, 20).Line(side * x, 156)), dark, 7);
        p.Glint(Rect.Around(new(0, 160), new(180, 10)), 0.35f);
        Straws(p, s_straw, 3);
    }

    private static void Straws(Painter p, Color color, int count)
    {
        foreach (var (x, y, turn) in new[] { (-92f, 66f, 34f), (96, 58, -28), (4, 16, 8), (-52, 20, -20), (66, 22, 24) }.Take(count))
            p.At(Craft.Turned(x, y, turn), p => p.Fill(Craft.Box(0, 0, 34, 7, 3), color));
    }

    /// <param name="Folds">From where to where, and how high, one roll lies on the next.</param>
    private sealed record Lump(string Name, Color Color, Shape Outline, (float From, float To, float Y)[] Folds);
}
