namespace Tovana.Stock;

/// <summary>Horses that a child tells apart by their coats.</summary>
internal static class Horses
{
    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["horse"] = static () => Horse(Color.Rgb(0xB0704B), Color.Rgb(0x4A3030), Color.Rgb(0xE8BC98), Color.Rgb(0x4A3030)),
        ["grey horse"] = static () => Horse(Color.Rgb(0xB9BECB), Color.Rgb(0x6E7488), Color.Rgb(0xE9E4E6), Color.Rgb(0x5B6074)),
        ["black horse"] = static () => Horse(Color.Rgb(0x5C5264), Color.Rgb(0x37303F), Color.Rgb(0x9B8F9F), Color.Rgb(0x2E2835)),
        ["golden horse"] = static () => Horse(Color.Rgb(0xE8B25F), Color.Rgb(0xFFF4DC), Color.Rgb(0xFBE2B8), Color.Rgb(0x8A5A34)),
        // A small one with brown patches.
        ["pony"] = static () => Horse(Color.Rgb(0xFBF6EE), Color.Rgb(0xF0BE62), Color.Rgb(0xF7D3C2), Color.Rgb(0x8A5A3C)) with { Marks = Marks.Spots, MarkColor = Color.Rgb(0xB9713F), Length = 196, Legs = 62, Neck = new(44, 50), Size = 1.05f },
    };

    private static Beast Horse(Color fur, Color mane, Color muzzle, Color feet) => new(GrazerHeads.Horse(fur, mane, muzzle), fur)
    {
        Feet = feet,
        HasHooves = true,
        Mane = mane,
        Tail = Tail.Flowing,
        TailTip = mane,
        Leaps = true,
        Length = 220,
        Height = 108,
        Legs = 92,
        LegWidth = 32,
        Neck = new(52, 66),
        HeadSize = 0.7f,
        Size = 1.2f,
    };
}
