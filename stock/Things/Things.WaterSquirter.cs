namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A fish of rubber that squirts water to the right when one squeezes it.</summary>
    public static Picture WaterSquirter => Make(260, 190, static p =>
    {
        var (rubber, fins) = (Color.Rgb(0xFFD23F), Colors.Red);
        p.Fill(Shape.Draw(static o => o.Move(-50, -8).Curve(-80, 40, -116, 62, -122, 48).Curve(-126, 20, -104, 4, -104, -8).Curve(-104, -20, -126, -36, -122, -64).Curve(-116, -78, -80, -56, -50, -8).Close()), fins);
        p.Fill(Shape.Draw(static o => o.Move(-40, 44).Curve(-44, 92, -6, 92, 20, 46).Close()), fins);
        var body = Shape.Draw(static o => o.Move(66, -2).Curve(54, 60, -50, 74, -80, -8).Curve(-50, -90, 54, -76, 66, -18).Close());
        p.Solid(body, rubber, 9);
        foreach (var (x, y) in new[] { (-44f, 12f), (-18, -30), (-8, 24), (18, -36) })
            p.Fill(Shape.Circle(new(x, y), 9), fins);
        p.Fill(Shape.Ellipse(new(56, -26, 24, 34)), fins);
        p.Fill(Shape.Circle(new(32, 16), 13), Color.White);
        p.Fill(Shape.Circle(new(35, 16), 8), Colors.Ink);
        var water = Colors.Blue.Lighter(0.35f);
        p.Stroke(Shape.Draw(static o => o.Move(78, -8).Curve(96, 2, 104, 4)), water, 11);
        foreach (var (x, y, size) in new[] { (118, 6, 8), (116, 30, 7), (114, -18, 7) })
            p.Fill(Shape.Circle(new(x, y), size), water);
    }, "");
}
