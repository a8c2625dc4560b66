namespace Tovana.Stock;

/// <summary>Steep rock on which snow lies all year.</summary>
internal static class Peaks
{
    /// <summary>Seen from the middle of the foot, as shares of half the width and of the height.</summary>
    private static readonly Vector2[] s_outline =
        [new(-1, 0), new(-0.72f, 0.26f), new(-0.6f, 0.28f), new(-0.34f, 0.66f), new(-0.25f, 0.64f), new(-0.04f, 1), new(0.06f, 0.9f), new(0.14f, 0.92f), new(0.36f, 0.56f), new(0.48f, 0.57f), new(0.74f, 0.22f), new(1, 0)];

    /// <summary>The ridge that comes down towards the eye, between sun and shadow.</summary>
    private static readonly Vector2[] s_ridge = [new(-0.04f, 1), new(0.02f, 0.78f), new(-0.07f, 0.6f), new(0.05f, 0.4f), new(-0.08f, 0.2f), new(0.04f, 0)];

    /// <summary>Where the snow ends: in tongues between the rocks.</summary>
    private static readonly Vector2[] s_snow =
        [new(0.9f, 0.34f), new(0.56f, 0.36f), new(0.4f, 0.22f), new(0.28f, 0.42f), new(0.14f, 0.3f), new(0.02f, 0.5f), new(-0.1f, 0.34f), new(-0.24f, 0.48f), new(-0.42f, 0.24f), new(-0.6f, 0.36f), new(-0.9f, 0.34f)];

    /// <summary>A peak that stands in the sun, and has its shadow on the left.</summary>
    public static void Peak(this Scenery s, float x, float y, float width, float height, Color rock)
    {
        var peak = Shape.Rounded(width * 0.012f, Place(s_outline));
        s.Fill(peak, rock.Lighter(0.12f), rock.Lighter(0.3f));
        s.Within(peak, s =>
        {
            var shadow = Shape.Polygon([.. Place(s_ridge), new(x - width, y), new(x - width, y + (height * 1.1f))]);
            s.Fill(shadow, rock.Darker(0.1f), rock.Lighter(0.12f));
            var snow = Shape.Polygon([new(x - width, y + (height * 1.1f)), new(x + width, y + (height * 1.1f)), .. Place(s_snow)]);
            s.Fill(snow, Palette.White);
            s.Within(snow, s => s.Fill(shadow, Color.Rgb(0xC3D8EF)));
        });

        Vector2[] Place(Vector2[] points) => [.. points.Select(point => new Vector2(x + (point.X * width / 2), y + (point.Y * height)))];
    }

    /// <summary>A wall of rock below a strip of deep snow. Icicles hang from its edge.</summary>
    public static void Ledge(this Scenery s, float edge, Color rock)
    {
        s.Fill(Land.Line(edge + 40, edge + 40), rock.Lighter(0.06f), rock.Darker(0.22f));
        foreach (var (x, y, width, height) in new[] { (-1050f, -8f, 190f, 80f), (-800, -60, 230, 70), (-560, -20, 150, 90), (-300, -64, 260, 60), (-60, -16, 180, 70), (190, -58, 210, 70), (420, -14, 170, 84), (640, -62, 240, 62), (900, -20, 200, 80), (1090, -64, 150, 60) })
        {
            var stone = Shape.Rounded(14, new(x - (width / 2), edge + y - 30), new(x - (width * 0.34f), edge + y + (height * 0.4f)), new(x + (width * 0.3f), edge + y + (height * 0.5f)), new(x + (width / 2), edge + y - 24), new(x + (width * 0.2f), edge + y - (height * 0.7f)), new(x - (width * 0.3f), edge + y - (height * 0.6f)));
            s.Fill(stone, rock.Lighter(0.2f), rock.Darker(0.04f));
        }
        for (var i = 0; i < 24; i++)
        {
            var (x, length) = ((i * 100f) - 1150, 26f + (i * 37 % 46));
            s.Fill(Shape.Rounded(3, new(x - 9, edge + 8), new(x + 9, edge + 8), new(x, edge - length)), Color.Rgb(0xCFE8F8));
        }
        // The snow hangs over the edge a little, in soft waves.
        var top = s.Ground(Land.Line(edge + 128, edge + 142, edge + 118, edge + 136, edge + 120, edge + 144, edge + 128));
        var below = Land.Line([.. Enumerable.Range(0, 25).Select(i => edge + (i % 24 * 53 % 34) - 16f)]);
        var snow = top.Cut(below);
        s.Fill(snow, Palette.White, Color.Rgb(0xDDEBF7));
        s.Within(snow, s => s.Fill(Land.Line([.. Enumerable.Range(0, 25).Select(i => edge + (i % 24 * 53 % 34) + 8f)]), Color.Rgb(0xC4DAEE)));
    }
}
