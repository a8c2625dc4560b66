namespace Tovana.Stock;

/// <summary>Hens that a child tells apart by their feathers.</summary>
internal static class Hens
{
    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["chicken"] = static () =>
        {
            var fur = Color.Rgb(0xFDF8F0);
            return Hen(fur, BirdHeads.Chicken(fur)) with { Wing = Color.Rgb(0xEADCCB) };
        },
        ["brown hen"] = static () =>
        {
            var fur = Color.Rgb(0xCB7B46);
            return Hen(fur, BirdHeads.Chicken(fur)) with { Wing = Color.Rgb(0x9E5732), Fan = Color.Rgb(0x5B3B34), Belly = Color.Rgb(0xE5A46C), Length = 176, Height = 126 };
        },
        // Its eyes are seen on its red face.
        ["black hen"] = static () =>
        {
            var fur = Color.Rgb(0x50506A);
            return Hen(fur, BirdHeads.Chicken(fur, face: Color.Rgb(0xF58A7C))) with { Wing = Color.Rgb(0x3C5566), Fan = Color.Rgb(0x33485C), Belly = fur.Lighter(0.12f), Feet = Color.Rgb(0x8B8FA3), Length = 154, Height = 112, Legs = 38 };
        },
        ["speckled hen"] = static () =>
        {
            var fur = Color.Rgb(0xECEBF0);
            return Hen(fur, BirdHeads.Chicken(fur)) with { Wing = Color.Rgb(0xD3D2DD), Fan = Color.Rgb(0xA9A8BB), Belly = Color.White, Flecks = Color.Rgb(0x5D5B72), Feet = Color.Rgb(0xF7B733), Length = 170 };
        },
        // It wears a ball of feathers where others have a comb.
        ["crested hen"] = static () =>
        {
            var fur = Color.Rgb(0xF3BE5B);
            return Hen(fur, BirdHeads.Chicken(fur, crest: Color.Rgb(0xFFF4DC))) with { Wing = Color.Rgb(0xDD9A3B), Fan = Color.Rgb(0xC9832F), Belly = Color.Rgb(0xFFE2A6), Feet = Color.Rgb(0x8B8FA3), Length = 150, Height = 122, Legs = 22 };
        },
    };

    private static Fowl Hen(Color fur, IHead head) => new(head, fur) { HasFan = true, Length = 164, Height = 118, Legs = 30, Neck = new(26, 34), HeadSize = 0.56f };
}
