/*
 * Holds the pictures that come out of the machines, each drawn about its middle and kept in a
 * static property, so that every use shares one picture.
 */
namespace Tovana.Contents.Math.MS408;

/// <summary>What the machines make.</summary>
internal static class RoundThings
{
    /// <summary>
    /// MS408_Lever cuts its hollow with a radius of 86, just over half of this; a larger size would
    /// no longer fit in.
    /// </summary>
    public const float Size = 170;

    public static Picture Bubble { get; } = Picture.Draw("soap bubble", Size, Size, static p =>
    {
        p.Fill(Shape.Circle((Size / 2) - 4), Color.Rgb(0xBDEBFF, 0.6f));
        p.Stroke(Shape.Circle((Size / 2) - 5), Color.Rgb(0xFFFFFF, 0.95f), 6);
        p.Stroke(Shape.Draw(static o => o.Arc(Rect.Around(Vector2.Zero, new(118)), 20, 70)), Color.Rgb(0xFF9ED2, 0.7f), 10);
        p.Stroke(Shape.Draw(static o => o.Arc(Rect.Around(Vector2.Zero, new(118)), 200, 60)), Color.Rgb(0xA78BFF, 0.5f), 8);
        p.Fill(Shape.Ellipse(new(-48, 14, 34, 40)), Color.White.WithAlpha(0.9f));
    });

    public static Picture Pancake { get; } = Picture.Draw("pancake", Size, Size, static p =>
    {
        // The darker circle is 10 wider all round than the next one and remains as a crust.
        p.Fill(Shape.Circle((Size / 2) - 2), Color.Rgb(0xC97B35));
        p.Fill(Shape.Circle((Size / 2) - 12), Color.Rgb(0xF2B660));
        foreach (var (x, y, radius) in new[] { (-38f, 26f, 13f), (30, 40, 9), (42, -18, 12), (-20, -42, 10), (8, -4, 7) })
            p.Fill(Shape.Circle(new(x, y), radius), Color.Rgb(0xDE9643));
        p.Solid(Craft.Box(-4, 6, 44, 36, 8), Color.Rgb(0xFFF0A0), 6);
    });
}
