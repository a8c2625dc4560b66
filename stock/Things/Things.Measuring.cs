namespace Tovana.Stock;

/// <content>What a <c>Ruler</c> is made of.</content>
public static partial class Things
{
    /// <summary>A ruler without its marks.</summary>
    public static Picture RulerBody(float width, float height, Color color) => Make(width, height, p =>
    {
        var body = Craft.Box(0, 0, width, height, 14);
        p.Solid(body, color, 9);
        p.Stroke(Craft.Box(0, 0, width - 4, height - 4, 13), color.Darker(0.22f), 4);
    }, $"{color}");

    /// <summary>A piece of a measuring tape, which may be drawn out along its length.</summary>
    public static Picture TapeBand(float width, bool stands, Color color) => Make(stands ? width : 40, stands ? 40 : width, p =>
    {
        p.Fill(Craft.Box(0, 0, width, width), color);
        foreach (var side in new[] { -1, 1 })
            p.Fill(stands ? Craft.Box(side * ((width / 2) - 2), 0, 4, 40) : Craft.Box(0, side * ((width / 2) - 2), 40, 4), color.Darker(0.22f));
    }, $"{stands} {color}");

    /// <summary>The case that a measuring tape runs out of.</summary>
    public static Picture TapeCase(Color? color = null) => Make(170, 170, p =>
    {
        var paint = color ?? Colors.Red;
        p.Solid(Craft.Box(0, 0, 160, 160, 44), paint, 12);
        p.Fill(Shape.Circle(new(0, 4), 52), Color.White.WithAlpha(0.9f));
        p.Fill(Shape.Circle(new(0, 4), 38), paint.Lighter(0.35f));
        p.Fill(Shape.Circle(new(0, 4), 13), Colors.Ink.WithAlpha(0.6f));
    }, $"{color}");

    /// <summary>A mark of a scale: white, to be coloured.</summary>
    public static Picture ScaleMark(float width, float height) => Make(width, height, p => p.Fill(Craft.Box(0, 0, width, height, MathF.Min(width, height) / 2), Color.White), "");
}
