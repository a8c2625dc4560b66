/*
 * Finds single drawings in one large file by means of a tab-separated index. The constructor loads
 * the whole index into memory; Read then opens the pack anew at each call and takes only that
 * entry's bytes.
 */
using System.Globalization;
using System.Text;

namespace Tovana.Stock;

/// <summary>The file with all drawings, and where each of them lies in it.</summary>
internal sealed class PicturePack
{
    private readonly string _file;
    private readonly SortedDictionary<string, Entry> _entries = new(StringComparer.Ordinal);

    public PicturePack(string folder)
    {
        _file = Path.Combine(folder, "stock", "pictures.pack");
        foreach (var line in File.ReadLines(Path.Combine(folder, "stock", "pictures.index")))
        {
            var parts = line.Split('\t');
            // The columns are name, category, start and length, the last two in bytes. A name that
            // comes twice keeps its last line, and a line with fewer columns throws.
            _entries[parts[0]] = new Entry(parts[1], long.Parse(parts[2], CultureInfo.InvariantCulture), int.Parse(parts[3], CultureInfo.InvariantCulture));
        }
    }

    public IEnumerable<string> Names => _entries.Keys;

    public bool Has(string name) => _entries.ContainsKey(name);

    public string? CategoryOf(string name) => _entries.GetValueOrDefault(name)?.Category;

    /// <summary>The drawing's text, or null.</summary>
    public string? Read(string name)
    {
        if (!_entries.TryGetValue(name, out var entry))
            return null;
        using var file = File.OpenHandle(_file);
        var bytes = new byte[entry.Length];
        RandomAccess.Read(file, bytes, entry.Start);
        return Encoding.UTF8.GetString(bytes);
    }

    private sealed record Entry(string Category, long Start, int Length);
}
