namespace Tovana.Contents.Exp.E0963;

/// <summary>A large tank, and the glass pipes in it.</summary>
internal static class PipePictures
{
    /// <summary>How wide a pipe is through which dung slides.</summary>
    public const float Wide = 124;

    private static readonly Vector2 s_tank = new(1170, 800);

    private static readonly Color s_green = Color.Rgb(0x4FA96A);

    /// <summary>What one sees when the wall has gone: warm brown soup at the bottom, and gas above it.</summary>
    public static Picture Inside { get; } = Picture.Draw("inside of a tank", s_tank.X, s_tank.Y, static p =>
    {
        var room = Craft.Box(0, 0, s_tank.X - 16, s_tank.Y - 16, 90);
        p.Fill(Craft.Box(0, 0, s_tank.X, s_tank.Y, 96), s_green);
        p.Within(room, p =>
        {
            p.Fill(room, Paint.Linear(new(0, 400), new(0, -300), Color.Rgb(0xF3F6D2), Color.Rgb(0xD9E6A0)));
            p.Fill(Craft.Box(0, -370, s_tank.X, 200), Color.Rgb(0x8A6340));
            for (var x = -560; x <= 560; x += 80)
                p.Fill(Shape.Ellipse(Rect.Around(new(x, -272), new(104, 34))), Color.Rgb(0x8A6340));
            foreach (var (x, y, size) in new[] { (-460f, -340f, 20f), (-340, -310, 12), (-90, -345, 18), (40, -310, 10), (330, -330, 16), (500, -350, 22) })
                p.Stroke(Shape.Circle(new(x, y), size), Color.Rgb(0xB98B60), 5);
        });
    });

    public static Picture Tank { get; } = Picture.Draw("tank of the gas factory", s_tank.X, s_tank.Y, static p =>
    {
        var wall = Craft.Box(0, 0, s_tank.X, s_tank.Y, 96);
        p.Solid(wall, s_green, 20);
        p.Within(wall, static p =>
        {
            for (var x = -440; x <= 440; x += 220)
                p.Fill(Craft.Box(x, 0, 8, s_tank.Y), s_green.Darker(0.09f));
            foreach (var y in new[] { 210, -210 })
            {
                p.Solid(Craft.Box(0, y, s_tank.X, 34), s_green.Lighter(0.2f), 8);
                for (var x = -540; x <= 540; x += 90)
                    p.Fill(Shape.Circle(new(x, y + 3), 7), Color.White.WithAlpha(0.8f));
            }
        });
        p.Solid(Shape.Circle(150), Color.White, 12);
        p.Fill(Shape.Circle(124), Color.Rgb(0xE9F5C8));
        p.Draw(Pictures.Get("pile of poo"), Rect.Around(new(0, 6), new(160)));
        p.Glint(Rect.Around(new(-330, 320), new(300, 26)), 0.4f);
    });

    public static Picture Back(Vector2[] way, float width) => Draw("back of a pipe", way, (p, line) =>
    {
        p.Stroke(line, Color.Rgb(0x86A9B8), width + 14);
        p.Stroke(line, Color.Rgb(0xE3F4FA), width);
    });

    /// <summary>One can't look through it.</summary>
    public static Picture Cover(Vector2[] way, float width) => Draw("cover of a pipe", way, (p, line) =>
    {
        p.Stroke(line, s_green.Darker(0.2f), width + 14);
        p.Stroke(line, s_green.Lighter(0.2f), width);
    });

    /// <summary>Before what flows in it: a glint, and rings at both ends.</summary>
    public static Picture Glass(Vector2[] way, float width) => Draw("glass of a pipe", way, (p, line) =>
    {
        p.Stroke(line, Color.White.WithAlpha(0.16f), width);
        p.Stroke(line.Move(-width * 0.27f, width * 0.24f), Color.White.WithAlpha(0.55f), width * 0.07f);
        foreach (var (end, next) in new[] { (way[0], way[1]), (way[^1], way[^2]) })
        {
            var ring = end.X == next.X ? new Vector2(width * 1.27f, 34) : new(34, width * 1.27f);
            p.Solid(Craft.Box(end.X, end.Y, ring.X, ring.Y, 12), Colors.Orange, 9);
        }
    });

    private static Picture Draw(string name, Vector2[] way, Action<Painter, Shape> draw) => Picture.Draw(name, 1600, 1000, p => draw(p, Shape.Draw(o =>
    {
        o.Move(way[0].X, way[0].Y);
        foreach (var corner in way[1..])
            o.Line(corner.X, corner.Y);
    })));
}
