namespace Tovana.Stock;

/// <summary>Notes by number, as on a keyboard: 60 is the middle C, 69 the A of 440 Hz.</summary>
internal static class Pitch
{
    private const string Letters = "c d ef g a b";

    public static float Frequency(int note) => 440 * MathF.Pow(2, (note - 69) / 12f);

    /// <summary>Reads "c5", "f#4" or "bb"; without a number it is the one nearest to the note before.</summary>
    public static int Parse(string text, int before = 72)
    {
        var (note, length) = ParseClass(text);
        if (length < text.Length)
            return note + (12 * (text[length] - '0' + 1));
        var distance = (note - before) % 12;
        return before + (distance > 6 ? distance - 12 : distance < -6 ? distance + 12 : distance);
    }

    /// <summary>Reads the letter and its sign; answers how many characters they took.</summary>
    public static (int Note, int Length) ParseClass(string text)
    {
        var note = Letters.IndexOf(char.ToLowerInvariant(text[0]));
        if (note < 0 || text[0] == ' ')
            throw new FormatException($"\"{text}\" is not a note.");
        return text.Length < 2 ? (note, 1) : text[1] switch
        {
            '#' => (note + 1, 2),
            'b' => (note - 1, 2),
            _ => (note, 1),
        };
    }
}
