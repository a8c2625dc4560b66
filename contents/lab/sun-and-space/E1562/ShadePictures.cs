namespace Tovana.Contents.Exp.E1562;

/// <summary>What a sunshade is made of, and what the child chooses from.</summary>
internal static class ShadePictures
{
    private static readonly Color s_paper = Color.Rgb(0xFBF6EC), s_metal = Color.Rgb(0x9AA3B5);

    /// <summary>A whole sunshade on a card.</summary>
    public static Picture Sunshade => field ??= Exp.Sunshade.Figure.ToPicture();

    public static Picture Paper { get; } = Picture.Draw("sheets of paper", 280, 280, static p =>
    {
        foreach (var (i, turn) in new[] { -9f, 5, -2 }.Index())
            p.At(Craft.Turned(0, 0, turn), p =>
            {
                p.Lift(Craft.Box(0, 0, 200, 250, 6));
                p.Fill(Craft.Box(0, 0, 200, 250, 6), i == 2 ? s_paper : s_paper.Darker(0.06f));
            });
        p.At(Craft.Turned(0, 0, -2), static p => p.Solid(Shape.Polygon(new(52, 125), new(100, 74), new(52, 74)), Color.Rgb(0xDCD4C4), 4));
    });

    /// <summary>A roll of green cloth.</summary>
    public static Picture Cloth { get; } = Picture.Draw("roll of cloth", 300, 270, static p =>
    {
        var green = Color.Rgb(0x63B84A);
        var sheet = Shape.Draw(static o => o.Move(-120, 50).Line(60, 50).Curve(66, -20, 84, -60).Curve(92, -90, 130, -104).Curve(60, -140, 10, -104).Curve(-40, -84, -110, -110).Curve(-134, -50, -120, 50).Close());
        p.Solid(sheet, green.Lighter(0.14f), 12);
        p.Within(sheet, p =>
        {
            for (var x = -150; x < 150; x += 46)
                p.Stroke(Shape.Draw(o => o.Move(x + 20, 60).Curve(x, -40, x + 16, -150)), green.Darker(0.06f), 9);
        });
        p.Solid(Craft.Box(-20, 72, 236, 88, 42), green, 14);
        p.Fill(Shape.Ellipse(Rect.Around(new(78, 72), new(52, 86))), green.Lighter(0.3f));
        p.Stroke(Shape.Ellipse(Rect.Around(new(79, 72), new(28, 52))), green.Darker(0.08f), 7);
    });

    public static Picture PaperRoof { get; } = Picture.Draw("paper roof", 700, 240, static p =>
    {
        p.Solid(Shape.Rounded(6, new(-340, -70), new(340, -70), new(230, 90), new(-230, 90)), s_paper, 8);
        foreach (var x in new[] { -170, 0, 170 })
            p.Stroke(Shape.Draw(o => o.Move(x * 0.7f, 88).Line(x, -68)), Color.Rgb(0xDCD4C4), 6);
    });

    /// <summary>Where the mast shall stand.</summary>
    public static Picture Ground { get; } = Picture.Draw("ground for a mast", 220, 60, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -4), new(210, 48))), Color.Rgb(0xB98A63));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 2), new(180, 36))), Color.Rgb(0xA3744F));
    });

    /// <summary>The same as large as the child turns it.</summary>
    public static Picture CrankArm { get; } = Picture.Draw("arm of a crank", 400, 400, static p =>
    {
        p.Solid(Shape.Circle(84), s_metal, 14);
        for (var radius = 66; radius > 30; radius -= 15)
            p.Stroke(Shape.Circle(radius), radius % 2 == 0 ? Color.Rgb(0xE8C27A) : Color.Rgb(0xCFA055), 13);
        p.Solid(Craft.Box(0, 76, 34, 170, 16), Color.Rgb(0x6F7B92), 8);
        p.Fill(Shape.Circle(17), Color.White.WithAlpha(0.6f));
    });

    /// <summary>What is left of a paper roof.</summary>
    public static Picture Scrap(int number) => Picture.Draw($"scrap of paper {number}", 140, 110, p =>
        p.At(Craft.Turned(0, 0, number * 70), static p => p.Solid(Shape.Polygon(new(-58, -20), new(-20, -34), new(6, -18), new(40, -36), new(58, 10), new(14, 34), new(-16, 20), new(-44, 30)), s_paper, 5)));
}
