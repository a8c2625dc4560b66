using System.Globalization;

namespace Tovana.Engine;

/// <summary>Where a text may go on in the next line: after spaces, and between the letters of scripts that have none.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "、。，．・：；？！ー」』）〉》】〕’”々";
    private const string AfterSpace = " !?:;»";
    private const string NeverLast = "「『（〈《【〔‘“";

    /// <summary>The end of the piece that starts here and stays together; a line's end is a piece of its own.</summary>
    public static int EndOfWord(string text, int start)
    {
        if (text[start] == '\n')
            return start + 1;
        var isJapanese = text.AsSpan().ContainsAnyInRange('\u3041', '\u30ff');
        for (var i = start + 1; i < text.Length; i++)
            if (text[i] == '\n' || (MayBreak(text[i - 1], text[i]) && !(isJapanese && IsHan(text[i - 1]) && IsHan(text[i]))))
                return i;
        return text.Length;
    }

    private static bool MayBreak(char before, char after)
    {
        // French writes a space before some signs.
        if (before == ' ')
            return !AfterSpace.Contains(after);
        if (after == ' ' || NeverFirst.Contains(after) || NeverLast.Contains(before) || IsMark(after))
            return false;
        return !GoesOn(before, after) && (IsFree(before) || IsFree(after));
    }

    /// <summary>In Japanese, hiragana belong to the word that they follow, and a word in katakana stays whole, as one in Chinese letters does.</summary>
    private static bool GoesOn(char before, char after) =>
        after is >= '\u3041' and <= '\u309f' ? char.IsLetterOrDigit(before) : IsKatakana(before) && IsKatakana(after);

    private static bool IsKatakana(char letter) => letter is >= '\u30a0' and <= '\u30ff';

    private static bool IsHan(char letter) => letter is >= '\u3400' and <= '\u9fff';

    /// <summary>Chinese and Japanese letters and signs; Korean has spaces.</summary>
    private static bool IsFree(char letter) => IsHan(letter) || letter is (>= '\u3000' and <= '\u30ff') or (>= '\uff00' and <= '\uffef');

    private static bool IsMark(char letter) => char.GetUnicodeCategory(letter) is UnicodeCategory.NonSpacingMark or UnicodeCategory.Format;
}
