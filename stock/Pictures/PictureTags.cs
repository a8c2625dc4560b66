namespace Tovana.Stock;

/// <summary>What pictures are: their kinds, sizes and colours, from the list beside this file.</summary>
internal sealed class PictureTags
{
    private readonly Dictionary<string, string[]> _names = new(StringComparer.OrdinalIgnoreCase);

    public PictureTags()
    {
        using var list = new StreamReader(typeof(PictureTags).Assembly.GetManifestResourceStream("Pictures.tags")!);
        while (list.ReadLine() is { } line)
        {
            if (line.Split(": ") is [var tag, var names] && !tag.StartsWith('#'))
                _names[tag] = [.. names.Split(' ').SelectMany(name => name.StartsWith('+') ? _names[name[1..]] : [name]).Distinct()];
        }
    }

    public IEnumerable<string> All => _names.Keys;

    /// <summary>The names of the pictures that have all these tags.</summary>
    public IReadOnlyList<string> Find(string tags)
    {
        var found = tags.Split(' ').Select(tag => _names.GetValueOrDefault(tag) ?? throw new KeyNotFoundException(
            $"No pictures are tagged \"{tag}\". The tags are: {string.Join(", ", All)}."));
        return [.. found.Aggregate(static (some, others) => [.. some.Intersect(others)])];
    }
}
