using System.Security.Cryptography;
using System.Text;
using Tovana.Common.Script.Manager;

namespace Tovana.Desktop;

/// <summary>
/// Texts that may have been left behind: their English has changed since somebody last held them against it. Beside the languages lies a list that says
/// of each key which English that was, as a short fingerprint, and which languages still wait.
/// </summary>
internal static class BehindList
{
    private const string English = "en-US", List = "held.list", Folder = "app/core/texts/languages";
    private const int FingerprintLength = 4;

    private static readonly string[] s_languages = [.. MainTexts.Languages.Where(static language => language != English)];

    /// <summary>A line for each, with its English and what stands there now.</summary>
    /// <param name="words">Languages and keys; without any all are meant.</param>
    public static IEnumerable<string> Of(params string[] words) =>
        from text in MainTexts.In(English)
        from language in Behind(text.Key, text.Value, Read())
        where Means(words, text.Key) && Means(words, language)
        select $"{text.Key}\t{text.Value}\t{language}\t{MainTexts.In(language).GetValueOrDefault(text.Key)}";

    /// <summary>Remembers that these texts say what their English says now.</summary>
    public static void Hold(params string[] words)
    {
        var held = Read();
        var lines = from text in MainTexts.In(English)
                    let behind = Behind(text.Key, text.Value, held).Where(language => !Means(words, text.Key) || !Means(words, language))
                    select $"{text.Key} | {FingerprintOf(text.Value)} | {string.Join(' ', behind)}".TrimEnd(' ', '|');
        File.WriteAllLines(Path.Combine(Folder, List), lines.Prepend("# The English that each text was last held against in all languages, but for those that are named. Written by ./look behind held"));
    }

    /// <summary>The languages in which a text was held against another English, or never.</summary>
    internal static IEnumerable<string> Behind(string key, string english, IReadOnlyDictionary<string, string[]> held) =>
        held.GetValueOrDefault(key) is [_, var fingerprint, .. var behind] && fingerprint == FingerprintOf(english) ? behind.SelectMany(static languages => languages.Split(' ')) : s_languages;

    internal static string FingerprintOf(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)))[..FingerprintLength];

    private static Dictionary<string, string[]> Read() => TextSheet.Names(List).SelectMany(TextSheet.Read).ToDictionary(static line => line[0]);

    /// <summary>Whether a language or a key is meant: it is named, or none of its kind is.</summary>
    private static bool Means(string[] words, string word) => words.Contains(word) || !Array.Exists(words, other => s_languages.Contains(other) == s_languages.Contains(word));
}
