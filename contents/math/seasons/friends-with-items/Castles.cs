namespace Tovana.Contents.Math.Seasons;

/// <summary>Four castles of sand or snow, each with other towers.</summary>
internal static class Castles
{
    private const float Width = 260, Height = 240, Ground = -Height / 2;

    /// <summary>Where towers stand, how wide and how high they are, and whether they end in a point.</summary>
    private static readonly (float X, float Width, float Height, bool IsPointed)[][] s_towers =
    [
        [(-76, 62, 130, false), (76, 62, 130, false), (0, 80, 170, true)],
        [(0, 110, 120, false), (0, 66, 190, false)],
        [(-82, 56, 110, true), (-20, 64, 170, true), (50, 70, 130, true)],
        [(-70, 74, 160, false), (20, 66, 110, false), (84, 52, 80, true)],
    ];

    /// <param name="number">Which one, from 0 on.</param>
    /// <param name="material">What it is made of.</param>
    /// <param name="walls">Their colour.</param>
    /// <param name="roofs">The colour of roofs and ground.</param>
    /// <param name="finery">What is on every other castle, instead of a flag.</param>
    public static Picture Get(int number, string material, Color walls, Color roofs, string finery) => Picture.Draw($"{material} castle {number}", Width, Height, p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-128, Ground).Curve(-110, Ground + 56, -40, Ground + 58).Line(40, Ground + 58).Curve(110, Ground + 56, 128, Ground).Close()), roofs);
        foreach (var (x, width, height, isPointed) in s_towers[number])
            Tower(p, walls, roofs, x, width, height, isPointed);
        p.Fill(Shape.Box(new(-17, Ground, 34, 46), 16), roofs.Darker(0.35f));
        var (at, _, top, _) = s_towers[number].MaxBy(static tower => tower.Height);
        p.Draw(Pictures.Get(number % 2 == 0 ? "triangular flag" : finery), Rect.Around(new(at + 8, Ground + top + 26), new(46)));
    });

    private static void Tower(Painter p, Color walls, Color roofs, float x, float width, float height, bool isPointed)
    {
        var (left, top) = (x - (width / 2), Ground + height);
        p.Fill(Shape.Polygon(new(left - 7, Ground + 10), new(left + width + 7, Ground + 10), new(left + width, top - 20), new(left, top - 20)), walls);
        p.Fill(Shape.Polygon(new(x + (width * 0.2f), Ground + 10), new(left + width + 7, Ground + 10), new(left + width, top - 20), new(x + (width * 0.2f), top - 20)), walls.Darker(0.08f));
        if (isPointed)
            p.Fill(Shape.Rounded(8, new(left - 8, top - 24), new(left + width + 8, top - 24), new(x, top + 16)), roofs);
        else
            for (var i = 0; i < 3; i++)
                p.Fill(Shape.Box(new(left - 4 + (i * (width - 10) / 2.4f), top - 26, width / 4, 26), 4), walls.Darker(0.04f));
        p.Fill(Shape.Box(new(x - 6, top - 56, 12, 20), 6), roofs.Darker(0.35f));
    }
}
