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
        ["pc"] = Speaker.Vezez,
        ["py"] = Speaker.Dozo,
        ["ppi"] = Speaker.Dozo,
        ["pp"] = Speaker.Zerodavi,
        ["mini"] = Speaker.Vezo,
        ["mn"] = Speaker.Vezo,
        ["pk"] = Speaker.Vovev,
        ["pong"] = Speaker.Dodu,
        ["fch"] = Speaker.Girl,
        ["ch"] = Speaker.Girl,
        ["mch"] = Speaker.Boy,
        ["fema"] = Speaker.Woman,
        ["pam"] = Speaker.Woman,
        ["male"] = Speaker.Man,
        ["ro"] = Speaker.Robot,
    };

    /// <summary>Names in other keys, the longest first, so that nobody takes "Female" for a man.</summary>
    private static readonly (string Name, Speaker Speaker)[] s_names =
    [
        .. Enum.GetValues<Speaker>().Select(static speaker => (speaker.ToString(), speaker))
            .Concat([("Female", Speaker.Woman), ("Male", Speaker.Man)])
            .OrderByDescending(static entry => entry.Item1.Length),
    ];

    /// <summary>Who else may have a line in a story: the first that fits.</summary>
    private static readonly (Speaker Speaker, string[] Names)[] s_guests =
    [
        (Speaker.Woman, ["mother", "teacher", "witch", "farmer", "cow"]),
        (Speaker.Man, ["father", "uncle", "dwarf", "shopkeeper", "bear", "lion", "tiger", "wolf", "horse", "elephant", "dinosaur", "whale"]),
        (Speaker.Robot, ["rover"]),
        (Speaker.Girl, ["child", "fairy", "princess", "dancer", "baker", "cat", "rabbit", "sheep", "bird", "duck", "bee", "butterfly", "ladybug"]),
    ];

    /// <summary>
    /// The speaker of a key such as "kr_mn621_bi_01" or "Bimo2"; the narrator speaks all that names nobody.
    /// </summary>
    public static Speaker Of(string key) =>
        Sign().Match(key) is { Success: true } sign && s_signs.TryGetValue(sign.Groups["who"].Value.ToLowerInvariant(), out var speaker)
            ? speaker
            : Array.Find(s_names, entry => key.Contains(entry.Name, StringComparison.OrdinalIgnoreCase)).Speaker;

    /// <summary>The speaker for a figure of this name. Whoever has no voice of his own speaks like a boy, never like the narrator.</summary>
    public static Speaker OfFigure(string name)
    {
        if (Of(name) is var speaker && speaker != Speaker.Narrator)
            return speaker;
        var guest = Array.Find(s_guests, guest => guest.Names.Any(known => name.Contains(known, StringComparison.OrdinalIgnoreCase)));
        return guest.Names is null ? Speaker.Boy : guest.Speaker;
    }

    /// <summary>"kr", the lecture or a shared set, then the speaker, who may have a number before or after.</summary>
    [GeneratedRegex(@"^(\d_?)?kr_[a-z]+\d*_\d?(?<who>[a-z]+)\d?_", RegexOptions.IgnoreCase)]
    private static partial Regex Sign();
}
