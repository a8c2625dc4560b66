namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>Spots on something that wants to be washed: mud, or sand in its own colour.</summary>
    public static Picture Dirt(Color? color = null) => Make(100, 100, p =>
    {
        var dirt = color ?? Color.Rgb(0x7A4A25);
        p.Fill(Shape.Circle(new(-18, 20), 18).Add(Shape.Circle(new(-2, 26), 13)).Add(Shape.Circle(new(-30, 8), 10)), dirt);
        p.Fill(Shape.Circle(new(20, -14), 20).Add(Shape.Circle(new(4, -24), 12)).Add(Shape.Circle(new(32, 0), 9)), dirt);
        foreach (var (x, y, size) in new[] { (24, 26, 6), (-24, -18, 8), (-8, -40, 5), (38, -34, 5) })
            p.Fill(Shape.Circle(new(x, y), size), dirt);
    }, $"{color}");

    /// <summary>Draws water off a window.</summary>
    public static Picture WindowWiper(Color? color = null) => Make(270, 250, p =>
    {
        var paint = color ?? Colors.Yellow;
        p.Solid(Craft.Box(0, -46, 30, 140, 14), paint.Darker(0.12f), 8);
        p.Solid(Shape.Rounded(8, new(-34, 18), new(34, 18), new(56, 62), new(-56, 62)), VehicleParts.Metal, 7);
        p.Solid(Craft.Box(0, 76, 240, 38, 14), paint, 9);
        p.Fill(Craft.Box(0, 102, 252, 18, 7), VehicleParts.Rubber);
    }, $"{color}");

    /// <summary>Full of soap; its foam flies to the left.</summary>
    public static Picture SprayBottle(Color? color = null) => Make(290, 290, p =>
    {
        var paint = color ?? Colors.Blue.Lighter(0.2f);
        p.Solid(Shape.Rounded(26, new(-30, -128), new(104, -128), new(104, -10), new(66, 40), new(10, 40), new(-30, -10)), paint, 12);
        foreach (var (x, y, size) in new[] { (10f, -84f, 15f), (58, -62, 21), (26, -36, 10), (72, -102, 9) })
            p.Fill(Shape.Circle(new(x, y), size), Color.White.WithAlpha(0.9f));
        p.Fill(Craft.Box(38, 52, 50, 34, 6), VehicleParts.Metal);
        p.Stroke(Shape.Draw(static o => o.Move(-2, 66).Curve(-8, 40, -22, 26)), Colors.Red, 15);
        p.Solid(Shape.Rounded(10, new(-42, 72), new(84, 62), new(84, 112), new(-42, 104)), Colors.Orange, 9);
        foreach (var (x, y, size) in new[] { (-66f, 90f, 12f), (-92, 112, 15), (-94, 72, 14), (-116, 92, 11) })
        {
            p.Fill(Shape.Circle(new(x, y), size + 3), Color.Rgb(0xA9CDE6));
            p.Fill(Shape.Circle(new(x, y), size), Color.White);
        }
    }, $"{color}");
}
