namespace Tovana.Stock;

internal static class Shops
{
    /// <summary>A shelf full of goods against the wall.</summary>
    public static void Goods(this Scenery s, float x, float y, float width, int rows, int start = 0)
    {
        const float Height = 122;
        Color[] colors = [Palette.Coral, Palette.Sun, Palette.Sage, Palette.Blue, Palette.Lilac, Palette.Orange, Palette.Rose, Palette.Teal];
        s.Shadow(x, y, width + 40);
        s.Box(x - (width / 2), y, width, (rows * Height) + 24, 12, Palette.Mist);
        for (var row = 0; row < rows; row++)
        {
            var (left, bottom) = (x - (width / 2) + 14, y + 20 + (row * Height));
            s.Box(left, bottom, width - 28, Height - 14, 4, Palette.Lilac.Lighter(0.3f));
            var at = left + 10;
            for (var i = start + (row * 3); at < x + (width / 2) - 78; i++)
            {
                var (size, height, color) = (44f + (i * 7 % 3 * 9), 56f + (i * 11 % 4 * 9), colors[i % colors.Length].Lighter(0.12f));
                s.Box(at, bottom, size, height, i % 3 == 0 ? 18 : 6, color);
                s.Box(at + 7, bottom + (height * 0.3f), size - 14, height * 0.28f, 5, Palette.Cream);
                at += size + 7;
            }
            s.Box(x - (width / 2), bottom - 12, width, 14, 4, Palette.White);
        }
    }

    /// <summary>A counter before which one stands to pay; its upper side is at this height.</summary>
    public static void Counter(this Scenery s, Rect area, Color color)
    {
        s.Shadow(area.Center.X, area.Bottom, area.Width + 70, 0.15f);
        s.Fill(Shape.Box(area, 14), color.Lighter(0.08f), color);
        for (var x = area.Left + 50; x < area.Right - 30; x += 84)
            s.Box(x, area.Bottom + 26, 12, area.Height - 66, 6, color.Lighter(0.26f));
        s.Box(area.Left - 14, area.Top - 26, area.Width + 28, 28, 10, Palette.Cream);
        s.Box(area.Left - 6, area.Top - 30, area.Width + 12, 8, 3, color.Darker(0.16f));
    }

    public static void Till(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Fill(Shape.Rounded(12, new(-76, 0), new(-66, 70), new(50, 92), new(76, 0)), Palette.Slate);
        s.Box(-80, 0, 160, 26, 8, Palette.Coal);
        s.Box(-48, 88, 92, 62, 10, Palette.Coal);
        s.Box(-38, 98, 72, 40, 6, Palette.Mint);
        for (var key = 0; key < 9; key++)
            s.Box(-46 + (key % 3 * 30), 31 + (key / 3 * 15), 22, 10, 4, key == 8 ? Palette.Coral : Palette.Mist);
    });

    /// <summary>A glass case with cakes in it.</summary>
    public static void CakeCase(this Scenery s, float x, float y, float width) => s.At(x, y, 1, s =>
    {
        var half = width / 2;
        s.Shadow(0, 0, width + 60);
        s.Box(-half, 0, width, 130, 12, Palette.Oak);
        s.Box(-half + 14, 18, width - 28, 94, 8, Palette.Wood);
        s.Box(-half, 126, width, 170, 18, Palette.Ice.WithAlpha(0.85f));
        Color[] cakes = [Palette.Rose, Palette.Butter, Palette.Bark.Lighter(0.2f), Palette.Mint, Palette.Apricot];
        for (var shelf = 0; shelf < 2; shelf++)
        {
            for (var i = 0; i * 84 < width - 90; i++)
            {
                var (left, bottom, color) = (-half + 26 + (i * 84), 136f + (shelf * 76), cakes[(i + (shelf * 2)) % cakes.Length]);
                s.Fill(Shape.Rounded(9, new(left, bottom), new(left + 6, bottom + 34), new(left + 54, bottom + 34), new(left + 60, bottom)), Palette.Clay);
                s.Box(left + 2, bottom + 24, 56, 20, 10, color);
                s.Circle(left + 30, bottom + 48, 8, Palette.Brick);
            }
            s.Box(-half + 8, 128 + (shelf * 76), width - 16, 7, 3, Palette.White);
        }
        s.Fill(Shape.Polygon(new(-half + 60, 290), new(-half + 120, 290), new(-half + 60, 134), new(-half + 10, 134)), Palette.White.WithAlpha(0.35f));
        s.Box(-half - 8, 288, width + 16, 20, 9, Palette.Oak);
    });

    /// <summary>A blackboard on which the dishes are drawn.</summary>
    public static void MenuBoard(this Scenery s, float x, float y, float width, float height)
    {
        s.Box(x - (width / 2), y - (height / 2), width, height, 12, Palette.Oak);
        s.Box(x - (width / 2) + 12, y - (height / 2) + 12, width - 24, height - 24, 6, Color.Rgb(0x47635C));
        for (var line = 0; line < 3; line++)
        {
            var top = y + (height / 2) - 52 - (line * ((height - 50) / 3));
            s.Circle(x - (width / 2) + 44, top, 13, line switch { 0 => Palette.Rose, 1 => Palette.Butter, _ => Palette.Sage });
            s.Box(x - (width / 2) + 70, top - 5, (width * 0.46f) - (line % 2 * 24), 9, 4, Palette.White.WithAlpha(0.75f));
        }
    }

    /// <summary>A round table on one leg; its upper side is at this height.</summary>
    public static void RoundTable(this Scenery s, float x, float y, float width, float height, Color color)
    {
        s.Shadow(x, y - height, width * 0.8f, 0.15f);
        s.Fill(Shape.Rounded(10, new(x - 70, y - height), new(x - 12, y - height + 30), new(x - 12, y), new(x + 12, y), new(x + 12, y - height + 30), new(x + 70, y - height)), Palette.Oak);
        s.Oval(x, y - 12, width, width * 0.13f, color.Darker(0.16f));
        s.Oval(x, y, width, width * 0.13f, color);
    }

    public static void Chair(this Scenery s, float x, float y, Color color, bool mirrored = false) => s.At(x, y, mirrored ? -1 : 1, 1, s =>
    {
        s.Shadow(0, 0, 130);
        s.Line(Palette.Oak, 11, new(-44, 0), new(-40, 92));
        s.Line(Palette.Oak, 11, new(44, 0), new(38, 92));
        s.Line(Palette.Oak, 11, new(-42, 92), new(-58, 220));
        s.Box(-70, 152, 24, 76, 11, color);
        s.Box(-54, 86, 108, 20, 10, color);
    });

    /// <summary>A striped roof of cloth along the wall.</summary>
    public static void Awning(this Scenery s, float x, float y, float width, Color color)
    {
        var stripes = (int)(width / 60);
        for (var i = 0; i < stripes; i++)
        {
            var (left, tone) = (x - (width / 2) + (i * 60), i % 2 == 0 ? color : Palette.Cream);
            s.Box(left, y, 60, 84, 0, tone);
            s.Circle(left + 30, y, 30, tone);
        }
        s.Box(x - (width / 2) - 8, y + 76, width + 16, 18, 8, color.Darker(0.16f));
    }
}
