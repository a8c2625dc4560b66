namespace Tovana.Contents.Exp.E0962;

/// <summary>The parts of the machine that makes fuel of dung. All places are seen from the foot of the part.</summary>
internal static class MachinePictures
{
    private const float DryerWidth = 330, DryerHeight = 300, PressWidth = 290, PressHeight = 640;

    private static readonly Color s_orange = Color.Rgb(0xF2994A), s_green = Color.Rgb(0x5FB28A), s_dark = Color.Rgb(0x4A4660);

    public static Vector2 DryerMiddle { get; } = new(0, DryerHeight / 2);

    public static Vector2 DryerWindow { get; } = new(0, 96);

    public static Vector2 DryerFan { get; } = new(0, 238);

    public static Vector2 PressMiddle { get; } = new(0, PressHeight / 2);

    public static Vector2 DrumMiddle { get; } = new(0, 400);

    /// <summary>The mouth of the funnel, and where fuel comes out.</summary>
    public static Vector2 Funnel { get; } = new(0, 690);

    public static Vector2 Hatch { get; } = new(-120, 190);

    private static Shape Window => Craft.Box(DryerWindow.X, DryerWindow.Y - DryerMiddle.Y, 200, 172, 34);

    /// <summary>The inside of the dryer.</summary>
    public static Picture DryerBack { get; } = Picture.Draw("back of a dryer", DryerWidth, DryerHeight, static p =>
        p.Fill(Craft.Box(0, -20, DryerWidth - 20, DryerHeight - 60, 30), Color.Rgb(0xFFE9BE)));

    /// <summary>Its wall, with a window through which one sees what is dried.</summary>
    public static Picture DryerFront { get; } = Picture.Draw("front of a dryer", DryerWidth, DryerHeight, static p =>
    {
        p.Solid(Craft.Box(0, -2, DryerWidth - 6, DryerHeight - 10, 44).Cut(Window), s_orange, 12);
        p.Stroke(Window, s_orange.Darker(0.28f), 14);
        p.Fill(Window, Color.White.WithAlpha(0.14f));
        p.Fill(Shape.Circle(DryerFan - DryerMiddle, 56), s_dark);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                p.Fill(Craft.Box(side * 112, 108 - (i * 22), 56, 10, 5), s_orange.Darker(0.22f));
    });

    /// <summary>Hot air behind the window.</summary>
    public static Picture Heat { get; } = Picture.Draw("hot air", 200, 172, static p =>
    {
        p.Fill(Craft.Box(0, 0, 196, 168, 34), Color.Rgb(0xFF7A3C, 0.35f));
        foreach (var x in new[] { -60, 0, 60 })
            p.Stroke(Shape.Draw(o => o.Move(x, -70).Curve(x - 26, -26, x + 26, 10, x, 62)), Color.Rgb(0xFFE08A, 0.75f), 10);
    });

    public static Picture FunnelBack { get; } = Picture.Draw("back of a funnel", 250, 70, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(236, 56))), s_green.Darker(0.45f)));

    /// <summary>A funnel, a round window for the drum, and a hatch.</summary>
    public static Picture Press { get; } = Picture.Draw("press", PressWidth, PressHeight + 110, static p =>
    {
        p.Solid(Shape.Rounded(14, new(-118, 370), new(118, 370), new(70, 250), new(-70, 250)), s_green.Lighter(0.25f), 10);
        p.Solid(Craft.Box(0, -40, PressWidth - 20, 610, 44), s_green, 14);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * 92, -354, 60, 36, 10), s_dark);
        p.Fill(Shape.Circle(new(0, 80), 112), s_dark);
        p.Fill(Shape.Circle(new(0, 80), 98), s_green.Lighter(0.6f));
        p.Fill(Craft.Box(-112, -136, 60, 112, 18), s_dark);
        foreach (var (i, color) in new[] { Colors.Red, Colors.Yellow, Colors.Blue }.Index())
            p.Solid(Shape.Circle(new(20 + (i * 44), -110), 16), color, 4);
        for (var i = 0; i < 3; i++)
            p.Fill(Craft.Box(40, -200 - (i * 26), 130, 12, 6), s_green.Darker(0.2f));
    });

    /// <summary>What turns behind the round window.</summary>
    public static Picture Drum { get; } = Picture.Draw("drum", 196, 196, static p =>
    {
        for (var i = 0; i < 6; i++)
            p.At(Craft.Turned(0, 0, i * 60), static p => p.Fill(Shape.Draw(static o => o.Move(0, 8).Curve(14, 50, 40, 84).Curve(64, 66, 74, 44).Curve(40, 30, 0, 8).Close()), Color.Rgb(0xB07A4A)));
        p.Solid(Shape.Circle(24), Colors.Steel, 5);
    });

    /// <summary>A floor of steel on two posts, for the upper belt.</summary>
    public static Picture Platform(float width, float height) => Picture.Draw($"platform {width} {height}", width, height, p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Craft.Box(side * ((width / 2) - 70), -14, 34, height - 28, 6), Colors.Steel.Darker(0.22f));
            p.Stroke(Shape.Draw(o => o.Move(side * ((width / 2) - 70), (height / 2) - 120).Line(side * ((width / 2) - 170), (height / 2) - 20)), Colors.Steel.Darker(0.22f), 18);
        }
        p.Solid(Craft.Box(0, (height / 2) - 18, width - 4, 34, 8), Colors.Steel, 10);
    });
}
