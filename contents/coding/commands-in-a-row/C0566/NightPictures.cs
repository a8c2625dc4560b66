namespace Tovana.Contents.Coding.C0566;

/// <summary>What gives light in the forest of the fairies.</summary>
internal static class NightPictures
{
    public const float MushroomHeight = 460;

    private const float Width = 150, Height = 260, Cell = 150, Moss = 92;

    private static readonly Color s_iron = Color.Rgb(0x9C92CC), s_lit = Color.Rgb(0xFFE07A), s_dark = Color.Rgb(0xC3BFE0), s_stone = Color.Rgb(0xB4AFDA), s_moss = Color.Rgb(0x5E8C78);

    /// <summary>The light on the ground around a lamp.</summary>
    public static Picture Glow { get; } = Picture.Draw("light of a lamp", 480, 480, static p =>
        p.Fill(Shape.Circle(240), Paint.Radial(default, 240, Color.Rgb(0xFFE07A, 0.62f), Color.Rgb(0xFFD66B, 0))));

    /// <summary>A flower of glass that hangs from a bent stalk.</summary>
    public static Picture Lamp(bool isLit) => Picture.Draw($"fairy lamp {isLit}", Width, Height, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -118), new(110, 20))), Colors.Shadow);
        p.Stroke(Shape.Draw(static o => o.Move(-24, -116).Curve(-34, 0, -60, 124, 8, 116).Curve(24, 112, 26, 100, 26, 92)), s_iron, 13);
        foreach (var (x, y) in new[] { (-50f, -70f), (-2, -54) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(48, 22))), Colors.Green.Darker(0.25f));
        p.At(26, 50, p => Bell(p, isLit));
    });

    /// <summary>A house with a round window: the light in it, and the walls before whoever looks out.</summary>
    public static Picture Mushroom(Depth depth, Color roof) => Picture.Draw($"mushroom house {depth} {roof}", 270, MushroomHeight, p =>
    {
        var (window, stem) = (Shape.Circle(new(0, -30), 84), Shape.Rounded(30, new(-100, 80), new(100, 80), new(112, -226), new(-112, -226)));
        if (depth == Depth.Back)
        {
            p.Fill(stem, s_lit);
            return;
        }
        p.Fill(stem.Cut(window), Color.Rgb(0xE9DDEB));
        p.Stroke(window, Color.Rgb(0xB07C9C), 12);
        var cap = Shape.Draw(static o => o.Move(-132, 56).Curve(-130, 250, 130, 250, 132, 56).Curve(60, 84, -60, 84, -132, 56).Close());
        p.Solid(cap, roof, 12);
        p.Within(cap, static p =>
        {
            foreach (var (x, y, size) in new[] { (-70f, 118f, 24f), (4, 158, 30), (78, 112, 22), (0, 92, 13) })
                p.Fill(Shape.Circle(new(x, y), size), Colors.Cream);
        });
    });

    /// <summary>Its light in the night, as it is seen on a block.</summary>
    public static Picture Light { get; } = Picture.Draw("light of a fairy lamp", 170, 170, static p =>
    {
        var night = Shape.Circle(85);
        p.Fill(night, Color.Rgb(0x3F3F86));
        p.Within(night, static p => p.Fill(Shape.Polygon(new(-34, 0), new(34, 0), new(84, -90), new(-84, -90)), s_lit.WithAlpha(0.6f)));
        p.Stroke(Shape.Draw(static o => o.Move(-58, -42).Curve(-74, 50, -44, 82, 0, 70)), s_iron, 11);
        p.At(0, 22, static p => Bell(p, isLit: true));
    });

    /// <summary>A piece of the way: flat stones in the moss, which go on to these sides.</summary>
    public static Picture Stones(Sides sides) => Picture.Draw($"stones to {sides}", Cell, Cell, p =>
    {
        Vector2[] ways = [.. new[] { Sides.Left, Sides.Up, Sides.Right, Sides.Down }.Where(side => sides.HasFlag(side)).Select(static side => side.Step())];
        p.Fill(Shape.Circle(Moss / 2), s_moss);
        // Beyond the edge, so that no gap is seen between two pieces.
        foreach (var way in ways)
            p.Fill(Shape.Box(Rect.Around(way * Cell / 2, way.X == 0 ? new(Moss, Cell) : new(Cell, Moss))), s_moss);
        Stone(p, default, 52);
        foreach (var way in ways)
            Stone(p, (way * Cell / 3) + (new Vector2(-way.Y, way.X) * 9), 42);
    });

    private static void Stone(Painter p, Vector2 at, float size)
    {
        p.Fill(Shape.Ellipse(Rect.Around(at - new Vector2(0, 5), new(size, size * 0.88f))), s_stone.Darker(0.4f));
        p.Fill(Shape.Ellipse(Rect.Around(at, new(size, size * 0.88f))), s_stone);
    }

    private static void Bell(Painter p, bool isLit)
    {
        p.Solid(Shape.Draw(static o => o.Move(0, 46).Curve(44, 40, 36, -16, 48, -40).Line(24, -32).Line(0, -46).Line(-24, -32).Line(-48, -40).Curve(-36, -16, -44, 40, 0, 46).Close()), isLit ? s_lit : s_dark, 8);
        if (isLit)
            p.Fill(Shape.Circle(new(0, -6), 19), Color.White);
    }
}
