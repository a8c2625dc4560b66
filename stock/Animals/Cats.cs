/*
 * Maps the name of a cat to a function that builds it as a Beast. Head makes the face with its
 * separate ears and whiskers, Cat adds the build that cats share, and the "with" after it sets
 * coat, marks and measures. As "with" comes last, its values win over those of Cat. The two
 * private part methods draw what is special to these heads.
 */
namespace Tovana.Stock;

/// <summary>Cats that a child tells apart by their coats. The plain "cat", which is ginger, is among the other beasts.</summary>
internal static class Cats
{
    private static readonly Color s_white = Color.Rgb(0xFDFBF8);

    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["black cat"] = static () =>
        {
            // Ears get the same fur, so that only the patches and the white parts stand out.
            var fur = Color.Rgb(0x5B566B);
            return Cat(fur, Head(fur, fur, new Look("", fur) { Patches = fur.Lighter(0.55f), Muzzle = s_white })) with { Feet = s_white, Belly = s_white, Length = 178 };
        },
        ["long-haired cat"] = static () =>
        {
            // Coat, legs and feet are each a shade darker than the last, or white on white would
            // show no edges.
            var fur = s_white;
            return Cat(fur, Head(fur, Color.Rgb(0xFFE9DC), new Look("", fur) { Muzzle = Color.White })) with { HasLongHair = true, Coat = Color.Rgb(0xF1ECE8), LegColor = Color.Rgb(0xE9E2DC), Feet = Color.Rgb(0xDDD3CC), Tail = Tail.Bushy, TailTip = Color.White, TailSize = 0.62f, Length = 170, Height = 90 };
        },
        ["striped cat"] = static () =>
        {
            // The brow and the body marks share this colour and should change together.
            var (fur, stripes) = (Color.Rgb(0xB3B7C6), Color.Rgb(0x757A8E));
            return Cat(fur, Head(fur, fur, new Look("", fur) { Muzzle = s_white }, Brow(stripes))) with { Marks = Marks.Stripes, MarkColor = stripes, Feet = s_white, Belly = s_white };
        },
        ["spotted cat"] = static () =>
        {
            var (fur, spots) = (s_white, Color.Rgb(0xD98A45));
            return Cat(fur, Head(fur, spots, new Look("", fur) { Muzzle = Color.White })) with { Coat = Color.Rgb(0xF5F1EC), LegColor = Color.Rgb(0xEFE9E2), Feet = Color.Rgb(0xE0D7CE), Marks = Marks.Spots, MarkColor = spots, Length = 184 };
        },
        // Cream, with dark ears, paws and tail.
        ["cream cat"] = static () =>
        {
            // Ears, feet and the tip of the tail take the dark colour; the legs have a shade
            // between it and the cream.
            var (fur, points) = (Color.Rgb(0xF3E1C4), Color.Rgb(0x7A5A4C));
            return Cat(fur, Head(fur, points, new Look("", fur) { Muzzle = Color.Rgb(0xC9A98E) })) with { Feet = points, LegColor = Color.Rgb(0xCDB093), TailTip = points, Length = 186, Height = 78, Legs = 68 };
        },
    };

    /// <summary>
    /// Defaults only: the cream cat, for example, replaces the height of 84 with 78.
    /// </summary>
    private static Beast Cat(Color fur, IHead head) => new(head, fur) { Tail = Tail.Long, Leaps = true, Height = 84, Length = 172, LegWidth = 30, Size = 0.85f };

    /// <summary>
    /// Ears and Nose of the given face are overwritten, so setting them at the caller has no
    /// effect. The ears come back as loose parts with a colour of their own.
    /// </summary>
    private static DrawnHead Head(Color fur, Color ears, Look face, params IReadOnlyList<LoosePart> parts) => new(face with { Ears = Ears.None, Nose = Color.Rgb(0xF08A94) })
    {
        // Ears are drawn a little darker than their own fur.
        Loose = [.. EarParts.Of(new Look("", ears.Lighter(0.1f)) { Ears = Ears.Pointed }), .. parts, Whiskers(fur.Darker(0.42f))],
    };

    /// <summary>Three on each side, longer than the head is wide.</summary>
    private static LoosePart Whiskers(Color color) => new("whiskers", new(0, 46), new(0, -20), BodyParts.Part("whiskers", 320, 140, new(0.5f, 0.5f), p =>
    {
        // The side mirrors the drawing. The three lines start 7 apart and end 24 apart, so they
        // spread outwards.
        foreach (var side in new[] { -1, 1 })
            for (var i = -1; i < 2; i++)
                p.Stroke(Shape.Draw(o => o.Move(54 * side, i * 7).Curve(90 * side, (i * 15) + 6, 132 * side, i * 24)), color, 5);
    }))
    {
        Swings = 12,
        IsInFront = true,
    };

    /// <summary>Three stripes on the forehead.</summary>
    private static LoosePart Brow(Color color) => new("brow", new(0, 130), new(0, 20), BodyParts.Part("brow", 160, 100, new(0.5f, 0.5f), p =>
    {
        // The middle stripe sits at 4 and the outer ones at -1, which follows the curve of the
        // forehead.
        for (var i = -1; i < 2; i++)
            p.Fill(Shape.Ellipse(Rect.Around(new(i * 24, 4 - (MathF.Abs(i) * 5)), new(11, 34))), color);
    }))
    {
        Swings = 20,
        IsInFront = true,
    };
}
