using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>Hears speech and tells how likely it is that something was said: one model hears, another one weighs the words. For one thread.</summary>
internal sealed partial class Ear : IDisposable
{
    /// <summary>The rate of what it hears.</summary>
    public const int Rate = 16_000;

    private const int SizeOfMoment = 3072;
    private const long End = 50_256;

    private static readonly string s_folder = Path.Combine(Installed.Folder, "stock", "hearing");
    private static readonly long[] s_start = [50_257, 50_362];
    private static readonly string[] s_digits = ["zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve"];

    private readonly Model _ear = new(Path.Combine(s_folder, "listen-hear.onnx")), _mind = new(Path.Combine(s_folder, "listen-choose.onnx"));
    private readonly WordPieces _pieces = new(File.ReadLines(Path.Combine(s_folder, "listen-words.txt")));

    /// <summary>What was heard, from a mouth so many times as small as a grown-up's.</summary>
    public float[] Hear(float[] sound, float smallness = 1) => _ear.Run<float>(("samples", Model.List(sound)), ("size", Model.List(smallness)));

    /// <summary>The logarithm of how likely each phrase is after what was heard.</summary>
    public float[] Weigh(float[] heard, IReadOnlyList<string> phrases)
    {
        var rows = phrases.SelectMany((phrase, i) => Ways(phrase).Select(way => (Phrase: i, Pieces: s_start.Concat(_pieces.Of(way)).ToArray()))).ToArray();
        var length = rows.Max(static row => row.Pieces.Length);
        var table = rows.SelectMany(row => row.Pieces.Concat(Enumerable.Repeat(End, length - row.Pieces.Length))).ToArray();
        var said = _mind.Run<float>(("heard", Model.Table(heard, heard.Length / SizeOfMoment)), ("tokens", Model.Table(table, rows.Length)));
        var result = Enumerable.Repeat(float.NegativeInfinity, phrases.Count).ToArray();
        foreach (var (row, likely) in rows.Zip(said))
            result[row.Phrase] = Either(result[row.Phrase], likely);
        return result;
    }

    /// <summary>The logarithm of how likely it is that one or the other happened.</summary>
    public static float Either(float one, float other)
    {
        var (more, less) = (MathF.Max(one, other), MathF.Min(one, other));
        return float.IsNegativeInfinity(less) ? more : more + MathF.Log(1 + MathF.Exp(less - more));
    }

    public void Dispose()
    {
        _ear.Dispose();
        _mind.Dispose();
    }

    /// <summary>How the model may write a phrase down: " Three o'clock" or " 3 o'clock".</summary>
    private static IEnumerable<string> Ways(string phrase)
    {
        var plain = phrase.Trim(' ', '.', '!', '?').Replace('’', '\'');
        return new[] { plain, Word().Replace(plain, static word => Array.IndexOf(s_digits, word.Value.ToLowerInvariant()) is >= 0 and var digit ? digit.ToString() : word.Value) }
            .Select(static way => $" {char.ToUpperInvariant(way[0])}{way[1..]}")
            .Distinct();
    }

    [GeneratedRegex("[A-Za-z]+")]
    private static partial Regex Word();
}
