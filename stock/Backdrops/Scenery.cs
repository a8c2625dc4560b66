namespace Tovana.Stock;

/// <summary>What many outdoor places share.</summary>
internal static class Scenery
{
    private const float Left = -Backdrop.Width / 2, Right = Backdrop.Width / 2, Bottom = -Backdrop.Height / 2, Top = Backdrop.Height / 2;

    private static readonly Color s_trunk = Color.Rgb(0x7A4B33);

    public static Rect All { get; } = new(Left, Bottom, Backdrop.Width, Backdrop.Height);

    public static void Sky(Painter p, Light light)
    {
        p.Fill(Shape.Box(All), Paint.Linear(new(0, Top), new(0, Bottom + 300), light.SkyTop, light.SkyBottom));
        if (!light.IsDark)
        {
            Sun(p, 830, 390);
            return;
        }
        for (var i = 0; i < 90; i++)
            p.Fill(Shape.Circle(new(Left + (i * 977 % Backdrop.Width), 40 + (i * 613 % 490)), 2 + (i % 3)), Color.White.WithAlpha(0.35f + (i % 4 * 0.15f)));
        Moon(p, 830, 390);
    }

    public static void Sun(Painter p, float x, float y)
    {
        p.Fill(Shape.Circle(new(x, y), 130), Color.Rgb(0xFFF3B0, 0.45f));
        p.Fill(Shape.Circle(new(x, y), 78), Color.Rgb(0xFFD447));
        p.Fill(Shape.Circle(new(x - 10, y + 12), 58), Color.Rgb(0xFFE27A));
    }

    public static void Moon(Painter p, float x, float y)
    {
        p.Fill(Shape.Circle(new(x, y), 120), Color.White.WithAlpha(0.08f));
        p.Fill(Shape.Circle(new(x, y), 72).Cut(Shape.Circle(new(x + 34, y + 18), 62)), Color.Rgb(0xFFF4C8));
    }

    public static void Cloud(Painter p, Light light, float x, float y, float size = 1) => p.At(Place(x, y, size), p =>
    {
        var cloud = Shape.Box(new(-110, -34, 220, 60), 30).Add(Shape.Circle(new(-46, 16), 48)).Add(Shape.Circle(new(26, 34), 62)).Add(Shape.Circle(new(84, 4), 36));
        p.Fill(cloud, light.Cloud.WithAlpha(0.92f));
        p.Within(cloud, p => p.Fill(Shape.Box(new(-130, -60, 270, 52), 26), Color.Rgb(0x9CC3E0, 0.22f)));
    });

    /// <summary>A soft line of hills, as high as these points say from left to right.</summary>
    public static void Hills(Painter p, Color color, params float[] heights)
    {
        var step = Backdrop.Width / (heights.Length - 1);
        p.Fill(Shape.Draw(outline =>
        {
            outline.Move(Left, Bottom).Line(Left, heights[0]);
            for (var i = 1; i < heights.Length; i++)
            {
                var x = Left + (i * step);
                outline.Curve(x - (step * 0.6f), heights[i - 1], x - (step * 0.4f), heights[i], x, heights[i]);
            }
            outline.Line(Right, Bottom).Close();
        }), Paint.Linear(new(0, heights.Max()), new(0, heights.Max() - 420), color.Lighter(0.1f), color.Darker(0.06f)));
    }

    public static void Tree(Painter p, Light light, float x, float y, float size = 1) => p.At(Place(x, y, size), p =>
    {
        p.Fill(Shape.Ellipse(new(-95, -14, 190, 28)), Color.Black.WithAlpha(0.1f));
        p.Fill(Shape.Polygon(new(-20, 0), new(-13, 160), new(13, 160), new(20, 0)), s_trunk);
        var crown = Shape.Circle(new(-58, 176), 72).Add(Shape.Circle(new(58, 176), 72)).Add(Shape.Circle(new(0, 250), 80)).Add(Shape.Circle(new(0, 180), 80));
        p.Fill(crown, light.Leaf);
        p.Within(crown, p =>
        {
            p.Fill(Shape.Circle(new(-24, 262), 62), light.Leaf.Lighter(0.14f));
            p.Fill(Shape.Circle(new(-78, 190), 44), light.Leaf.Lighter(0.1f));
        });
    });

    public static void Fir(Painter p, Light light, float x, float y, float size = 1) => p.At(Place(x, y, size), p =>
    {
        p.Fill(Shape.Ellipse(new(-70, -10, 140, 22)), Color.Black.WithAlpha(0.1f));
        p.Fill(Shape.Box(new(-12, 0, 24, 60)), s_trunk);
        for (var i = 0; i < 3; i++)
        {
            var (width, foot) = (84 - (i * 20), 40 + (i * 66));
            p.Fill(Shape.Draw(o => o.Move(-width, foot).Curve(0, foot - 22, width, foot).Line(0, foot + 124).Close()), light.Leaf.Lighter(i * 0.07f));
        }
    });

    public static void Bush(Painter p, Light light, float x, float y, float size = 1) => p.At(Place(x, y, size), p =>
    {
        var bush = Shape.Circle(new(-52, 28), 42).Add(Shape.Circle(new(0, 44), 54)).Add(Shape.Circle(new(54, 26), 40)).Add(Shape.Box(new(-90, -6, 180, 40), 20));
        p.Fill(bush, light.Leaf.Lighter(0.08f));
        p.Within(bush, p => p.Fill(Shape.Circle(new(-14, 58), 34), light.Leaf.Lighter(0.2f)));
    });

    /// <summary>A house that stands at a point, with its windows lit at night.</summary>
    public static void House(Painter p, Light light, float x, float y, Color wall, Color roof, float size = 1) => p.At(Place(x, y, size), p =>
    {
        p.Shadow(Shape.Box(new(-130, 0, 260, 230), 14), Color.Black.WithAlpha(0.16f), 24, 0, -8);
        p.Fill(Shape.Box(new(-130, 0, 260, 230), 14), light.IsDark ? wall.Darker(0.45f) : wall);
        p.Fill(Shape.Draw(o => o.Move(-168, 214).Line(0, 350).Line(168, 214).Close()), light.IsDark ? roof.Darker(0.4f) : roof);
        var glass = light.IsDark ? Color.Rgb(0xFFE08A) : Color.Rgb(0xA8DCF7);
        foreach (var left in new[] { -96, 30 })
        {
            p.Fill(Shape.Box(new(left, 112, 66, 66), 10), Color.White.WithAlpha(light.IsDark ? 0.4f : 1));
            p.Fill(Shape.Box(new(left + 7, 119, 52, 52), 6), glass);
        }
        p.Fill(Shape.Box(new(-32, 0, 64, 92), 12), roof.Darker(0.2f));
        p.Fill(Shape.Circle(new(18, 44), 5), Color.Rgb(0xFFD447));
    });

    public static void Flowers(Painter p, float y, int count, int seed)
    {
        ReadOnlySpan<uint> colors = [0xFF8FB8, 0xFFD447, 0xFFFFFF, 0xC79BFF, 0xFF9E6B];
        for (var i = 0; i < count; i++)
        {
            var at = new Vector2(Left + ((i * 733 + seed * 97) % Backdrop.Width), y - ((i * 271 + seed * 53) % 190));
            p.Stroke(Shape.Draw(o => o.Move(at.X, at.Y - 18).Line(at.X, at.Y)), Color.Rgb(0x4F9D2F), 4);
            for (var petal = 0; petal < 5; petal++)
            {
                var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 5);
                p.Fill(Shape.Circle(at + (new Vector2(cos, sin) * 7), 6), Color.Rgb(colors[(i + seed) % colors.Length]));
            }
            p.Fill(Shape.Circle(at, 5), Color.Rgb(0xF7B733));
        }
    }

    public static void Fence(Painter p, float y, Color color)
    {
        foreach (var rail in new[] { 26, 66 })
            p.Fill(Shape.Box(new(Left, y + rail, Backdrop.Width, 14)), color.Darker(0.08f));
        for (var x = Left + 20; x < Right; x += 72)
            p.Fill(Shape.Draw(o => o.Move(x, y).Line(x, y + 88).Line(x + 19, y + 108).Line(x + 38, y + 88).Line(x + 38, y).Close()), color);
    }

    public static Matrix3x2 Place(float x, float y, float size = 1) => Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(x, y);
}
