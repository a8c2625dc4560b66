namespace Tovana.Contents.Exp;

/// <summary>Milo, a little mountain goat who is snowed in, and the mountain on which he waits for help.</summary>
internal static class MountainRescue
{
    /// <summary>Of the rock on which he stands, and how far below its upper edge his feet are.</summary>
    public const float CragHeight = 560, Snow = 34;

    public static SkeletonData Milo => Animals.Get("mountain goat");

    /// <summary>A needle of rock, as broad above as somebody small needs to stand on it.</summary>
    public static Picture Crag { get; } = Picture.Draw("crag", 520, CragHeight, static p =>
    {
        var rock = Shape.Rounded(12, new(-196, 232), new(204, 236), new(176, 130), new(188, 60), new(122, -70), new(132, -150), new(96, -280), new(-84, -280), new(-104, -130), new(-146, -50), new(-140, 40), new(-182, 120));
        p.Fill(rock, Paint.Linear(new(0, 240), new(0, -280), Color.Rgb(0xA79EB4), Color.Rgb(0x7E7A9C)));
        p.Within(rock, static p =>
        {
            p.Fill(Shape.Rounded(8, new(20, 260), new(220, 260), new(220, -300), new(60, -300), new(84, -140), new(40, -40), new(76, 70), new(30, 150)), Color.White.WithAlpha(0.14f));
            foreach (var (x, y, width) in new[] { (-90f, 120f, 90f), (70, 96, 70), (-70, -10, 70), (60, -90, 80), (-40, -170, 60) })
                p.Fill(Shape.Rounded(6, new(x - (width / 2), y), new(x + (width / 2), y + 12), new(x + (width * 0.3f), y - 12), new(x - (width * 0.4f), y - 10)), Color.Rgb(0x5F5C82).WithAlpha(0.45f));
            foreach (var (x, y, width) in new[] { (-130f, 62f, 90f), (150, 44, 90), (-108, -64, 70), (104, -84, 70) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, 26))), Color.Rgb(0xE9F2FB));
        });
        var snow = Shape.Soft(new(-214, 236), new(-150, 268), new(-40, 262), new(60, 272), new(160, 262), new(218, 236), new(186, 206), new(140, 216), new(96, 184), new(40, 212), new(-20, 192), new(-80, 214), new(-134, 180), new(-180, 210));
        p.Fill(snow.Move(0, -8), Color.Rgb(0xBDD5EC));
        p.Fill(snow, Color.White);
    });

    /// <summary>The same among clouds, as somebody sees it who flies.</summary>
    public static Picture CragInClouds { get; } = Picture.Draw("crag in clouds", 620, 700, static p =>
    {
        p.Draw(Crag, Rect.Around(new(0, 350 - (CragHeight / 2)), new(520, CragHeight)));
        p.Draw(Things.Fog(), Rect.Around(new(-130, -190), new(350, 250)));
        p.Draw(Things.Fog(), Rect.Around(new(120, -220), new(370, 260)));
    });

    /// <summary>What of it goes on below those clouds, further down than one sees.</summary>
    public static Picture Foot { get; } = Picture.Draw("foot of a crag", 320, 2000, static p =>
    {
        var rock = Shape.Rounded(12, new(-88, 1000), new(98, 1000), new(104, 780), new(130, 610), new(122, 390), new(152, 150), new(158, -1000), new(-156, -1000), new(-140, 190), new(-118, 370), new(-122, 630), new(-94, 810));
        p.Fill(rock, Paint.Linear(new(0, 1000), new(0, -1000), Color.Rgb(0x7E7A9C), Color.Rgb(0xA9B4D6)));
        p.Within(rock, static p =>
        {
            foreach (var (x, y, width) in new[] { (-40f, 830f, 80f), (50, 700, 80), (-60, 540, 90), (40, 390, 100), (-50, 210, 110), (60, 50, 90), (-60, -120, 110) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, 26))), Color.Rgb(0xE9F2FB).WithAlpha(0.8f));
        });
    });

    /// <summary>Stands the rock so that whoever is on it has its feet at this place.</summary>
    public static Vector2 CragBelow(Vector2 feet, float size = 1) => feet - new Vector2(0, size * ((CragHeight / 2) - Snow));
}
