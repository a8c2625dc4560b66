using System.Text;

namespace Tovana.Stock;

/// <summary>How a word is said: usually, before a pause, and before a vowel. The last two are empty where nothing changes.</summary>
internal readonly record struct Reading(string Usual, string BeforePause, string BeforeVowel)
{
    /// <summary>From a line of a word list, whose first entry is the word.</summary>
    public static Reading Parse(string line)
    {
        var entries = line.TrimEnd('\r').Split('\t');
        return new(entries[1], entries.ElementAtOrDefault(2) ?? "", entries.ElementAtOrDefault(3) ?? "");
    }
}

/// <summary>Words and how they are said, sorted by their bytes. They are searched where they lie: as strings they would take ten times the room.</summary>
internal sealed class WordList(byte[] lines)
{
    public Reading? Find(string word)
    {
        Span<byte> key = [.. Encoding.UTF8.GetBytes(word), (byte)'\t'];
        for (var (from, to) = (0, lines.Length); from < to;)
        {
            var start = lines.AsSpan(from, ((from + to) / 2) - from).LastIndexOf((byte)'\n') + 1 + from;
            var length = lines.AsSpan(start).IndexOf((byte)'\n');
            var line = length < 0 ? lines.AsSpan(start) : lines.AsSpan(start, length);
            if (line.StartsWith(key))
                return Reading.Parse(Encoding.UTF8.GetString(line));
            if (line.SequenceCompareTo(key) < 0)
                from = start + line.Length + 1;
            else
                to = start;
        }
        return null;
    }
}
