using System.Globalization;
using System.Text;

namespace Tovana.Common.Extensions;

/// <summary>Everyday helpers for texts.</summary>
public static class StringExtension
{
    public static int[] ExSplitToIntArray(this string str, char separator) =>
        Array.ConvertAll(str.Split(separator), static part => int.Parse(part, CultureInfo.InvariantCulture));

    /// <summary>The first letter, and each after the given one, large; all others small.</summary>
    public static string ExToCapitalize(this string str, char repetition = '\0')
    {
        if (string.IsNullOrWhiteSpace(str))
            return str;
        var text = new StringBuilder(str.Length);
        foreach (var letter in str)
            text.Append(text.Length == 0 || str[text.Length - 1] == repetition ? char.ToUpperInvariant(letter) : char.ToLowerInvariant(letter));
        return text.ToString();
    }
}
