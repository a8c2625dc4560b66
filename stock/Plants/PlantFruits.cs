namespace Tovana.Stock;

/// <summary>Fruits as they hang on a plant: each is held by its upper end.</summary>
public static class PlantFruits
{
    private static readonly Color s_stalk = Color.Rgb(0x3E8A3A);

    /// <summary>A cucumber, straight and dark.</summary>
    public static Picture Cucumber() => Picture.Draw("hanging cucumber", 48, 112, static p =>
    {
        Stalk(p, 56);
        var body = Shape.Box(Rect.FromEdges(-21, -54, 21, 42), 21);
        p.Solid(body, Color.Rgb(0x2F8F46), 8);
        p.Within(body, static p =>
        {
            foreach (var x in new[] { -9, 3, 14 })
                p.Stroke(Shape.Draw(o => o.Move(x, 28).Line(x * 0.9f, -38)), Color.Rgb(0x8FD07C), 4);
        });
    });

    public static Picture Eggplant() => Picture.Draw("hanging eggplant", 72, 108, static p =>
    {
        Stalk(p, 54);
        p.Solid(Shape.Draw(static o => o.Move(0, 36).Curve(26, 36, 20, 8, 30, -8).Curve(44, -38, 22, -53, 0, -53).Curve(-22, -53, -44, -38, -30, -8).Curve(-20, 8, -26, 36, 0, 36).Close()), Color.Rgb(0x6B3FA0), 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(-14, -18), new(10, 34))), Color.White.WithAlpha(0.35f));
        p.Fill(Shape.Draw(static o => o.Move(-22, 12).Curve(-24, 40, 0, 42).Curve(24, 40, 22, 12).Line(10, 24).Line(0, 10).Line(-10, 24).Close()), s_stalk);
    });

    /// <summary>A red bell pepper with its three bulges.</summary>
    public static Picture Pepper() => Picture.Draw("hanging pepper", 84, 96, static p =>
    {
        Stalk(p, 48);
        var body = Shape.Draw(static o => o.Move(0, 24).Curve(24, 38, 44, 20, 38, -8).Curve(34, -44, 18, -50, 10, -42).Curve(4, -50, -4, -50, -10, -42).Curve(-18, -50, -34, -44, -38, -8).Curve(-44, 20, -24, 38, 0, 24).Close());
        p.Solid(body, Color.Rgb(0xE8402F), 8);
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 9, 18).Curve(side * 17, -6, side * 9, -36)), Color.Rgb(0xC42F22), 5);
        p.Fill(Shape.Ellipse(Rect.Around(new(-24, 4), new(9, 24))), Color.White.WithAlpha(0.4f));
        p.Fill(Craft.Box(0, 26, 34, 10, 5), s_stalk);
    });

    public static Picture Tomato() => Picture.Draw("hanging tomato", 76, 80, static p =>
    {
        Stalk(p, 40);
        p.Solid(Shape.Ellipse(Rect.FromEdges(-36, -39, 36, 26)), Colors.Red, 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(-15, 4), new(14, 18))), Color.White.WithAlpha(0.35f));
        p.At(0, 22, static p => p.Fill(Shape.Star(5, 20, 7), s_stalk));
    });

    /// <summary>Three berries on one stalk.</summary>
    public static Picture Berries() => Picture.Draw("hanging berries", 70, 70, static p =>
    {
        Stalk(p, 35);
        foreach (var at in new Vector2[] { new(-16, 2), new(16, 2), new(0, -17) })
        {
            p.Fill(Shape.Circle(at, 17), Color.Rgb(0x3D5FC4));
            p.Fill(Shape.Circle(at + new Vector2(-5, 6), 5), Color.Rgb(0xA9C0FF));
        }
    });

    /// <summary>A small radish with its leaves, as it comes out of the ground.</summary>
    internal static Picture Radish() => Picture.Draw("radish", 200, 260, static p =>
    {
        foreach (var (turn, length) in new[] { (-34f, 120f), (34, 120), (0, 146) })
            p.At(Craft.Turned(0, -16, turn), p =>
            {
                p.Fill(Shape.Ellipse(Rect.FromEdges(-27, 26, 27, length)), Color.Rgb(0x7CC463).Darker(turn == 0 ? 0.08f : 0));
                p.Stroke(Shape.Draw(o => o.Move(0, 0).Line(0, length * 0.8f)), Color.Rgb(0x4E9A45), 7);
            });
        p.Stroke(Shape.Draw(static o => o.Move(0, -100).Curve(4, -116, -4, -124)), Color.Rgb(0xFBE3EA), 8);
        var body = Shape.Draw(static o => o.Move(0, -4).Curve(62, 0, 66, -74, 0, -108).Curve(-66, -74, -62, 0, 0, -4).Close());
        p.Solid(body, Color.Rgb(0xE8497C), 10);
        p.Within(body, static p => p.Fill(Shape.Ellipse(new(-40, -130, 80, 44)), Color.Rgb(0xFBE3EA)));
        p.Fill(Shape.Ellipse(Rect.Around(new(-22, -36), new(14, 24))), Color.White.WithAlpha(0.4f));
    });

    private static void Stalk(Painter p, float top) => p.Stroke(Shape.Draw(o => o.Move(0, top - 24).Line(0, top - 3)), s_stalk, 6);
}
