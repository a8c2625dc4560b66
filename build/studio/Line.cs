namespace Tovana.Build;

/// <summary>A line of the app, who says it, and where its recording belongs.</summary>
internal sealed record Line(string Speaker, string Text, string File)
{
    private const string English = "en/";

    /// <summary>All English lines of a table with named columns.</summary>
    public static IEnumerable<Line> ReadAll(string table)
    {
        var rows = System.IO.File.ReadLines(table).Select(static row => row.Split('\t')).ToArray();
        int Column(string name) => Array.IndexOf(rows[0], name);
        var (who, text, file) = (Column("who"), Column("text"), Column("file"));
        return rows.Skip(1).Where(row => row[file].StartsWith(English, StringComparison.Ordinal)).Select(row => new Line(row[who], row[text], row[file]));
    }
}
