namespace Tovana.Contents.Exp.E0262;

/// <summary>The puppy's watch, and what it tells.</summary>
internal static class E0262_SmartWatch
{
    private static readonly Vector2 s_face = new(440, 480);
    private static readonly Color s_strap = Color.Rgb(0xF0736A), s_glass = Color.Rgb(0x2B2D4F);

    public static Picture Body { get; } = Picture.Draw("puppy's watch", 520, 860, static p =>
    {
        var strap = Craft.Box(0, 0, 250, 850, 60);
        p.Solid(strap, s_strap, 8);
        for (var y = 300; y <= 390; y += 45)
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new(0, side * y), new(30, 18))), s_strap.Darker(0.25f));
        p.Solid(Craft.Box(238, 40, 40, 90, 16), Colors.Steel, 6);
        var frame = Craft.Box(0, 0, s_face.X + 44, s_face.Y + 44, 120);
        p.Lift(frame);
        p.Solid(frame, Colors.Steel.Lighter(0.35f), 12);
        p.Fill(Craft.Box(0, 0, s_face.X, s_face.Y, 100), s_glass);
        p.Draw(Pictures.Get("paw prints").Tint(Color.White), Rect.Around(default, new(150)));
    });

    /// <summary>Room for a walking puppy, and for a number.</summary>
    public static Picture Steps { get; } = Face("steps", static _ => { });

    public static Picture Pulse { get; } = Face("pulse", static p => p.Stroke(
        Shape.Draw(static o => o.Move(-200, -45).Line(-120, -45).Line(-90, -20).Line(-60, -72).Line(-20, 0).Line(10, -45).Line(80, -45).Line(110, -20).Line(140, -65).Line(160, -45).Line(200, -45)), Colors.Green, 9));

    private static Picture Face(string name, Action<Painter> draw) => Picture.Draw($"watch with {name}", s_face.X, s_face.Y, p =>
    {
        var face = Craft.Box(0, 0, s_face.X, s_face.Y, 100);
        p.Fill(face, s_glass);
        p.Within(face, draw);
    });
}
