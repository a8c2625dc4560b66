namespace Tovana.Stock;

internal static class Caves
{
    /// <summary>Rock all around an opening, through which one sees the day.</summary>
    public static void Cavern(this Scenery s, Color rock)
    {
        var all = Shape.Box(Skies.All);
        s.Fill(all, rock.Lighter(0.12f), rock.Lighter(0.24f));
        // Each ring of rock is nearer and darker.
        for (var ring = 0; ring < 3; ring++)
        {
            var (width, height) = (760 + (ring * 400), 470 + (ring * 190));
            var hole = Shape.Soft(new(-width * 0.56f, -420), new(-width * 0.62f, height * 0.16f), new(-width * 0.42f, height * 0.74f), new(-width * 0.06f, height * 0.84f), new(width * 0.34f, height * 0.8f), new(width * 0.6f, height * 0.3f), new(width * 0.58f, -420));
            if (ring == 0)
                s.Within(hole, s => s.Halo(0, 0, 520, Color.Rgb(0xE9E2FF, 0.75f)));
            s.Fill(all.Cut(hole), rock.Darker(ring * 0.13f));
        }
    }

    /// <summary>Stones that hang from above.</summary>
    public static void Stalactites(this Scenery s, Color rock)
    {
        foreach (var (x, width, length) in new[] { (-1040f, 150f, 330f), (-900, 100, 200), (-700, 130, 250), (-540, 80, 130), (-330, 90, 90), (300, 80, 100), (480, 100, 150), (660, 130, 270), (860, 110, 190), (1030, 150, 340) })
        {
            var stone = Shape.Rounded(16, new(x - (width / 2), 560), new(x, 540 - length), new(x + (width / 2), 560));
            s.Fill(stone, rock);
            s.Within(stone, s => s.Fill(stone.Move(width * 0.3f, 0), rock.Lighter(0.1f)));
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
