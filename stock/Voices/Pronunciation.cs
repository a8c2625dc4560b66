using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>Tells how a sentence is said: its sounds, their stress, and its pauses.</summary>
internal sealed partial class Pronunciation : IDisposable
{
    private const string Pauses = ";:,.!?—…", Stresses = "ˈˌ", Vowels = "AIOQWYaiuæɑɒɔəɛɜɪʊʌᵻ";

    /// <summary>Never stressed, not even at the start of a sentence.</summary>
    private static readonly string[] s_light = ["a", "an", "the", "to", "in"];

    private readonly WordList _words;
    private readonly Dictionary<string, Reading> _ownWords;
    private readonly Regex _tokens;
    private readonly Lazy<UnknownWords> _unknownWords;

    public Pronunciation(string folder)
    {
        _words = new WordList(File.ReadAllBytes(Path.Combine(folder, "words.tsv")));
        _ownWords = File.ReadLines(Path.Combine(folder, "own-words.tsv")).ToDictionary(static line => line[..line.IndexOf('\t')], Reading.Parse);
        _unknownWords = new(() => new UnknownWords(folder));
        // Words that stand together in the list come before each of them: "so close" isn't said as in "close the door".
        var together = _ownWords.Keys.Where(static word => word.Contains(' ')).Select(static words => $@"\b{words}\b");
        _tokens = new Regex(string.Join('|', [.. together, @"-?\p{L}+(?:'\p{L}+)*", "[;:,.!?—…]+"]), RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
    }

    /// <summary>From the last word to the first, since some words bend to what follows.</summary>
    public string Of(string sentence)
    {
        var said = new List<string>();
        char? following = null;
        foreach (var token in _tokens.Matches(SpokenSigns.Write(sentence)).Select(static match => match.Value).Reverse())
        {
            if (Pauses.Contains(token[^1]))
            {
                said.Add(token);
                following = null;
                continue;
            }
            // "Four" in "thirty-four" leans on what stands before it.
            var isPart = token[0] == '-';
            var word = SoundsOf(token.TrimStart('-'), following);
            said.Add(isPart ? word.Replace('ˈ', 'ˌ') : $" {word}");
            following = word.Where(static sound => !Stresses.Contains(sound)).Select(static sound => (char?)sound).FirstOrDefault(following);
        }
        said.Reverse();
        return string.Concat(said).Trim();
    }

    /// <summary>The words of a sentence that stand in no list, and how they are read.</summary>
    public IEnumerable<(string Word, string Sounds)> Guesses(string sentence) => _tokens.Matches(SpokenSigns.Write(sentence))
        .Select(static match => match.Value.TrimStart('-'))
        .Where(word => char.IsLetter(word[0]) && Look(word.ToLowerInvariant(), null) is null)
        .Select(word => (word, SoundsOf(word, null)));

    public void Dispose()
    {
        if (_unknownWords.IsValueCreated)
            _unknownWords.Value.Dispose();
    }

    private string SoundsOf(string word, char? following)
    {
        var small = word.ToLowerInvariant();
        var said = Look(small, following) ?? _unknownWords.Value.Read(word);
        // A capital starts the sentence or names somebody.
        return word == small || s_light.Contains(small) || said.AsSpan().ContainsAny(Stresses) ? said : FirstVowel().Replace(said, "ˌ$0", 1);
    }

    private string? Look(string word, char? following) => Find(word) switch
    {
        { } reading when following is null => reading.BeforePause is "" ? reading.Usual : reading.BeforePause,
        { } reading => Vowels.Contains(following.Value) && reading.BeforeVowel is not "" ? reading.BeforeVowel : reading.Usual,
        // Many of one thing, or what belongs to somebody.
        null when word.EndsWith('s') && Find(word[..^1].TrimEnd('\'')) is { } stem => stem.Usual + EndingAfter(stem.Usual[^1]),
        null => null,
    };

    private Reading? Find(string word) => _ownWords.TryGetValue(word, out var own) ? own : _words.Find(word);

    private static string EndingAfter(char sound) => "ptkfθ".Contains(sound) ? "s" : "szʃʒʧʤ".Contains(sound) ? "ᵻz" : "z";

    [GeneratedRegex($"[{Vowels}]")]
    private static partial Regex FirstVowel();
}
