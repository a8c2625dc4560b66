using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>What a text is to a voice: sentences, pauses, and the time that they take.</summary>
internal static partial class SpeechText
{
    /// <summary>Between two sentences, so that a child can follow.</summary>
    public const float Pause = 0.3f;

    /// <summary>Numbers are put together from single words: each must be short.</summary>
    public const float LongestNumber = 0.58f;

    public static string[] Sentences(string text) =>
        [.. End().Split(text).Select(static sentence => sentence.Trim()).Where(static sentence => sentence.Any(char.IsLetterOrDigit))];

    /// <summary>Whether this is nothing but one word of a number.</summary>
    public static bool IsNumber(string sentence) => Number().IsMatch(sentence);

    /// <summary>How many seconds the narrator would take to say this, measured on lines of the app.</summary>
    public static float Estimate(string text)
    {
        var sentences = Sentences(text);
        return sentences.Sum(EstimateSentence) + (Pause * Math.Max(0, sentences.Length - 1));
    }

    private static float EstimateSentence(string sentence)
    {
        const float Start = 0.22f;
        var seconds = Start + sentence.Sum(static letter => letter switch
        {
            ',' or ';' or ':' or '、' or '，' => 0.19f,
            >= '0' and <= '9' => 0.34f,
            >= '\uac00' and <= '\ud7a3' => 0.18f,
            >= '\u4e00' and <= '\u9fff' => 0.25f,
            >= '\u3040' and <= '\u30ff' => 0.14f,
            _ => char.IsLetter(letter) ? 0.061f : 0,
        });
        return IsNumber(sentence) ? Math.Min(seconds, LongestNumber) : seconds;
    }

    [GeneratedRegex(@"(?<=[.!?…])\s+|(?<=[。！？])")]
    private static partial Regex End();

    [GeneratedRegex(@"^(1?\d|[2-9]0|zero|one|two|three|four|five|six|(seven|eigh|nine)(teen|ty)?|eight|ten|eleven|twelve|(thir|four|fif|six)teen|twenty|(thir|for|fif|six)ty|hundred|thousand)[.!]?$", RegexOptions.IgnoreCase)]
    private static partial Regex Number();
}
