namespace Tovana.Stock;

/// <summary>The storybook's colours: a little softer than those of the figures, which stand out before them.</summary>
internal static class Palette
{
    public static readonly Color
        White = Color.Rgb(0xFFFFFF), Snow = Color.Rgb(0xF3F8FD), Cream = Color.Rgb(0xFFF4DE), Butter = Color.Rgb(0xFFE6AE), Sand = Color.Rgb(0xF1D9AE),
        Sun = Color.Rgb(0xFFD250), Honey = Color.Rgb(0xF9B74C), Apricot = Color.Rgb(0xFFC793), Peach = Color.Rgb(0xFFDCC2),
        Orange = Color.Rgb(0xF4924A), Coral = Color.Rgb(0xF37A63), Brick = Color.Rgb(0xD95F4E), Rose = Color.Rgb(0xF59DB1), Blush = Color.Rgb(0xFBD5DA),
        Plum = Color.Rgb(0x8A6BB5), Lilac = Color.Rgb(0xC8B6EA), Mist = Color.Rgb(0xE4ECF7),
        Ice = Color.Rgb(0xD3EBF8), Sky = Color.Rgb(0x9AD5F6), Blue = Color.Rgb(0x5DB1E4), Ocean = Color.Rgb(0x3A8FC9), Navy = Color.Rgb(0x34446E),
        Mint = Color.Rgb(0xCDEBDA), Sage = Color.Rgb(0x9FCFB4), Teal = Color.Rgb(0x4FA99B), Pine = Color.Rgb(0x3C7F73),
        Grass = Color.Rgb(0x8ACB5C), Leaf = Color.Rgb(0x5FB046), Moss = Color.Rgb(0x46913B),
        Straw = Color.Rgb(0xE9C877), Wood = Color.Rgb(0xCB935D), Oak = Color.Rgb(0xAB7345), Bark = Color.Rgb(0x7D4F37), Clay = Color.Rgb(0xD8A27C), Soil = Color.Rgb(0x9A6647),
        Stone = Color.Rgb(0xCFCBCB), Slate = Color.Rgb(0x8D92A3), Coal = Color.Rgb(0x50536A),
        Lamplight = Color.Rgb(0xFFDF8C);

    /// <summary>The colour where the sun falls on it.</summary>
    public static Color Sunlit(this Color color, float share) => Color.Lerp(color, Color.Rgb(0xFFF29A, color.A), share);
}
