namespace Tovana.Contents.Exp;

/// <summary>Six corals that a child tells apart: antlers, a fan, a ball with grooves, pipes, a table and a flower. They stand on their foot.</summary>
internal static class Corals
{
    /// <summary>The size of each picture.</summary>
    public const float Size = 260;

    private const int Pipes = 4, Arms = 9;

    private static readonly Color s_pale = Color.Rgb(0xEFE9DF);

    private static readonly (string Name, Color Color, Action<Painter, Color> Draw)[] s_kinds =
    [
        ("antler coral", Color.Rgb(0xFF7F6B), Antlers),
        ("fan coral", Color.Rgb(0xB57BE6), Fan),
        ("ball coral", Color.Rgb(0x6CCB8B), Ball),
        ("pipe coral", Color.Rgb(0xFFB13D), Pipe),
        ("table coral", Color.Rgb(0x4FC3C9), Table),
        ("flower coral", Color.Rgb(0xFF8FC0), Flower),
    ];

    private static readonly Picture[]
        s_living = [.. s_kinds.Select(static (kind, i) => Draw(i, kind.Color, "living"))],
        s_faded = [.. s_kinds.Select(static (_, i) => Draw(i, s_pale, "pale"))];

    public static int Count => s_kinds.Length;

    /// <summary>A living coral.</summary>
    public static Picture Get(int kind) => s_living[kind];

    /// <summary>One that has lost its colour.</summary>
    public static Picture Pale(int kind) => s_faded[kind];

    private static Picture Draw(int kind, Color color, string state) =>
        Picture.Draw($"{state} {s_kinds[kind].Name}", Size, Size, p => p.At(0, -Size / 2, p => s_kinds[kind].Draw(p, color)));

    private static void Antlers(Painter p, Color color)
    {
        var branches = Shape.Draw(static o => o
            .Move(0, 16).Line(0, 218)
            .Move(0, 66).Curve(-70, 74, -72, 176)
            .Move(0, 96).Curve(66, 102, 70, 204)
            .Move(-60, 116).Curve(-100, 122, -104, 168)
            .Move(62, 146).Curve(102, 146, 106, 190));
        p.Stroke(branches, color.Darker(0.16f), 42);
        p.At(0, 5, p => p.Stroke(branches, color, 34));
        foreach (var (x, y) in new[] { (0, 90), (4, 150), (-70, 150), (70, 170), (0, 206) })
            p.Fill(Shape.Circle(new(x, y), 5), color.Lighter(0.45f));
        Foot(p, color, 120);
    }

    private static void Fan(Painter p, Color color)
    {
        // On a pale fan light veins couldn't be seen.
        var veins = color == s_pale ? color.Darker(0.2f) : color.Lighter(0.35f);
        var leaf = Shape.Draw(static o => o.Move(0, 22).Curve(-60, 50, -140, 130, -104, 200).Curve(-70, 264, 70, 264, 104, 200).Curve(140, 130, 60, 50, 0, 22).Close());
        p.Solid(leaf, color, 10);
        p.Within(leaf, p =>
        {
            for (var i = -4; i <= 4; i++)
                p.Stroke(Shape.Draw(o => o.Move(0, 20).Curve(i * 14, 110, i * 34, 250)), veins, 7);
            foreach (var y in new[] { 96, 142, 188 })
                p.Stroke(Shape.Draw(o => o.Move(-130, y - 8).Curve(0, y + 42, 130, y - 8)), veins, 5);
        });
        Foot(p, color, 90);
    }

    private static void Ball(Painter p, Color color)
    {
        var ball = Shape.Draw(static o => o.Move(-118, 10).Curve(-140, 120, -80, 184, 0, 184).Curve(80, 184, 140, 120, 118, 10).Close());
        p.Solid(ball, color, 13);
        p.Within(ball, p =>
        {
            for (var i = -2; i <= 2; i++)
                p.Stroke(Shape.Draw(o => o.Move((i * 46) - 6, 6).Curve((i * 46) + 26, 46, (i * 44) - 24, 84, i * 40, 120).Curve((i * 34) + 18, 146, (i * 26) - 10, 166, i * 20, 190)), color.Darker(0.2f), 9);
        });
        p.Fill(Shape.Ellipse(Rect.Around(new(-44, 150), new(52, 18))), Color.White.WithAlpha(0.4f));
    }

    private static void Pipe(Painter p, Color color)
    {
        for (var i = 0; i < Pipes; i++)
        {
            var (x, height) = ((i - 1.5f) * 54, new[] { 130, 214, 176, 110 }[i]);
            p.Solid(Craft.Box(x, (height / 2f) + 6, 54, height, 24), color, 9);
            p.Fill(Shape.Ellipse(Rect.Around(new(x, height - 8), new(44, 26))), color.Darker(0.4f));
            p.Fill(Craft.Box(x - 15, height / 2f, 8, height * 0.5f, 4), color.Lighter(0.4f));
        }
        Foot(p, color, 210);
    }

    private static void Table(Painter p, Color color)
    {
        p.Solid(Shape.Rounded(10, new(-34, 10), new(34, 10), new(22, 120), new(-22, 120)), color.Darker(0.1f), 8);
        foreach (var (y, width) in new[] { (112f, 240f), (170, 170) })
        {
            p.Solid(Craft.Box(0, y, width, 42, 21), color, 12);
            for (var x = (-width / 2) + 26; x < (width / 2) - 10; x += 34)
                p.Fill(Shape.Circle(new(x, y + 22), 13), color.Lighter(0.25f));
        }
        Foot(p, color, 130);
    }

    private static void Flower(Painter p, Color color)
    {
        for (var i = 0; i < Arms; i++)
        {
            var angle = (i - ((Arms - 1) / 2f)) * 19 * MathF.PI / 180;
            var tip = new Vector2(MathF.Sin(angle) * 112, 92 + (MathF.Cos(angle) * 112));
            p.Stroke(Shape.Draw(o => o.Move(MathF.Sin(angle) * 26, 84).Curve(tip.X * 0.5f, tip.Y * 0.9f, tip.X, tip.Y)), i % 2 == 0 ? color : color.Darker(0.1f), 25);
            p.Fill(Shape.Circle(tip, 15), color.Lighter(0.5f));
        }
        p.Solid(Shape.Rounded(22, new(-62, 8), new(62, 8), new(48, 108), new(-48, 108)), color.Darker(0.08f), 10);
        Foot(p, color, 140);
    }

    private static void Foot(Painter p, Color color, float width) => p.Fill(Shape.Ellipse(Rect.Around(new(0, 13), new(width, 26))), color.Darker(0.22f));
}
