namespace Tovana.Contents.Exp;

/// <summary>What brings a big rover down softly. All of it fits together when it is drawn in the units of the rover.</summary>
internal static class LandingGear
{
    /// <summary>A rover of its own size is so much larger than the units in which it is drawn.</summary>
    public const float Scale = 1.45f;

    /// <summary>How high the crane, the cover and the parachute are, in those units.</summary>
    public const float CraneHeight = 330, CoverHeight = 560, ParachuteHeight = 270;

    private static readonly Color s_white = Color.Rgb(0xF6F3EE), s_shield = Color.Rgb(0x8A5A44);

    /// <summary>A crane that flies: it hovers on four rockets, and holds the rover between its legs.</summary>
    public static Picture Crane { get; } = Picture.Draw("flying crane", 560, CraneHeight, static p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(side * 170, 70).Line(side * 206, -60).Line(side * 186, -146)), Colors.Steel.Darker(0.25f), 18);
            p.Solid(Craft.Box(side * 182, -150, 62, 22, 8), Colors.Steel.Darker(0.4f), 7);
            foreach (var x in new[] { 118, 238 })
            {
                p.Solid(Shape.Rounded(6, new((side * x) - 17, 66), new((side * x) + 17, 66), new((side * x) + 30, 16), new((side * x) - 30, 16)), Colors.Steel.Darker(0.45f), 8);
                p.Fill(Shape.Ellipse(Rect.Around(new(side * x, 17), new(54, 12))), Colors.Orange);
            }
            p.Solid(Shape.Circle(new(side * 112, 126), 36), Colors.Orange, 9);
            p.Fill(Shape.Ellipse(Rect.Around(new((side * 112) - 11, 138), new(18, 12))), Color.White.WithAlpha(0.7f));
        }
        p.Solid(Craft.Box(0, 90, 520, 56, 20), Colors.Yellow, 11);
        for (var x = -210; x <= 210; x += 70)
            p.Fill(Shape.Polygon(new(x - 18, 66), new(x + 2, 66), new(x + 22, 114), new(x + 2, 114)), Colors.Ink.WithAlpha(0.75f));
        p.Solid(Shape.Circle(new(0, 52), 34), Colors.Steel, 8);
        p.Fill(Shape.Circle(new(0, 52), 13), Colors.Steel.Darker(0.45f));
    });

    /// <summary>It keeps the heat away. Through its window one sees the rover's face.</summary>
    public static Picture Cover { get; } = Picture.Draw("cover of a rover", 700, CoverHeight, static p =>
    {
        var window = Shape.Circle(s_window, 84);
        var hood = Shape.Draw(static o => o.Move(-330, -130).Line(-150, 210).Curve(-130, 252, -90, 252).Line(90, 252).Curve(130, 252, 150, 210).Line(330, -130).Close()).Cut(window);
        p.Solid(hood, s_white, 14);
        p.Within(hood, static p =>
        {
            p.Fill(Craft.Box(0, -84, 700, 40), Colors.Orange);
            p.Fill(Craft.Box(0, 224, 400, 70), Colors.Orange);
            p.Fill(Shape.Polygon(new(-330, -130), new(-150, 260), new(-90, 260), new(-230, -130)), Color.White.WithAlpha(0.5f));
        });
        p.Stroke(window, Colors.Steel.Darker(0.1f), 18);
        var shield = Shape.Draw(static o => o.Move(-344, -130).Curve(-344, -240, -220, -272, 0, -272).Curve(220, -272, 344, -240, 344, -130).Close());
        p.Solid(shield, s_shield, 16);
        p.Within(shield, static p =>
        {
            for (var x = -300; x <= 300; x += 75)
                p.Stroke(Shape.Draw(o => o.Move(x, -120).Line(x * 0.5f, -280)), s_shield.Darker(0.2f), 6);
        });
        p.Solid(Craft.Box(0, -128, 700, 26, 12), Colors.Steel, 8);
    });

    /// <summary>The window, seen from the middle of the cover.</summary>
    private static readonly Vector2 s_window = new(120, 26);
}
