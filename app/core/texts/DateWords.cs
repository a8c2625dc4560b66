using System.Globalization;

namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>Days as they are written in the chosen language.</summary>
public static class DateWords
{
    /// <summary>Day, month and year in short: "28/12/2026".</summary>
    public static string Short(DateTime day) => day.ToString(Game.Current.Locales.Text("DateShort"), CultureInfo.InvariantCulture);

    /// <summary>Day and month: "28 décembre". Some languages have a form of its own for the first: "1er mai".</summary>
    public static string DayAndMonth(DateTime day)
    {
        var words = Game.Current.Locales;
        return words.Fill("DateDayAndMonth", day.Day == 1 ? words.Text("DateFirst") : day.Day, words.Text($"Month{day.ToString("MMMM", CultureInfo.InvariantCulture)}"));
    }
}
