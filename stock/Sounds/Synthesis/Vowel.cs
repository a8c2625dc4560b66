namespace Tovana.Stock;

/// <summary>What a mouth does to a voice: it lets three bands through, at other places for each vowel.</summary>
internal static class Vowel
{
    public const int Formants = 3;

    private static float[] Places(char vowel) => vowel switch
    {
        'a' => [800, 1200, 2600],
        'e' => [480, 2000, 2700],
        'i' => [300, 2350, 3100],
        'o' => [480, 850, 2500],
        'u' => [330, 700, 2400],
        'm' => [250, 900, 2200],
        _ => [550, 1500, 2500],
    };

    public static float Volume(int formant) => formant switch { 0 => 0.5f, 1 => 0.3f, _ => 0.1f };

    /// <summary>Sets the bands for this part of the vowels; a small body has them higher.</summary>
    public static void Shape(Span<Filter> mouth, string vowels, float part, float size)
    {
        var place = part * (vowels.Length - 1);
        var index = Math.Min((int)place, Math.Max(0, vowels.Length - 2));
        var (from, to) = (Places(vowels[index]), Places(vowels[Math.Min(index + 1, vowels.Length - 1)]));
        for (var n = 0; n < mouth.Length; n++)
            mouth[n].Tune((from[n] + ((to[n] - from[n]) * (place - index))) / size, 0.18f);
    }
}
