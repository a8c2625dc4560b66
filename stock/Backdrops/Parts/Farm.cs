namespace Tovana.Stock;

internal static class Farm
{
    public static void Barn(this Scenery s, float x, float y, float size = 1.25f) => s.At(x, y, size, s =>
    {
        var red = Palette.Brick;
        s.Shadow(-10, 0, 430);
        s.Fill(Shape.Rounded(8, new(-170, 0), new(-170, 190), new(-104, 290), new(0, 332), new(104, 290), new(170, 190), new(170, 0)), red);
        for (var board = -136; board < 170; board += 34)
            s.Box(board, 0, 3, 330 - (MathF.Abs(board) * 0.62f) - (MathF.Abs(board) > 104 ? 30 : 0), 0, red.Darker(0.08f));
        s.Line(Palette.Bark, 24, new(-188, 176), new(-110, 294), new(0, 340), new(110, 294), new(188, 176));
        s.Line(s.Light.IsWinter ? Palette.White : Palette.Bark.Lighter(0.16f), s.Light.IsWinter ? 16 : 9, new(-188, 184), new(-112, 300), new(0, 347), new(112, 300), new(188, 184));
        s.Box(-82, 0, 164, 164, 8, Palette.Cream);
        s.Box(-70, 0, 140, 152, 5, red.Darker(0.12f));
        s.Line(Palette.Cream, 10, new(-64, 6), new(64, 146));
        s.Line(Palette.Cream, 10, new(64, 6), new(-64, 146));
        s.Box(-4, 0, 8, 152, 0, Palette.Cream);
        s.HouseWindow(-32, 198, 64, 64, Palette.Cream, 32);
    });

    public static void Silo(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 190);
        var tower = Shape.Box(new(-72, 0, 144, 420), 10);
        s.Fill(tower, Palette.Mist);
        s.Within(tower, s =>
        {
            s.Box(-72, 0, 40, 420, 0, Palette.Slate.WithAlpha(0.28f));
            for (var ring = 40; ring < 420; ring += 64)
                s.Box(-72, ring, 144, 7, 0, Palette.Slate.WithAlpha(0.4f));
        });
        s.Within(Shape.Box(new(-90, 410, 180, 120)), s => s.Circle(0, 410, 80, Palette.Coral));
        s.Box(-84, 402, 168, 16, 8, Palette.Brick);
    });

    public static void HayBales(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 310);
        foreach (var (left, bottom) in new[] { (-70, 52f), (72, 52), (0, 140) })
        {
            s.Circle(left, bottom, 62, Palette.Straw.Darker(0.12f));
            s.Circle(left + 4, bottom + 4, 56, Palette.Straw);
            s.Line(Palette.Straw.Darker(0.14f), 5, Shape.Circle(new(left + 3, bottom + 3), 38));
            s.Line(Palette.Straw.Darker(0.14f), 5, Shape.Circle(new(left + 3, bottom + 3), 18));
        }
    });

    /// <summary>Rows of a field that run towards the eye.</summary>
    public static void Field(this Scenery s, float top, float bottom, float left, float right, Color color)
    {
        var field = Shape.Box(Rect.FromEdges(left, bottom, right, top));
        color = s.Light.IsWinter ? Palette.Ice : color;
        s.Fill(field, color);
        s.Within(field, s =>
        {
            for (var row = 0; row < 40; row++)
            {
                var x = left + ((row + 0.5f) * (right - left) / 40);
                s.Fill(Shape.Polygon(new(x * 0.92f, top), new((x * 0.92f) + 12, top), new(x + 26, bottom), new(x, bottom)), color.Darker(0.09f));
            }
        });
    }

    /// <summary>A trodden path that grows broader towards the eye.</summary>
    public static void Path(this Scenery s, float farX, float farY, float farWidth, float nearX, float nearY, float nearWidth)
    {
        var color = s.Light.IsWinter ? Palette.Mist : Palette.Sand;
        var (far, near) = (farWidth / 2, nearWidth / 2);
        var middle = (farY + nearY) / 2;
        s.Fill(Shape.Draw(o => o
            .Move(farX - far, farY).Line(farX + far, farY)
            .Curve(farX + far, middle, nearX + near, middle, nearX + near, nearY)
            .Line(nearX - near, nearY)
            .Curve(nearX - near, middle, farX - far, middle, farX - far, farY).Close()), color, color.Lighter(0.25f));
    }

    /// <summary>Ripe corn across the picture.</summary>
    public static void Wheat(this Scenery s, float y)
    {
        var color = s.Light.Season switch { Season.Spring => Palette.Grass, Season.Winter => Palette.Mist, _ => Palette.Straw };
        s.Box(-1200, y - 60, 2400, 118, 0, color);
        for (var i = 0; i < 100; i++)
        {
            var x = -1200 + (i * 24);
            s.Fill(Shape.Ellipse(Rect.Around(new(x + 12, y + 58 + (i % 3 * 7)), new(17, 52))), i % 2 == 0 ? color : color.Lighter(0.16f));
        }
        for (var i = 0; i < 50; i++)
            s.Box(-1190 + (i * 48), y - 60, 5, 90 + (i % 3 * 12), 2, color.Darker(0.08f));
    }

    /// <summary>Earth in furrows that run towards the eye, with young plants at the sides.</summary>
    public static void Furrows(this Scenery s, float top)
    {
        var soil = s.Light.IsWinter ? Palette.Ice.Lighter(0.3f) : Palette.Soil.Lighter(0.1f);
        const int Rows = 22;
        s.Fill(s.Ground(Shape.Box(Rect.FromEdges(-1200, -540, 1200, top))), soil.Darker(0.06f), soil);
        for (var row = -Rows; row <= Rows; row++)
        {
            float far = row * 96, near = row * 190;
            s.Fill(Shape.Polygon(new(far - 30, top), new(far + 30, top), new(near + 62, -545), new(near - 62, -545)), soil.Lighter(s.Light.IsWinter ? 0.7f : 0.09f), soil.Lighter(s.Light.IsWinter ? 0.6f : 0.07f));
            if (MathF.Abs(row) < 6 || s.Light.IsWinter)
                continue;
            for (var i = 0; i < 6; i++)
            {
                var t = MathF.Pow((i + 0.6f) / 6, 1.5f);
                var x = far + ((near - far) * t);
                if (MathF.Abs(x) < 1170)
                    s.Sprout(x, top + ((-540 - top) * t), 0.6f + (t * 0.8f));
            }
        }
        s.Box(-1200, top - 10, 2400, 14, 0, s.Light.Land.Darker(0.12f));
    }

    private static void Sprout(this Scenery s, float x, float y, float size) => s.At(x, y, size, s =>
    {
        s.Fill(Shape.Soft(new(0, -6), new(-14, 18), new(-36, 26), new(-26, 4)), Palette.Leaf);
        s.Fill(Shape.Soft(new(0, -6), new(14, 22), new(34, 34), new(28, 8)), Palette.Grass);
    });

    public static void Ladder(this Scenery s, float x, float y, float height)
    {
        foreach (var side in new[] { -34f, 34 })
            s.Line(Palette.Wood, 12, new(x + side, y), new(x + (side * 0.7f) - 40, y + height));
        for (var rung = 1; rung < 7; rung++)
        {
            var t = rung / 7f;
            s.Line(Palette.Wood.Lighter(0.12f), 10, new(x - 34 + (t * -30), y + (t * height)), new(x + 34 - (t * 50), y + (t * height)));
        }
    }

    /// <summary>A crate full of fruit, when there is some to pick.</summary>
    public static void Crate(this Scenery s, float x, float y, Color fruit) => s.At(x, y, 1, s =>
    {
        if (s.Light.Season is Season.Spring or Season.Winter)
            return;
        s.Shadow(0, 0, 210);
        for (var i = 0; i < 5; i++)
        {
            s.Circle(-64 + (i * 32), 82 + (i % 2 * 10), 22, fruit.Darker(i % 2 * 0.08f));
            s.Circle(-58 + (i * 32), 92 + (i % 2 * 10), 5, fruit.Lighter(0.5f));
        }
        s.Box(-86, 0, 172, 80, 6, Palette.Oak);
        s.Box(-90, 48, 180, 30, 6, Palette.Wood);
        s.Box(-90, 8, 180, 30, 6, Palette.Wood);
    });
}
