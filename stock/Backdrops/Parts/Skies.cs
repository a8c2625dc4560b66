namespace Tovana.Stock;

/// <summary>What is seen above the land.</summary>
internal static class Skies
{
    public static Rect All { get; } = new(-Backdrop.Width / 2, -Backdrop.Height / 2, Backdrop.Width, Backdrop.Height);

    /// <summary>Farther out a cloud of another shape would reach over the edge.</summary>
    private const float FarthestCloud = 900;

    /// <summary>Where the sky ends over land.</summary>
    private const float Horizon = -120;

    public const float MoonHeight = 350;

    private const float MoonRadius = 74, Noon = 440, Sunset = 640;

    /// <summary>The sky down to the horizon, with its sun, or its moon and stars.</summary>
    /// <param name="s">The place.</param>
    /// <param name="horizon">How high the sky begins.</param>
    /// <param name="sunX">Where the sun stands all day. Elsewhere it is free of the button that leaves, and goes down where the view is low.</param>
    public static void Sky(this Scenery s, float horizon = Horizon, float? sunX = null)
    {
        s.Glow(Shape.Box(All), Paint.Linear(new(0, All.Top), new(0, horizon), s.Light.Sky));
        if (s.Light.IsDark)
        {
            var moon = sunX ?? Noon;
            s.Stars(110, horizon, moon: new(moon, MoonHeight));
            s.Moon(moon, MoonHeight);
        }
        else
        {
            var sunk = s.Light.Daytime == Daytime.Evening ? 1 : s.Light.Dusk;
            s.Sun(sunX ?? (horizon == Horizon ? float.Lerp(Noon, Sunset, sunk) : Noon), float.Lerp(365 - (s.Light.Character.Hour % 3 * 35), horizon + 230, sunk), float.Lerp(1, 1.25f, sunk));
        }
        // Elsewhere it would hide the sun that goes down.
        if (horizon == Horizon && sunX is null or Sunset)
            s.Distance();
    }

    /// <summary>What lies behind the farthest hills. It is low where the sun goes down.</summary>
    private static void Distance(this Scenery s)
    {
        var color = s.Light.IsWinter ? Palette.Blue.Lighter(0.3f) : Color.Lerp(Palette.Sage, Palette.Blue, 0.4f);
        switch (s.Light.Character.View)
        {
            case View.Mountains:
                foreach (var (x, width, height) in new[] { (-760f, 820f, 280f), (-160, 760, 330), (290, 700, 250), (1000, 380, 190) })
                    s.Away(0.72f).Mountain(x, -130, width, height, Palette.Blue);
                break;
            case View.Hills:
                s.Away(0.6f).Hills(color, 150, 90, 110, 200, 150, 50, 60, 150);
                break;
            case View.Woods:
                s.Away(0.52f).Fill(Shape.Draw(static o =>
                {
                    o.Box(Rect.FromEdges(All.Left, -130, All.Right, 50));
                    for (var i = 0; i <= 40; i++)
                        o.Ellipse(Rect.Around(new(All.Left + (i * 60), 45 + (i * 7 % 5 * 9)), new(90, 110)));
                }), color);
                break;
        }
    }

    public static void Sun(this Scenery s, float x, float y, float size = 1)
    {
        s.Landmarks?.Sun = new(x, y);
        s.Halo(x, y, 200 * size, Color.Rgb(0xFFF8D6, 0.9f));
        s.Glow(Shape.Circle(new(x, y), 76 * size), Color.Rgb(0xFFD34F));
        s.Glow(Shape.Circle(new(x + (6 * size), y + (8 * size)), 62 * size), Color.Rgb(0xFFDE73));
    }

    public static void Moon(this Scenery s, float x, float y, float size = 1)
    {
        s.Halo(x, y, 220 * size, Color.Rgb(0xE9E4FF, 0.3f));
        s.Glow(Shape.Circle(new(x, y), MoonRadius * size).Cut(Shape.Circle(new(x - (34 * size), y + (20 * size)), 62 * size)), Color.Rgb(0xFFF1C2));
    }

    /// <param name="moon">Its middle: also where it is dark it hides the stars behind it.</param>
    public static void Stars(this Scenery s, int count, float horizon = -540, int start = 0, Vector2? moon = null)
    {
        var i = 0;
        foreach (var at in Scatter.Over(Rect.FromEdges(All.Left + 12, horizon + 60, All.Right - 12, All.Top - 10), count, start))
        {
            var bright = ++i % 9 == 0;
            if (moon is { } middle && Vector2.Distance(at, middle) < MoonRadius + 12)
                continue;
            var star = bright ? Shape.Star(4, 13, 4).Move(at.X, at.Y) : Shape.Circle(at, 1.6f + (i % 3 * 0.9f));
            s.Glow(star, Color.Rgb(0xFFF8E2, bright ? 0.95f : 0.4f + (i % 4 * 0.14f)));
        }
    }

    /// <summary>A cloud of one of three shapes, with a flat foot.</summary>
    public static void Cloud(this Scenery s, float x, float y, float size = 1, int kind = 0) => s.At(x, y, size, s =>
    {
        (float X, float Y, float Radius)[] puffs = ((MathF.Abs(x) < FarthestCloud ? kind + (int)s.Light.Character.View : kind) % 3) switch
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
        var (shade, light) = s.Light.Clouds;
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

    /// <summary>Clouds side by side across the whole picture, on which one can stand.</summary>
    public static void CloudBank(this Scenery s, float y, float shade, int start)
    {
        var bank = Shape.Draw(o =>
        {
            o.Box(Rect.FromEdges(All.Left, All.Bottom, All.Right, y));
            // The bank goes on evenly beyond both edges.
            for (var i = -1; i <= 12; i++)
            {
                var radius = 92 + (((i + 12 + start) % 3) * 26);
                o.Ellipse(Rect.Around(new(All.Left + (i * 200) + 100, y - (radius * 0.3f)), new(radius * 2.2f, radius * 1.7f)));
            }
        });
        var color = Color.Lerp(Color.White, s.Light.Sky[0], shade);
        s.Glow(s.Ground(bank), s.Light.IsDark ? Color.Rgb(0x5663A8) : color);
        s.Within(bank, s => s.Glow(bank.Move(0, -22), Paint.Linear(new(0, y), new(0, All.Bottom), s.Lit(Color.Lerp(color, s.Light.Sky[1], 0.14f)), s.Lit(Color.Lerp(color, s.Light.Sky[1], 0.5f)))));
    }

    /// <summary>A piece of land in the air; the middle of its grass is at this height.</summary>
    public static void FloatingIsland(this Scenery s, float x, float y, float width) => s.At(x, y, width / 400, s =>
    {
        var earth = Shape.Draw(o => o
            .Move(-190, 0).Curve(-176, -46, -118, -52).Curve(-92, -56, -78, -84).Curve(-60, -112, -26, -100)
            .Curve(0, -92, 18, -116).Curve(40, -132, 62, -92).Curve(78, -62, 120, -58).Curve(178, -48, 190, 0).Close());
        s.Fill(earth, Palette.Soil.Lighter(0.16f), Palette.Soil.Darker(0.12f));
        s.Within(earth, s =>
        {
            s.Line(Palette.Soil.Darker(0.1f), 3, Shape.Draw(o => o.Move(-150, -38).Curve(-60, -62, 40, -50).Move(30, -78).Curve(70, -76, 130, -44)));
            foreach (var (left, top) in new[] { (-104f, -28f), (-30, -74), (66, -34), (126, -26) })
                s.Oval(left, top, 18, 10, Palette.Clay);
        });
        var grass = s.Light.Land;
        s.Fill(Shape.Draw(o =>
        {
            for (var i = 0; i < 9; i++)
                o.Ellipse(Rect.Around(new(-174 + (i * 43.5f), -6 - (i % 3 * 2) - (MathF.Sin(i * MathF.PI / 8) * 14)), new(50, 24)));
        }), grass.Darker(0.14f));
        s.Oval(0, 0, 400, 44, grass);
        s.Oval(10, 4, 340, 28, grass.Sunlit(0.2f));
    });
}
