namespace Tovana.Stock;

/// <summary>Dust, dunes and flat-topped mountains of a red planet.</summary>
internal static class RedPlanet
{
    private static readonly Color s_rock = Color.Rgb(0xD98A63);

    /// <summary>Pink with dust. The sun is small up there, and two little moons are seen by day.</summary>
    public static void RedSky(this Scenery s)
    {
        s.Glow(Shape.Box(Skies.All), Paint.Linear(new(0, 540), new(0, -200), Color.Rgb(0xEFA27B), Color.Rgb(0xFFE3C4)));
        s.Halo(-420, 330, 190, Color.Rgb(0xFFFFFF, 0.75f));
        s.Glow(Shape.Circle(new(-420, 330), 46), Color.Rgb(0xFFFDF0));
        foreach (var (x, y, radius) in new[] { (330f, 380f, 25f), (520, 290, 15) })
        {
            s.Glow(Shape.Circle(new(x, y), radius), Color.Rgb(0xFFE9D6));
            s.Glow(Shape.Circle(new(x - (radius * 0.3f), y + (radius * 0.2f)), radius * 0.28f), Color.Rgb(0xE9B999));
        }
        foreach (var (x, y, width) in new[] { (-860f, 190f, 420f), (60, 150, 520), (860, 210, 380) })
            s.Glow(Shape.Ellipse(Rect.Around(new(x, y), new(width, 26))), Color.Rgb(0xFFF1E0, 0.5f));
    }

    /// <summary>A mountain with a flat top, in layers.</summary>
    public static void Mesa(this Scenery s, float x, float y, float width, float height)
    {
        var half = width / 2;
        var rock = Shape.Rounded(14, new(x - half, y - 60), new(x - (half * 0.74f), y + (height * 0.5f)), new(x - (half * 0.6f), y + height), new(x + (half * 0.5f), y + height), new(x + (half * 0.68f), y + (height * 0.56f)), new(x + half, y - 60));
        s.Glow(rock, Paint.Linear(new(0, y + height), new(0, y - 60), s_rock.Lighter(0.22f), s_rock.Lighter(0.4f)));
        s.Within(rock, s =>
        {
            foreach (var (share, color) in new[] { (0.8f, 0.08f), (0.52f, 0.16f), (0.24f, 0.26f) })
                s.Glow(Shape.Box(new(x - half, y + (height * share), width, height * 0.09f)), s_rock.Lighter(color).WithAlpha(0.7f));
            s.Glow(Shape.Polygon(new(x + (half * 0.3f), y + height), new(x + half, y + height), new(x + half, y - 60), new(x + (half * 0.46f), y - 60)), s_rock.WithAlpha(0.4f));
        });
    }

    /// <summary>Waves of sand, lit from above.</summary>
    public static void Dunes(this Scenery s, Color color, params float[] heights)
    {
        var ground = s.Ground(Land.Line(heights));
        s.Glow(ground, color.Lighter(0.35f));
        s.Glow(ground.Move(0, -8), Paint.Linear(new(0, heights.Max()), new(0, -540), color.Lighter(0.06f), color.Darker(0.12f)));
    }

    /// <summary>Stones at the far edge of the way, and ripples that the wind has drawn into the sand.</summary>
    public static void MarsStones(this Scenery s)
    {
        var dark = Color.Rgb(0xA94E33);
        foreach (var (x, y, width) in new[] { (-1010f, -372f, 190f), (-640, -500, 230), (-300, -392, 150), (90, -506, 260), (420, -380, 180), (760, -498, 210), (1040, -410, 150) })
            for (var i = 0; i < 2; i++)
                s.Glow(Shape.Ellipse(Rect.Around(new(x + (i * 34), y - (i * 17)), new(width, 8))), dark.WithAlpha(0.5f));
        foreach (var (x, y, size) in new[] { (-1090f, -306f, 50f), (-820, -318, 84), (-750, -326, 40), (-180, -312, 46), (250, -322, 66), (560, -308, 38), (900, -320, 92), (980, -330, 44) })
        {
            var stone = Shape.Rounded(size * 0.16f, new(x - (size * 0.6f), y), new(x - (size * 0.4f), y + (size * 0.46f)), new(x + (size * 0.12f), y + (size * 0.62f)), new(x + (size * 0.56f), y + (size * 0.26f)), new(x + (size * 0.62f), y));
            s.Glow(Shape.Ellipse(Rect.Around(new(x + (size * 0.1f), y), new(size * 1.5f, size * 0.2f))), dark.WithAlpha(0.7f));
            s.Glow(stone, dark.Lighter(0.16f));
            s.Within(stone, s => s.Glow(stone.Move(-size * 0.14f, size * 0.14f), dark.Lighter(0.36f)));
        }
    }
}
