namespace Tovana.Common.Script.Manager;

/// <summary>Reads the lists that came with the app: a line for each entry, its cells divided by "|"; "#" begins a comment.</summary>
public static class TextSheet
{
    /// <summary>The names of all lists that end so, in alphabetical order.</summary>
    public static IEnumerable<string> Names(string ending) =>
        typeof(TextSheet).Assembly.GetManifestResourceNames().Where(name => name.EndsWith(ending, StringComparison.Ordinal)).Order(StringComparer.Ordinal);

    public static IEnumerable<string[]> Read(string name)
    {
        using var reader = new StreamReader(typeof(TextSheet).Assembly.GetManifestResourceStream(name)!);
        while (reader.ReadLine() is { } line)
            if (line.Length > 0 && line[0] != '#')
                yield return line.Split('|', StringSplitOptions.TrimEntries);
    }
}
