/*
 * Maps the name of a dinosaur to a function that builds it. Those on four legs are Beasts; those
 * on two legs, and the flying one, are Fowls and so are drawn with the parts of birds. Head gives
 * the plain face without ears, to which Crest or Dome can be added as loose parts. OnTwoLegs holds
 * what the two-legged ones share, and the "with" at each entry sets the measures last.
 */
namespace Tovana.Stock;

/// <summary>Those who lived long ago. Each has one mark by which a child tells it from the others.</summary>
internal static class Dinosaurs
{
    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        // The one with the long neck.
        ["dinosaur"] = static () =>
        {
            // Builds its head directly, because Head would leave out the spikes.
            var fur = Color.Rgb(0x6CC48F);
            return new Beast(new DrawnHead(new Look("", fur) { Ears = Ears.Spikes, InnerEar = Color.Rgb(0xF7B267), Muzzle = Color.Rgb(0xD8F3DA) }), fur) with { Belly = Color.Rgb(0xE6F6C6), Tail = Tail.Thick, Marks = Marks.Dots, MarkColor = Color.Rgb(0x4BA576), Length = 240, Height = 144, Legs = 50, LegWidth = 52, Neck = new(74, 118), NeckWidth = 64, HeadSize = 0.72f, Size = 1.4f, Pace = 0.75f, Spring = 0.6f };
        },
        ["plated dinosaur"] = static () =>
        {
            // The y of Neck is slightly negative, so the neck runs forwards instead of up as on
            // the one above.
            var fur = Color.Rgb(0xF2A65A);
            return new Beast(Head(fur), fur) with { Plates = Color.Rgb(0xD9556B), Belly = Color.Rgb(0xFFE7C2), Tail = Tail.Spiked, TailTip = Color.Rgb(0xFFF3D6), TailSize = 1.1f, Marks = Marks.Dots, MarkColor = Color.Rgb(0xDB8A3E), Length = 262, Height = 150, Legs = 44, LegWidth = 50, Neck = new(56, -4), NeckWidth = 62, HeadSize = 0.62f, Size = 1.25f, Pace = 0.75f, Spring = 0.6f };
        },
        ["armoured dinosaur"] = static () =>
        {
            // The club at the tail repeats the colour of the armour; change both together.
            var fur = Color.Rgb(0x9CCB6B);
            return new Beast(Head(fur), fur) with { Armour = Color.Rgb(0xC98A4B), Belly = Color.Rgb(0xF3F2C4), Tail = Tail.Club, TailTip = Color.Rgb(0xC98A4B), TailSize = 1.05f, Length = 270, Height = 128, Legs = 38, LegWidth = 48, Neck = new(62, -6), NeckWidth = 58, HeadSize = 0.6f, Size = 1.2f, Pace = 0.8f, Spring = 0.5f };
        },
        ["crested dinosaur"] = static () =>
        {
            var fur = Color.Rgb(0x5DB4E4);
            return new Beast(Head(fur, Crest(Color.Rgb(0xF26D5B))), fur) with { Belly = Color.Rgb(0xE2F4FF), Tail = Tail.Thick, TailSize = 1.05f, Marks = Marks.Stripes, MarkColor = Color.Rgb(0x3D8FC4), Length = 222, Height = 132, Legs = 66, LegWidth = 42, Neck = new(56, 62), NeckWidth = 54, HeadSize = 0.68f, Size = 1.2f, Pace = 0.9f, Spring = 0.8f };
        },
        ["dome-headed dinosaur"] = static () =>
        {
            // The dome is a lighter shade of the fur, so it follows when the fur changes. The
            // knobs don't.
            var fur = Color.Rgb(0xA78BDB);
            return OnTwoLegs(Head(fur, Dome(fur.Lighter(0.2f), Color.Rgb(0xFFD071))), fur) with { Length = 172, Height = 134, Legs = 54, LegWidth = 32, WingLength = 58, Neck = new(26, 56), HeadSize = 0.76f, Size = 1.15f, Pace = 0.9f };
        },
        ["quick dinosaur"] = static () =>
        {
            // Needs a tuft, which Head can't give, and therefore repeats its muzzle shade.
            var fur = Color.Rgb(0xF6CE55);
            return OnTwoLegs(new DrawnHead(new Look("", fur) { Ears = Ears.Tuft, Muzzle = fur.Lighter(0.6f) }), fur) with { Length = 138, Height = 84, Legs = 56, LegWidth = 18, WingLength = 42, Neck = new(28, 44), HeadSize = 0.56f, Size = 0.85f, Pace = 1.3f, Spring = 1.3f };
        },
        ["flying dinosaur"] = static () =>
        {
            // Without HasArms it gets full wings, which at 158 are longer than its body of 140.
            var fur = Color.Rgb(0xEF8A8F);
            var head = new DrawnHead(new Look("", fur) { Ears = Ears.None, HasBeak = true }) { Loose = [Crest(Color.Rgb(0x8E5BA8))] };
            // Tail.None is a value of its own and not the same as leaving Tail null, as the birds
            // do.
            return new Fowl(head, fur) with { Belly = Color.Rgb(0xFFE3DC), Wing = Color.Rgb(0xC9607C), Feet = Color.Rgb(0xC9607C), Tail = Tail.None, Length = 140, Height = 92, Legs = 26, LegWidth = 14, WingLength = 158, Neck = new(26, 34), HeadSize = 0.58f, Pace = 0.8f };
        },
    };

    /// <summary>
    /// Without parts, Loose is an empty list and not null.
    /// </summary>
    private static DrawnHead Head(Color fur, params IReadOnlyList<LoosePart> parts) => new(new Look("", fur) { Ears = Ears.None, Muzzle = fur.Lighter(0.6f) }) { Loose = parts };

    /// <summary>
    /// HasArms makes BirdParts draw an oval trunk and arms in place of wings, and IsWebbed gives
    /// one broad foot instead of three toes. Feet also colours the legs.
    /// </summary>
    private static Fowl OnTwoLegs(IHead head, Color fur) => new(head, fur) { Belly = fur.Lighter(0.6f), Wing = fur.Darker(0.12f), Feet = fur.Darker(0.2f), Tail = Tail.Thick, HasArms = true, IsWebbed = true };

    /// <summary>A long horn without a point that sweeps back from the brow.</summary>
    private static LoosePart Crest(Color color) => new("crest", new(-14, 140), new(-90, 60), BodyParts.Part("crest", 420, 320, new(0.5f, 0.5f), p =>
    {
        // Runs from the brow up to the blunt end at the back and returns along the underside.
        p.Fill(Shape.Draw(static o => o.Move(46, -16).Curve(40, 44, -50, 66, -118, 96).Curve(-150, 108, -156, 74, -130, 58).Curve(-90, 34, -70, 0, -62, -40).Close()), color);
        // A lighter streak along the middle, drawn second so that the horn doesn't cover it.
        p.Stroke(Shape.Draw(static o => o.Move(6, 8).Curve(-40, 30, -84, 54, -124, 82)), color.Lighter(0.35f), 10);
    }))
    {
        Swings = 9,
    };

    /// <summary>A thick round brow with a wreath of knobs.</summary>
    private static LoosePart Dome(Color color, Color knobs) => new("dome", new(0, 112), new(0, 60), BodyParts.Part("dome", 320, 240, new(0.5f, 0.4f), p =>
    {
        // Seven knobs in an arch along the lower edge of the dome: the middle one at height 4, the
        // outermost at 4 - 9 * 2.4 = -17.6. They are 29 apart and 24 wide, so they don't touch.
        for (var i = -3; i <= 3; i++)
            p.Fill(Shape.Circle(new(i * 29, 4 - (i * i * 2.4f)), 12), knobs);
        p.Fill(Shape.Draw(static o => o.Move(-86, 0).Curve(-84, 66, -44, 88, 0, 88).Curve(44, 88, 84, 66, 86, 0).Curve(40, 22, -40, 22, -86, 0).Close()), color);
        // A half-clear gleam, which has to come after the dome to be seen.
        p.Fill(Shape.Ellipse(new(-48, 46, 42, 22)), Color.White.WithAlpha(0.45f));
    }))
    {
        Swings = 9,
        IsInFront = true,
    };
}
