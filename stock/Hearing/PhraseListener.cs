using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>
/// Understands which of some phrases a child has said, or that it was none of them. One model hears, another one tells how likely each
/// phrase is after that. All of it happens on this computer, and nothing is kept.
/// </summary>
public sealed partial class PhraseListener : IDisposable
{
    /// <summary>The rate of what it hears.</summary>
    public const int Rate = 16_000;

    /// <summary>Voices from smaller mouths are heard as if they came from a grown-up's.</summary>
    private const float ChildsMouth = 1.2f;

    /// <summary>How much of what is likely to be said anyway is taken away, and what it weighs that none of the phrases was said.</summary>
    private const float Usual = 0.5f, Nobody = -5;

    private const float Sure = 0.5f;
    private const int Shortest = 201, Longest = 28 * Rate, SizeOfMoment = 3072;
    private const long End = 50_256;

    private static readonly string s_folder = Path.Combine(AppContext.BaseDirectory, "stock", "hearing");
    private static readonly long[] s_start = [50_257, 50_362];
    private static readonly string[] s_digits = ["zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve"];

    private readonly Lock _lock = new();
    private readonly Dictionary<string, float> _usual = [];
    private (Model Ear, Model Mind, WordPieces Pieces, float[] Hiss)? _models;
    private bool _isOver;

    /// <summary>Reads the models and learns the phrases beforehand, so that the first answer comes as fast as the others.</summary>
    public void Prepare(SpokenPhrases phrases)
    {
        lock (_lock)
            if (!_isOver)
                Learn([.. phrases.Choices, .. phrases.Others]);
    }

    /// <summary>The phrase that was said; null when it was none of them. The sound has one channel, and counts up to 28 seconds.</summary>
    public string? Choose(ReadOnlySpan<float> sound, SpokenPhrases phrases)
    {
        lock (_lock)
        {
            if (_isOver || sound.Length < Shortest || phrases.Choices.Count == 0)
                return null;
            string[] all = [.. phrases.Choices, .. phrases.Others];
            Learn(all);
            var likely = Weigh(Hear(sound[..Math.Min(sound.Length, Longest)].ToArray()), all);
            var weights = all.Select((phrase, i) => likely[i] - (Usual * _usual[phrase])).ToArray();
            var best = Enumerable.Range(0, phrases.Choices.Count).MaxBy(i => weights[i]);
            return MathF.Exp(weights[best] - weights.Aggregate(Nobody, Either)) > Sure ? all[best] : null;
        }
    }

    /// <summary>Gives the memory back; what is being heard ends first.</summary>
    public void Dispose()
    {
        lock (_lock)
        {
            _isOver = true;
            _models?.Ear.Dispose();
            _models?.Mind.Dispose();
            _models = null;
        }
    }

    /// <summary>How likely each phrase is after a hiss in which nobody says anything.</summary>
    private void Learn(string[] phrases)
    {
        if (_models is null)
        {
            var pieces = new WordPieces(File.ReadLines(Path.Combine(s_folder, "listen-words.txt")));
            _models = (new(Path.Combine(s_folder, "listen-hear.onnx")), new(Path.Combine(s_folder, "listen-choose.onnx")), pieces, []);
            var hiss = Enumerable.Range(0, 2 * Rate).Select(static i => 0.05f * (float)Math.Sin((double)i * i)).ToArray();
            _models = _models.Value with { Hiss = Hear(hiss) };
        }
        var unknown = phrases.Distinct().Where(phrase => !_usual.ContainsKey(phrase)).ToArray();
        if (unknown.Length > 0)
            foreach (var (phrase, likely) in unknown.Zip(Weigh(_models.Value.Hiss, unknown)))
                _usual[phrase] = likely;
    }

    private float[] Hear(float[] sound) => _models!.Value.Ear.Run<float>(("samples", Model.List(sound)), ("size", Model.List(ChildsMouth)));

    /// <summary>The logarithm of how likely each phrase is after what was heard.</summary>
    private float[] Weigh(float[] heard, string[] phrases)
    {
        var (_, mind, pieces, _) = _models!.Value;
        var rows = phrases.SelectMany((phrase, i) => Ways(phrase).Select(way => (Phrase: i, Pieces: s_start.Concat(pieces.Of(way)).ToArray()))).ToArray();
        var length = rows.Max(static row => row.Pieces.Length);
        var table = rows.SelectMany(row => row.Pieces.Concat(Enumerable.Repeat(End, length - row.Pieces.Length))).ToArray();
        var said = mind.Run<float>(("heard", Model.Table(heard, heard.Length / SizeOfMoment)), ("tokens", Model.Table(table, rows.Length)));
        var result = Enumerable.Repeat(float.NegativeInfinity, phrases.Length).ToArray();
        foreach (var (row, likely) in rows.Zip(said))
            result[row.Phrase] = Either(result[row.Phrase], likely);
        return result;
    }

    /// <summary>How the model may write a phrase down: " Three o'clock" or " 3 o'clock".</summary>
    private static IEnumerable<string> Ways(string phrase)
    {
        var plain = phrase.Trim(' ', '.', '!', '?').Replace('’', '\'');
        return new[] { plain, Word().Replace(plain, static word => Array.IndexOf(s_digits, word.Value.ToLowerInvariant()) is >= 0 and var digit ? digit.ToString() : word.Value) }
            .Select(static way => $" {char.ToUpperInvariant(way[0])}{way[1..]}")
            .Distinct();
    }

    /// <summary>The logarithm of how likely it is that one or the other happened.</summary>
    private static float Either(float one, float other)
    {
        var (more, less) = (MathF.Max(one, other), MathF.Min(one, other));
        return float.IsNegativeInfinity(less) ? more : more + MathF.Log(1 + MathF.Exp(less - more));
    }

    [GeneratedRegex("[A-Za-z]+")]
    private static partial Regex Word();
}
