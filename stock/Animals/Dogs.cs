/*
 * Maps the name of a dog to a function that builds it as a Beast. Head joins the face, the extras
 * of one breed and the ears; Dog adds how dogs wag and leap; the "with" at each entry then sets
 * coat, tail and measures. Ruff, Tongue, Bow and Beard each draw one such extra, around an origin
 * of their own.
 */
namespace Tovana.Stock;

/// <summary>Dogs that a child tells apart by their coats. The plain "dog" is among the other beasts.</summary>
internal static class Dogs
{
    /// <summary>
    /// Holds functions and not finished animals, so each call builds a new dog.
    /// </summary>
    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["fluffy dog"] = static () =>
        {
            // Ruff and tail tip are lighter shades of this fur and change with it.
            var fur = Color.Rgb(0xF2D6A6);
            return Dog(fur, Head(fur, Color.Rgb(0xC99B62), Ears.Floppy, Ruff(fur.Lighter(0.4f)), Tongue)) with { IsWoolly = true, Tail = Tail.Bushy, TailTip = fur.Lighter(0.5f), TailSize = 0.62f, Length = 164, Height = 112, Legs = 36, LegWidth = 28, Neck = new(26, 30), Size = 0.82f, Pace = 1.15f };
        },
        ["long-haired dog"] = static () =>
        {
            // Coat, legs and feet get darker step by step, so that the white parts can be told
            // apart.
            var fur = Color.Rgb(0xFDFBF7);
            return Dog(fur, Head(fur, Color.Rgb(0xFFF1DF), Ears.Floppy, Bow(Colors.Pink))) with { HasLongHair = true, Coat = Color.Rgb(0xF3EEE8), LegColor = Color.Rgb(0xEAE3DB), Feet = Color.Rgb(0xDDD3C9), Belly = Color.White, Tail = Tail.Bushy, TailTip = Color.White, TailSize = 0.58f, Length = 176, Height = 96, Legs = 44, LegWidth = 28, Size = 0.85f };
        },
        ["bearded dog"] = static () =>
        {
            // Legs, feet and belly are derived from the beard and not from the fur.
            var (fur, beard) = (Color.Rgb(0x7E8797), Color.Rgb(0xE8ECF2));
            return Dog(fur, Head(fur, fur, Ears.Floppy, Beard(beard))) with { LegColor = beard.Darker(0.06f), Feet = beard.Darker(0.14f), Belly = beard, Tail = Tail.Short, Length = 188, Height = 100, Legs = 66, LegWidth = 34 };
        },
        ["spotted dog"] = static () =>
        {
            // Used for the ears as well as the freckles, so that head and body match.
            var (fur, spots) = (Color.Rgb(0xFDFCFA), Color.Rgb(0x3F3A48));
            return Dog(fur, Head(fur, spots, Ears.Floppy)) with { Coat = Color.Rgb(0xF5F3F1), LegColor = Color.Rgb(0xF0EDEB), Feet = Color.Rgb(0xDFDAD8), Belly = Color.White, MarkColor = spots, Marks = Marks.Freckles, Tail = Tail.Short, Length = 214, Height = 108, Legs = 78, LegWidth = 34, Size = 1.05f };
        },
        // In a blue vest, so that one sees that it is at work.
        ["police dog"] = static () =>
        {
            var fur = Color.Rgb(0xD9A05B);
            // The vest is no part of its own: it is the saddle mark in blue.
            return Dog(fur, Head(fur, Color.Rgb(0x8A6238), Ears.Pointed)) with { Marks = Marks.Saddle, MarkColor = Color.Rgb(0x3B63C4), Feet = Color.Rgb(0x8A6238), Belly = fur.Lighter(0.25f), Tail = Tail.Bushy, TailTip = Color.Rgb(0x6B4A2C), TailSize = 0.6f, Length = 210, Height = 108, Legs = 74, LegWidth = 34 };
        },
    };

    /// <summary>
    /// Sets no measures, so whatever an entry leaves out stays at the default of Beast.
    /// </summary>
    private static Beast Dog(Color fur, IHead head) => new(head, fur) { Wag = 22, Leaps = true };

    /// <summary>
    /// The face itself has no ears; the kind asked for is added as loose parts. These come after
    /// the extras in the list, whereas the cats have them first.
    /// </summary>
    private static DrawnHead Head(Color fur, Color ears, Ears kind, params IReadOnlyList<LoosePart> parts) => new(new Look("", fur) { Ears = Ears.None, Muzzle = Color.White })
    {
        // Ears are drawn a little darker than their own fur.
        Loose = [.. parts, .. EarParts.Of(new Look("", ears.Lighter(0.2f)) { Ears = kind })],
    };

    /// <summary>A wreath of fur around the face.</summary>
    private static LoosePart Ruff(Color color) => new("ruff", new(0, 70), new(0, -60), BodyParts.Part("ruff", 360, 320, new(0.5f, 0.5f), p =>
    {
        // Fourteen circles on an oval, about 26 degrees apart. With a radius of 36 they overlap
        // into a closed wreath. The number is even, so light and dark still alternate where the
        // last meets the first.
        for (var i = 0; i < 14; i++)
        {
            // The oval is 92 wide and 74 high to each side of its middle, which lies 8 below the
            // origin.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            p.Fill(Shape.Circle(new(cos * 92, (sin * 74) - 8), 36), i % 2 == 0 ? color : color.Darker(0.05f));
        }
    }))
    {
        Swings = 9,
    };

    /// <summary>
    /// A property that makes a new part each time it is read.
    /// </summary>
    private static LoosePart Tongue => new("tongue", new(0, 22), new(0, -60), BodyParts.Part("tongue", 60, 70, new(0.5f, 1), static p =>
    {
        p.Fill(Craft.Box(0, 8, 30, 50, 15), Color.Rgb(0xF07F8F));
        // The groove, drawn over the tongue.
        p.Fill(Craft.Box(0, 14, 4, 30, 2), Color.Rgb(0xD9606F));
    }))
    {
        Swings = 4,
        IsInFront = true,
    };

    private static LoosePart Bow(Color color) => new("bow", new(0, 154), new(0, 26), BodyParts.Part("bow", 160, 120, new(0.5f, 0.5f), p =>
    {
        // Both loops start and end at (0, 8); the side mirrors one into the other.
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(0, 8).Curve(20 * side, 40, 58 * side, 40, 50 * side, 8).Curve(58 * side, -24, 20 * side, -22, 0, 8).Close()), color);
        // The knot comes last and hides the point where the loops meet.
        p.Fill(Shape.Circle(new(0, 8), 13), color.Darker(0.16f));
    }))
    {
        Swings = 7,
        IsInFront = true,
    };

    /// <summary>Long hair on the chin, and thick brows.</summary>
    private static LoosePart Beard(Color color) => new("beard", new(0, 46), new(0, -60), BodyParts.Part("beard", 300, 320, new(0.5f, 0.5f), p =>
    {
        // The lower edge zigzags between four tips, at -76 and -88, and the notches between them,
        // so that it looks like hair.
        p.Fill(Shape.Draw(static o => o.Move(-66, 22).Curve(-74, -30, -56, -66, -40, -76).Line(-28, -60).Line(-14, -88).Line(0, -68).Line(14, -88).Line(28, -60).Line(40, -76).Curve(56, -66, 74, -30, 66, 22).Curve(30, 40, -30, 40, -66, 22).Close()), color);
        // The brows, one mirrored from the other.
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(16 * side, 64).Curve(24 * side, 92, 60 * side, 88, 76 * side, 66).Curve(54 * side, 70, 30 * side, 66, 16 * side, 64).Close()), color);
    }))
    {
        Swings = 5,
        IsInFront = true,
    };
}
