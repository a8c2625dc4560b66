namespace Tovana.Stock;

/// <summary>Little monsters that nobody has to fear, for whoever needs many that differ.</summary>
public static class Monsters
{
    private static readonly Look[] s_looks =
    [
        new("", Color.Rgb(0x7A6BE0)) { Ears = Ears.Horns, InnerEar = Color.Rgb(0xFFE3A6), Tail = Tail.Tuft, Manner = Manner.Lively },
        new("", Color.Rgb(0x56C596)) { Ears = Ears.Antenna, InnerEar = Color.Rgb(0xFFD65C), Tail = Tail.Thick, Build = new(Width: 1.2f, Legs: 0.7f), Manner = Manner.Cosy },
        new("", Color.Rgb(0xFF8A5C)) { Ears = Ears.Spikes, InnerEar = Color.Rgb(0xFFD65C), Tail = Tail.Thick, Pace = 1.15f },
        new("", Color.Rgb(0x5BB8F0)) { Ears = Ears.Long, InnerEar = Color.Rgb(0xC9ECFF), Patches = Color.Rgb(0x2F78B8), Build = new(Width: 0.85f, Legs: 1.25f), Spring = 1.3f },
        new("", Color.Rgb(0xF277AE)) { Ears = Ears.Tuft, Tail = Tail.Puff, Build = new(Width: 1.25f, Legs: 0.75f, Head: 1.08f), Manner = Manner.Shy },
        new("", Color.Rgb(0xF2C230)) { Ears = Ears.Horns, InnerEar = Color.Rgb(0xB36BE0), Patches = Color.Rgb(0xC98A1C), Tail = Tail.Curl, Spring = 1.2f },
        new("", Color.Rgb(0xB4D44A)) { Ears = Ears.Floppy, InnerEar = Color.Rgb(0x7FA02A), HasGlasses = true, Tail = Tail.Long, Manner = Manner.Proud },
        new("", Color.Rgb(0xE65B5B)) { Ears = Ears.Antenna, InnerEar = Color.Rgb(0x8CF0E0), Tail = Tail.Wings, Build = new(Width: 0.95f, Legs: 0.95f), Pace = 1.2f },
    ];

    private static readonly Lazy<SkeletonData[]> s_all = new(static () => [.. s_looks.Select(static (look, i) => Biped.Make(look with { Name = $"monster {i + 1}", Size = look.Size * 0.75f }))]);

    /// <summary>Eight of them, in as many looks.</summary>
    public static IReadOnlyList<SkeletonData> All => s_all.Value;
}
