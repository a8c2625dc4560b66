namespace Tovana.Contents.Exp;

/// <summary>The reef whose coral is broken, the little fish who lived in it, and Bimo, who has dived down to help.</summary>
internal static class Reef
{
    public static SkeletonData LittleFish => Animals.Get("green fish");

    /// <summary>It has no rocks of its own: corals grow only on those that a stage brings along.</summary>
    public static Backdrop Place => Backdrops.SandySeabed;

    /// <summary>With five soft arms.</summary>
    public static Picture Starfish { get; } = Picture.Draw("starfish", 200, 200, static p =>
    {
        var (star, color) = (Shape.Star(5, 78, 36), Color.Rgb(0xFF9A56));
        p.Stroke(star, color.Darker(0.14f), 34);
        p.At(0, 5, p =>
        {
            p.Fill(star, color);
            p.Stroke(star, color, 26);
            for (var arm = 0; arm < 5; arm++)
                p.At(Craft.Turned(0, 0, arm * 72), p =>
                {
                    foreach (var (y, size) in new[] { (26f, 8f), (48, 6), (68, 5) })
                        p.Fill(Shape.Circle(new(0, y), size), color.Lighter(0.5f));
                });
        });
    });

    /// <summary>The ground of the sea, as one sees it from above.</summary>
    public static Picture Floor(bool isEvening) => Picture.Draw($"sea floor {isEvening}", Backdrop.Width, Screen.Height, p =>
    {
        var (light, deep) = isEvening ? (Color.Rgb(0x4C8FB5), Color.Rgb(0x2F6391)) : (Color.Rgb(0x63CFDD), Color.Rgb(0x3A9FCB));
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Screen.Height), Paint.Radial(new(0, 80), 1250, light, deep));
        foreach (var (x, y, width) in new[] { (-820f, 330f, 460f), (-330, 430, 300), (520, 400, 420), (930, 60, 360), (-960, -80, 380), (-700, -420, 520), (640, -400, 520) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, width * 0.38f))), Color.Rgb(0xF3DFA8, isEvening ? 0.16f : 0.3f));
        for (var i = 0; i < 26; i++)
        {
            var (x, y) = (-1150 + (i * 617 % 2300), -480 + (i * 283 % 980));
            p.Stroke(Shape.Draw(o => o.Move(x - 60, y).Curve(x - 20, y + 26, x + 20, y - 18, x + 64, y + 8)), Color.White.WithAlpha(0.16f), 6);
        }
    });
}
