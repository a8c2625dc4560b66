namespace Tovana.Stock;

/// <summary>A number in a photo.</summary>
/// <param name="From">Its upper left corner, in pixels from that of the photo.</param>
/// <param name="To">Its lower right corner.</param>
/// <param name="Sure">How sure its least sure digit is, from 0 to 1.</param>
public sealed record FoundNumber(string Text, Vector2 From, Vector2 To, float Sure)
{
    /// <summary>Whether a digit stands on the right of this number, as high and as large.</summary>
    internal bool GoesOnWith(FoundNumber digit)
    {
        var (height, other) = (To.Y - From.Y, digit.To.Y - digit.From.Y);
        var (least, most) = (MathF.Min(height, other), MathF.Max(height, other));
        return MathF.Min(To.Y, digit.To.Y) - MathF.Max(From.Y, digit.From.Y) > least / 2 && most < 1.8f * least && digit.From.X - To.X < 0.8f * most;
    }
}
