using System.Globalization;

namespace Tovana.Desktop.Host;

/// <summary>A request to the server, taken apart.</summary>
public sealed record SchoolRequest(string Method, string[] Path, IReadOnlyDictionary<string, string> Query, string Body)
{
    /// <summary>The child that it is about, or 0.</summary>
    public int Kid => Number("kidId");

    /// <summary>A number of the query, or 0.</summary>
    public int Number(string name) => NumberOf(Query.GetValueOrDefault(name, ""));

    public static int NumberOf(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public static SchoolRequest Read(string method, string path, string? body)
    {
        var parts = path.Split('?', 2);
        var query = parts.Length == 1 ? [] : parts[1].Split('&').Select(static pair => pair.Split('=', 2));
        return new(
            method,
            [.. parts[0].Split('/', StringSplitOptions.RemoveEmptyEntries).Select(Uri.UnescapeDataString)],
            query.ToDictionary(static pair => pair[0], static pair => Uri.UnescapeDataString(pair.ElementAtOrDefault(1) ?? "")),
            body ?? "");
    }
}
