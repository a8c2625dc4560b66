namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A crayon that stands on its end, with a number or a word on its paper.</summary>
    public static Picture Crayon(Color color, string text = "") => Make(120, 400, p =>
    {
        p.Fill(Shape.Rounded(9, new(-30, 118), new(-9, 190), new(9, 190), new(30, 118)), color.Lighter(0.14f));
        p.Solid(Craft.Box(0, -36, 104, 318, 16), color, 12);
        p.Fill(Craft.Box(0, -46, 104, 236), Color.Rgb(0xFFFDF8));
        foreach (var y in new[] { 62, -154 })
            p.Fill(Craft.Box(0, y, 104, 12), color.Darker(0.22f));
        p.Fill(Craft.Box(-36, -30, 10, 290, 5), Color.White.WithAlpha(0.3f));
        p.Text(text, Rect.Around(new(0, -46), new(92, 190)), Letters(86, color.Darker(0.2f)));
    }, $"{color} {text}");

    /// <summary>An open pot of paint, with a number or a word on its label.</summary>
    public static Picture PaintPot(Color color, string text = "") => Make(260, 270, p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(-100, 62).Curve(-110, 134, 0, 128).Curve(110, 134, 100, 62)), Colors.Steel.Darker(0.12f), 8);
        var pot = Shape.Rounded(20, new(-104, 66), new(-96, -126), new(96, -126), new(104, 66));
        p.Solid(pot, Colors.Steel.Lighter(0.25f), 12);
        p.Within(pot, p => p.Fill(Craft.Box(0, -34, 240, 106), color));
        p.Fill(Shape.Ellipse(new(-108, 42, 216, 54)), Colors.Steel);
        p.Fill(Shape.Ellipse(new(-98, 46, 196, 44)), color.Darker(0.12f));
        p.Fill(Shape.Ellipse(new(-92, 44, 184, 38)), color);
        // Some has run over the rim.
        p.Fill(Shape.Box(new(36, -2, 26, 70), 13), color);
        p.Fill(Shape.Box(new(58, 24, 20, 46), 10), color);
        p.Fill(Shape.Ellipse(new(-66, 62, 62, 11)), Color.White.WithAlpha(0.4f));
        if (text.Length > 0)
        {
            p.Fill(Craft.Box(0, -38, 186, 100, 18), Color.Rgb(0xFFFDF8));
            p.Text(text, Rect.Around(new(0, -38), new(172, 96)), Letters(96, Colors.Ink));
        }
    }, $"{color} {text}");

    /// <summary>A brush that points down, wet with paint; without a colour it is dry. Its tip is the middle of the lower edge.</summary>
    public static Picture Brush(Color? color = null) => Make(110, 380, p =>
    {
        var hair = Color.Rgb(0xE7C08B);
        p.Solid(Shape.Draw(static o => o.Move(-17, -30).Curve(-26, 60, -9, 186).Line(9, 186).Curve(26, 60, 17, -30).Close()), Colors.Wood.Sunny(0.1f), 0);
        p.Fill(Shape.Draw(static o => o.Move(-15, 120).Line(-9, 186).Line(9, 186).Line(15, 120).Close()), Colors.Red);
        p.Solid(Shape.Rounded(5, new(-25, -84), new(-19, -22), new(19, -22), new(25, -84)), Colors.Steel, 8);
        var bristles = Shape.Draw(static o => o.Move(-26, -82).Curve(-46, -136, 0, -189).Curve(46, -136, 26, -82).Close());
        p.Fill(bristles, hair);
        p.Within(bristles, p =>
        {
            if (color is not { } paint)
                return;
            p.Fill(Shape.Draw(static o => o.Move(-60, -112).Curve(-30, -98, -10, -116).Curve(14, -134, 60, -106).Line(60, -200).Line(-60, -200).Close()), paint);
            p.Fill(Shape.Ellipse(new(-20, -158, 10, 34)), Color.White.WithAlpha(0.4f));
        });
    }, $"{color}");

    /// <summary>The drawer of a till with compartments for coins and notes, seen from above; a thing lies well at <see cref="TillSpot"/>.</summary>
    /// <param name="compartments">How many.</param>
    /// <param name="step">How wide each is.</param>
    public static Picture TillDrawer(int compartments = 4, float step = TillStep) => Make((compartments * step) + 60, 330, p =>
    {
        var width = (compartments * step) + 44;
        p.Solid(Craft.Box(0, 14, width, 290, 22), Color.Rgb(0x6E7A9B), 12);
        for (var i = 0; i < compartments; i++)
        {
            var x = TillSpot(i, compartments, step).X;
            p.Fill(Craft.Box(x, 36, step - 16, 212, 18), Color.Rgb(0x46506F));
            p.Fill(Craft.Box(x, 28, step - 16, 196, 18), Color.Rgb(0x566286));
        }
        p.Solid(Craft.Box(0, -118, width + 14, 74, 18), Color.Rgb(0x8C98BA), 10);
        p.Solid(Craft.Box(0, -116, 150, 22, 11), Color.Rgb(0x46506F), 5);
    }, $"{compartments}");

    private const float TillStep = 190;

    /// <summary>The middle of a compartment, from 0, seen from the middle of the drawer.</summary>
    public static Vector2 TillSpot(int compartment, int compartments = 4, float step = TillStep) => new((compartment - ((compartments - 1) / 2f)) * step, 32);
}
