namespace Tovana.Stock;

/// <summary>Hills, mountains and what covers the ground.</summary>
internal static class Land
{
    private const float Left = -Backdrop.Width / 2, Right = Backdrop.Width / 2, Bottom = -Backdrop.Height / 2;

    /// <summary>A soft line of hills, as high as these points say from left to right; the last one should equal the first.</summary>
    public static Shape Line(params float[] heights)
    {
        var step = Backdrop.Width / (heights.Length - 1);
        return Shape.Draw(outline =>
        {
            outline.Move(Left, Bottom).Line(Left, heights[0]);
            for (var i = 1; i < heights.Length; i++)
            {
                var x = Left + (i * step);
                outline.Curve(x - (step * 0.6f), heights[i - 1], x - (step * 0.4f), heights[i], x, heights[i]);
            }
            outline.Line(Right, Bottom).Close();
        });
    }

    /// <summary>Hills in the colour of the season, with light on their tops.</summary>
    public static void Hills(this Scenery s, params float[] heights) => s.Hills(s.Light.Land, heights);

    public static void Hills(this Scenery s, Color color, params float[] heights)
    {
        var hills = s.Ground(Line(heights));
        var top = hills.Bounds.Top;
        s.Fill(hills, color.Lighter(0.3f));
        s.Glow(hills.Move(0, -7), Paint.Linear(new(0, top), new(0, top - 360), s.Lit(color.Lighter(0.1f)), s.Lit(s.Light.IsWinter ? Color.Lerp(color, Palette.Sky, 0.2f) : color.Darker(0.04f))));
    }

    /// <summary>Blue mountains with snow on their tops.</summary>
    public static void Mountain(this Scenery s, float x, float y, float width, float height, Color color)
    {
        var half = width / 2;
        var mountain = Shape.Rounded(46, new(x - half, y), new(x - (half * 0.1f), y + height), new(x + half, y));
        s.Fill(mountain, color, color.Lighter(0.35f));
        s.Within(mountain, s =>
        {
            s.Fill(Shape.Polygon(new(x - (half * 0.1f), y + height), new(x + half, y), new(x + (half * 0.1f), y)), color.Lighter(0.22f));
            var snow = y + (height * 0.66f);
            s.Fill(Shape.Soft(new(x - half, y + (height * 1.2f)), new(x - (half * 0.42f), snow), new(x - (half * 0.22f), snow + 34), new(x - (half * 0.08f), snow - 22), new(x + (half * 0.1f), snow + 26), new(x + (half * 0.4f), snow), new(x + half, y + (height * 1.2f))), Palette.White);
        });
    }

    /// <summary>Small things on the ground within an area: flowers, in autumn leaves, in winter nothing.</summary>
    public static void Flowers(this Scenery s, Rect area, int count, int start = 0)
    {
        if (s.Light.IsWinter)
            return;
        Color[] colors = s.Light.Season == Season.Autumn
            ? [Palette.Orange, Palette.Brick, Palette.Honey]
            : [Palette.White, Palette.Rose, Palette.Sun, Palette.Lilac, Palette.Coral];
        var i = start;
        foreach (var at in Scatter.Over(area, count, start).OrderByDescending(static at => at.Y))
        {
            var color = colors[i++ % colors.Length];
            // What is lower in the picture is nearer.
            var size = 1.25f - ((at.Y - Bottom) / 500);
            if (s.Light.Season == Season.Autumn)
                s.At(at.X, at.Y, size, s => s.Fill(Shape.Soft(new(-16, -2), new(0, 11), new(17, 3), new(2, -9)), color));
            else
                s.Flower(at.X, at.Y, size, color);
        }
    }

    public static void Flower(this Scenery s, float x, float y, float size, Color color) => s.At(x, y, size, s =>
    {
        s.Line(Palette.Moss, 4, new(0, 0), new(0, 24));
        s.Fill(Shape.Soft(new(0, 0), new(12, 5), new(17, 15), new(4, 11)), Palette.Moss);
        for (var petal = 0; petal < 5; petal++)
        {
            var (sin, cos) = MathF.SinCos((petal + 0.25f) * MathF.Tau / 5);
            s.Circle(cos * 8, 30 + (sin * 8), 7, color);
        }
        s.Circle(0, 30, 5, color == Palette.Sun ? Palette.Orange : Palette.Honey);
    });

    /// <summary>Small stones on the ground up to a height above the picture's foot.</summary>
    public static void Pebbles(this Scenery s, float height, int count, Color color)
    {
        foreach (var at in Scatter.Over(new(Left + 50, Bottom + 20, Backdrop.Width - 100, height), count))
            s.Oval(at.X, at.Y, 32, 12, color);
    }

    /// <summary>Soft light on the grass. It gets narrower with the distance, and leads the eye there.</summary>
    private static void SunnyPatches(this Scenery s, Rect area, int start)
    {
        var light = (s.Light.IsWinter ? Color.White : s.Light.Land.Sunlit(0.34f)).WithAlpha(0.4f);
        foreach (var at in Scatter.Over(area, 7, start))
            s.Oval(at.X * 0.65f, at.Y, 760 - ((at.Y - Bottom) * 1.4f), 46 - ((at.Y - Bottom) * 0.09f), light);
    }

    /// <summary>Blades of grass that break up an even ground.</summary>
    public static void Tufts(this Scenery s, Rect area, int count, int start = 0)
    {
        s.SunnyPatches(area, start + 3);
        var color = s.Light.IsWinter ? Color.Rgb(0xD5E6F2) : s.Light.Land.Darker(0.13f);
        foreach (var at in Scatter.Over(area, count, start))
            s.At(at.X, at.Y, 1.2f - ((at.Y - Bottom) / 700), s => s.Line(color, 5, Shape.Draw(o => o
                .Move(-13, 13).Curve(-5, 9, -3, 0).Move(1, 19).Line(1, 0).Move(15, 14).Curve(7, 9, 5, 0))));
    }
}
