using System.Globalization;

namespace Tovana.Common.Script.Global;

/// <summary>
/// Times as the server's records have them: local time with a literal "Z" at its end. Stored records rely on it, so readers must not
/// take it for universal time.
/// </summary>
public static class TimeStamp
{
    public const string Format = "yyyy-MM-dd'T'HH:mm:ss.fff'Z'";

    /// <summary>The local time that a record has, or null.</summary>
    public static DateTime? Read(string? text) =>
        DateTime.TryParseExact(text, Format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : null;

    public static string Now => Game.Current.Clock.Shown.ToString(Format, CultureInfo.InvariantCulture);
}
