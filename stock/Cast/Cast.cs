namespace Tovana.Stock;

/// <summary>The characters that children meet again and again. Each is drawn once and shared by all games.</summary>
public static class Cast
{
    private static readonly Color s_pandaBlack = Color.Rgb(0x4A4452);

    private static readonly Look s_zerodavi = new("Zerodavi", Color.Rgb(0x9B86E0))
    {
        Ears = Ears.Pointed,
        InnerEar = Color.Rgb(0xD6C9FF),
        HasGlasses = true,
        Cheeks = Color.Rgb(0xFF9FD0, 0.55f),
        Shirt = Color.Rgb(0xF7B84B),
        Tail = Tail.Long,
        Build = new(Width: 0.84f, Legs: 1.15f) { Limbs = 0.88f },
        Manner = Manner.Proud,
    };

    private static readonly Look s_vezo = new("Vezo", Color.Rgb(0xFFD75E))
    {
        Ears = Ears.Tuft,
        HasBeak = true,
        Size = 0.78f,
        Build = new(Width: 1.02f, Legs: 0.7f, Head: 1.12f) { Limbs = 0.86f },
        Manner = Manner.Lively,
        Pace = 1.25f,
        Spring = 1.25f,
    };

    /// <summary>The mascot: sky-blue, with a star that always leads the way.</summary>
    public static SkeletonData Bimo { get; } = Biped.Make(new Look("Bimo", Color.Rgb(0x6EC1F2))
    {
        Ears = Ears.Antenna,
        Belly = Color.Rgb(0xFFF1B8),
        Muzzle = Color.Rgb(0xD5F0FF),
        Cheeks = Color.Rgb(0xFF9FC6, 0.62f),
        Build = new(Legs: 0.85f, Head: 1.06f),
        Manner = Manner.Lively,
        Pace = 1.1f,
        Spring = 1.15f,
    });

    /// <summary>The host, a fox with a green scarf who explains everything.</summary>
    public static SkeletonData Vezez { get; } = Biped.Make(new Look("Vezez", Color.Rgb(0xF58B45))
    {
        Ears = Ears.Pointed,
        Belly = Color.Rgb(0xFFF3E2),
        Muzzle = Color.Rgb(0xFFF3E2),
        Scarf = Color.Rgb(0x4BB58A),
        Tail = Tail.Bushy,
        Build = new(Width: 0.88f, Legs: 1.2f),
    });

    /// <summary>A big gentle dinosaur who takes his time.</summary>
    public static SkeletonData Dozo { get; } = Biped.Make(new Look("Dozo", Color.Rgb(0x7CC96B))
    {
        Ears = Ears.Spikes,
        InnerEar = Color.Rgb(0xF7B267),
        Belly = Color.Rgb(0xE6F6C6),
        Cheeks = Color.Rgb(0xFFC069, 0.7f),
        Tail = Tail.Thick,
        Size = 1.14f,
        Build = new(Width: 1.2f, Legs: 0.8f, Head: 0.92f) { Limbs = 1.1f },
        Manner = Manner.Cosy,
        Pace = 0.85f,
        Spring = 0.7f,
    });

    /// <summary>A clever owl-eyed inventor in violet with round glasses.</summary>
    public static SkeletonData Zerodavi { get; } = Biped.Make(s_zerodavi);

    /// <summary>Zerodavi when she looks for clues.</summary>
    public static SkeletonData DetectiveZerodavi => field ??= Biped.Make(s_zerodavi with { Hat = Hats.Detective });

    /// <summary>The smallest: a yellow chick, quick and loud.</summary>
    public static SkeletonData Vezo { get; } = Biped.Make(s_vezo);

    /// <summary>Vezo when a fairy has given her wings.</summary>
    public static SkeletonData WingedVezo => field ??= Biped.Make(s_vezo with { Tail = Tail.Wings });

    /// <summary>A shy rabbit in a pink sweater.</summary>
    public static SkeletonData Vovev { get; } = Biped.Make(new Look("Vovev", Color.Rgb(0xE9E4F0))
    {
        Ears = Ears.Long,
        Shirt = Color.Rgb(0xF79AB4),
        Muzzle = Color.White,
        Nose = Color.Rgb(0xE8708A),
        Tail = Tail.Puff,
        Size = 0.92f,
        Build = new(Width: 0.84f, Head: 1.02f) { Limbs = 0.88f },
        Manner = Manner.Shy,
    });

    /// <summary>A brown bear who is always hungry.</summary>
    public static SkeletonData Rudov { get; } = Biped.Make(new Look("Rudov", Color.Rgb(0xA56B4E))
    {
        Belly = Color.Rgb(0xE7B98F),
        Muzzle = Color.Rgb(0xF0CBA4),
        InnerEar = Color.Rgb(0xF2B27E),
        Size = 1.1f,
        Build = new(Width: 1.18f, Legs: 0.85f) { Limbs = 1.15f },
        Manner = Manner.Cosy,
        Pace = 0.9f,
        Spring = 0.85f,
    });

    /// <summary>A dog with floppy ears in a red shirt, everybody's friend.</summary>
    public static SkeletonData Dodu { get; } = Biped.Make(new Look("Dodu", Color.Rgb(0xF2CF9B))
    {
        Ears = Ears.Floppy,
        Shirt = Color.Rgb(0xE86A5C),
        Tail = Tail.Short,
        Manner = Manner.Lively,
        Muzzle = Color.White,
    });

    /// <summary>A calm panda who likes order.</summary>
    public static SkeletonData Veziz { get; } = Biped.Make(new Look("Veziz", Color.Rgb(0xFBF7F2))
    {
        OuterEar = s_pandaBlack,
        InnerEar = s_pandaBlack.Lighter(0.15f),
        Patches = s_pandaBlack,
        Arms = s_pandaBlack,
        Trousers = s_pandaBlack,
        Shoes = s_pandaBlack.Darker(0.2f),
        Shirt = Color.Rgb(0x5DB7C4),
        Build = new(Width: 1.08f, Legs: 0.9f) { Limbs = 1.05f },
        Pace = 0.9f,
    });

    /// <summary>A grey cat who can't wait.</summary>
    public static SkeletonData Komi { get; } = Biped.Make(new Look("Komi", Color.Rgb(0xB9C4D6))
    {
        Ears = Ears.Pointed,
        Shirt = Color.Rgb(0xF7B84B),
        Muzzle = Color.White,
        Tail = Tail.Long,
        Manner = Manner.Lively,
        Pace = 1.1f,
    });

    /// <summary>A pink bear cub with a tuft, full of ideas.</summary>
    public static SkeletonData Ziri { get; } = Biped.Make(new Look("Ziri", Color.Rgb(0xF2A7C3))
    {
        Ears = Ears.Tuft,
        Belly = Color.Rgb(0xFFE6EF),
        Muzzle = Color.Rgb(0xFFE6EF),
        Spring = 1.15f,
    });

    /// <summary>A turquoise mouse who paints everything that stands still.</summary>
    public static SkeletonData Vuda { get; } = Biped.Make(new Look("Vuda", Color.Rgb(0x52C4BC))
    {
        Ears = Ears.Round,
        Shirt = Color.Rgb(0xFFF6E4),
        Scarf = Color.Rgb(0xE8503A),
        Tail = Tail.Long,
        Size = 0.9f,
        Build = new(Width: 0.9f, Head: 1.05f) { Limbs = 0.9f },
        Manner = Manner.Proud,
    });

    /// <summary>A dark blue dragon, loud and good-hearted.</summary>
    public static SkeletonData Zoder { get; } = Biped.Make(new Look("Zoder", Color.Rgb(0x4B6CB0))
    {
        Ears = Ears.Horns,
        InnerEar = Color.Rgb(0xFFE0A3),
        Belly = Color.Rgb(0xFFE0A3),
        Muzzle = Color.Rgb(0x86A3DA),
        Tail = Tail.Thick,
        Size = 1.06f,
        Build = new(Width: 1.1f, Legs: 0.95f) { Limbs = 1.08f },
        Spring = 0.9f,
    });

    public static IReadOnlyList<SkeletonData> All { get; } = [Bimo, Vezez, Dozo, Zerodavi, Vezo, Vovev, Rudov, Dodu, Veziz, Komi, Ziri, Vuda, Zoder];

    /// <summary>A character of one's own, or an animal or person whose head is a picture.</summary>
    public static SkeletonData Of(Look look) => Biped.Make(look);
}
