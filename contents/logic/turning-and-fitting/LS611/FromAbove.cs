namespace Tovana.Contents.Logic.LS611;

/// <summary>Things as a bird sees them.</summary>
internal static class FromAbove
{
    private const float Size = 300;

    private static readonly Color s_straw = Color.Rgb(0xF2CC74), s_palm = Color.Rgb(0x4FA84A), s_tea = Color.Rgb(0xB9703A), s_iron = Color.Rgb(0x4A5068);

    public static Picture PalmTree { get; } = Draw("palm tree", static p =>
    {
        for (var i = 0; i < 9; i++)
            p.At(Matrix3x2.CreateRotation(i * MathF.Tau / 9), p =>
            {
                var leaf = Shape.Draw(static o => o.Move(0, 0).Curve(52, 46, 44, 104, 0, 144).Curve(-44, 104, -52, 46, 0, 0).Close());
                Lift(p, leaf);
                p.Fill(leaf, i % 2 == 0 ? s_palm : s_palm.Darker(0.14f));
                p.Stroke(Shape.Draw(static o => o.Move(0, 20).Line(0, 124)), s_palm.Lighter(0.3f), 6);
            });
        for (var i = 0; i < 3; i++)
            Knob(p, Around(i * 120, 20), 17, Color.Rgb(0x9A6238));
    });

    public static Picture Cake { get; } = Draw("cake", static p =>
    {
        Round(p, 138, Colors.Cream);
        Round(p, 112, Color.Rgb(0xFF9DBD));
        for (var i = 0; i < 8; i++)
            Knob(p, Around(i * 45, 84), 17, Colors.Red);
        Knob(p, default, 11, Colors.Yellow);
    });

    public static Picture Gift { get; } = Draw("gift", static p =>
    {
        var box = Craft.Box(0, 0, 240, 240, 12);
        Lift(p, box);
        p.Fill(box, Color.Rgb(0x5AA9E6));
        p.Fill(Craft.Box(0, 0, 44, 240).Add(Craft.Box(0, 0, 240, 44)), Colors.Yellow);
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Ellipse(Rect.Around(new(side * 40, 0), new(76, 50))), Color.Rgb(0xFFB02E), 6);
        Knob(p, default, 17, Color.Rgb(0xFFB02E));
    });

    public static Picture Hat { get; } = Draw("straw hat", static p =>
    {
        Round(p, 142, s_straw);
        p.Stroke(Shape.Circle(120), s_straw.Darker(0.14f), 5);
        p.Fill(Shape.Circle(82), Colors.Red);
        Round(p, 68, s_straw.Lighter(0.2f));
        p.Stroke(Shape.Circle(42), s_straw.Darker(0.1f), 5);
    });

    public static Picture Cap { get; } = Draw("cap", static p =>
    {
        var peak = Shape.Ellipse(Rect.Around(new(0, -66), new(180, 150)));
        Lift(p, peak);
        p.Fill(peak, Color.Rgb(0x2B6CB8));
        p.At(0, 26, static p =>
        {
            Round(p, 100, Color.Rgb(0x4C97E8));
            for (var i = 0; i < 3; i++)
                p.Stroke(Shape.Draw(o => o.Move(Around(i * 60, 98).X, Around(i * 60, 98).Y).Line(-Around(i * 60, 98).X, -Around(i * 60, 98).Y)), Color.Rgb(0x2B6CB8), 5);
            Knob(p, default, 13, Colors.Yellow);
        });
    });

    public static Picture Mug { get; } = Draw("mug", static p =>
    {
        p.Solid(Craft.Box(104, 0, 74, 34, 14), Colors.Green, 6);
        Cup(p, 98, Colors.Green, s_tea);
    });

    public static Picture Glass { get; } = Draw("glass", static p =>
    {
        Cup(p, 98, Color.Rgb(0xCDE9F5), s_tea);
    });

    public static Picture Teapot { get; } = Draw("teapot", static p =>
    {
        p.Solid(Craft.Box(108, 0, 68, 34, 14), Colors.Green, 6);
        p.Solid(Shape.Polygon(new(-70, 34), new(-142, 13), new(-142, -13), new(-70, -34)), Colors.Green, 6);
        Round(p, 98, Colors.Green);
        Round(p, 64, Colors.Green.Lighter(0.3f));
        Knob(p, default, 18, Colors.Yellow);
    });

    public static Picture Pan { get; } = Draw("pan", static p =>
    {
        p.Solid(Craft.Box(82, 0, 130, 34, 15), Color.Rgb(0xB9793F), 6);
        p.At(-52, 0, static p => Cup(p, 92, s_iron, s_iron.Lighter(0.2f)));
    });

    public static Picture Pot { get; } = Draw("pot", static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 112, 0, 46, 62, 14), s_iron, 6);
        Cup(p, 100, s_iron, s_iron.Lighter(0.2f));
    });

    public static Picture Bowl { get; } = Draw("bowl", static p => Cup(p, 112, s_iron, s_iron.Lighter(0.2f)));

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw($"{name} from above", Size, Size, draw);

    private static void Lift(Painter p, Shape shape) => p.Lift(shape, 10);

    private static void Round(Painter p, float radius, Color color)
    {
        Lift(p, Shape.Circle(radius));
        p.Fill(Shape.Circle(radius), color);
    }

    private static void Cup(Painter p, float radius, Color wall, Color inside)
    {
        Round(p, radius, wall);
        p.Fill(Shape.Circle(radius - 17), inside.Darker(0.2f));
        p.Fill(Shape.Circle(new(0, -5), radius - 24), inside);
        p.Fill(Shape.Ellipse(Rect.Around(new(-radius * 0.3f, radius * 0.3f), new(radius * 0.4f, radius * 0.2f))), Color.White.WithAlpha(0.3f));
    }

    private static void Knob(Painter p, Vector2 at, float radius, Color color)
    {
        p.Lift(Shape.Circle(at, radius), 5);
        p.Fill(Shape.Circle(at, radius), color);
        p.Fill(Shape.Circle(at + new Vector2(-radius * 0.3f, radius * 0.3f), radius * 0.25f), Color.White.WithAlpha(0.7f));
    }

    private static Vector2 Around(float degrees, float radius) => Angles.Towards(degrees) * radius;
}
