namespace Tovana.Common.Script.Manager.Look;

/// <summary>Signs that a child understands without reading, white, to lie on a coloured button.</summary>
public static class Icons
{
    private const float Size = 100, Line = 15;

    public static Picture Close { get; } = Draw("close", static p => Lines(p, new(-24, -24), new(24, 24), new(0, 0), new(-24, 24), new(24, -24)));

    public static Picture Confirm { get; } = Draw("confirm", static p => Lines(p, new(-28, -2), new(-8, -24), new(30, 24)));

    public static Picture Play { get; } = Draw("play", static p => p.Fill(Shape.Rounded(8, new(-20, -30), new(-20, 30), new(32, 0)), Color.White));

    public static Picture Skip { get; } = Draw("skip", static p =>
    {
        p.Fill(Shape.Rounded(6, new(-30, -26), new(-30, 26), new(12, 0)), Color.White);
        p.Fill(Shape.Box(new(14, -26, 13, 52), 6), Color.White);
    });

    public static Picture Pause { get; } = Draw("pause", static p =>
    {
        p.Fill(Shape.Box(new(-24, -28, 17, 56), 7), Color.White);
        p.Fill(Shape.Box(new(7, -28, 17, 56), 7), Color.White);
    });

    public static Picture Retry { get; } = Draw("retry", static p =>
    {
        var ring = Shape.Pie(Vector2.Zero, 34, 60, 290).Cut(Shape.Circle(20));
        p.Fill(ring, Color.White);
        p.Fill(Shape.Rounded(4, new(2, 42), new(34, 30), new(10, 6)), Color.White);
    });

    public static Picture Help { get; } = Draw("help", static p =>
        p.Text("?", new(-50, -50, 100, 100), new TextStyle { Size = 86, Color = Color.White, Align = new(0.5f) }));

    public static Picture Settings { get; } = Draw("settings", static p =>
    {
        var wheel = Shape.Circle(27);
        for (var tooth = 0; tooth < 8; tooth++)
            wheel = wheel.Add(Shape.Box(new(-8, 20, 16, 20), 5).Transform(Matrix3x2.CreateRotation(tooth * MathF.PI / 4)));
        p.Fill(wheel.Cut(Shape.Circle(11)), Color.White);
    });

    public static Picture Home { get; } = Draw("home", static p =>
    {
        p.Fill(Shape.Rounded(6, new(-36, 0), new(0, 36), new(36, 0)), Color.White);
        p.Fill(Shape.Box(new(-24, -30, 48, 36), 6).Cut(Shape.Box(new(-8, -32, 16, 24), 4)), Color.White);
    });

    public static Picture Heart { get; } = Draw("heart", static p => p.Fill(
        Shape.Draw(static outline => outline.Move(0, -32).Curve(-14, -20, -36, -4, -36, 14).Curve(-36, 36, -8, 40, 0, 18)
            .Curve(8, 40, 36, 36, 36, 14).Curve(36, -4, 14, -20, 0, -32).Close()),
        Color.White));

    public static Picture Back { get; } = Draw("back", static p =>
    {
        Lines(p, new(30, 0), new(-26, 0));
        Lines(p, new(-4, 25), new(-29, 0), new(-4, -25));
    });

    public static Picture Plus { get; } = Draw("plus", static p =>
    {
        Lines(p, new(-29, 0), new(29, 0));
        Lines(p, new(0, -29), new(0, 29));
    });

    public static Picture Pencil { get; } = Draw("pencil", static p => p.At(Matrix3x2.CreateRotation(-MathF.PI / 4), static p =>
    {
        p.Fill(Shape.Box(new(-11, -16, 22, 42), 2), Color.White);
        p.Fill(Shape.Box(new(-11, 30, 22, 13), 6), Color.White);
        p.Fill(Shape.Rounded(3, new(-11, -20), new(11, -20), new(0, -42)), Color.White);
    }));

    public static Picture Bin { get; } = Draw("bin", static p =>
    {
        p.Fill(Shape.Box(new(-32, 19, 64, 11), 5).Add(Shape.Box(new(-11, 26, 22, 11), 5)), Color.White);
        p.Fill(Shape.Rounded(7, new(-26, 13), new(26, 13), new(21, -34), new(-21, -34)).Cut(Shape.Box(new(-11, -25, 7, 29), 3)).Cut(Shape.Box(new(4, -25, 7, 29), 3)), Color.White);
    });

    /// <summary>A receiver that is lifted.</summary>
    public static Picture Call { get; } = Receiver("call", -135);

    /// <summary>A receiver that is put down.</summary>
    public static Picture HangUp { get; } = Receiver("hang up", 0);

    private static Picture Receiver(string name, float turn) => Draw(name, p => p.At(Matrix3x2.CreateRotation(turn * MathF.PI / 180), static p =>
    {
        p.Stroke(Shape.Draw(static handle => handle.Move(-31, -4).Curve(-20, 20, 20, 20, 31, -4)), Color.White, 17);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Box(new(-13, -13, 26, 25), 8).Transform(Matrix3x2.CreateRotation(side * -0.35f) * Matrix3x2.CreateTranslation(side * 31, -10)), Color.White);
    }));

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Size, Size, draw);

    private static void Lines(Painter painter, params Vector2[] points) => painter.Stroke(
        Shape.Draw(outline =>
        {
            outline.Move(points[0].X, points[0].Y);
            foreach (var point in points[1..])
                outline.Line(point.X, point.Y);
        }),
        Color.White,
        Line);
}
