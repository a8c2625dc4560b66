/*
 * Builds the torso, limbs, hands, feet, tail and shadow of a two-legged figure from the colors and
 * proportions of a Look. Attachments go through Part, which places a drawing so that its own
 * origin falls on the sprite's pivot; DressParts and EarParts use it too. Arms and legs are not
 * drawn here but described as a Limb with width, length, color and bend. No state is shared and
 * the methods can be called in any order. Within one drawing the order matters, as later paint
 * covers earlier paint. Y points up.
 */
namespace Tovana.Stock;

/// <summary>Draws bodies, limbs and tails of characters on two legs.</summary>
internal static class BodyParts
{
    /// <summary>
    /// Part uses this as the name of both the attachment and its picture, so a new value renames
    /// both.
    /// </summary>
    public const string Pinch = "pinch";

    /// <summary>The origin is the hip.</summary>
    public static Attachment Body(Look look, bool isBack = false)
    {
        var (width, shoulders, neck) = (look.Build.BellyWidth, look.Build.ShoulderWidth, look.Build.Neck + 24);
        // Runs from the neck down the right side and back up the left with each x negated, so a
        // change to one half needs the same in the other. With the default build the neck is at
        // 134 and the shoulder point at (62, 88).
        var torso = Shape.Draw(o => o.Move(0, neck)
            .Curve(shoulders * 0.8f, neck, shoulders + 6, neck - 22, shoulders + 12, neck - 46)
            .Curve(width, 64, width + 4, 44, width, 24)
            .Curve(width - 8, -10, width * 0.5f, -18, 0, -18)
            .Curve(-width * 0.5f, -18, -width + 8, -10, -width, 24)
            .Curve(-width - 4, 44, -width, 64, -shoulders - 12, neck - 46)
            .Curve(-shoulders - 6, neck - 22, -shoulders * 0.8f, neck, 0, neck).Close());
        // With 180 of height and a pivot at 0.14 the drawing has room from -25.2 to 154.8, enough
        // for the torso's -18 to 134. A larger Neck needs more height.
        return Part(isBack ? "back" : "body", (width * 2) + 20, 180, new(0.5f, 0.14f), p =>
        {
            // Such a head brings its own body, so nothing is painted, yet the attachment still
            // exists and can carry a shell.
            if (look.OwnHead is { IsWholeBody: true })
                return;
            p.Fill(torso, look.Shirt is { } shirt ? shirt : look.Fur.Darker(0.06f));
            p.Within(torso, p =>
            {
                // The box reaches up to 10 and is clipped to the torso. It comes before the belly,
                // which starts at -8 and so overlaps it.
                if (look.Trousers is { } trousers)
                    p.Fill(Shape.Box(new(-120, -30, 240, 40)), trousers);
                if (look.Shirt is null && !isBack)
                {
                    var belly = new Rect(-width * 0.64f, -8, width * 1.28f, 100);
                    p.Fill(Shape.Ellipse(belly), look.Belly);
                    if (look.Shell is not null)
                        TurtleParts.DrawPlates(p, look, belly);
                }
                // The head throws a little shade on the shoulders.
                p.Fill(Shape.Ellipse(new(-width, look.Build.Neck - 16, width * 2, 80)), Color.Rgb(0x3A2B3C, 0.13f));
            });
            // Stands outside the clipping, so the trimming may pass the torso's edge, and comes
            // last to lie over the shade.
            if (look.Dress == Dress.SpaceSuit)
                SpaceSuit.Trim(p, look, isBack);
        }) with
        { Over = isBack && look.Shell is { } shell ? TurtleParts.Shell(shell) : null };
    }

    /// <summary>The origin is the neck.</summary>
    public static Attachment Scarf(float shoulders, Color color) => Part("scarf", 180, 130, new(0.5f, 0.8f), p =>
    {
        // The picture is 180 wide whatever the shoulders are, so the wrap fits up to shoulders of
        // 73.
        var width = shoulders + 17;
        // The hanging end is painted first, so that the wrap hides its top.
        p.Fill(Shape.Box(new(16, -92, 32, 76), 10), color.Darker(0.14f));
        // The fringe starts at -90, just inside the end's lower edge at -92, which leaves no gap.
        foreach (var x in new[] { 22, 32, 42 })
            p.Stroke(Shape.Draw(o => o.Move(x, -90).Line(x, -101)), color.Darker(0.14f), 5);
        var wrap = Shape.Ellipse(new(-width, -38, width * 2, 54));
        p.Fill(wrap, color);
        // One fold over the other.
        p.Within(wrap, p => p.Stroke(Shape.Draw(o => o.Move(-width, 2).Curve(0, -34, width, 2)), color.Darker(0.1f), 6));
    });

    /// <summary>
    /// The sign of side mirrors the bend. Without a shirt Sleeve stays null.
    /// </summary>
    public static Limb Arm(Look look, int side) => new(look.Build.ArmWidth, 98, look.Arms)
    {
        Bend = new(0.7f * side, -0.7f),
        Sleeve = look.Shirt?.Darker(0.08f),
    };

    public static Attachment Hand(Look look) => Part("hand", 60, 90, new(0.5f, 0.5f), p =>
    {
        p.Fill(Shape.Circle(20 * look.Build.Limbs), look.Arms);
        Claws(p, look, 11, -8, -34);
    });

    /// <summary>The right hand of a person, finger and thumb at the nose. Its edge sets it off from a face of the same color.</summary>
    public static Attachment PinchingHand(Look look) => Part(Pinch, 120, 90, new(0.5f, 0.5f), p =>
    {
        // Only the palm grows with Limbs; the two fingers on its left keep their size.
        var hand = Shape.Circle(22 * look.Build.Limbs).Add(Craft.Box(-24, 11, 44, 15, 7)).Add(Craft.Box(-22, -9, 40, 15, 7));
        // The edge goes under the fill, which covers its inner half and leaves about 4 showing.
        p.Stroke(hand, look.Arms.Darker(0.28f), 8);
        p.Fill(hand, look.Arms);
    });

    /// <summary>
    /// The length is 40 with the default build. It shrinks with Legs and would be used up at about
    /// 0.31.
    /// </summary>
    public static Limb Leg(Look look, int side) => new(look.Build.LegWidth, look.Build.HipHeight - 18, look.Trousers ?? look.Fur.Darker(0.12f))
    {
        Bend = new(side, 0),
    };

    /// <summary>The origin is the ankle.</summary>
    public static Attachment Foot(Look look) => Part("foot", 90, 50, new(0.5f, 0.5f), p =>
    {
        var width = 35 * look.Build.Limbs;
        var foot = Shape.Draw(o => o.Move(-width + 6, -22).Curve(-width - 7, -20, -width, 16, 0, 16).Curve(width, 16, width + 7, -20, width - 6, -22).Close());
        // Claws come after this, so they show on shoes as well.
        p.Fill(foot, look.Shoes ?? look.Fur.Darker(0.2f));
        Claws(p, look, 15, 0, -17);
    });

    public static Attachment Shadow() => Part("shadow", 220, 40, new(0.5f, 0.5f), static p =>
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(190, 28))), Color.Rgb(0x3A2B3C, 0.15f)));

    /// <summary>The origin is where it grows out of the back; it points to the left, away from where the character walks.</summary>
    public static Attachment? Tail(Tail kind, Color fur, Color end) => kind == Stock.Tail.None ? null : Part("tail", 320, 280, kind == Stock.Tail.Wings ? new(0.5f, 0.5f) : new(0.8f, 0.4f), p =>
    {
        // The cases say Stock.Tail because plain Tail in an expression here means this method. A
        // kind without a case gives an empty picture, not null. Except for wings the room is -256
        // to 64 across and -112 to 168 up.
        switch (kind)
        {
            case Stock.Tail.Bushy:
                var tail = Shape.Draw(static o => o.Move(10, 12).Curve(-50, -40, -150, -30, -150, 46).Curve(-150, 92, -118, 112, -106, 126).Curve(-84, 90, -64, 66, 10, 34).Close());
                var tip = Shape.Circle(new(-126, 118), 56);
                // The circle splits one outline into two pieces that meet without overlapping, so
                // the tip keeps the tail's contour.
                p.Fill(tail.Cut(tip), fur);
                p.Fill(tail.Common(tip), end);
                break;
            case Stock.Tail.Thick:
                p.Fill(Shape.Draw(static o => o.Move(20, 46).Curve(-40, 20, -80, -14, -142, -12).Curve(-152, -12, -152, -26, -142, -28).Curve(-80, -44, -20, -40, 20, -30).Close()), fur);
                break;
            case Stock.Tail.Spiked:
                // Each spike turns about its base and then moves to its x, two leaning up and two
                // down. A turn of 0.7 at -128 takes the tip from (0, 62) to about (-168, 29). The
                // tail is filled afterwards to hide the bases.
                foreach (var (x, turn) in new[] { (-128f, 0.7f), (-104, 0.45f), (-126, 2.3f), (-100, 2.6f) })
                    p.At(Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(x, -18), p => p.Fill(Shape.Rounded(3, new(-9, 0), new(0, 62), new(9, 0)), end));
                p.Fill(Shape.Draw(static o => o.Move(20, 46).Curve(-40, 20, -80, -8, -142, -8).Curve(-152, -10, -152, -26, -142, -28).Curve(-80, -44, -20, -40, 20, -30).Close()), fur);
                break;
            case Stock.Tail.Club:
                p.Fill(Shape.Draw(static o => o.Move(20, 46).Curve(-40, 20, -80, 4, -142, 6).Curve(-152, 6, -152, -14, -142, -16).Curve(-80, -34, -20, -40, 20, -30).Close()), fur);
                p.Solid(Shape.Soft(new(-204, -6), new(-190, 28), new(-154, 34), new(-126, 12), new(-126, -18), new(-154, -42), new(-190, -36)), end, 10);
                foreach (var (x, y) in new[] { (-178f, 10f), (-150, 16), (-164, -10) })
                    p.Fill(Shape.Circle(new(x, y), 8), end.Lighter(0.35f));
                break;
            case Stock.Tail.Short:
                p.Stroke(Shape.Draw(static o => o.Move(0, 0).Curve(-46, 2, -58, 48)), fur, 24);
                break;
            case Stock.Tail.Long:
                p.Stroke(Shape.Draw(static o => o.Move(0, -10).Curve(-110, -40, -96, 40).Curve(-88, 84, -120, 92)), fur, 18);
                break;
            case Stock.Tail.Wings:
                // Each wing is drawn upright, then scaled, turned and moved 12 to its side. A turn
                // of 1.15 gives the larger upper pair, 2.1 the smaller lower one. Fur and end
                // colors play no part.
                foreach (var (side, turn, size) in new[] { (-1, -1.15f, 1.15f), (1, 1.15f, 1.15f), (-1, -2.1f, 0.9f), (1, 2.1f, 0.9f) })
                    p.At(Matrix3x2.CreateScale(size) * Matrix3x2.CreateRotation(-turn) * Matrix3x2.CreateTranslation(12 * side, 0), static p =>
                    {
                        p.Fill(Shape.Ellipse(new(-34, 0, 68, 128)), Color.Rgb(0xBFE9FA, 0.85f));
                        p.Fill(Shape.Ellipse(new(-18, 18, 36, 88)), Color.White.WithAlpha(0.6f));
                    });
                break;
            case Stock.Tail.Puff:
                p.Fill(Shape.Circle(new(-14, 4), 24), end.Lighter(0.5f));
                break;
            case Stock.Tail.Tuft:
                p.Stroke(Shape.Draw(static o => o.Move(0, 0).Curve(-50, 10, -56, -62)), fur, 12);
                // Starts at -48, above the stroke's end at -62, so the two overlap.
                p.Fill(Shape.Draw(static o => o.Move(-56, -48).Curve(-80, -74, -62, -104).Curve(-34, -84, -48, -52).Close()), end);
                break;
            case Stock.Tail.Curl:
                p.Stroke(Shape.Draw(static o => o.Move(6, 0).Curve(-26, -8, -30, 14).Curve(-30, 34, -14, 28).Curve(0, 20, -16, 8).Curve(-40, -4, -50, 18)), fur, 10);
                break;
            case Stock.Tail.Flowing:
                p.Fill(Shape.Draw(static o => o.Move(10, 16).Curve(-60, 40, -74, -30).Curve(-78, -84, -100, -100).Curve(-50, -112, -36, -66).Curve(-26, -24, 10, -14).Close()), end);
                break;
        }
    });

    /// <summary>
    /// Paints three claws, or none without a claw color. The outer ones bow outward and return: for
    /// a hand, x runs from 11 by way of a control point at 13.75 to 10.45, while the middle one
    /// stays straight.
    /// </summary>
    private static void Claws(Painter p, Look look, float apart, float from, float to)
    {
        if (look.Claws is { } claws)
            foreach (var x in new[] { -apart, 0, apart })
                p.Stroke(Shape.Draw(o => o.Move(x, from).Curve(x * 1.25f, (from + to) / 2, x * 0.95f, to)), claws, 8);
    }

    /// <summary>
    /// Moves the drawing by the pivot's distance from the picture's middle, so callers can draw
    /// around the joint. For the body that is (0.14 - 0.5) * 180 = -64.8. Both uses of pivot must
    /// agree, or the part would hang beside its joint.
    /// </summary>
    internal static Attachment Part(string name, float width, float height, Vector2 pivot, Action<Painter> draw) =>
        new(name, new Sprite(Picture.Draw(name, width, height, p => p.At((pivot.X - 0.5f) * width, (pivot.Y - 0.5f) * height, draw))) { Pivot = pivot });
}
