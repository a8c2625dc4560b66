/*
 * Draws playroom furniture and toys, each around an origin at the middle of its foot, so a caller
 * gives only the spot on the floor. Every method paints from back to front: body first, then
 * openings, cloth or marks on top.
 */
namespace Tovana.Stock;

internal static class Toys
{
    /// <summary>A low row of open boxes with toys in them; things can stand on it.</summary>
    public static void Cubbies(this Scenery s, float x, float y, int count, Color color) => s.At(x, y, 1, s =>
    {
        const float Side = 176;
        // Centres the row on x: three boxes of 176 start at -264.
        var left = -count * Side / 2;
        s.Box(left - 12, -10, (count * Side) + 24, 24, 8, Palette.Navy.WithAlpha(0.13f));
        s.Box(left - 8, 0, (count * Side) + 16, 200, 14, color);
        // The upper side of this board is at 204, which is where things on the shelf have to
        // stand.
        s.Box(left - 14, 184, (count * Side) + 28, 20, 8, Palette.Wood);
        Color[] baskets = [Palette.Coral, Palette.Honey, Palette.Sage, Palette.Lilac];
        for (var i = 0; i < count; i++)
        {
            var middle = left + ((i + 0.5f) * Side);
            s.Box(middle - 78, 14, 156, 160, 8, color.Darker(0.16f));
            // Even places hold a basket, odd ones a row of books that changes with i.
            if (i % 2 == 0)
            {
                s.Box(middle - 66, 16, 132, 92, 14, baskets[i % baskets.Length]);
                s.Box(middle - 70, 92, 140, 18, 8, baskets[i % baskets.Length].Darker(0.1f));
                s.Box(middle - 18, 58, 36, 14, 7, baskets[i % baskets.Length].Darker(0.2f));
            }
            else
                s.Books(middle - 68, 16, 5, i * 3);
        }
    });

    /// <summary>A play tent of striped cloth.</summary>
    public static void Tent(this Scenery s, float x, float y, Color cloth, Color stripes) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 440, 0.14f);
        // The poles cross above the cloth, at about 454; the tent is painted next and hides their
        // lower ends.
        s.Line(Palette.Oak, 13, new(-26, 500), new(30, 400));
        s.Line(Palette.Oak, 13, new(26, 500), new(-30, 400));
        var tent = Shape.Rounded(16, new(-196, 0), new(-16, 440), new(16, 440), new(196, 0));
        s.Fill(tent, cloth);
        s.Within(tent, s =>
        {
            // Stripes fan out from a point above the peak, with feet at -208, -104, 0, 104 and
            // 208. The outer ones pass the edge of the tent, so they need the clip.
            for (var i = -4; i <= 4; i += 2)
                s.Fill(Shape.Polygon(new(0, 470), new((i * 52) - 26, 0), new((i * 52) + 26, 0)), stripes.WithAlpha(0.75f));
        });
        s.Fill(Shape.Draw(o => o.Move(-84, 0).Curve(-60, 180, 0, 270).Curve(60, 180, 84, 0).Close()), Palette.Navy.Lighter(0.2f));
        foreach (var side in new[] { -1, 1 })
            s.Fill(Shape.Draw(o => o.Move(0, 284).Curve(side * 40, 170, side * 104, 0).Line(side * 62, 0).Curve(side * 60, 140, 0, 284).Close()), stripes.Darker(0.1f));
    });

    /// <summary>A tower of wooden blocks.</summary>
    public static void Blocks(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 330, 0.14f);
        s.Box(-140, 0, 84, 84, 10, Palette.Coral);
        s.Box(-42, 0, 84, 84, 10, Palette.Teal);
        s.Box(56, 0, 84, 84, 10, Palette.Honey);
        s.Box(-92, 84, 84, 84, 10, Palette.Sun);
        s.Box(8, 84, 84, 84, 10, Palette.Lilac);
        s.Fill(Shape.Rounded(10, new(-44, 168), new(0, 240), new(44, 168)), Palette.Brick);
        // Repeats the corners of the five square blocks above, so move both together; 42 is half a
        // block.
        foreach (var (left, bottom) in new[] { (-140, 0), (-42, 0), (56, 0), (-92, 84), (8, 84) })
            s.Circle(left + 42, bottom + 42, 20, Palette.White.WithAlpha(0.4f));
    });
}
