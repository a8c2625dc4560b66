namespace Tovana.Contents.Logic.LM603;

/// <summary>The layers of a sandwich, seen from the side.</summary>
internal static class SandwichPictures
{
    public const float Width = 440, BreadHeight = 132;

    private static readonly Color s_crust = Color.Rgb(0xC98242), s_crumb = Color.Rgb(0xF8DDA6);

    /// <summary>Seen a little from above, so that one knows it from a bun.</summary>
    public static Picture Bread { get; } = Picture.Draw("slice of bread", Width, BreadHeight, static p =>
    {
        p.Solid(Craft.Box(0, -32, 410, 66, 26), s_crust, 12);
        p.Fill(Shape.Rounded(30, new(-205, -24), new(-168, 64), new(168, 64), new(205, -24)), s_crust.Lighter(0.12f));
        p.Fill(Shape.Rounded(24, new(-184, -14), new(-154, 54), new(154, 54), new(184, -14)), s_crumb);
        foreach (var (x, y) in new[] { (-110, 28), (-52, 6), (-10, 34), (48, 12), (104, 32), (132, 2), (-136, 2) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(20, 8))), s_crust.Lighter(0.45f));
    });

    public static Picture Cover { get; } = Picture.Draw("upper slice of bread", Width, 120, static p =>
    {
        p.Solid(Shape.Draw(static o => o.Move(-200, -54).Line(200, -54).Curve(218, 54, 120, 54, 0, 54).Curve(-120, 54, -218, 54, -200, -54).Close()), s_crust, 10);
        foreach (var (x, y) in new[] { (-110, 10), (-60, 30), (-10, 14), (40, 34), (90, 12), (-30, -12), (70, -12), (130, -8), (-150, -16) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(20, 12))), s_crumb);
    });

    /// <summary>So high is a filling between two slices.</summary>
    public static float HeightOf(Filling filling) => filling switch
    {
        Filling.Cheese => 36,
        Filling.Ham => 44,
        Filling.Lettuce => 46,
        _ => 54,
    };

    public static Picture Draw(Filling filling) => Picture.Draw($"{filling}".ToLowerInvariant(), Width, 110, p =>
    {
        switch (filling)
        {
            case Filling.Cheese:
                // One corner hangs down.
                p.Solid(Shape.Rounded(8, new(-208, 20), new(208, 20), new(208, -14), new(120, -14), new(70, -52), new(20, -14), new(-208, -14)), Color.Rgb(0xFFC73D), 9);
                foreach (var (x, y, size) in new[] { (-140, 2, 9), (-60, 6, 7), (68, -16, 11), (150, 4, 8) })
                    p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0xE8A21F));
                break;
            case Filling.Ham:
                var ham = Wave(204, 24, -26, 8, 68);
                p.Solid(ham, Color.Rgb(0xF2808A), 8);
                p.Within(ham, static p => p.Fill(Craft.Box(0, 16, 430, 14), Color.Rgb(0xFFD9D6)));
                break;
            case Filling.Lettuce:
                p.Solid(Wave(216, 24, -30, 16, 48), Color.Rgb(0x6CC24A), 9);
                foreach (var x in new[] { -150, -90, -30, 30, 90, 150 })
                    p.Stroke(Shape.Draw(o => o.Move(x, 16).Line(x + 10, -14)), Color.Rgb(0xB9E58C), 7);
                break;
            default:
                foreach (var x in new[] { -132, 0, 132 })
                {
                    p.Solid(Craft.Box(x, 0, 150, 54, 24), Color.Rgb(0xE23B3B), 9);
                    p.Fill(Craft.Box(x, 8, 118, 20, 10), Color.Rgb(0xFF8A73));
                    foreach (var seed in new[] { -34, 0, 34 })
                        p.Fill(Shape.Ellipse(Rect.Around(new(x + seed, 8), new(14, 8))), Color.Rgb(0xFFE08A));
                }
                break;
        }
    });

    /// <summary>What it looks like before it is in a sandwich.</summary>
    public static Picture Whole(Filling filling) => filling switch
    {
        Filling.Cheese => s_cheese,
        Filling.Ham => s_ham,
        Filling.Lettuce => Pictures.Get("leafy green"),
        _ => Pictures.Get("tomato"),
    };

    private static readonly Picture s_cheese = Picture.Draw("slice of cheese", 200, 200, static p =>
    {
        p.Solid(Craft.Box(0, 0, 180, 176, 18), Color.Rgb(0xFFC73D), 10);
        foreach (var (x, y, size) in new[] { (-46, 42, 18), (40, 50, 12), (4, -4, 22), (-52, -44, 13), (52, -40, 18) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0xE8A21F));
    });

    private static readonly Picture s_ham = Picture.Draw("slice of ham", 200, 200, static p =>
    {
        p.Solid(Shape.Ellipse(Rect.Around(default, new(190, 172))), Color.Rgb(0xFFD9D6), 10);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 4), new(160, 138))), Color.Rgb(0xF2808A));
        p.Fill(Shape.Ellipse(Rect.Around(new(-22, 16), new(56, 30))), Color.Rgb(0xFFB3B5));
        p.Fill(Shape.Ellipse(Rect.Around(new(34, -20), new(40, 22))), Color.Rgb(0xFFB3B5));
    });

    /// <summary>A leaf or slice whose lower edge goes up and down.</summary>
    private static Shape Wave(float half, float top, float bottom, float swing, float length) => Shape.Draw(o =>
    {
        o.Move(-half, top).Line(half, top).Line(half, bottom);
        var side = 1;
        for (var x = half; x > -half; x -= length)
        {
            var next = MathF.Max(x - length, -half);
            o.Curve((x + next) / 2, bottom + (side * swing * 2), next, bottom);
            side = -side;
        }
        o.Close();
    });
}
