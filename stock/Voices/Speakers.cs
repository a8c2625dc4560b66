using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>Tells who speaks a line from the line's key.</summary>
public static partial class Speakers
{
    private static readonly Dictionary<string, Speaker> s_signs = new()
    {
        ["na"] = Speaker.Narrator,
        ["bi"] = Speaker.Bimo,
        ["po"] = Speaker.Vezez,
        ["ppi"] = Speaker.Dozo,
        ["pp"] = Speaker.Dozo,
        ["pc"] = Speaker.Zerodavi,
        ["mini"] = Speaker.Vezo,
        ["mn"] = Speaker.Vezo,
        ["pk"] = Speaker.Vovev,
        ["py"] = Speaker.Rudov,
        ["pong"] = Speaker.Dodu,
        ["fch"] = Speaker.Girl,
        ["ch"] = Speaker.Girl,
        ["mch"] = Speaker.Boy,
        ["fema"] = Speaker.Woman,
        ["pam"] = Speaker.Woman,
        ["male"] = Speaker.Man,
        ["ro"] = Speaker.Robot,
    };

    /// <summary>
    /// The speaker of a key such as "kr_mn621_bi_01" or "Bimo2"; the narrator speaks all that names nobody.
    /// </summary>
    public static Speaker Of(string key)
    {
        if (Sign().Match(key) is { Success: true } sign && s_signs.TryGetValue(sign.Groups["who"].Value.ToLowerInvariant(), out var speaker))
            return speaker;
        // "Vezez" before "Vezo", so the longer name wins.
        return Enum.GetValues<Speaker>()
            .OrderByDescending(static speaker => speaker.ToString().Length)
            .FirstOrDefault(speaker => key.Contains(speaker.ToString(), StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>"kr", the lecture or a shared set, then the speaker, who may have a number before or after.</summary>
    [GeneratedRegex(@"^\d?kr_[a-z]+\d*_\d?(?<who>[a-z]+)\d?_", RegexOptions.IgnoreCase)]
    private static partial Regex Sign();
}
