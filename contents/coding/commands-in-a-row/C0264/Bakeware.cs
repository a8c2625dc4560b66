/*
 * Draws the kitchen things and the signs for the gestures of the bakery lesson from plain shapes,
 * with the origin in the middle of a picture and y going up. What is painted later covers what
 * came before, so the order of the calls within a drawing matters. Pictures without a choice are
 * properties, while those that depend on a form, a colour or a cream are methods. Some are built
 * from others: a full bowl is the bowl, the batter and a topping, and the arrows for stirring take
 * their distance from the bowl's radius.
 */
namespace Tovana.Contents.Coding.C0264;

/// <summary>What one needs to bake, seen from above.</summary>
internal static class Bakeware
{
    /// <summary>
    /// The scene gives the same radius to the area that catches the ingredients, so the drawn rim
    /// and the place for dropping grow together.
    /// </summary>
    public const float BowlRadius = 232;

    private static readonly Color s_wood = Color.Rgb(0xDDA05C), s_steel = Color.Rgb(0xB9C4D4);

    /// <summary>It lies across the table, and rolls up and down.</summary>
    public static Picture RollingPin { get; } = Picture.Draw("rolling pin", 760, 130, static p =>
    {
        // The handles come before the body, which hides their inner ends: a handle reaches from
        // 282 to 374, and the body ends at 300.
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Craft.Box(side * 328, 0, 92, 44, 22), s_wood.Darker(0.3f));
            p.Fill(Craft.Box(side * 328, 6, 80, 18, 9), s_wood.Darker(0.12f));
        }
        var body = Craft.Box(0, 0, 600, 116, 34);
        p.Lift(body);
        p.Fill(body, s_wood);
        // The dark strip reaches down to -60 and the body ends at -58, with round corners, so both
        // strips are drawn within its outline.
        p.Within(body, static p =>
        {
            p.Fill(Craft.Box(0, 30, 600, 30), s_wood.Lighter(0.35f));
            p.Fill(Craft.Box(0, -47, 600, 26), s_wood.Darker(0.16f));
        });
    });

    /// <summary>A line in its wood.</summary>
    public static Picture Grain { get; } = Picture.Draw("grain", 530, 10, static p => p.Fill(Craft.Box(0, 0, 520, 7, 3), s_wood.Darker(0.22f)));

    /// <summary>An arrow with two heads.</summary>
    public static Picture WayToRoll { get; } = Picture.Draw("way to roll", 100, 460, static p =>
        p.Solid(Shape.Polygon(new(0, 210), new(42, 146), new(17, 146), new(17, -146), new(42, -146), new(0, -210), new(-42, -146), new(-17, -146), new(-17, 146), new(-42, 146)), Colors.Blue, 8));

    /// <summary>Round the bowl, with the clock.</summary>
    public static Picture WayToStir { get; } = Picture.Draw("way to stir", 620, 620, static p =>
    {
        // 232 + 34 = 266, and with half the stroke of 22 the arrows begin at 255, clear of the
        // rim.
        const float Radius = BowlRadius + 34;
        foreach (var half in new[] { 0, 180 })
            p.At(Craft.Turned(0, 0, half), static p =>
            {
                // The arc spans -32 to 32 degrees, and its head sits four degrees past the lower
                // end, so the arrow on the right runs downwards, with the clock. The other half is
                // the same one turned by 180 degrees.
                var (start, end) = (Angles.Towards(-32) * Radius, Angles.Towards(-36) * Radius);
                p.Stroke(Shape.Draw(arc => arc.Move(start.X, start.Y).Arc(Rect.Around(default, new(2 * Radius)), -32, 64)), Colors.Blue, 22);
                // The head is drawn pointing to the right. Going with the clock at -36 degrees
                // means heading for -36 - 90 = -126, which is why it is turned by that much; a new
                // end angle needs a new turn too.
                p.At(Craft.Turned(end.X, end.Y, -126), static p => p.Fill(Shape.Polygon(new(-12, -34), new(-12, 34), new(36, 0)), Colors.Blue));
            });
    });

    /// <summary>The sheet of dough when it is flat.</summary>
    public static Picture Sheet { get; } = Picture.Draw("sheet of dough", 980, 480, static p =>
    {
        var edge = Shape.Soft(new(-470, 20), new(-380, 190), new(-120, 214), new(140, 200), new(390, 206), new(474, 10), new(400, -180), new(150, -206), new(-130, -190), new(-390, -200));
        p.Lift(edge);
        p.Solid(edge, Biscuits.Dough, 12);
        foreach (var (x, y) in new[] { (-410, 60), (-250, -170), (20, 178), (290, -160), (420, 70) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(58, 20))), Biscuits.Dough.Lighter(0.55f));
    });

    /// <summary>Flour on the table.</summary>
    public static Picture Flour { get; } = Picture.Draw("spilt flour", 1120, 560, static p =>
    {
        p.Fill(Shape.Soft(new(-540, 0), new(-430, 230), new(-60, 250), new(380, 240), new(545, 40), new(440, -230), new(40, -255), new(-420, -235)), Color.White.WithAlpha(0.4f));
        // Steps of 2.4 radians, about 137.5 degrees, scatter the specks round an ellipse without
        // chance, so the picture comes out the same each time. Their radii go 5, 8, 11, 14 and
        // start again.
        for (var i = 0; i < 26; i++)
            p.Fill(Shape.Circle(new(530 * MathF.Cos(i * 2.4f), 262 * MathF.Sin(i * 2.4f)), 5 + (i % 4 * 3)), Color.White.WithAlpha(0.55f));
    });

    /// <summary>An open ring of steel in the shape of a biscuit.</summary>
    public static Picture Cutter(Form form) => Picture.Draw($"cutter {form}", 200, 200, p =>
    {
        var piece = Things.Piece(form, s_steel, 170);
        // The same outline twice, the dark one 5 lower and the light one 5 higher, makes the ring
        // look as if it had a height.
        p.Draw(piece.Outline(s_steel.Darker(0.35f), 13), Rect.Around(new(0, -5), new(196)));
        p.Draw(piece.Outline(s_steel.Lighter(0.2f), 13), Rect.Around(new(0, 5), new(196)));
    });

    public static Picture Plate { get; } = Picture.Draw("plate from above", 300, 300, static p =>
    {
        p.Lift(Shape.Circle(138));
        p.Fill(Shape.Circle(140), Color.Rgb(0xF4F7FC));
        p.Stroke(Shape.Circle(126), Colors.Blue.Lighter(0.45f), 7);
        p.Fill(Shape.Circle(102), Color.Rgb(0xE6ECF5));
        // Moved down by 3, the white circle touches the grey one's lower edge at -102 and leaves 6
        // of it at the top, which looks like a hollow.
        p.Fill(Shape.Circle(new(0, -3), 99), Color.White);
    });

    /// <summary>
    /// Its side is 2 * 232 + 30 = 494, which leaves 15 around the rim. Full takes its own size from
    /// here.
    /// </summary>
    public static Picture Bowl { get; } = Picture.Draw("mixing bowl", (2 * BowlRadius) + 30, (2 * BowlRadius) + 30, static p =>
    {
        var clay = Colors.Blue.Lighter(0.15f);
        p.Lift(Shape.Circle(BowlRadius), 20);
        p.Fill(Shape.Circle(BowlRadius), clay.Lighter(0.35f));
        p.Fill(Shape.Circle(BowlRadius - 20), clay.Darker(0.28f));
        // Its wall goes down to a round bottom.
        p.Fill(Shape.Circle(new(0, -9), BowlRadius - 30), clay.Darker(0.1f));
        p.Fill(Shape.Circle(new(0, -14), BowlRadius - 62), clay);
        p.Fill(Shape.Circle(new(0, -16), BowlRadius - 112), clay.Lighter(0.14f));
    });

    /// <summary>Stirred, with the traces of the whisk.</summary>
    public static Picture Batter(Color color) => Picture.Draw($"batter {color}", 400, 400, p =>
    {
        p.Fill(Shape.Circle(194), color);
        for (var i = 0; i < 3; i++)
            p.At(Craft.Turned(0, 0, i * 120), p =>
            {
                p.Stroke(Shape.Draw(static o => o.Move(20, 0).Curve(90, 10, 120, 80).Curve(130, 130, 70, 160)), color.Lighter(0.35f), 13);
                p.Stroke(Shape.Draw(static o => o.Move(70, -40).Curve(130, -30, 160, 40)), color.Darker(0.08f), 9);
            });
    });

    /// <summary>A bowl full of cream, with what it tastes of.</summary>
    public static Picture Full(Cream cream) => Picture.Draw($"bowl of {cream}", Bowl.Size.X, Bowl.Size.Y, p =>
    {
        p.Draw(Bowl, Rect.Around(default, Bowl.Size));
        // The batter's radius of 194 stays inside the bowl's inner wall, whose circle has 232 - 30
        // = 202.
        p.Draw(Batter(cream.Color), Rect.Around(default, new(400)));
        p.Fill(Shape.Circle(112), Color.White.WithAlpha(0.85f));
        p.Draw(cream.Topping, Rect.Around(default, new(170)));
    });

    /// <summary>Its wires point down, to the middle of the bowl.</summary>
    public static Picture Whisk { get; } = Picture.Draw("whisk", 120, 330, static p =>
    {
        // Three loops, one within the other, start and end at height 20. The handle begins at 15
        // and is drawn after them, so it covers their ends.
        foreach (var width in new[] { 50, 30, 8 })
            p.Stroke(Shape.Draw(o => o.Move(0, 20).Curve(-width * 1.3f, -50, -width, -110).Curve(-width * 0.6f, -156, 0, -156).Curve(width * 0.6f, -156, width, -110).Curve(width * 1.3f, -50, 0, 20)), s_steel.Darker(0.12f), 7);
        p.Solid(Craft.Box(0, 88, 34, 146, 17), Colors.Red, 6);
    });

    /// <summary>What of a thing comes into a bowl: milk has no glass there, and chocolate has no paper.</summary>
    public static Picture Unpacked(Picture thing) => thing == Pictures.GlassOfMilk ? s_milk : thing == Cream.Chocolate.Topping ? s_chocolate : thing;

    /// <summary>
    /// Drawn when first asked for and then kept, so Unpacked hands out the same picture of milk
    /// again and again.
    /// </summary>
    private static Picture s_milk => field ??= Picture.Draw("splash of milk", 150, 150, static p =>
    {
        p.Solid(Shape.Soft(new(-66, 4), new(-40, 52), new(12, 48), new(62, 34), new(58, -22), new(16, -56), new(-46, -44)), Color.Rgb(0xFFFEFA), 8);
        p.Glint(new(-22, 14, 30, 12), 0.8f);
    });

    private static Picture s_chocolate => field ??= Picture.Draw("piece of chocolate", 150, 150, static p =>
    {
        var brown = Color.Rgb(0x7A4A30);
        p.Solid(Craft.Box(0, 0, 108, 108, 12), brown, 10);
        foreach (var (x, y) in new[] { (-24, -20), (24, -20), (-24, 28), (24, 28) })
            p.Fill(Craft.Box(x, y, 38, 38, 6), brown.Lighter(0.16f));
    });

    /// <summary>A spoonful.</summary>
    public static Picture Dollop(Color color) => Picture.Draw($"dollop {color}", 150, 140, p =>
    {
        // From the widest lump at the bottom to the narrowest at the top, each with a darker one 5
        // below its place as a shaded rim. The tip starts at 44, inside the upper lump that ends
        // at 49, so there is no gap.
        foreach (var (y, width, height) in new[] { (-34, 138, 62), (0, 104, 54), (30, 66, 44) })
        {
            p.Fill(Craft.Box(0, y - 5, width, height, height / 2), color.Darker(0.12f));
            p.Fill(Craft.Box(0, y + 2, width - 6, height - 10, (height - 10) / 2), color);
        }
        p.Fill(Shape.Polygon(new(-20, 44), new(20, 44), new(8, 68)), color);
    });

    /// <summary>Its tip points down.</summary>
    public static Picture PipingBag(Color color) => Picture.Draw($"piping bag {color}", 190, 330, p =>
    {
        // The nozzle reaches up to -110 and the bag starts at -112, so the two overlap. The cream
        // is laid over the pale bag and stays smaller than it, which leaves a border of cloth.
        p.Solid(Shape.Polygon(new(-22, -110), new(22, -110), new(11, -160), new(-11, -160)), s_steel, 8);
        p.Solid(Shape.Rounded(22, new(-24, -112), new(24, -112), new(88, 90), new(-88, 90)), Color.Lerp(color, Color.White, 0.55f), 8);
        p.Fill(Shape.Rounded(18, new(-17, -104), new(17, -104), new(60, 40), new(-60, 40)), color);
        p.Solid(Shape.Rounded(12, new(-34, 84), new(34, 84), new(62, 158), new(-62, 158)), Color.Lerp(color, Color.White, 0.7f), 8);
    });
}
