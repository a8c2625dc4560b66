using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// A sum such as "5 + 3 = 8", or a whole and its parts, "8 = 5 + 3". Each number and each sign is a node of its own, and the formula
/// says itself. What it stands on, a board, a bubble or the camera, is its parent. The lecture lists it in <see cref="Lecture.Sums"/>, or
/// learns it when it has drawn its numbers.
/// </summary>
public sealed class Formula : Component
{
    private const float Gap = 0.32f, PaleAlpha = 0.3f, PictureSize = 0.74f;

    private readonly List<(Node Node, TextRenderer Text, SpriteRenderer? Picture)> _parts = [];
    private string[] _texts = [];
    private float _size;

    /// <summary>Its numbers and signs, from the left.</summary>
    public IReadOnlyList<Node> Parts => [.. _parts.Select(static part => part.Node)];

    public string Text => string.Join(' ', _texts);

    /// <summary>The same with a question mark for each part that isn't shown.</summary>
    public string Seen => string.Join(' ', _texts.Select((text, i) => _parts[i].Text.Text == Written(text) ? text : "?"));

    /// <summary>
    /// The sentence that it is: "Five and three make eight." One with a question mark asks: "Five and how many make eight?", and one that is wrong,
    /// "5 + 3 ≠ 9", tells where to look: "Five and three make less than nine." "5 + 3 = 8 ≠ 9" tells both: "Five and three make eight, not nine."
    /// </summary>
    public static string Sentence(string formula)
    {
        var words = string.Join(' ', Words(formula.Split(' ')).Where(static word => word.Length > 0)).Replace(" ,", ",");
        return $"{char.ToUpperInvariant(words[0])}{words[1..]}{(formula.Contains('?') ? '?' : '.')}";
    }

    /// <summary>What two numbers make: "5 + 3 = 8".</summary>
    public static string Sum(int one, int other) => $"{one} + {other} = {one + other}";

    /// <summary>What two numbers make, and where that isn't the whole that was asked for, that too: "5 + 3 = 8 ≠ 9".</summary>
    public static string Sum(int one, int other, int whole) => $"{Sum(one, other)}{(one + other == whole ? "" : $" ≠ {whole}")}";

    /// <summary>What is said of it, by its key. One that is wrong tells by turns how to count, too.</summary>
    internal static IEnumerable<(string Key, string Text)> LinesOf(string formula) =>
        CountingHint.After(formula) is { } hint ? [(formula, Sentence(formula)), (formula + LoadedSounds.Twice, hint)] : [(formula, Sentence(formula))];

    /// <summary>What a sum such as "5 + 3 - 2" comes to; null for anything else.</summary>
    internal static int? Reckon(params ReadOnlySpan<string> sum)
    {
        int? result = 0;
        for (var i = 0; i < sum.Length; i += 2)
            result += !int.TryParse(sum[i], out var number) ? null : i == 0 || sum[i - 1] == "+" ? number : sum[i - 1] == "-" ? -number : null;
        return result;
    }

    /// <summary>Prepares sums that were drawn by chance: when this has ended, they can be said.</summary>
    public static Task Learn(IEnumerable<string> formulas) => SoundLoader.Learn(formulas.SelectMany(LinesOf));

    /// <summary>Writes it, held by its middle; the size is that of the digits.</summary>
    public Formula Write(string formula, float size, Color color, int order = 0)
    {
        foreach (var (node, _, _) in _parts)
            node.Destroy();
        _parts.Clear();
        (_texts, _size) = (formula.Split(' '), size);
        var style = new TextStyle { Font = Fonts.Letters, Size = size, Color = color, Align = new(0.5f) };
        var widths = _texts.Select(text => style.Measure(Written(text)).X).ToArray();
        var x = -(widths.Sum() + (size * Gap * (widths.Length - 1))) / 2;
        for (var i = 0; i < _texts.Length; i++)
        {
            var text = Node.Words(Written(_texts[i]), new(x + (widths[i] / 2), 0), size, color, order);
            text.Style = style;
            _parts.Add((text.Node, text, null));
            x += widths[i] + (size * Gap);
        }
        return this;
    }

    /// <summary>Shows a part as it is, bright or pale.</summary>
    public void Show(int part, bool isPale = false) => Set(part, Written(_texts[part]), isPale ? PaleAlpha : 1);

    /// <summary>Leaves a part's place empty.</summary>
    public void Hide(int part) => Set(part, "", 1);

    /// <summary>Shows a question mark in place of a part.</summary>
    public void Ask(int part) => Set(part, "?", 1);

    /// <summary>Shows a picture in place of a part.</summary>
    /// <param name="height">As high as the digits, unless it is given.</param>
    public void Show(int part, Picture picture, float? height = null)
    {
        Hide(part);
        var (node, text, _) = _parts[part];
        _parts[part] = (node, text, node.Picture(picture, Vector2.Zero, height ?? (_size * PictureSize), text.SortingOrder));
    }

    /// <summary>Says it, while each part swells at its word. One that is still asked for is shown then.</summary>
    /// <param name="counted">What the first, the second, the third number counts: it swells with it.</param>
    public async Task Read(CancellationToken token = default, params IReadOnlyList<Node>[] counted)
    {
        var (words, length) = (Words(_texts), SoundLoader.PlayFromKey(Text));
        var letters = words.Sum(static word => word.Length);
        for (var i = 0; i < words.Length; i++)
        {
            if (_parts[i].Text.Text == "?")
                Show(i);
            if (_texts[i].Length > 0)
                _parts[i].Node.Pulse(1.25f);
            // Every other part is a sign.
            foreach (var thing in i % 2 == 0 && i / 2 < counted.Length ? counted[i / 2] : [])
                thing.Pulse(1.2f, 0.6f);
            await Wait.Seconds(length * words[i].Length / letters, token);
        }
    }

    private void Set(int part, string text, float alpha)
    {
        var (node, words, picture) = _parts[part];
        if (picture is not null)
            picture.Node.Destroy();
        (words.Text, words.Color) = (text, words.Color.WithAlpha(alpha));
        _parts[part] = (node, words, null);
    }

    /// <summary>A minus is as wide as a plus.</summary>
    private static string Written(string part) => part == "-" ? "\u2212" : part;

    private static string[] Words(string[] parts)
    {
        var (isSplit, isLess) = (parts is [_, "=", ..], parts.Contains("-"));
        var isBalanced = !isSplit && parts.SkipWhile(static part => part != "=").Contains("+");
        // Nobody asks "Nine take away three leaves how many?"
        if (parts is [var first, _, _, .., "=", "?"])
            return [$"what {(parts.Contains("+") && !isLess ? "do" : "is")} {Word(first)}", .. parts[1..^2].Select(Word), parts.Contains("+") && !isLess ? "make" : "", ""];
        return [.. parts.Select(Word)];

        string Word(string part) => part switch
        {
            "+" => "and",
            "-" => "take away",
            "×" => "times",
            "÷" => "shared by",
            "<" => "is smaller than",
            ">" => "is bigger than",
            "=" when isBalanced || (parts is [var left, _, var right] && left == right) => "is the same as",
            "=" when isSplit => "is",
            "=" when isLess => "leaves",
            "=" => parts.Contains("+") ? "make" : "is",
            "≠" when parts.Contains("=") => ", not",
            "≠" => $"{(isLess ? "is" : "make")} {(Reckon(parts[..^2]) < int.Parse(parts[^1]) ? "less" : "more")} than",
            "?" => "how many",
            _ => NumberWords.Of(int.Parse(part)),
        };
    }
}
