using System.Globalization;
using System.Text.RegularExpressions;

namespace Tovana.Common.Script.Manager.API;

/// <summary>Finds the level of the system's interface in the system's description.</summary>
internal static partial class AndroidLevel
{
    public static int Read(string description) =>
        Level().Match(description) is { Success: true } found && int.TryParse(found.Groups[1].ValueSpan, NumberStyles.None, CultureInfo.InvariantCulture, out var level)
            ? level : -1;

    [GeneratedRegex(@"API\s?-?\s?([0-9]+)")]
    private static partial Regex Level();
}
