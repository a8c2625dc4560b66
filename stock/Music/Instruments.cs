namespace Tovana.Stock;

/// <summary>The instruments of the music. What is struck or plucked rings as long as it likes.</summary>
internal static class Instruments
{
    public static Instrument Marimba { get; } = new();
    public static Instrument MusicBox { get; } = new();
    public static Instrument Celesta { get; } = new();
    public static Instrument Vibraphone { get; } = new();
    public static Instrument Piano { get; } = new();
    public static Instrument Ukulele { get; } = new();
    public static Instrument Harp { get; } = new();

    /// <summary>Strings plucked and gone at once.</summary>
    public static Instrument Pizzicato { get; } = new();

    public static Instrument Bass { get; } = new();

    /// <summary>Strings or voices far away, coming slowly.</summary>
    public static Instrument Pad { get; } = new();

    public static Instrument Flute { get; } = new();

    /// <summary>Somebody in a good mood.</summary>
    public static Instrument Whistle { get; } = new();

    public static Instrument Clarinet { get; } = new();
    public static Instrument Accordion { get; } = new();
}
