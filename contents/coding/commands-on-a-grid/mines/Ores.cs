namespace Tovana.Contents.Coding.Mines;

/// <summary>What is found in mines.</summary>
public static class Ores
{
    private const float Size = 160, Radius = 72, Table = 0.56f;

    private static readonly Vector2 s_light = Vector2.Normalize(new(-0.5f, 0.86f));

    /// <summary>A cut jewel: its table in the middle, and a facet for each side.</summary>
    /// <param name="height">Below 1 it is wider than high.</param>
    public static Picture Jewel(Color color, int corners, float height = 1) => Picture.Draw($"jewel {color} {corners} {height}", Size, Size, p =>
    {
        Vector2[] rim = [.. Enumerable.Range(0, corners).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / corners);
            return new Vector2(sin, cos * height) * Radius;
        })];
        p.Lift(Shape.Polygon(rim), 5);
        for (var i = 0; i < corners; i++)
        {
            var (one, next) = (rim[i], rim[(i + 1) % corners]);
            var bright = Vector2.Dot(Vector2.Normalize(one + next), s_light);
            p.Fill(Shape.Polygon(one, next, next * Table, one * Table), bright > 0 ? color.Lighter(bright * 0.5f) : color.Darker(-bright * 0.28f));
        }
        p.Fill(Shape.Polygon([.. rim.Select(static corner => corner * Table)]), color.Lighter(0.22f));
        p.Fill(Shape.Polygon(rim[^1] * Table, rim[0] * Table, new(8, -6), new(-22, -14)), Color.White.WithAlpha(0.5f));
        p.Fill(Shape.Star(4, 20, 5).Move(-30, 34 * height), Color.White);
    });

    /// <summary>A lump of metal as it comes out of the rock.</summary>
    public static Picture Nugget(Color metal) => Picture.Draw($"nugget {metal}", Size, Size, p =>
    {
        var lump = Shape.Rounded(18, new(-70, -34), new(-54, 26), new(-12, 62), new(34, 48), new(70, 8), new(56, -46), new(-10, -60));
        p.Lift(lump, 5);
        p.Solid(lump, metal, 12);
        p.Within(lump, p =>
        {
            p.Fill(Shape.Polygon(new(-54, 26), new(-12, 62), new(2, 22), new(-30, 2)), metal.Lighter(0.5f));
            p.Fill(Shape.Polygon(new(-12, 62), new(34, 48), new(24, 14), new(2, 22)), metal.Lighter(0.28f));
            p.Fill(Shape.Polygon(new(24, 14), new(70, 8), new(56, -46), new(20, -24)), metal.Darker(0.1f));
        });
        p.Fill(Shape.Star(4, 18, 5).Move(-24, 30), Color.White);
    });

    /// <summary>The rock that holds it.</summary>
    public static Picture Rock(Color rock) => Picture.Draw($"rock with treasures {rock}", 240, 190, p =>
    {
        var block = Shape.Rounded(22, new(-112, -82), new(-104, -6), new(-66, 60), new(-6, 84), new(58, 66), new(100, 10), new(112, -82));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -80), new(236, 26))), Colors.Shadow);
        p.Solid(block, rock.Darker(0.42f), 16);
        p.Within(block, p =>
        {
            p.Fill(Shape.Polygon(new(-104, -6), new(-66, 60), new(-40, 20), new(-60, -24)), rock.Darker(0.22f));
            p.Fill(Shape.Polygon(new(-66, 60), new(-6, 84), new(58, 66), new(20, 34), new(-40, 20)), rock.Darker(0.08f));
            p.Fill(Shape.Polygon(new(58, 66), new(100, 10), new(112, -82), new(60, -30)), rock.Darker(0.5f));
        });
    });
}
