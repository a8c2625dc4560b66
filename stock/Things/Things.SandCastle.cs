/*
 * Draws a castle from a row of s_sandTowers, in the colours of sand or of snow. Both public
 * methods lead to the private SandCastle, which paints a mound, the towers through SandTower, a
 * gate, and a flag or finery on the highest tower. All heights count from SandGround, the lower
 * edge of the picture.
 */
namespace Tovana.Stock;

/// <content>Four castles of sand or snow, each with other towers.</content>
public static partial class Things
{
    /// <summary>
    /// The highest tower, 190, carries a flag whose upper edge is 49 above it: 239 of the 240 there
    /// are. A higher tower needs a larger SandHeight.
    /// </summary>
    private const float SandWidth = 260, SandHeight = 240, SandGround = -SandHeight / 2;

    /// <summary>Where towers stand, how wide and how high they are, and whether they end in a point.</summary>
    private static readonly (float X, float Width, float Height, bool IsPointed)[][] s_sandTowers =
    [
        [(-76, 62, 130, false), (76, 62, 130, false), (0, 80, 170, true)],
        [(0, 110, 120, false), (0, 66, 190, false)],
        [(-82, 56, 110, true), (-20, 64, 170, true), (50, 70, 130, true)],
        [(-70, 74, 160, false), (20, 66, 110, false), (84, 52, 80, true)],
    ];

    /// <param name="number">Which of the four, from 0 on.</param>
    public static Picture SandCastle(int number = 0) => SandCastle(number, Color.Rgb(0xE3B873), Color.Rgb(0xC99755), "spiral shell");

    public static Picture SnowCastle(int number = 0) => SandCastle(number, Color.Rgb(0xE3EFFA), Color.Rgb(0x9FC3E6), "star");

    /// <param name="finery">What is on every other castle, instead of a flag.</param>
    private static Picture SandCastle(int number, Color walls, Color roofs, string finery) => Make(SandWidth, SandHeight, p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-128, SandGround).Curve(-110, SandGround + 56, -40, SandGround + 58).Line(40, SandGround + 58).Curve(110, SandGround + 56, 128, SandGround).Close()), roofs);
        // Towers are painted in the order of their row, so a later one covers those before it: in
        // the second castle the slim one stands in front of the broad one. The number must be 0 to
        // 3, as it is used as an index unchanged.
        foreach (var (x, width, height, isPointed) in s_sandTowers[number])
            SandTower(p, walls, roofs, x, width, height, isPointed);
        p.Fill(Shape.Box(new(-17, SandGround, 34, 46), 16), roofs.Darker(0.35f));
        var (at, _, top, _) = s_sandTowers[number].MaxBy(static tower => tower.Height);
        p.Draw(Pictures.Get(number % 2 == 0 ? "triangular flag" : finery), Rect.Around(new(at + 8, SandGround + top + 26), new(46)));
    }, $"{number} {walls}");

    private static void SandTower(Painter p, Color walls, Color roofs, float x, float width, float height, bool isPointed)
    {
        var (left, top) = (x - (width / 2), SandGround + height);
        p.Fill(Shape.Polygon(new(left - 7, SandGround + 10), new(left + width + 7, SandGround + 10), new(left + width, top - 20), new(left, top - 20)), walls);
        p.Fill(Shape.Polygon(new(x + (width * 0.2f), SandGround + 10), new(left + width + 7, SandGround + 10), new(left + width, top - 20), new(x + (width * 0.2f), top - 20)), walls.Darker(0.08f));
        // The wall ends 20 below the top. Point and battlements begin 24 and 26 below it, so they
        // overlap the wall and leave no gap.
        if (isPointed)
            p.Fill(Shape.Rounded(8, new(left - 8, top - 24), new(left + width + 8, top - 24), new(x, top + 16)), roofs);
        else
            for (var i = 0; i < 3; i++)
                p.Fill(Shape.Box(new(left - 4 + (i * (width - 10) / 2.4f), top - 26, width / 4, 26), 4), walls.Darker(0.04f));
        p.Fill(Shape.Box(new(x - 6, top - 56, 12, 20), 6), roofs.Darker(0.35f));
    }
}
