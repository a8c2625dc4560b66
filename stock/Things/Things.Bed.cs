/*
 * Draws a bed in two layers, chosen by depth: back with pillow, and front with blanket and posts.
 * Drawing Back, then a sleeper, then Front puts the sleeper between them; Whole draws both at
 * once.
 */
namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A bed seen from its foot, 520 wide, held by its middle. Who lies between its back and its front is covered up to the chin.</summary>
    /// <param name="color">That of the blanket.</param>
    public static Picture Bed(Color? color = null, Depth depth = Depth.Whole)
    {
        var (wood, cloth) = (Color.Rgb(0xD79B63), color ?? Colors.Blue);
        return Make(580, 500, p =>
        {
            if (depth != Depth.Front)
            {
                p.Solid(Craft.Box(0, 0, 500, 470, 90), wood, 12);
                p.Fill(Craft.Box(0, 12, 420, 390, 60), wood.Sunny(0.35f));
                p.Solid(Craft.Box(0, 70, 400, 200, 80), cloth.Lighter(0.72f), 12);
            }
            // Back ends here; Front has skipped the block above, and Whole passes through both.
            if (depth == Depth.Back)
                return;
            var blanket = Shape.Draw(static o => o.Move(-250, -200).Line(-250, -20).Curve(-240, 26, -190, 22).Curve(0, 52, 190, 22).Curve(240, 26, 250, -20).Line(250, -200).Close());
            p.Fill(blanket, cloth);
            // Keeps the pattern inside the blanket: the hem's strokes run to 262, past its edge at
            // 250.
            p.Within(blanket, p =>
            {
                // Two rows of six stars, the second 40 further right and 62 lower: star 7 lands at
                // (-89, -128).
                for (var i = 0; i < 12; i++)
                    p.Fill(Shape.Star(5, 20, 10).Move(-215 + (i % 6 * 86) + (i / 6 * 40), -66 - (i / 6 * 62)), Color.White.WithAlpha(0.45f));
                p.Stroke(Shape.Draw(static o => o.Move(-262, 6).Curve(0, 44, 262, 6)), Color.White, 44);
                p.Stroke(Shape.Draw(static o => o.Move(-262, -18).Curve(0, 20, 262, -18)), cloth.Darker(0.15f), 6);
            });
            foreach (var x in new[] { -232, 232 })
                p.Solid(Craft.Box(x, -180, 46, 130, 20), wood, 10);
            p.Solid(Craft.Box(0, -176, 520, 84, 30), wood, 12);
            p.Glint(Rect.Around(new(0, -150), new(430, 10)));
        }, $"{cloth} {depth}");
    }
}
