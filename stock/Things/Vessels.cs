/*
 * Makes vessels as layers of pictures around a shared middle: a back, a front and, where there is
 * one, a lid, with y growing upwards. Jar, Box, LaundryBasket and Purse first settle their colour,
 * each with a default of its own for null, and then hand the painting to Picture.Draw under a name
 * that holds the colours it uses. Gift and Basket pass the colour on and take their pictures from
 * Things. Body gives the same outline to the back and the front of the jar, so that the two fit.
 */
namespace Tovana.Stock;

/// <summary>Jars, boxes and baskets to be filled, opened and closed.</summary>
public static class Vessels
{
    private static readonly Color s_glass = Color.Rgb(0xE9F7FF);

    /// <summary>A jar of glass, in which one sees everything.</summary>
    public static Vessel Jar(Color? color = null)
    {
        // Null is not the same as red: both give a red lid, but only a given colour also tints the
        // glass, by 35 percent.
        var lid = color ?? Colors.Red;
        // A coloured jar has a breath of its colour in the glass.
        var glass = color is { } own ? Color.Lerp(s_glass, own, 0.35f) : s_glass;
        // The pictures must all stay 340 by 460, or their middles no longer meet. Things lie from
        // -122 to 122 across and from -196 to 134 in height, which keeps them within the wall,
        // whose inner side is at 131 and whose floor is at -201.
        return new(
            Picture.Draw($"jar back {glass}", 340, 460, p =>
            {
                p.Fill(Body(0), glass.WithAlpha(0.62f));
                p.Fill(Shape.Ellipse(new(-126, -206, 252, 56)), Color.Rgb(0x9CC3DE, 0.45f));
                // The mouth is 208 wide, twice the neck's 104, and its middle at 167 lies by the
                // neck's upper edge of 168.
                p.Fill(Shape.Ellipse(new(-104, 150, 208, 34)), Color.Rgb(0xB5D6EA, 0.8f));
            }),
            Picture.Draw("jar front", 340, 460, static p =>
            {
                // Cutting the outline that is 11 smaller out of the full one leaves only a rim.
                // Filled whole at a strength of 0.85, the front would veil what lies in the jar.
                p.Fill(Body(0).Cut(Body(11)), Color.Rgb(0xBFE0F2, 0.85f));
                p.Fill(Craft.Box(-108, 14, 17, 206, 8), Color.White.WithAlpha(0.7f));
                p.Fill(Craft.Box(-108, -118, 17, 28, 8), Color.White.WithAlpha(0.7f));
                p.Fill(Craft.Box(112, -20, 10, 130, 5), Color.White.WithAlpha(0.35f));
            }),
            Picture.Draw($"jar lid {lid}", 340, 460, p =>
            {
                p.Solid(Craft.Box(0, 178, 244, 58, 18), lid, 12);
                // Nine ridges, from -96 to 96, stay clear of the rounded ends of the lid at -122
                // and 122.
                for (var x = -96; x <= 96; x += 24)
                    p.Fill(Craft.Box(x, 176, 7, 34, 3), lid.Darker(0.16f));
                p.Fill(Craft.Box(0, 200, 200, 8, 4), Color.White.WithAlpha(0.4f));
            }),
            new(-122, -196, 244, 330));
    }

    /// <summary>A box of wood with a lid that lies on it.</summary>
    public static Vessel Box(Color? color = null)
    {
        var wood = color ?? Colors.Wood;
        return new(
            Picture.Draw($"box back {wood}", 400, 360, p =>
            {
                // This dark inner wall shows between the front's rim, which ends at 55, and the
                // board behind it, which begins at 87.
                p.Fill(Craft.Box(0, -6, 330, 210, 16), wood.Darker(0.48f));
                p.Fill(Craft.Box(0, 96, 344, 18, 9), wood.Darker(0.12f));
            }),
            Picture.Draw($"box front {wood}", 400, 360, p =>
            {
                var body = Shape.Rounded(16, new(-176, 46), new(-164, -160), new(164, -160), new(176, 46));
                p.Solid(body, wood, 14);
                foreach (var y in new[] { -42, -96 })
                    p.Fill(Craft.Box(0, y, 330, 6, 3), wood.Darker(0.16f));
                p.Solid(Craft.Box(0, 42, 366, 26, 12), wood.Sunny(0.22f), 7);
            }),
            Picture.Draw($"box lid {wood}", 400, 360, p =>
            {
                p.Board(wood.Sunny(0.34f), 8, new(-172, 54), new(172, 54), new(156, 98), new(-156, 98));
                // The edge is 380 wide and reaches from 31 to 65, so it laps over the front's rim,
                // which is 366 wide and ends at 55.
                p.Solid(Craft.Box(0, 48, 380, 34, 14), wood.Sunny(0.14f), 9);
                p.Solid(Craft.Box(0, 108, 74, 30, 15), Things.Gold, 8);
            }),
            new(-150, -140, 300, 230));
    }

    /// <summary>A present, whose lid carries the bow.</summary>
    public static Vessel Gift(Color? color = null) =>
        new(Things.Gift(color, isOpen: true, Depth.Back), Things.Gift(color, isOpen: true, Depth.Front), Things.GiftLid(color), new(-96, -130, 192, 170));

    /// <summary>A woven basket with a handle, out of which things look.</summary>
    public static Vessel Basket(Color? color = null) => new(Things.Basket(color, Depth.Back), Things.Basket(color, Depth.Front), null, new(-100, -36, 200, 110));

    /// <summary>A wide basket for the washing, out of which things look.</summary>
    public static Vessel LaundryBasket(Color? color = null)
    {
        var paint = color ?? Colors.Blue;
        return new(
            Picture.Draw($"laundry basket back {paint}", 440, 300, p =>
            {
                p.Fill(Shape.Ellipse(new(-196, 6, 392, 84)), paint.Darker(0.2f));
                p.Fill(Shape.Ellipse(new(-180, 12, 360, 66)), paint.Darker(0.45f));
            }),
            Picture.Draw($"laundry basket front {paint}", 440, 300, p =>
            {
                // The upper edge sags from 46 at the sides to 4 in the middle, along the near side
                // of the opening, so the far side stays in sight above it.
                var body = Shape.Draw(static o => o.Move(-190, 46).Curve(-182, -60, -164, -124).Curve(-156, -146, -120, -146).Line(120, -146).Curve(156, -146, 164, -124).Curve(182, -60, 190, 46).Curve(100, 4, 0, 4).Curve(-100, 4, -190, 46).Close());
                p.Solid(body, paint, 12);
                p.Within(body, p =>
                {
                    // The square of i lifts the outer holes along the bend: the upper row is at
                    // -52 in the middle and at -52 + 16 * 1.6 = -26.4 at both ends.
                    for (var i = -4; i <= 4; i++)
                        foreach (var row in new[] { 0, 1 })
                            p.Fill(Craft.Box(i * 40, -52 - (row * 50) + (i * i * 1.6f), 18, 36, 9), paint.Darker(0.24f));
                });
                var rim = Shape.Draw(static o => o.Move(-192, 48).Curve(-100, 4, 0, 4).Curve(100, 4, 192, 48));
                p.Stroke(rim, paint.Darker(0.1f), 28);
                // Being narrower and 4 higher, the light stroke leaves about 9.5 of the dark one
                // below it and 1.5 above, which makes the rim look round.
                p.Stroke(rim.Move(0, 4), paint.Lighter(0.25f), 17);
            }),
            null,
            new(-160, -16, 320, 170));
    }

    /// <summary>A purse for coins, whose flap folds up.</summary>
    public static Vessel Purse(Color? color = null)
    {
        // A constant, so that the static lambdas below can use it, which may capture no variables.
        // The closed flap begins at this height.
        const float Hinge = 62;
        var leather = color ?? Colors.Purple;
        return new(
            Picture.Draw($"purse back {leather}", 400, 420, p => p.Fill(Craft.Box(0, -52, 316, 220, 60), leather.Darker(0.46f))),
            Picture.Draw($"purse front {leather}", 400, 420, p =>
            {
                var body = Shape.Draw(static o => o.Move(-166, 36).Curve(-196, -170, -96, -176).Line(96, -176).Curve(196, -170, 166, 36).Curve(90, 10, 0, 10).Curve(-90, 10, -166, 36).Close());
                p.Solid(body, leather, 14);
                // Eleven stitches follow the rounded bottom: the middle one is at -152, the outer
                // ones are 5 * 4.5 higher, at -129.5.
                for (var i = 0; i < 11; i++)
                    p.Fill(Craft.Box(-140 + (i * 28), -152 + (MathF.Abs(i - 5) * 4.5f), 15, 5, 2), leather.Lighter(0.45f));
            }),
            Picture.Draw($"purse flap {leather}", 400, 420, p =>
            {
                p.Solid(Shape.Draw(static o => o.Move(-160, Hinge).Curve(-174, -30, -90, -52).Curve(0, -78, 90, -52).Curve(174, -30, 160, Hinge).Close()), leather.Lighter(0.16f), 10);
                // The flap hangs down to about -65 in the middle, so the clasp, from -59 to -17,
                // lies wholly on it.
                p.Solid(Shape.Circle(new(0, -38), 21), Things.Gold, 6);
            }),
            new(-134, -150, 268, 200))
        {
            // The left name is the property of Vessel, the right one the constant above. The open
            // flap starts 30 below it, at 32, and rises to about 183.
            Hinge = Hinge,
            FoldedLid = Picture.Draw($"purse inside {leather}", 400, 420, p =>
                p.Fill(Shape.Draw(static o => o.Move(-156, Hinge - 30).Curve(-174, 150, -90, 170).Curve(0, 196, 90, 170).Curve(174, 150, 156, Hinge - 30).Close()), leather.Darker(0.28f))),
        };
    }

    /// <summary>
    /// The jar's outline, with neck, sides and floor drawn in by the inset, while the shoulder
    /// keeps its heights of 138, 134 and 96. Body(11) has its sides at 131, its neck's edge at 157
    /// and its floor at -201. The inset must stay below 30, or the neck's edge sinks under the
    /// shoulder.
    /// </summary>
    private static Shape Body(float inset) => Shape.Draw(o => o
        .Move(-104 + inset, 168 - inset).Curve(-104 + inset, 138, -142 + inset, 134, -142 + inset, 96)
        .Line(-142 + inset, -150 + inset).Curve(-142 + inset, -212 + inset, -84, -212 + inset)
        .Line(84, -212 + inset).Curve(142 - inset, -212 + inset, 142 - inset, -150 + inset)
        .Line(142 - inset, 96).Curve(142 - inset, 134, 104 - inset, 138, 104 - inset, 168 - inset).Close());
}
