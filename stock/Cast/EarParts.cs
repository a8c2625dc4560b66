/*
 * Makes the swinging parts of a head from the look's Ears. Of takes the joint and tip from
 * PlaceOf, then asks IsPair whether to build two mirrored parts with Ear or a single one with Top.
 * A new kind therefore needs a place, a decision in IsPair and a case in the matching drawing
 * method; without the case its picture stays empty.
 */
namespace Tovana.Stock;

/// <summary>Draws what grows out of heads. Each part hangs on its own joint, so that it can swing.</summary>
internal static class EarParts
{
    /// <summary>From the neck to the joint of the right ear, and from there to its tip.</summary>
    private static (Vector2 Joint, Vector2 Tip) PlaceOf(Ears ears) => ears switch
    {
        Ears.Round => (new(64, 134), new(10, 24)),
        Ears.Pointed => (new(58, 128), new(20, 78)),
        Ears.Long => (new(36, 146), new(14, 110)),
        Ears.Floppy => (new(70, 140), new(36, -70)),
        Ears.Horns => (new(56, 146), new(14, 30)),
        _ => (new(0, 156), new(0, 50)),
    };

    /// <summary>Whether there is one on each side, or only one on the top.</summary>
    private static bool IsPair(Ears ears) => ears is Ears.Round or Ears.Pointed or Ears.Long or Ears.Floppy or Ears.Horns;

    /// <summary>Two ears, or what stands on the top of the head.</summary>
    public static IReadOnlyList<LoosePart> Of(Look look)
    {
        // Must come first, as PlaceOf would give None the place on top of the head.
        if (look.Ears == Ears.None)
            return [];
        var (joint, tip) = PlaceOf(look.Ears);
        // A kind not listed here gets 2.6.
        var swings = look.Ears is Ears.Round or Ears.Horns or Ears.Spikes ? 5f : 2.6f;
        // Joint and tip are mirrored here, the picture in Ear; both must follow the same side. For
        // floppy ears the left joint becomes (-70, 140) and its tip, counted from there, (-36,
        // -70).
        return IsPair(look.Ears)
            ? [.. new[] { -1, 1 }.Select(side => new LoosePart(side < 0 ? "earL" : "earR", joint with { X = joint.X * side }, tip with { X = tip.X * side }, Ear(look, side)) { Swings = swings })]
            : [new LoosePart("top", joint, tip, Top(look)) { Swings = swings }];
    }

    /// <summary>The origin is the ear's joint; the side is -1 for the left.</summary>
    private static Attachment Ear(Look look, int side) => BodyParts.Part("ear", 200, 300, new(0.5f, 0.5f), p => p.At(Matrix3x2.CreateScale(side, 1), p =>
    {
        // The shapes are those of the right ear; the scale by side flips them for the left.
        switch (look.Ears)
        {
            case Ears.Round:
                p.Fill(Shape.Circle(new(6, 12), 33), look.OuterEar.Darker(0.06f));
                p.Fill(Shape.Circle(new(5, 10), 19), look.InnerEar);
                break;
            case Ears.Pointed:
                p.Fill(Shape.Draw(static o => o.Move(-40, 8).Curve(-24, 46, 4, 92, 22, 92).Curve(42, 92, 44, 30, 34, -30).Close()), look.OuterEar.Darker(0.06f));
                p.Fill(Shape.Draw(static o => o.Move(-18, 14).Curve(-8, 40, 8, 68, 18, 68).Curve(28, 68, 28, 22, 22, -16).Close()), look.InnerEar);
                break;
            case Ears.Long:
                // Leans the ear outward about its joint, taking its upper end from (0, 132) to
                // about (18, 131).
                p.At(Matrix3x2.CreateRotation(-0.14f), p =>
                {
                    p.Fill(Shape.Ellipse(new(-25, -18, 50, 150)), look.OuterEar.Darker(0.04f));
                    p.Fill(Shape.Ellipse(new(-13, 4, 26, 108)), look.InnerEar);
                });
                break;
            case Ears.Floppy:
                p.Fill(Shape.Draw(static o => o.Move(-30, 10).Curve(10, 30, 46, 4, 50, -50).Curve(52, -96, 22, -104, 12, -84).Curve(2, -60, 6, -30, -30, 10).Close()), look.OuterEar.Darker(0.26f));
                break;
            case Ears.Horns:
                // Horns take the inner ear's color, not the outer one's.
                p.Fill(Shape.Draw(static o => o.Move(-20, -8).Curve(-14, 30, 12, 42, 18, 42).Curve(24, 40, 22, 10, 16, -14).Close()), look.InnerEar);
                break;
        }
    }));

    /// <summary>The origin is the top of the head.</summary>
    private static Attachment Top(Look look) => BodyParts.Part("top", 240, 240, new(0.5f, 0.5f), p =>
    {
        switch (look.Ears)
        {
            case Ears.Tuft:
                // The upright tuft comes last, to lie over the two slanted ones in a lighter
                // shade.
                foreach (var turn in new[] { -0.55f, 0.55f, 0 })
                    p.At(Matrix3x2.CreateRotation(turn), p => p.Fill(Shape.Ellipse(new(-11, -14, 22, 56)), look.Fur.Darker(turn == 0 ? 0.06f : 0.12f)));
                break;
            case Ears.Spikes:
                // Fans five spikes around a point 76 below the top of the head. Their feet are 66
                // from it, so they start 10 below the top, and the middle tip at 116 rises 40
                // above.
                for (var i = -2; i < 3; i++)
                    p.At(Matrix3x2.CreateRotation(-i * 0.44f) * Matrix3x2.CreateTranslation(0, -76), p =>
                        p.Fill(Shape.Draw(static o => o.Move(-21, 66).Curve(-6, 116, 0, 116).Curve(6, 116, 21, 66).Close()), look.InnerEar));
                break;
            case Ears.Antenna:
                p.Stroke(Shape.Draw(static o => o.Move(0, -8).Curve(6, 24, -2, 42)), look.Fur.Darker(0.25f), 9);
                // A stroke in the fill's own color makes the star about 4 larger all round.
                p.Stroke(Shape.Star(5, 24, 13).Move(-2, 64), Color.Rgb(0xFFD447), 8);
                p.Fill(Shape.Star(5, 24, 13).Move(-2, 64), Color.Rgb(0xFFD447));
                break;
        }
    });
}
