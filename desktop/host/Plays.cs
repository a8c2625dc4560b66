using System.Globalization;
using System.Text.Json;
using Tovana.Common.Script.Global;

namespace Tovana.Desktop.Host;

/// <summary>All that one child has played. Each month has a file of its own, so that a year of play is not written anew with each lecture.</summary>
public sealed class Plays(Game game, int kid)
{
    private const string Curriculum = "curriculum";

    /// <summary>Holds a folder for each child.</summary>
    public const string Folder = "children";

    /// <summary>What had to be saved when there was no room for it.</summary>
    private readonly HashSet<string> _unsaved = [];
    private List<Play> _all = [];
    private bool _isWhole;

    /// <summary>Every play in its order. One of a lecture that the catalogue no longer has is kept, but not told.</summary>
    public IEnumerable<Play> All => Kept.Where(static play => LectureLists.CodeOf(play.lecture) is not null);

    private string Months => $"{Folder}/{kid}/played";

    /// <summary>Read again as long as somebody keeps a month for himself.</summary>
    private List<Play> Kept => _isWhole ? _all : _all = Read();

    /// <summary>
    /// Keeps the record of a play, once however often it is sent. One that can't be read is refused. When there is no room on the disk that is a
    /// failure, too, but the child goes on: the play counts as long as the app runs, and the next save brings it along.
    /// </summary>
    public bool Add(string list, int lecture, string record)
    {
        if (LectureLists.CodeOf(lecture) is null || Read(record) is not { } progress)
            return false;
        var time = TimeStamp.Read(progress.end) ?? game.Clock.Shown;
        if (!Kept.Exists(play => play.lecture == lecture && (play.time == time || IsOneGame(play.progress, progress))))
        {
            Kept.Add(new Play(list, lecture, time, progress));
            _unsaved.Add(MonthOf(time));
        }
        _unsaved.RemoveWhere(month => FileOf(month).Write(Kept.FindAll(play => MonthOf(play.time) == month)));
        return _unsaved.Count == 0;
    }

    /// <summary>The lectures that the child has finished, wherever it found them.</summary>
    public HashSet<int> Finished => [.. All.Where(static play => play.progress.isCompleted).Select(static play => play.lecture)];

    /// <summary>How the child came through the curriculum: the first finished play of each lecture, of those that were played in it.</summary>
    public IReadOnlyList<Play> Way => [.. All.Where(static play => play.progress.isCompleted && play.list == Curriculum).DistinctBy(static play => play.lecture)];

    private static string MonthOf(DateTime time) => time.ToString("yyyy-MM", CultureInfo.InvariantCulture);

    /// <summary>Some lectures tell of a game as soon as it is over, and once more when the child leaves.</summary>
    private static bool IsOneGame(ContentProgress told, ContentProgress again) =>
        told is { isCompleted: true, start: not null, stages: { } stages } && told.start == again.start && stages.SequenceEqual(again.stages ?? []);

    private static ContentProgress? Read(string record)
    {
        try
        {
            return Json.Read<ContentProgress>(record);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private KeptFile<List<Play>> FileOf(string month) => new(game, $"{Months}/{month}.json");

    /// <summary>Also from the one file in which everything was kept before.</summary>
    private List<Play> Read()
    {
        // A month is there as long as its copy is.
        KeptFile<List<Play>>[] files = [new(game, $"{Months}.json"), .. game.Files.List(Months).Select(static file => file.Split('.')[0]).Distinct().Select(FileOf)];
        List<Play> all = [.. files.SelectMany(static file => file.Read()).Concat(_all).DistinctBy(static play => (play.lecture, play.time)).OrderBy(static play => play.time)];
        _isWhole = !Array.Exists(files, static file => file.IsUnknown);
        return all;
    }
}
