/*
 * Draws a playground slide from the measures in one SlideLook. Slide paints the whole of it at a
 * spot, while SlideBack and SlideFront let a caller paint a figure between the two calls. Both
 * halves must get the same look and origin, since each traces the way down through Way.
 */
namespace Tovana.Stock;

/// <summary>Slides, in two layers: whoever uses one is between them.</summary>
internal static class Slides
{
    private const float Post = 22, Handrail = 112, Thickness = 34;

    /// <summary>
    /// Held in a field because the static lambda in Slide can't capture anything.
    /// </summary>
    private static readonly SlideLook s_look = new(Palette.Sun);

    public static void Slide(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, static s =>
    {
        s.Shadow(0, 0, s_look.Width);
        s.SlideBack(s_look);
        s.SlideFront(s_look);
    });

    /// <summary>Steps, platform, handrail and the way down.</summary>
    public static void SlideBack(this Scenery s, SlideLook look)
    {
        var (foot, top, edge) = (look.Foot, look.Top, look.Edge);
        foreach (var x in new[] { top.X + 14, edge.X - 14 })
            s.Box(x - (Post / 2), 0, Post, top.Y + Handrail, 8, Palette.Ocean);
        s.Line(Palette.Ocean, 14, new(top.X + 14, top.Y + Handrail - 8), new(edge.X - 14, edge.Y + Handrail - 8));
        s.Line(Palette.Ocean, Post, new(foot.X + 30, 0), new(top.X + 14, top.Y));
        const int Steps = 6;
        // Starts at 1 and stops before Steps, so five treads are drawn; i = 3 lies halfway up.
        for (var i = 1; i < Steps; i++)
            s.Box(foot.X + ((top.X - foot.X) * i / Steps) - 6, (top.Y * i / Steps) - 8, 78, 18, 8, Palette.Sky);
        // Raised by 17, against -2 in SlideFront, so this darker band shows behind the front one.
        s.Line(look.Color.Darker(0.12f), Thickness, Way(look, Thickness / 2));
    }

    /// <summary>The edge of the platform and of the way down, as far as it is before those who slide.</summary>
    public static void SlideFront(this Scenery s, SlideLook look)
    {
        s.Box(look.Top.X - 12, look.Top.Y - 30, look.Platform + 24, 34, 12, Palette.Honey);
        s.Line(look.Color, Thickness, Way(look, -2));
        s.Line(look.Color.Lighter(0.35f), 7, Way(look, 6));
        s.Box(look.End.X - 46, 0, Post, look.End.Y - 8, 6, Palette.Ocean);
    }

    private static Shape Way(SlideLook look, float rise)
    {
        var (edge, bend, end) = (look.Edge, look.Bend, look.End);
        return Shape.Draw(o => o.Move(edge.X, edge.Y).Curve(bend.Upper.X, bend.Upper.Y, bend.Lower.X, bend.Lower.Y, end.X, end.Y)).Move(0, rise);
    }
}
