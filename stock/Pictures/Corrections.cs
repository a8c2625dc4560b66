using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>What the package draws otherwise than scenes need it.</summary>
internal static partial class Corrections
{
    /// <summary>What one holds in the right hand and points at something.</summary>
    private static readonly HashSet<string> s_mirrored = ["flashlight"];

    /// <summary>Turned over along its handle, so that in the right hand its bristles are on the teeth.</summary>
    private const string Toothbrush = "toothbrush";

    /// <summary>Boats bring a piece of the sea along. Without it they can lie on sand, too, and stand as low as it did.</summary>
    private static readonly Dictionary<string, float> s_afloat = new()
    {
        ["canoe"] = 2,
        ["ferry"] = 1.5f,
        ["motor-boat"] = 3,
        ["passenger-ship"] = 0,
        ["sailboat"] = 3,
        ["ship"] = 0,
        ["speedboat"] = 2.9f,
    };

    /// <summary>The colours of some parts: milk is white in a clear glass, and a squirrel has no stripe on its back.</summary>
    private static readonly Dictionary<string, (string Old, string New)[]> s_colors = new()
    {
        ["chipmunk"] = [("#a56953\" d=\"M22 ", "#f3ad61\" d=\"M22 ")],
        ["glass-of-milk"] = [("#aeddff", "#c9d6e2"), ("#f3eef8", "#fffdf8"), ("\"#fff\"", "\"#e8edf3\"")],
    };

    public static string Apply(string name, string drawing, int side)
    {
        if (s_mirrored.Contains(name))
            return $"""<g transform="translate({side} 0) scale(-1 1)">{drawing}</g>""";
        if (name == Toothbrush)
            return $"""<g transform="matrix(0 1 1 0 0 0)">{drawing}</g>""";
        if (s_afloat.TryGetValue(name, out var sinks))
            return FormattableString.Invariant($"""<g transform="translate(0 {sinks})">{Sea().Replace(drawing, "")}</g>""");
        if (name == "goggles")
            return Strap().Replace(drawing, "");
        foreach (var (old, color) in s_colors.GetValueOrDefault(name, []))
            drawing = drawing.Replace(old, color, StringComparison.Ordinal);
        return drawing;
    }

    /// <summary>Waves from edge to edge.</summary>
    [GeneratedRegex("[Mm][^Mm\"]*h2(8|8\\.01|7\\.99)z")]
    private static partial Regex Sea();

    /// <summary>A band that goes around no head.</summary>
    [GeneratedRegex("<path fill=\"#5235a6\"[^>]*>")]
    private static partial Regex Strap();
}
