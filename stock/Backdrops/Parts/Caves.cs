namespace Tovana.Stock;

internal static class Caves
{
    /// <summary>Rock all around an opening, through which one sees the day.</summary>
    public static void Cavern(this Scenery s, Color rock)
    {
        var all = Shape.Box(Skies.All);
        s.Outside.Daylight();
        // Each ring of rock is nearer and darker.
        for (var ring = 0; ring < 3; ring++)
        {
            var (width, height) = (640 + (ring * 460), 400 + (ring * 220));
            var hole = Shape.Soft(new(-width * 0.56f, -420), new(-width * 0.62f, height * 0.16f), new(-width * 0.42f, height * 0.74f), new(-width * 0.06f, height * 0.84f), new(width * 0.34f, height * 0.8f), new(width * 0.6f, height * 0.3f), new(width * 0.58f, -420));
            s.Fill(all.Cut(hole), rock.Lighter(0.12f).Darker(ring * 0.16f));
        }
    }

    private static void Daylight(this Scenery s)
    {
        s.Glow(Shape.Box(new(-420, -420, 840, 900)), Paint.Linear(new(0, 330), new(0, -150), s.Light.Sky));
        s.Away(0.4f).Cloud(60, 190, 0.7f);
        s.Away(0.45f).Oval(-140, -230, 700, 300, s.Light.Land);
        s.Away(0.2f).Tree(-130, -150, 0.5f);
        s.Away(0.25f).Oval(160, -270, 800, 260, s.Light.Land);
    }

    /// <summary>Stones that hang from above.</summary>
    public static void Stalactites(this Scenery s, Color rock)
    {
        foreach (var (x, width, length) in new[] { (-1040f, 150f, 330f), (-900, 100, 200), (-700, 130, 250), (-540, 80, 130), (-330, 90, 90), (300, 80, 100), (480, 100, 150), (660, 130, 270), (860, 110, 190), (1030, 150, 340) })
        {
            var stone = Shape.Rounded(16, new(x - (width / 2), 560), new(x, 540 - length), new(x + (width / 2), 560));
            s.Fill(stone, rock);
            s.Within(stone, s => s.Fill(stone.Move(width * 0.34f, 0), rock.Lighter(0.09f)));
        }
    }

    /// <summary>Stones that glow by themselves.</summary>
    public static void Crystals(this Scenery s, float x, float y, float size, Color color) => s.At(x, y, size, s =>
    {
        s.Halo(0, 70, 210, color.WithAlpha(0.5f));
        foreach (var (angle, length, width) in new[] { (38f, 110f, 34f), (-36, 120, 36), (18, 160, 42), (-12, 200, 48) })
        {
            var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(angle));
            var half = width / 2;
            s.Glow(Shape.Rounded(4, new(-half, 0), new(-half, length * 0.8f), new(0, length), new(half, length * 0.8f), new(half, 0)).Transform(turn), color);
            s.Glow(Shape.Polygon(new(2, 0), new(2, length * 0.96f), new(half - 2, length * 0.78f), new(half - 2, 0)).Transform(turn), color.Lighter(0.4f));
        }
        s.Fill(Shape.Soft(new(-120, -16), new(-80, 26), new(0, 16), new(80, 28), new(120, -16)), Palette.Navy.Lighter(0.2f));
    });
}
