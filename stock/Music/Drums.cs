namespace Tovana.Stock;

/// <summary>Soft percussion. The length is its own, and the pitch only chooses the stroke, since no two are the same.</summary>
internal static class Drums
{
    public static Instrument Kick { get; } = new();
    public static Instrument Shaker { get; } = new();
    public static Instrument Brush { get; } = new();
    public static Instrument Snap { get; } = new();
    public static Instrument Wood { get; } = new();
    public static Instrument Triangle { get; } = new();
    public static Instrument Tom { get; } = new();
}
