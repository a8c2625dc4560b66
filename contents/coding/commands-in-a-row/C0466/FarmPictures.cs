/*
 * Draws a bale of straw and a pair of pumpkins, from back to front: a later fill covers an earlier
 * one, so the order of the calls decides what is in front. Both pictures are made once and kept in
 * static properties.
 */
namespace Tovana.Contents.Coding.C0466;

/// <summary>What lies about on a farm in autumn.</summary>
internal static class FarmPictures
{
    private static readonly Color s_straw = Color.Rgb(0xE9BE5A), s_pumpkin = Color.Rgb(0xF28A2E);

    /// <summary>Straw, rolled up.</summary>
    public static Picture Bale { get; } = Picture.Draw("bale of straw", 220, 170, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(6, -66), new(206, 30))), Colors.Shadow);
        p.Solid(Craft.Box(24, 4, 150, 140, 40), s_straw.Darker(0.1f), 9);
        p.Solid(Shape.Ellipse(Rect.Around(new(-40, 4), new(116, 142))), s_straw, 7);
        foreach (var size in new[] { 0.72f, 0.42f, 0.16f })
            p.Stroke(Shape.Ellipse(Rect.Around(new(-40, 4), new Vector2(116, 142) * size)), s_straw.Darker(0.2f), 6);
    });

    public static Picture Pumpkins { get; } = Picture.Draw("pumpkins", 230, 130, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -48), new(220, 26))), Colors.Shadow);
        // The smaller one goes first, so that the other covers its left side: it begins at x =
        // 3.2, and the one in front reaches to 17.
        Pumpkin(p, new(52, -10), 0.8f);
        Pumpkin(p, new(-44, 0), 1);
    });

    private static void Pumpkin(Painter p, Vector2 at, float size)
    {
        p.Fill(Craft.Box(at.X + 4, at.Y + (50 * size), 14 * size, 26 * size, 5), Colors.Green.Darker(0.3f));
        // The outer ribs go first, so the lighter middle lies on top. At size 1 they reach 34 + 27
        // = 61 to either side.
        foreach (var (x, width, shade) in new[] { (-34f, 54f, 0.12f), (34, 54, 0.12f), (-17, 56, 0.05f), (17, 56, 0.05f), (0, 50, 0) })
            p.Fill(Shape.Ellipse(Rect.Around(at + new Vector2(x * size, 0), new Vector2(width, 92) * size)), s_pumpkin.Darker(shade));
    }
}
