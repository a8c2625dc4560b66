namespace Tovana.Contents.Logic.LR405;

/// <summary>Something that grows in the row, in its full height.</summary>
internal readonly record struct Plant(Picture Picture, float Height)
{
    private static readonly Color s_green = Color.Rgb(0x3E9B4F);

    public static Plant Get(string name, float height) => new(Pictures.Get(name), height);

    /// <summary>A stem with so many leaves under its flower.</summary>
    public static Plant Stem(int leaves)
    {
        var height = 100f + (leaves * 42);
        return new(Picture.Draw($"stem {leaves}", 150, height, p =>
        {
            var (foot, top) = (-height / 2, (height / 2) - 48);
            p.Stroke(Shape.Draw(o => o.Move(0, foot).Line(0, top)), s_green.Darker(0.12f), 14);
            for (var i = 0; i < leaves; i++)
            {
                var (y, side) = (foot + 30 + (i * 42), i % 2 == 0 ? 1 : -1);
                p.Fill(Shape.Draw(o => o.Move(0, y).Curve(side * 18, y + 44, side * 56, y + 46, side * 70, y + 26).Curve(side * 52, y - 6, side * 22, y - 6, 0, y).Close()), s_green);
            }
            Flower(p, new(0, top), 46, Color.Rgb(0xF2705C));
        }), height);
    }

    /// <summary>A round bush with so many flowers.</summary>
    public static Plant Bush(int flowers) => new(Picture.Draw($"bush {flowers}", 200, 210, p =>
    {
        p.Fill(Craft.Box(0, -80, 26, 50, 8), Color.Rgb(0x8A5F45));
        var leaves = Shape.Circle(new(-46, -10), 50).Add(Shape.Circle(new(46, -10), 50)).Add(Shape.Circle(new(0, 38), 62)).Add(Shape.Circle(new(0, -20), 52));
        p.Solid(leaves, s_green, 12);
        foreach (var place in new Vector2[] { new(0, 66), new(-56, 0), new(56, 0), new(0, -42), new(0, 12) }.Take(flowers))
            Flower(p, place, 25, Color.Rgb(0xFFD84A));
    }), 210);

    private static void Flower(Painter p, Vector2 at, float size, Color color)
    {
        for (var i = 0; i < 6; i++)
            p.Fill(Shape.Circle(at + (Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(i * MathF.PI / 3)) * size * 0.6f), size * 0.42f), color);
        p.Fill(Shape.Circle(at, size * 0.36f), Colors.Cream);
    }
}
