namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A bottle full of water that squirts to the right. The fish on it tells that it is a toy.</summary>
    public static Picture WaterSquirter => Make(200, 210, static p =>
    {
        p.Fill(Shape.Rounded(6, new(8, 44), new(24, 44), new(40, 4), new(24, 4)), Colors.Orange.Darker(0.15f));
        p.Solid(Craft.Box(-24, 22, 46, 34, 6), Colors.Yellow, 4);
        var bottle = Shape.Rounded(26, new(-78, -98), new(30, -98), new(30, -8), new(6, 14), new(-54, 14), new(-78, -8));
        p.Solid(bottle, Colors.Blue.Lighter(0.55f), 8);
        p.Within(bottle, static p => p.Fill(Shape.Box(new(-90, -110, 140, 78)), Colors.Blue.Lighter(0.15f)));
        p.Draw(Pictures.Get("tropical fish"), Rect.Around(new(-24, -46), new(84)));
        p.Solid(Craft.Box(-14, 58, 96, 42, 16), Colors.Orange, 6);
        p.Solid(Craft.Box(42, 60, 20, 26, 6), Colors.Yellow, 4);
        foreach (var (x, y, size) in new[] { (68, 62, 8), (86, 80, 7), (88, 48, 8) })
            p.Fill(Shape.Circle(new(x, y), size), Colors.Blue.Lighter(0.35f));
    }, "");
}
