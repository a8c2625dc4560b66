using System.Text.Json;

namespace Tovana.Stock;

/// <summary>Sentences as speech models read them: a number for each sound.</summary>
internal sealed class SpeechSounds : IDisposable
{
    /// <summary>What a model can say at once.</summary>
    private const int Most = 400;

    /// <summary>Before and behind all that is said.</summary>
    private const long Silence = 0;

    private readonly Pronunciation _pronunciation;
    private readonly Dictionary<char, long> _numbers;

    public SpeechSounds(string folder)
    {
        using var symbols = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(folder, "symbols.json")));
        _numbers = symbols.RootElement.EnumerateObject().ToDictionary(static symbol => symbol.Name[0], static symbol => symbol.Value.GetInt64());
        _pronunciation = new Pronunciation(folder);
    }

    /// <summary>The sounds of a sentence, in pieces if it is long; none when nothing in it can be said.</summary>
    /// <param name="accent">What a model needs to have written in another way.</param>
    public IEnumerable<long[]> Of(string sentence, Func<string, string>? accent = null)
    {
        var said = _pronunciation.Of(sentence);
        for (var rest = (accent?.Invoke(said) ?? said).AsMemory(); rest.Length > 0;)
        {
            var length = LengthOfPiece(rest.Span);
            long[] sounds = [.. rest[..length].ToArray().Where(_numbers.ContainsKey).Select(sound => _numbers[sound])];
            if (rest[..length].Span.ContainsAnyExcept(" ;:,.!?—…"))
                yield return [Silence, .. sounds, Silence];
            rest = rest[length..];
        }
    }

    public void Dispose() => _pronunciation.Dispose();

    /// <summary>Up to the last comma, the last word, or as much as can be said.</summary>
    private static int LengthOfPiece(ReadOnlySpan<char> sounds)
    {
        if (sounds.Length <= Most)
            return sounds.Length;
        var most = sounds[..Most];
        return most.LastIndexOfAny(",;:") is > 0 and var comma ? comma + 1 : most.LastIndexOf(' ') is > 0 and var gap ? gap : Most;
    }
}
