namespace Tovana.Stock;

/// <summary>What people put into gardens, parks and fields.</summary>
internal static class Parks
{
    /// <summary>A small house of boards in which bathers change their clothes.</summary>
    public static void Hut(this Scenery s, float x, float y, Color color) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 2, 170);
        for (var i = 0; i < 6; i++)
            s.Box(-66 + (i * 22), 0, 22, 150, 0, i % 2 == 0 ? Palette.Cream : color);
        s.Box(-24, 0, 48, 108, 6, color.Darker(0.12f));
        s.Circle(12, 52, 5, Palette.Cream);
        s.Fill(Shape.Rounded(8, new(-86, 140), new(86, 140), new(0, 214)), color.Darker(0.06f));
    });

    public static void Bench(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 2, 330);
        foreach (var leg in new[] { -120, 106 })
        {
            s.Box(leg, 0, 14, 90, 5, Palette.Coal);
            s.Box(leg, 80, 14, 100, 5, Palette.Coal);
        }
        s.Box(-150, 70, 300, 20, 8, Palette.Wood);
        s.Box(-146, 112, 292, 22, 8, Palette.Wood);
        s.Box(-146, 146, 292, 22, 8, Palette.Wood.Lighter(0.1f));
    });

    public static void Pond(this Scenery s, float x, float y, float width)
    {
        var height = width * 0.17f;
        s.Oval(x, y - 4, width + 34, height + 18, s.Light.IsWinter ? Palette.Snow : Palette.Sand);
        s.Oval(x, y, width, height, s.Light.IsWinter ? Palette.Ice : Palette.Blue.Lighter(0.12f));
        s.Oval(x + (width * 0.05f), y + (height * 0.08f), width * 0.82f, height * 0.74f, s.Light.IsWinter ? Palette.White : Palette.Sky);
        foreach (var (left, top) in new[] { (-0.24f, 0.1f), (0.12f, -0.14f), (0.26f, 0.14f) })
            s.Box(x + (width * left), y + (height * top), width * 0.1f, 6, 3, Palette.White.WithAlpha(0.7f));
    }

    /// <summary>Tall houses far away.</summary>
    public static void Skyline(this Scenery s, float y, Color color, int start = 0)
    {
        for (var i = 0; i < 24; i++)
        {
            var (x, width, height) = (-1200f + (i * 100), 76f + (i * 7 % 3 * 7), 110f + ((i + start) * 67 % 170));
            s.Box(x + 6, y - 60, width, height + 60, 8, i % 2 == 0 ? color : color.Lighter(0.12f));
            for (var floor = 34; floor < height - 10; floor += 36)
                for (var window = 16; window < width - 16; window += 24)
                    if (s.Light.IsDark && (floor + window + i) % 3 != 0)
                        s.Glow(Shape.Box(new(x + window, y + floor, 11, 14), 3), Palette.Lamplight.WithAlpha(0.7f));
                    else
                        s.Box(x + window, y + floor, 11, 14, 3, Palette.White.WithAlpha(0.3f));
        }
    }

    public static void Windmill(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 190);
        s.Fill(Shape.Rounded(8, new(-70, 0), new(-46, 230), new(46, 230), new(70, 0)), Palette.Cream);
        s.Door(0, 0, 44, 74, Palette.Ocean);
        s.HouseWindow(-18, 130, 36, 40, Palette.White, 18);
        s.Fill(Shape.Rounded(16, new(-62, 224), new(0, 300), new(62, 224)), Palette.Brick);
        for (var blade = 0; blade < 4; blade++)
        {
            var turn = Matrix3x2.CreateRotation(0.42f + (blade * MathF.PI / 2)) * Matrix3x2.CreateTranslation(0, 244);
            s.Line(Palette.Oak, 8, Vector2.Transform(Vector2.Zero, turn), Vector2.Transform(new(150, 0), turn));
            s.Fill(Shape.Box(new(34, -4, 116, 40), 6).Transform(turn), Palette.White);
        }
        s.Circle(0, 244, 12, Palette.Bark);
    });

    public static void Scarecrow(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 110);
        s.Box(-7, 0, 14, 230, 6, Palette.Oak);
        s.Box(-116, 158, 232, 13, 6, Palette.Oak);
        foreach (var side in new[] { -1, 1 })
            s.Line(Palette.Straw, 7, Shape.Draw(o => o.Move(side * 104, 166).Line(side * 134, 184).Move(side * 104, 164).Line(side * 140, 164).Move(side * 104, 160).Line(side * 132, 146)));
        s.Fill(Shape.Rounded(14, new(-106, 142), new(-106, 186), new(106, 186), new(106, 142), new(54, 138), new(62, 56), new(-62, 56), new(-54, 138)), Palette.Blue);
        s.Box(-40, 92, 30, 28, 5, Palette.Sun);
        s.Circle(0, 222, 44, Palette.Butter);
        s.Fill(Shape.Rounded(14, new(-48, 240), new(-20, 308), new(34, 300), new(48, 240)), Palette.Brick);
        s.Box(-70, 232, 140, 18, 9, Palette.Brick.Darker(0.1f));
        s.Circle(-15, 218, 5, Palette.Bark);
        s.Circle(15, 218, 5, Palette.Bark);
        s.Line(Palette.Bark, 4, Shape.Draw(o => o.Move(-15, 200).Curve(0, 188, 15, 200)));
    });

    /// <summary>A bed of earth with plants in a row, edged with boards.</summary>
    public static void Bed(this Scenery s, float x, float y, float width, Action<Scenery, float, float> plant)
    {
        s.Fill(Shape.Rounded(14, new(x - (width / 2), y - 34), new(x - (width / 2) + 26, y + 26), new(x + (width / 2) - 26, y + 26), new(x + (width / 2), y - 34)), Palette.Soil);
        var count = (int)(width / 74);
        for (var i = 0; i < count && !s.Light.IsWinter; i++)
            plant(s, x - (width / 2) + ((i + 0.5f) * width / count), y + 2);
        s.Box(x - (width / 2) - 8, y - 52, width + 16, 30, 8, Palette.Wood);
    }

    /// <summary>A tree with fruit on it; in spring it is in blossom.</summary>
    public static void FruitTree(this Scenery s, float x, float y, float size, Color fruit)
    {
        s.Tree(x, y, size, 0, s.Light.Season == Season.Spring ? Palette.Rose.Lighter(0.3f) : null);
        if (s.Light.Season is Season.Spring or Season.Winter)
            return;
        s.At(x, y, size, s =>
        {
            foreach (var (left, top) in new[] { (-84f, 190f), (-34, 160), (22, 206), (84, 178), (-30, 270), (44, 282), (-2, 236) })
            {
                s.Circle(left, top, 14, fruit.Darker(0.12f));
                s.Circle(left + 2, top + 2, 12, fruit);
                s.Circle(left + 5, top + 6, 4, fruit.Lighter(0.5f));
            }
        });
    }

    public static void Cabbage(this Scenery s, float x, float y)
    {
        s.Circle(x, y + 14, 27, Palette.Leaf);
        s.Circle(x - 12, y + 18, 17, Palette.Grass);
        s.Circle(x + 13, y + 16, 17, Palette.Grass);
        s.Circle(x, y + 20, 15, Palette.Grass.Sunlit(0.35f));
    }

    public static void Shed(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 360);
        s.Box(-140, 0, 280, 240, 8, Palette.Sage);
        for (var board = -105; board < 140; board += 35)
            s.Box(board, 0, 4, 240, 0, Palette.Sage.Darker(0.1f));
        s.Gable(0, 226, 340, 110, Palette.Brick);
        s.Door(-54, 4, 84, 158, Palette.Teal);
        s.FlowerWindow(36, 96, 80, 78);
    });

    public static void WateringCan(this Scenery s, float x, float y, Color? color = null) => s.At(x, y, 1, s =>
    {
        var paint = color ?? Palette.Teal;
        s.Shadow(0, 0, 130);
        s.Line(paint.Darker(0.1f), 11, Shape.Draw(o => o.Move(-34, 74).Curve(-84, 66, -40, 16)));
        s.Line(paint.Darker(0.1f), 14, new(34, 26), new(84, 82));
        s.Line(paint.Darker(0.2f), 16, new(74, 92), new(96, 74));
        s.Fill(Shape.Rounded(12, new(-46, 0), new(-38, 82), new(38, 82), new(46, 0)), paint);
        s.Box(-42, 74, 84, 14, 7, paint.Lighter(0.2f));
    });
}
