namespace Tovana.Engine;

/// <summary>Writes texts over time.</summary>
public static class TextTweens
{
    /// <summary>Writes a text letter by letter in place of the one that stands there.</summary>
    public static ValueTween<float> TypeTo(this IText text, string words, float length)
    {
        text.Text = words;
        text.ShownLetters = 0;
        return new ValueTween<float>(text, () => text.ShownLetters, value => text.ShownLetters = (int)value, text.LetterCount, length, Mixes.Number);
    }
}
