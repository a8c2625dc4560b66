namespace Tovana.Stock;

/// <summary>What a way on a map is made of.</summary>
/// <param name="Surface">On which one goes.</param>
/// <param name="Edge">Its kerb, or what it borders on.</param>
/// <param name="Marks">The lines along its sides.</param>
/// <param name="Land">What lies beside it on the same piece.</param>
public sealed record Paving(Color Surface, Color Edge, Color Marks, Color Land)
{
    public static Paving Asphalt { get; } = new(Color.Rgb(0x7C8296), Color.Rgb(0xE9E2D3), Color.Rgb(0xFFF6DD), Color.Rgb(0xB5DB8E));

    public static Paving Soil { get; } = new(Color.Rgb(0xD9A76C), Color.Rgb(0xB98650), Color.Rgb(0xC8935A), Color.Rgb(0xB9E08D));

    public static Paving Grass { get; } = new(Color.Rgb(0x8FD05F), Color.Rgb(0x6DB545), Color.Rgb(0xB8E695), Color.Rgb(0xE8C796));

    /// <summary>Open water between ice.</summary>
    public static Paving IceLane { get; } = new(Color.Rgb(0x3F97C6), Color.Rgb(0x9AD3EA), Color.Rgb(0x3F97C6), Color.Rgb(0xF1F9FE));

    public static Paving Carpet { get; } = new(Color.Rgb(0xD94F5C), Color.Rgb(0xF6C453), Color.Rgb(0xE4717B), Color.Rgb(0xF3E4D0));

    /// <summary>A road that still has to be built.</summary>
    public static Paving Unpaved { get; } = new(Color.Rgb(0xA67C57), Color.Rgb(0xCBA780), Color.Rgb(0x8F6846), Color.Rgb(0xE2CFA9));
}
