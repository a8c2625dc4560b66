namespace Tovana.Contents.Exp.E0963;

/// <summary>The machines that make electricity of gas.</summary>
internal static class PlantPictures
{
    private static readonly Color s_steel = Color.Rgb(0xB9C4D6), s_dark = Color.Rgb(0x55617C), s_off = Color.Rgb(0x6B7690);

    /// <summary>Water above, and room for a fire below.</summary>
    public static Picture Boiler { get; } = Picture.Draw("boiler", 330, 430, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -204), new(320, 22))), Colors.Shadow);
        p.Solid(Craft.Box(0, 176, 84, 60, 14), s_steel, 8);
        p.Solid(Craft.Box(0, -20, 290, 360, 60), Colors.Red, 14);
        p.Fill(Craft.Box(0, 70, 224, 130, 30), Color.Rgb(0xDDF3FA));
        p.Fill(Craft.Box(0, 50, 224, 90, 30), Color.Rgb(0x6FC1EA));
        p.Fill(Craft.Box(0, 86, 224, 10, 5), Color.White.WithAlpha(0.6f));
        p.Fill(Shape.Box(Rect.Around(new(0, -100), new(224, 130)), 30), s_dark.Darker(0.3f));
        for (var x = -84; x <= 84; x += 42)
            p.Solid(Craft.Box(x, -152, 24, 18, 6), s_steel, 4);
    });

    /// <summary>What gathers in the boiler before it burns.</summary>
    public static Picture Gas { get; } = Picture.Draw("gas in a boiler", 210, 110, static p =>
    {
        foreach (var (x, y, size) in new[] { (-58f, -12f, 36f), (54, -10, 38), (0, 6, 46) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0xC6D85F));
    });

    public static Picture Fire { get; } = Picture.Draw("gas flames", 210, 110, static p =>
    {
        for (var i = 0; i < 5; i++)
        {
            var (x, height) = ((i - 2) * 42f, i % 2 == 0 ? 92f : 74);
            p.Fill(Shape.Draw(o => o.Move(x - 20, -50).Curve(x - 26, -10, x - 6, 4, x, height - 50).Curve(x + 8, 4, x + 26, -10, x + 20, -50).Close()), Color.Rgb(0x4D9BFF));
            p.Fill(Shape.Draw(o => o.Move(x - 11, -50).Curve(x - 14, -24, x - 3, -18, x, height - 88).Curve(x + 4, -18, x + 14, -24, x + 11, -50).Close()), Color.Rgb(0xFFE27A));
        }
    });

    public static Picture Casing { get; } = Picture.Draw("turbine", 470, 520, static p =>
    {
        p.Solid(Shape.Polygon(new(-110, -250), new(-70, -150), new(70, -150), new(110, -250)), s_dark, 10);
        p.Solid(Shape.Circle(214), Colors.Green, 16);
        p.Fill(Shape.Circle(184), Color.Rgb(0x93A3BD));
        p.Fill(Shape.Circle(new(0, -6), 178), Color.Rgb(0xA9B8D0));
        for (var i = 0; i < 12; i++)
            p.At(Craft.Turned(0, 0, i * 30), static p => p.Fill(Shape.Circle(new(0, 199), 7), Color.White.WithAlpha(0.7f)));
    });

    public static Picture Hub { get; } = Picture.Draw("hub of a turbine", 100, 100, static p =>
    {
        p.Solid(Shape.Circle(44), Colors.Yellow, 8);
        p.Fill(Shape.Circle(new(0, 2), 16), s_dark);
    });

    /// <summary>With its root below.</summary>
    public static Picture Blade { get; } = Picture.Draw("blade of a turbine", 130, 160, static p =>
        p.Solid(Shape.Soft(new(-22, -74), new(-54, 10), new(-34, 74), new(24, 70), new(56, 34), new(22, -20), new(20, -74)), Colors.Orange, 9));

    public static Picture Lid { get; } = Picture.Draw("lid of a turbine", 400, 400, static p =>
    {
        p.Solid(Shape.Circle(190), Colors.Green.Lighter(0.15f), 14);
        p.Stroke(Shape.Circle(150), Colors.Green.Darker(0.1f), 8);
        p.Solid(Craft.Box(0, 0, 150, 40, 20), Color.White, 10);
        foreach (var angle in new[] { 45, 135, 225, 315 })
            p.At(Craft.Turned(0, 0, angle), static p => p.Solid(Shape.Circle(new(0, 168), 12), s_steel, 4));
    });

    public static Picture Generator { get; } = Picture.Draw("generator", 330, 330, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -152), new(320, 22))), Colors.Shadow);
        p.Solid(Craft.Box(-140, 20, 50, 40, 8), s_steel, 8);
        p.Solid(Craft.Box(10, -14, 270, 270, 34), Colors.Blue, 14);
        p.Fill(Craft.Box(10, 10, 220, 110, 20), s_dark.Darker(0.25f));
        for (var i = 0; i < 4; i++)
            p.Fill(Craft.Box(10 + ((i - 1.5f) * 50), 10, 40, 82, 9), s_off.Darker(0.2f));
        p.Draw(Pictures.Get("high voltage"), Rect.Around(new(10, -94), new(74)));
    });

    /// <summary>One of the four cells that fill.</summary>
    public static Picture Cell { get; } = Picture.Draw("cell of a battery", 40, 82, static p => p.Fill(Craft.Box(0, 0, 40, 82, 9), Color.Rgb(0x7BE07A)));

    public static Picture Lamp(bool isOn) => Picture.Draw($"lamp on a string {isOn}", 130, 130, p =>
    {
        if (isOn)
            p.Fill(Shape.Circle(62), Paint.Radial(default, 62, Color.Rgb(0xFFF1A0, 0.9f), Color.Rgb(0xFFF1A0, 0)));
        p.Solid(Craft.Box(0, 34, 24, 22, 6), s_dark, 4);
        p.Solid(Shape.Circle(26), isOn ? Color.Rgb(0xFFD84A) : s_off, 6);
    });

    /// <summary>A loop around the hubs of two wheels, so long from one to the other.</summary>
    public static Picture Belt(float length) => Picture.Draw("belt of a turbine", length + 100, 90, p => p.Stroke(Craft.Box(0, 0, length + 72, 72, 36), s_dark.Lighter(0.15f), 11));

    /// <summary>One sees how it turns.</summary>
    public static Picture Pulley { get; } = Picture.Draw("wheel of a generator", 110, 110, static p =>
    {
        p.Solid(Shape.Circle(46), s_steel, 7);
        for (var i = 0; i < 4; i++)
            p.At(Craft.Turned(0, 0, i * 90), static p => p.Fill(Shape.Circle(new(0, 26), 8), s_dark));
        p.Fill(Shape.Circle(9), Colors.Orange);
    });

    /// <summary>On which a lamp hangs, held by its upper end.</summary>
    public static Picture Cord(float length) => Picture.Draw("cord of a lamp", 10, length, p => p.Fill(Craft.Box(0, 0, 5, length, 2), s_dark));
}
