namespace Tovana.Stock;

/// <summary>What is seen above the land.</summary>
internal static class Skies
{
    public static Rect All { get; } = new(-Backdrop.Width / 2, -Backdrop.Height / 2, Backdrop.Width, Backdrop.Height);

    /// <summary>The sky down to the horizon, with its sun, or its moon and stars.</summary>
    public static void Sky(this Scenery s, float horizon = -120, float sunX = 640)
    {
        s.Glow(Shape.Box(All), Paint.Linear(new(0, All.Top), new(0, horizon), s.Light.Sky));
        if (s.Light.IsDark)
        {
            s.Stars(110, horizon);
            s.Moon(sunX, 350);
        }
        else if (s.Light.Daytime == Daytime.Evening)
            s.Sun(sunX, horizon + 230, 1.25f);
        else
            s.Sun(sunX, 365);
    }

    public static void Sun(this Scenery s, float x, float y, float size = 1)
    {
        s.Halo(x, y, 230 * size, Color.Rgb(0xFFF8D6, 0.9f));
        s.Glow(Shape.Circle(new(x, y), 76 * size), Color.Rgb(0xFFD34F));
        s.Glow(Shape.Circle(new(x + (6 * size), y + (8 * size)), 62 * size), Color.Rgb(0xFFDE73));
    }

    public static void Moon(this Scenery s, float x, float y, float size = 1)
    {
        s.Halo(x, y, 220 * size, Color.Rgb(0xE9E4FF, 0.3f));
        s.Glow(Shape.Circle(new(x, y), 74 * size).Cut(Shape.Circle(new(x - (34 * size), y + (20 * size)), 62 * size)), Color.Rgb(0xFFF1C2));
    }

    public static void Stars(this Scenery s, int count, float horizon = -540)
    {
        var i = 0;
        foreach (var at in Scatter.Over(Rect.FromEdges(All.Left + 12, horizon + 60, All.Right - 12, All.Top - 10), count))
        {
            var bright = ++i % 9 == 0;
            var star = bright ? Shape.Star(4, 13, 4).Move(at.X, at.Y) : Shape.Circle(at, 1.6f + (i % 3 * 0.9f));
            s.Glow(star, Color.Rgb(0xFFF8E2, bright ? 0.95f : 0.4f + (i % 4 * 0.14f)));
        }
    }

    /// <summary>A cloud of one of three shapes, with a flat foot.</summary>
    public static void Cloud(this Scenery s, float x, float y, float size = 1, int kind = 0) => s.At(x, y, size, s =>
    {
        (float X, float Y, float Radius)[] puffs = (kind % 3) switch
        {
            0 => [(-92, 6, 40), (-42, 34, 58), (34, 46, 70), (102, 12, 44)],
            1 => [(-70, 8, 42), (0, 30, 60), (66, 4, 38)],
            _ => [(-128, 2, 34), (-74, 24, 52), (4, 44, 66), (74, 20, 50), (130, 0, 32)],
        };
        var left = puffs[0].X;
        var right = puffs[^1].X;
        var cloud = Shape.Draw(o =>
        {
            foreach (var (x, y, radius) in puffs)
                o.Ellipse(Rect.Around(new(x, y), new(radius * 2)));
            o.Box(new(left - 40, -34, right - left + 80, 56), 28);
        });
        var (shade, light) = s.Light switch
        {
            { Daytime: Daytime.Night } => (Color.Rgb(0x5663A8), Color.Rgb(0x6F7CC0)),
            { Daytime: Daytime.Evening } => (Color.Rgb(0xFBC3B0), Color.Rgb(0xFFE4CF)),
            _ => (Color.Rgb(0xDCEFFB), Color.White),
        };
        s.Within(Shape.Box(new(-260, -34, 520, 200)), s =>
        {
            s.Glow(cloud, shade);
            s.Within(cloud, s => s.Glow(cloud.Move(10, 16), light));
        });
    });

    public static void Birds(this Scenery s, float x, float y, int count = 3)
    {
        for (var i = 0; i < count; i++)
        {
            var (left, top, size) = (x + (i * 58), y + (i % 2 * 30) - (i * 6), 15 - (i * 2));
            s.Line(Palette.Coal.WithAlpha(0.55f), 4, Shape.Draw(o => o.Move(left - size, top + (size * 0.4f)).Curve(left - (size * 0.4f), top + (size * 0.8f), left, top).Curve(left + (size * 0.4f), top + (size * 0.8f), left + size, top + (size * 0.4f))));
        }
    }
}
