namespace Tovana.Contents.Math.MS401;

/// <summary>Where the rain falls, seen from above; the middle is left free.</summary>
internal static class Grounds
{
    private static readonly Vector2[] s_edges = [new(-800, 380), new(-560, 470), new(-900, 60), new(-830, -300), new(820, 250), new(600, 480), new(900, -60), new(840, -340), new(-1080, 240), new(1090, 330)];

    public static Picture Meadow { get; } = Picture.Draw("meadow from above", Backdrop.Width, Backdrop.Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.Rgb(0x9AD36B));
        for (var i = 0; i < 26; i++)
            p.Fill(Shape.Ellipse(new((i * 397 % 2300) - 1250, (i * 233 % 1000) - 560, 260 + (i % 4 * 60), 130 + (i % 3 * 40))), Color.Rgb(0xA9DD7A, 0.6f));
        for (var i = 0; i < 60; i++)
            Tuft(p, (i * 331 % 2360) - 1180, (i * 197 % 1040) - 520);
        foreach (var (i, at) in s_edges.Index())
            for (var petal = 0; petal < 3; petal++)
                Flower(p, at + new Vector2((petal * 74) - 74, petal % 2 * 52), Colors.Eight[(i + petal) % 7]);
    });

    public static Picture Lake { get; } = Picture.Draw("lake from above", Backdrop.Width, Backdrop.Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.Rgb(0x6CC3E8));
        for (var i = 0; i < 40; i++)
        {
            var (x, y) = ((i * 397 % 2300) - 1150, (i * 233 % 1000) - 500);
            p.Stroke(Shape.Draw(o => o.Move(x, y).Curve(x + 30, y + 20, x + 60, y).Curve(x + 90, y - 20, x + 120, y)), Color.White.WithAlpha(0.28f), 7);
        }
        foreach (var (i, at) in s_edges.Index())
        {
            LilyPad(p, at, 84 - (i % 3 * 12), i * 47);
            LilyPad(p, at + new Vector2(at.X > 0 ? 120 : -120, 70), 60, i * 80);
            if (i % 2 == 0)
                Flower(p, at, Colors.Pink, 1.5f);
        }
    });

    private static void Tuft(Painter p, float x, float y) =>
        p.Stroke(Shape.Draw(o => o.Move(x - 12, y + 16).Line(x, y).Line(x + 2, y + 22).Move(x, y).Line(x + 14, y + 14)), Color.Rgb(0x7FBE52), 5);

    private static void Flower(Painter p, Vector2 at, Color color, float size = 1)
    {
        for (var i = 0; i < 5; i++)
        {
            var (y, x) = MathF.SinCos(i * MathF.Tau / 5);
            p.Fill(Shape.Circle(at + (new Vector2(x, y) * 16 * size), 13 * size), color.Lighter(0.25f));
        }
        p.Fill(Shape.Circle(at, 10 * size), Colors.Yellow);
    }

    private static void LilyPad(Painter p, Vector2 at, float radius, float turn)
    {
        p.Fill(Shape.Pie(at + new Vector2(0, -7), radius, turn, 320), Color.Rgb(0x3F93B8, 0.5f));
        p.Fill(Shape.Pie(at, radius, turn, 320), Color.Rgb(0x5DB56A));
        p.Fill(Shape.Pie(at, radius * 0.72f, turn, 320), Color.Rgb(0x76C77F));
    }
}
