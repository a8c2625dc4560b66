namespace Tovana.Stock;

/// <content>Large machines that print houses and clothes, and the plans for them.</content>
public static partial class Things
{
    /// <summary>The carriage of a printer, which runs along its beam. Its tools come out below.</summary>
    public static Picture PrinterCarriage(Color? color = null) => Make(170, 104, p =>
    {
        var paint = color ?? Colors.Orange;
        foreach (var x in new[] { -48, 48 })
            p.Solid(Shape.Circle(new(x, 34), 17), Colors.Steel.Darker(0.35f), 6);
        p.Solid(Craft.Box(0, -8, 164, 78, 22), paint, 12);
        p.Glint(Craft.Box(-10, 20, 112, 9).Bounds);
        p.Fill(Craft.Box(-30, -8, 62, 34, 10), Colors.Ink);
        foreach (var x in new[] { -44, -30, -16 })
            p.Fill(Shape.Circle(new(x, -8), 5), Color.Rgb(0x9BE8C8));
    }, $"{color}");

    /// <summary>What a printer's carriage runs on.</summary>
    public static Picture PrinterBeam(float width) => Make(width, 44, p =>
    {
        p.Solid(Craft.Box(0, 0, width, 40, 12), Color.Rgb(0xFFCB3D), 9);
        var stripe = Color.Rgb(0x4A4452, 0.75f);
        p.Within(Craft.Box(0, 4, width, 22), p =>
        {
            for (var x = -width / 2; x < width / 2; x += 52)
                p.Fill(Shape.Polygon(new(x, -8), new(x + 22, -8), new(x + 36, 16), new(x + 14, 16)), stripe);
        });
    }, "");

    /// <summary>A post along which a printer's beam goes up and down.</summary>
    public static Picture PrinterPost(float height) => Make(90, height, p =>
    {
        p.Fill(Craft.Box(0, 0, 30, height - 10, 8), Colors.Steel);
        p.Fill(Craft.Box(9, 0, 12, height - 10, 6), Colors.Steel.Darker(0.14f));
        for (var y = (-height / 2) + 46; y < (height / 2) - 20; y += 34)
            p.Fill(Craft.Box(-3, y, 12, 7, 3), Colors.Steel.Darker(0.3f));
        p.Solid(Craft.Box(0, (-height / 2) + 16, 88, 30, 10), Colors.Steel.Darker(0.3f), 8);
    }, "");

    /// <summary>A tool of a printer, out of which something thick is poured.</summary>
    public static Picture Nozzle(Color color) => Make(110, 116, p =>
    {
        p.Fill(Craft.Box(0, 42, 34, 30, 6), Colors.Steel.Darker(0.2f));
        p.Solid(Shape.Rounded(8, new(-46, 34), new(46, 34), new(19, -30), new(-19, -30)), color, 8);
        p.Glint(Craft.Box(-14, 22, 36, 7).Bounds);
        p.Solid(Craft.Box(0, -34, 48, 16, 6), Colors.Steel.Darker(0.1f), 5);
        p.Fill(Shape.Circle(new(0, -46), 10), color);
    }, $"{color}");

    /// <summary>A tool of a printer that paints. Without a colour it has several: it paints in any.</summary>
    public static Picture WideBrush(Color? color = null) => Make(110, 116, p =>
    {
        p.Fill(Craft.Box(0, 42, 34, 30, 6), Colors.Steel.Darker(0.2f));
        p.Solid(Craft.Box(0, 22, 84, 28, 10), Colors.Wood, 7);
        p.Fill(Craft.Box(0, 3, 88, 16, 4), Colors.Steel);
        var bristles = Shape.Rounded(6, new(-42, -3), new(42, -3), new(46, -42), new(24, -52), new(2, -44), new(-20, -54), new(-46, -42));
        p.Fill(bristles, color ?? Colors.Yellow);
        p.Within(bristles, p =>
        {
            if (color is null)
                foreach (var (x, paint) in new[] { (-34f, Colors.Red), (34, Colors.Blue) })
                    p.Fill(Craft.Box(x, -28, 38, 60), paint);
            foreach (var x in new[] { -28, -12, 6, 22 })
                p.Fill(Craft.Box(x, -12, 5, 30, 2), color?.Darker(0.14f) ?? Color.White.WithAlpha(0.4f));
        });
    }, $"{color}");

    /// <summary>A tool of a printer that prints a picture.</summary>
    public static Picture PrinterStamp(Picture motif) => Make(110, 116, p =>
    {
        p.Fill(Craft.Box(0, 46, 34, 22, 6), Colors.Steel.Darker(0.2f));
        p.Solid(Craft.Box(0, -8, 96, 92, 16), Colors.Steel.Lighter(0.2f), 9);
        p.Fill(Craft.Box(0, -4, 78, 72, 10), Color.White);
        p.At(0, -4, p => p.Draw(motif, Fit(motif, new(62))));
    }, motif.Name);

    /// <summary>What comes out of a printer's tool, white, so that it can take any colour. Its upper edge is at the tool.</summary>
    public static Picture PrinterSpray() => Make(120, 100, static p =>
    {
        p.Fill(Shape.Rounded(4, new(-12, 50), new(12, 50), new(56, -50), new(-56, -50)), Paint.Linear(new(0, 50), new(0, -50), Color.White.WithAlpha(0.9f), Color.White.WithAlpha(0.45f)));
        foreach (var (x, y, radius) in new[] { (-4f, 28f, 4f), (8, 8, 5), (-16, -4, 5), (20, -22, 6), (-30, -30, 6), (0, -36, 7) })
            p.Fill(Shape.Circle(new(x, y), radius), Color.White);
    }, "");

    /// <summary>A blue sheet on which one sees how something is to become.</summary>
    public static Picture Blueprint(float width, float height) => Make(width + (2 * ShadowMargin), height + (2 * ShadowMargin), p =>
    {
        var sheet = Craft.Box(0, 0, width, height, 18);
        p.Lift(sheet);
        p.Solid(sheet, Color.Rgb(0x3E78C4), 9);
        p.Within(Craft.Box(0, 5, width - 26, height - 34, 8), p =>
        {
            var line = Color.White.WithAlpha(0.2f);
            for (var x = -width / 2; x < width / 2; x += 34)
                p.Fill(Craft.Box(x, 0, 2.5f, height), line);
            for (var y = -height / 2; y < height / 2; y += 34)
                p.Fill(Craft.Box(0, y, width, 2.5f), line);
        });
        p.Stroke(Craft.Box(0, 5, width - 26, height - 34, 8), Color.White.WithAlpha(0.75f), 4);
        foreach (var x in new[] { -1, 1 })
            p.Solid(Shape.Circle(new(x * ((width / 2) - 24), (height / 2) - 24), 10), Colors.Red, 4);
    }, "");
}
