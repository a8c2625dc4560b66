namespace Tovana.Contents.Exp.E0761;

/// <summary>A video call from a phone that lies in the snow, as one sees it on Bimo's phone.</summary>
internal static class CallPicture
{
    public const int FrameOrder = 20;
    public const float NearSize = 6, FarSize = 1.35f, UnknownHeight = 420;

    /// <summary>Where the goat stands: so near that only an eye fits into the hole, and a few steps back.</summary>
    public static readonly Vector2 Near = new(-584, -1154), Far = new(20, -330);

    public static readonly Vector2 Screen = new(1260, 820);

    private const float HoleRadius = 105;

    private static readonly Vector2 s_hole = new(0, 60);

    /// <summary>High up, with the rock on which the goat stands.</summary>
    public static Backdrop View => Backdrops.AmongPeaks.With(static place =>
        place.Picture(MountainRescue.Crag, MountainRescue.CragBelow(Far, FarSize), MountainRescue.CragHeight * FarSize, order: -1));

    /// <summary>All that lies around the picture: the phone, and the paws that hold it.</summary>
    public static Picture Frame { get; } = Picture.Draw("phone in two paws", Backdrop.Width, Backdrop.Height, static p =>
    {
        var (screen, all) = (Shape.Box(Rect.Around(default, Screen), 50), Shape.Box(Rect.Around(default, new(Backdrop.Width, Backdrop.Height))));
        p.Fill(all.Cut(screen), Paint.Linear(new(0, 540), new(0, -540), Color.Rgb(0xD9ECFA), Color.Rgb(0xF7FBFF)));
        foreach (var (x, y, size) in new[] { (-860f, 380f, 16f), (-760, 140, 10), (-900, -60, 12), (820, 420, 12), (760, 180, 16), (900, 20, 10), (-1080, 240, 14), (1080, 300, 14) })
            p.Fill(Shape.Circle(new(x, y), size), Color.White);
        var body = Shape.Box(Rect.Around(default, Screen + new Vector2(72)), 84);
        p.Fill(body.Cut(screen), Color.Rgb(0x3B3A5A));
        foreach (var side in new[] { -1, 1 })
        {
            var arm = Shape.Draw(o => o.Move(side * 700, -80).Curve(side * 820, -60, side * 900, -200, side * 1000, -560).Line(side * 700, -560).Curve(side * 720, -400, side * 640, -300, side * 700, -80).Close());
            p.Fill(arm, s_fur.Darker(0.06f));
            foreach (var i in new[] { 0, 1, 2 })
                p.Solid(Craft.Box(side * 668, -90 - (i * 84), 130, 78, 38), s_fur, 7);
        }
    });

    /// <summary>Snow all over the picture, with a hole for one eye.</summary>
    public static Picture Snow { get; } = Picture.Draw("snow on the phone", Screen.X, Screen.Y, static p =>
    {
        var snow = Shape.Box(Rect.Around(default, Screen)).Cut(Shape.Circle(s_hole, HoleRadius));
        p.Fill(snow, Color.Rgb(0xEEF6FD));
        p.Within(snow, static p =>
        {
            foreach (var (x, y, width, height) in new[] { (-430f, 250f, 460f, 230f), (380, 290, 520, 200), (-480, -60, 380, 240), (450, -20, 440, 260), (-240, -300, 560, 210), (330, -320, 520, 190), (0, 330, 300, 110) })
            {
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y - 12), new(width, height))), Color.Rgb(0xD3E5F5));
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, height))), Color.White);
            }
            p.Stroke(Shape.Circle(s_hole, HoleRadius + 8), Color.Rgb(0xC4DAEE), 18);
        });
    });

    /// <summary>What the phone shows of somebody it doesn't know.</summary>
    public static Picture Unknown { get; } = Picture.Draw("eye in the snow", 420, UnknownHeight, static p =>
    {
        p.Fill(Shape.Circle(200), Color.White);
        foreach (var (x, y, size) in new[] { (-90f, 100f, 60f), (110, 80, 50), (-110, -80, 66), (90, -110, 58) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0xE3EFFA));
        p.Fill(Shape.Circle(82), Color.Rgb(0xB08D72));
        p.Fill(Shape.Ellipse(Rect.Around(default, new(84, 104))), Color.Rgb(0x3A2B2C));
        p.Fill(Shape.Circle(new(14, 22), 17), Color.White);
    });

    private static readonly Color s_fur = Color.Rgb(0x6EC1F2);
}
