/*
 * Maps the name of a bird to a function that builds it. Each call makes a new Fowl from a head of
 * BirdHeads and a fur colour, then replaces in a copy whatever differs from the defaults of Fowl.
 * The drawing itself is done elsewhere, from these values.
 */
namespace Tovana.Stock;

/// <summary>Those with feathers.</summary>
internal static class Birds
{
    /// <summary>
    /// Names are matched with their exact case. A name entered twice would silently replace the
    /// earlier entry.
    /// </summary>
    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["chick"] = static () =>
        {
            var fur = Color.Rgb(0xFFD75E);
            // Sets neither Belly nor Wing, so both keep the shades that the constructor derived
            // from the fur. Changing Fur inside "with" would not derive them again.
            return new Fowl(BirdHeads.Round(fur), fur) with { Length = 108, Height = 88, Legs = 18, WingLength = 52, Neck = new(14, 12), HeadSize = 0.62f, Size = 0.7f, Pace = 1.25f, Spring = 1.2f };
        },
        ["duck"] = static () =>
        {
            // The head has its own colour; body shades come from the second one.
            var (head, body) = (Color.Rgb(0x3E9B5B), Color.Rgb(0xCFC6C0));
            return new Fowl(BirdHeads.Round(head, beak: Beak.Bill), body) with { Breast = Color.Rgb(0x9B6A50), Wing = Color.Rgb(0xA79C98), IsWebbed = true, Length = 178, Height = 104, Legs = 20, Neck = new(22, 40), HeadSize = 0.58f, Waddle = 6 };
        },
        ["pelican"] = static () =>
        {
            var fur = Color.Rgb(0xFBF7F2);
            return new Fowl(BirdHeads.Pelican(fur), fur) with { Wing = Color.Rgb(0xD5D9E4), Feet = Color.Rgb(0xF08A3C), IsWebbed = true, Length = 196, Height = 124, Legs = 26, WingLength = 112, Neck = new(26, 62), HeadSize = 0.72f, Waddle = 6, Pace = 0.85f };
        },
        ["penguin"] = static () =>
        {
            // Neck has no x here, which keeps the head of an upright bird above its middle.
            var fur = Color.Rgb(0x3F4A6B);
            return new Fowl(BirdHeads.Penguin(fur), fur) with { Belly = Color.White, IsUpright = true, IsWebbed = true, Length = 132, Height = 146, Legs = 8, WingLength = 84, Neck = new(0, 40), HeadSize = 0.72f, Waddle = 8, Pace = 1.1f };
        },
        ["owl"] = static () =>
        {
            var fur = Color.Rgb(0xA8754F);
            return new Fowl(BirdHeads.Owl(fur, Color.Rgb(0xF0D3A6)), fur) with { Belly = Color.Rgb(0xF0D3A6), IsUpright = true, Length = 132, Height = 122, Legs = 10, WingLength = 92, Neck = new(0, 22), HeadSize = 0.76f, Pace = 0.9f };
        },
        ["bird"] = static () =>
        {
            var fur = Color.Rgb(0x5AAEF0);
            return new Fowl(BirdHeads.Round(fur, Color.Rgb(0xFFF1DC)), fur) with { Breast = Color.Rgb(0xFF9E57), Belly = Color.Rgb(0xFFF1DC), Length = 126, Height = 86, Legs = 22, WingLength = 84, Neck = new(14, 14), HeadSize = 0.56f, Size = 0.75f, Pace = 1.2f };
        },
    };
}
