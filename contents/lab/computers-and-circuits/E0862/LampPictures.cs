/*
 * Draws four lamps, each dark or shining, as pictures of one size. Each public method hands Make a
 * static drawing, which captures nothing and so gets isOn as a parameter; Make paints it and then
 * the socket over it. The origin is the middle of the picture, y grows upwards, and later shapes
 * cover earlier ones.
 */
namespace Tovana.Contents.Exp.E0862;

/// <summary>The lamps of a concert hall.</summary>
internal static class LampPictures
{
    /// <summary>
    /// Lamp lifts the picture by half of Height so that its lower edge meets the foot. The socket
    /// follows Height through Bottom, but the lamps are drawn with fixed numbers and would stay
    /// where they are.
    /// </summary>
    public const float Width = 240, Height = 290;

    private const float Bottom = -Height / 2;

    private static readonly Color s_dark = Color.Rgb(0x8D93A8), s_metal = Color.Rgb(0x5B6480);

    /// <summary>A large bulb.</summary>
    public static Picture Bulb(bool isOn) => Make("bulb", isOn, static (p, isOn) =>
    {
        var glass = Shape.Draw(static o => o.Move(-34, -62).Curve(-36, -20, -84, 0, -84, 52).Curve(-84, 100, -46, 134, 0, 134).Curve(46, 134, 84, 100, 84, 52).Curve(84, 0, 36, -20, 34, -62).Close());
        p.Fill(glass, isOn ? Color.Rgb(0xFFE45C) : Color.Rgb(0xC5CBDA));
        p.Stroke(glass, isOn ? Color.Rgb(0xFFC22E) : s_dark, 7);
        p.Stroke(Shape.Draw(static o => o.Move(-18, -60).Line(-26, 30).Line(-9, 8).Line(8, 30).Line(26, 8).Line(18, -60)), isOn ? Color.White : s_metal, 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(-42, 74), new(26, 52))), Color.White.WithAlpha(0.6f));
    });

    /// <summary>A spotlight that looks down onto the stage.</summary>
    public static Picture Spotlight(bool isOn) => Make("spotlight", isOn, static (p, isOn) =>
    {
        p.Fill(Craft.Box(0, -40, 20, 90, 8), s_metal);
        // The head is drawn level, with its mouth to the left, and only then tipped by 28 degrees.
        p.At(Craft.Turned(0, 46, 28), p =>
        {
            p.Solid(Shape.Draw(static o => o.Move(84, 44).Curve(104, 0, 84, -44).Line(-52, -70).Line(-52, 70).Close()), Color.Rgb(0xD84F6B), 12);
            p.Fill(Craft.Box(22, 0, 12, 116, 6), Color.Rgb(0xA93650));
            p.Fill(Shape.Ellipse(Rect.Around(new(-54, 0), new(48, 152))), s_metal);
            p.Fill(Shape.Ellipse(Rect.Around(new(-57, 0), new(34, 126))), isOn ? Color.Rgb(0xFFF3A0) : Color.Rgb(0xB4BBCD));
        });
    });

    /// <summary>A star with a bulb in each arm.</summary>
    public static Picture Star(bool isOn) => Make("star of bulbs", isOn, static (p, isOn) =>
    {
        p.Fill(Craft.Box(0, -50, 20, 80, 8), s_metal);
        p.At(Craft.Turned(0, 44, 0), p =>
        {
            var star = Shape.Star(5, 98, 50);
            p.Stroke(star, Color.Rgb(0x7A4FB8), 20);
            p.Fill(star, isOn ? Color.Rgb(0xFF8FC6) : Color.Rgb(0x9A86BF));
            for (var i = 0; i < 5; i++)
                p.At(Craft.Turned(0, 0, i * 72), p =>
                {
                    p.Fill(Shape.Circle(new(0, 74), 12), isOn ? Color.Rgb(0xFFF3A0) : s_dark);
                    p.Fill(Shape.Circle(new(0, 38), 10), isOn ? Color.White : s_dark);
                });
        });
    });

    /// <summary>A ball of mirrors in all colours.</summary>
    public static Picture MirrorBall(bool isOn) => Make("mirror ball", isOn, static (p, isOn) =>
    {
        p.Fill(Craft.Box(0, -48, 20, 80, 8), s_metal);
        p.At(Craft.Turned(0, 44, 0), p =>
        {
            var ball = Shape.Circle(92);
            p.Fill(ball, isOn ? Color.Rgb(0xD9EEFF) : Color.Rgb(0x7F87A0));
            p.Within(ball, p =>
            {
                for (var row = -4; row <= 4; row++)
                    for (var i = -5; i <= 5; i++)
                    {
                        // Boxes get narrower away from the middle row, so the ball looks round: 23
                        // in row 0, about 8.3 in rows 4 and -4. Four units of that stay free as a
                        // gap.
                        var width = MathF.Cos(row * 0.3f) * 23;
                        // The second % 7 lifts negative remainders: row -4 and i -5 give -37, then
                        // -2, then 5. Steps of 3 and 5 keep neighbouring boxes on different
                        // entries.
                        var color = Colors.Eight[(((row * 3) + (i * 5)) % 7 + 7) % 7];
                        // The & 3 yields 0 to 3 for negative sums as well, so dark boxes are
                        // darkened by at most 0.15.
                        p.Fill(Craft.Box(i * width, row * 21, width - 4, 17, 3), isOn ? color.Lighter(0.35f) : s_dark.Darker(0.05f * ((i + row) & 3)));
                    }
            });
            p.Stroke(ball, isOn ? Color.White : s_metal, 5);
            p.Fill(Shape.Ellipse(Rect.Around(new(-36, 44), new(40, 26))), Color.White.WithAlpha(isOn ? 0.85f : 0.3f));
        });
    });

    /// <summary>All stand in the same socket.</summary>
    private static Picture Make(string name, bool isOn, Action<Painter, bool> draw) => Picture.Draw($"{name} {(isOn ? "on" : "off")}", Width, Height, p =>
    {
        // The lamp comes first so that the socket covers its lower end: the upper box reaches from
        // -102 to -56 and hides the open neck of the bulb at -62.
        draw(p, isOn);
        p.Solid(Craft.Box(0, Bottom + 66, 84, 46, 10), Color.Rgb(0xC9CED8), 8);
        p.Solid(Craft.Box(0, Bottom + 30, 138, 52, 16), s_metal, 9);
    });
}
