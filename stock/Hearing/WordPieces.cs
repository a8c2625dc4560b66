using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>The pieces of words in which the model thinks, by number. The list has one a line, and a space in it is a "Ġ".</summary>
internal sealed partial class WordPieces(IEnumerable<string> words)
{
    private readonly Dictionary<string, int> _numbers = words.Select(static (word, number) => (word, number)).DistinctBy(static entry => entry.word).ToDictionary();

    /// <summary>Each word begins as letters. The neighbours that make the piece with the lowest number are joined, until no two make one.</summary>
    public IEnumerable<long> Of(string text)
    {
        foreach (var word in Words().Matches(text).Select(static match => match.Value))
        {
            var parts = word.Replace(' ', 'Ġ').Select(static letter => letter.ToString()).Where(_numbers.ContainsKey).ToList();
            while (NextPair(parts) is { } at)
            {
                parts[at] += parts[at + 1];
                parts.RemoveAt(at + 1);
            }
            foreach (var part in parts)
                yield return _numbers[part];
        }
    }

    private int? NextPair(List<string> parts)
    {
        var (best, place) = (int.MaxValue, (int?)null);
        for (var i = 0; i + 1 < parts.Count; i++)
            if (_numbers.TryGetValue(parts[i] + parts[i + 1], out var number) && number < best)
                (best, place) = (number, i);
        return place;
    }

    [GeneratedRegex("'(?:s|t|re|ve|m|ll|d)| ?[A-Za-z]+| ?[0-9]+| ?[^ A-Za-z0-9]+")]
    private static partial Regex Words();
}
