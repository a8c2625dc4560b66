/*
 * Draws a van from above in layers: wheels, body, lights and mirrors, windscreen, the roof's
 * ground, and last what DrawRoof puts on it. The order matters, because later layers cover parts
 * of earlier ones. The van lies along the x axis, and its pairs come from multiplying y by a side
 * of -1 or 1, which keeps both halves alike. What lies on the roof has to fit its panel, from -139
 * to 83 along the van and 49 to each side.
 */
namespace Tovana.Stock;

/// <summary>Long vehicles for maps, seen from above. Their noses point to the right; turned, they drive anywhere.</summary>
public static class VansFromAbove
{
    /// <summary>
    /// The name holds both colour and roof, so that pictures which differ in either have different
    /// names.
    /// </summary>
    public static Picture Get(Color paint, VanRoof roof) => Picture.Draw($"van from above {paint} {roof}", 320, 140, p =>
    {
        // Wheels reach 66 from the middle and the body only 58, so a rim of 8 stays visible once
        // the body covers them.
        foreach (var x in new[] { -96, 92 })
            foreach (var y in new[] { -55, 55 })
                p.Fill(Craft.Box(x, y, 52, 22, 8), VehicleParts.Rubber);
        p.Solid(Shape.Draw(static o => o.Move(-150, -46).Line(-150, 46).Curve(-150, 58, -138, 58).Line(118, 58).Curve(150, 54, 152, 0).Curve(150, -54, 118, -58).Line(-138, -58).Curve(-150, -58, -150, -46).Close()), paint, 9);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(139, side * 36), new(14, 22))), Color.Rgb(0xFFF3B0));
            p.Fill(Craft.Box(-145, side * 38, 8, 24, 4), Color.Rgb(0xC23B4E));
            p.Fill(Craft.Box(96, side * 64, 14, 12, 5), paint.Darker(0.2f));
        }
        p.Fill(Shape.Draw(static o => o.Move(92, 48).Line(108, 48).Curve(130, 30, 130, 0).Curve(130, -30, 108, -48).Line(92, -48).Close()), Color.Rgb(0x35506B));
        p.Fill(Shape.Rounded(5, new(98, 40), new(110, 38), new(118, 8), new(98, 8)), Color.White.WithAlpha(0.25f));
        // Apples lie on a dark ground, which reads as an open bed; the other roofs are lighter
        // than the body.
        p.Solid(Craft.Box(-28, 0, 222, 98, 16), roof == VanRoof.Apples ? paint.Darker(0.35f) : paint.Lighter(0.14f), 6);
        DrawRoof(p, paint, roof);
    });

    private static void DrawRoof(Painter p, Color paint, VanRoof roof)
    {
        // A value without a case leaves the panel plain.
        switch (roof)
        {
            case VanRoof.Hatches:
                foreach (var side in new[] { -1, 1 })
                    p.Fill(Craft.Box(-28, side * 40, 206, 8, 4), Color.White.WithAlpha(0.8f));
                foreach (var x in new[] { -96, -28, 40 })
                    p.Solid(Craft.Box(x, 0, 40, 40, 9), paint.Darker(0.14f), 4);
                break;
            case VanRoof.Ladder:
                foreach (var side in new[] { -1, 1 })
                    p.Fill(Craft.Box(-36, side * 15, 190, 8, 4), VehicleParts.Metal);
                // Eight rungs, from -120 to 48, which stay within the rails' end at 59 and clear
                // of the blue lights from 63 on.
                for (var x = -120; x <= 52; x += 24)
                    p.Fill(Craft.Box(x, 0, 8, 34, 3), VehicleParts.Metal);
                foreach (var side in new[] { -1, 1 })
                    p.Fill(Craft.Box(72, side * 28, 18, 28, 7), Color.Rgb(0x7FC8FF));
                break;
            case VanRoof.Cross:
                p.Fill(Craft.Box(-40, 0, 70, 24, 5), Colors.Red);
                p.Fill(Craft.Box(-40, 0, 24, 70, 5), Colors.Red);
                foreach (var side in new[] { -1, 1 })
                    p.Fill(Craft.Box(66, side * 28, 18, 28, 7), Color.Rgb(0x7FC8FF));
                break;
            case VanRoof.IceCream:
                p.Fill(Shape.Rounded(8, new(-122, 0), new(-30, 27), new(-30, -27)), Color.Rgb(0xE5A75B));
                // The floats in the first entry make the whole array one of floats. The third
                // scoop overlaps the other two, so it comes last.
                foreach (var (x, y, scoop) in new[] { (-8f, 18f, Colors.Pink), (-8, -18, Color.Rgb(0xFFF3D6)), (22, 0, Color.Rgb(0x8A5A3C)) })
                    p.Solid(Shape.Circle(new(x, y), 23), scoop, 5);
                p.Fill(Shape.Circle(new(46, 4), 9), Colors.Red);
                break;
            case VanRoof.Apples:
                for (var i = 0; i < 24; i++)
                {
                    // Whole-number division gives six columns of four, and odd columns sit 4
                    // higher. For i = 7 that is column 1, row 3, so (-81, 35), and 7 % 5 == 2
                    // makes this apple green.
                    var at = new Vector2(-116 + (i / 4 * 35), -32 + (i % 4 * 21) + (i / 4 % 2 * 4));
                    p.Solid(Shape.Circle(at, 16), i % 5 == 2 ? Colors.Green : Colors.Red, 4);
                    p.Fill(Shape.Circle(at + new Vector2(-4, 5), 4), Color.White.WithAlpha(0.45f));
                }
                break;
        }
    }
}
