namespace Tovana.Contents.Logic.LC602;

/// <summary>The colour of a can, and what it says when it gets something else.</summary>
public sealed record CanColour(Color Color, string Wrong)
{
    public static CanColour Yellow { get; } = new(Colors.Yellow, LC602_SoundKey.yellow);
    public static CanColour Blue { get; } = new(Colors.Blue, LC602_SoundKey.blue);
    public static CanColour Red { get; } = new(Colors.Red, LC602_SoundKey.red);
    public static CanColour Green { get; } = new(Colors.Green, LC602_SoundKey.green);
    public static CanColour Orange { get; } = new(Colors.Orange, LC602_SoundKey.orange);
    public static CanColour Purple { get; } = new(Colors.Purple, LC602_SoundKey.purple);

    /// <summary>The same can beside one of a lighter or darker shade.</summary>
    public CanColour BesideItsShade => this with { Wrong = LC602_SoundKey.nearly };
}
