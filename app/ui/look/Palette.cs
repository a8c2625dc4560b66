namespace Tovana.Common.Script.Manager.Look;

/// <summary>The colours of the app's own parts, apart from those of the lectures.</summary>
public static class Palette
{
    /// <summary>Darkens a scene behind a question.</summary>
    public static Color Night { get; } = Color.Rgb(0x2B2247);

    public static Color Paper { get; } = Color.Rgb(0xFFF8EA);
    public static Color Red { get; } = Color.Rgb(0xF4656F);
    public static Color Orange { get; } = Color.Rgb(0xFFA228);
    public static Color Green { get; } = Color.Rgb(0x3DBD83);
    public static Color Blue { get; } = Color.Rgb(0x4F9EF2);
    public static Color Violet { get; } = Color.Rgb(0x8B78F5);
}
