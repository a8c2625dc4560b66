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
        s.Line(Palette.Bark.Lighter(0.16f), 9, new(-188, 184), new(-112, 300), new(0, 347), new(112, 300), new(188, 184));
        s.Box(-82, 0, 164, 164, 8, Palette.Cream);
        s.Box(-70, 0, 140, 152, 5, red.Darker(0.12f));
        s.Line(Palette.Cream, 10, new(-64, 6), new(64, 146));
        s.Line(Palette.Cream, 10, new(64, 6), new(-64, 146));
        s.Box(-4, 0, 8, 152, 0, Palette.Cream);
        s.HouseWindow(-32, 198, 64, 64, Palette.Cream, 32);
    });

    public static void Silo(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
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
        var color = s.Light.IsWinter ? Palette.Ice : Palette.Sand;
        var (far, near) = (farWidth / 2, nearWidth / 2);
        var middle = (farY + nearY) / 2;
        s.Fill(Shape.Draw(o => o
            .Move(farX - far, farY).Line(farX + far, farY)
            .Curve(farX + far, middle, nearX + near, middle, nearX + near, nearY)
            .Line(nearX - near, nearY)
            .Curve(nearX - near, middle, farX - far, middle, farX - far, farY).Close()), color, color.Lighter(0.25f));
    }
}
