/*
 * Maps the name of a sheep to a function that builds it through Sheep, which derives coat, belly
 * and feet from the wool and face colours; the ram then replaces the measures.
 */
namespace Tovana.Stock;

/// <summary>Sheep that a child tells apart by their wool.</summary>
internal static class Flock
{
    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["sheep"] = static () => Sheep(Color.Rgb(0xFBF7F0), Color.Rgb(0xE3B592)),
        ["black sheep"] = static () => Sheep(Color.Rgb(0x6B5F6E), Color.Rgb(0xC9A08A)),
        ["ram"] = static () => Sheep(Color.Rgb(0xF1DDBB), Color.Rgb(0xA8846C), Color.Rgb(0xD9B06A)) with { Length = 200, Height = 122 },
    };

    /// <summary>
    /// Without horns, null goes on to the head. Legs take the colour of the face.
    /// </summary>
    private static Beast Sheep(Color wool, Color face, Color? horns = null) => new(GrazerHeads.Sheep(wool, face, horns), wool)
    {
        IsWoolly = true,
        LegColor = face,
        Feet = face.Darker(0.25f),
        HasHooves = true,
        Tail = Tail.Puff,
        Length = 186,
        Height = 112,
        Legs = 48,
        LegWidth = 24,
        Coat = wool.Darker(0.05f),
        Belly = wool.Darker(0.1f),
    };
}
