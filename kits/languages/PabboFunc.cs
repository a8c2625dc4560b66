using System.Text.RegularExpressions;

namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>Puts Korean particles behind any word: each has one form behind a vowel, and another one behind a consonant.</summary>
public static partial class PabboFunc
{
    private const int MostWords = 4;

    private static readonly (string[] Given, string AfterVowel, string AfterConsonant, string AfterOther)[] s_particles =
    [
        (["이", "가"], "가", "이", "(이)가"),
        (["와", "과"], "와", "과", "(와)과"),
        (["은", "는"], "는", "은", "(은)는"),
        (["을", "를"], "를", "을", "(을)를"),
        (["으로", "로"], "로", "으로", "(으)로"),
        (["아"], "야", "아", "(아)야"),
        (["야"], "야", "이야", "(이)야"),
    ];

    /// <summary>The word, and the form of the particle that fits; both forms behind a number or foreign letters. Other endings stay as they are.</summary>
    public static string PostPosition(string text, string postposition)
    {
        if (Array.Find(s_particles, own => own.Given.Contains(postposition)) is not { Given: not null } particle)
            return text + postposition;
        var last = text.LastOrDefault(KoreanUtils.KorBegin);
        if (last is < KoreanUtils.KorBegin or > KoreanUtils.KorEnd)
            return text + particle.AfterOther;
        // One goes "by pencil", 연필로, as by whatever ends in a vowel.
        var isShort = KoreanUtils.FinalConsonant(last) is not { } final || (final == 'ㄹ' && particle.AfterVowel == "로");
        return text + (isShort ? particle.AfterVowel : particle.AfterConsonant);
    }

    public static string Highlight(string text) => $"<color=#0ac854>{text}</color>";

    /// <summary>
    /// Fills the gaps of a text: {0} is the first word, {0:이} brings along the particle that fits, and {0:이:highlight} lets the word stand out. Any other word in a gap
    /// stands for itself.
    /// </summary>
    public static string Script(string text, params string[] words) => Gap().Replace(text, gap =>
    {
        var parts = gap.Groups[1].Value.Split(':');
        var word = int.TryParse(parts[0], out var i) && i is >= 0 and < MostWords ? words.ElementAtOrDefault(i) ?? "" : parts[0];
        if (word.Length == 0)
            return "";
        var particle = parts.Length > 1 ? PostPosition(word, parts[1])[word.Length..] : "";
        return (parts.Skip(2).Contains("highlight", StringComparer.OrdinalIgnoreCase) ? Highlight(word) : word) + particle;
    });

    [GeneratedRegex("{([^{}]+)}")]
    private static partial Regex Gap();
}
