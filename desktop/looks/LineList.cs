using System.Reflection;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Desktop;

/// <summary>Every line of all lectures, kits, films and screens, once each: for those who record them.</summary>
internal static class LineList
{
    private const string Head = "who\thow\ttext\tfile\trecorded";

    public static IReadOnlyList<SpokenLine> All(Game game, IEnumerable<Func<Storyboard>> films) =>
        [.. Sheets().Concat(films.SelectMany(static write => write().Lines).Select(static line => new SpokenLine(line.Speaker, line.Text, Tones.Of(line.Text, line.Act ?? ""))))
            .Concat(Screens(game))
            // Where one line is said in several places, the place that tells most of it counts.
            .GroupBy(static line => line.File).Select(static same => same.MaxBy(static line => line.Tone)!)
            .OrderBy(static line => line.Speaker).ThenBy(static line => line.Text, StringComparer.Ordinal)];

    /// <summary>A table that spreadsheets open, too.</summary>
    public static string ToTable(IEnumerable<SpokenLine> lines) => string.Join('\n', lines
        .Select(static line => $"{line.Speaker}\t{line.Tone}\t{line.Text}\t{line.File}\t{(Recordings.Shipped.Has(line.Text, line.Speaker) ? "yes" : "no")}")
        .Prepend(Head).Append(""));

    private static IEnumerable<SpokenLine> Sheets() => Directory.EnumerateFiles(AppContext.BaseDirectory, "Tovana.*.dll")
        .Select(static file => Assembly.Load(Path.GetFileNameWithoutExtension(file)))
        .SelectMany(SoundSheet.In).Concat(Lectures.All.Select(static lecture => lecture.Sounds)).SelectMany(static sheet => sheet.Speech)
        .Select(static line => new SpokenLine(line.Speaker, line.Text, Tones.Of(line.Text, line.Key)));

    private static IEnumerable<SpokenLine> Screens(Game game) =>
        from spoken in SpokenTexts.Speakers
        from text in SpokenTexts.WordsOf(game, spoken.Key)
        select new SpokenLine(spoken.Value, text, Tones.Of(text, spoken.Key));
}
