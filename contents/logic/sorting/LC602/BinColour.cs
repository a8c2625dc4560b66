namespace Tovana.Contents.Logic.LC602;

/// <summary>The colour of a bin, and what it says when it gets something else.</summary>
public sealed record BinColour(Color Color, string Wrong)
{
    public static BinColour Yellow { get; } = new(Colors.Yellow, LC602_SoundKey.yellow);
    public static BinColour Blue { get; } = new(Colors.Blue, LC602_SoundKey.blue);
    public static BinColour Red { get; } = new(Colors.Red, LC602_SoundKey.red);
    public static BinColour Green { get; } = new(Colors.Green, LC602_SoundKey.green);
    public static BinColour Orange { get; } = new(Colors.Orange, LC602_SoundKey.orange);
    public static BinColour Purple { get; } = new(Colors.Purple, LC602_SoundKey.purple);

    /// <summary>A lighter or darker one that stands beside it.</summary>
    public BinColour? Shade { get; init; }
}
