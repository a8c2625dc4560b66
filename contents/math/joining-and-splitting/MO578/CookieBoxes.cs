namespace Tovana.Contents.Math.MO578;

/// <summary>What a bakery has for its cookies.</summary>
internal static class CookieBoxes
{
    private const float Hinge = 92;

    /// <summary>A baking tray, as wide as ten cookies.</summary>
    public static Picture Tray { get; } = Picture.Draw("baking tray", 1240, 252, static p =>
    {
        p.Solid(Craft.Box(0, 0, 1220, 240, 40), Colors.Steel, 12);
        p.Fill(Craft.Box(0, 4, 1176, 200, 26), Color.Rgb(0x6D7686));
        p.Fill(Craft.Box(0, -2, 1160, 188, 22), Color.Rgb(0xFFF3DC));
    });

    /// <summary>A box of cardboard, seen from above, with a heart on its lid.</summary>
    public static Vessel Make(Color color) => new(
        Picture.Draw($"cookie box back {color}", 420, 420, p =>
        {
            p.Solid(Craft.Box(0, -50, 396, 290, 18), color, 14);
            p.Fill(Craft.Box(0, -50, 352, 246, 10), Color.Rgb(0xFFF6E6));
            p.Fill(Craft.Box(0, 64, 352, 18), color.Darker(0.25f));
        }),
        Picture.Draw($"cookie box front {color}", 420, 420, p => p.Fill(Craft.Box(0, -184, 352, 8, 4), color.Lighter(0.5f))),
        Picture.Draw($"cookie box lid {color}", 420, 420, p =>
        {
            p.Solid(Craft.Box(0, -46, 402, 2 * (Hinge + 46), 16), color.Lighter(0.18f), 12);
            p.Fill(Craft.Box(-120, -46, 34, 2 * (Hinge + 40)), Color.White.WithAlpha(0.55f));
            p.Draw(Pictures.Get("red heart"), Rect.Around(new(60, -90), new(120)));
        }),
        new(-166, -166, 332, 222))
    {
        Hinge = Hinge,
        FoldedLid = Picture.Draw($"cookie box lid from below {color}", 420, 420, p =>
        {
            p.Fill(Craft.Box(0, Hinge + 52, 390, 112, 14), color.Darker(0.16f));
            p.Fill(Craft.Box(0, Hinge + 50, 350, 78, 8), color.Lighter(0.35f));
        }),
    };
}
