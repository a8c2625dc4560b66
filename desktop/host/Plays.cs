using System.Text.Json;
using Tovana.Common.Script.Global;

namespace Tovana.Desktop.Host;

/// <summary>All that one child has played.</summary>
public sealed class Plays(Game game, int kid)
{
    private const string Curriculum = "curriculum";

    /// <summary>Holds a folder for each child.</summary>
    public const string Folder = "children";

    private readonly KeptFile<List<Play>> _file = new(game, $"{Folder}/{kid}/played.json");
    private List<Play>? _all;

    /// <summary>Every play in its order. One of a lecture that the catalogue no longer has is kept, but not told.</summary>
    public IEnumerable<Play> All => Kept.Where(static play => LectureLists.CodeOf(play.lecture) is not null);

    private List<Play> Kept => _all ??= _file.Read();

    /// <summary>
    /// Keeps the record of a play, once however often it is sent. One that can't be read is refused. When there is no room on the disk that is a
    /// failure, too, but the child goes on: the play counts as long as the app runs, and the next save brings it along.
    /// </summary>
    public bool Add(string list, int lecture, string record)
    {
        if (LectureLists.CodeOf(lecture) is null || Read(record) is not { } progress)
            return false;
        var time = TimeStamp.Read(progress.end) ?? game.Clock.Now;
        if (!Kept.Exists(play => play.lecture == lecture && play.time == time))
            Kept.Add(new Play(list, lecture, time, progress));
        return _file.Write(Kept);
    }

    /// <summary>The lectures that the child has finished, wherever it found them.</summary>
    public HashSet<int> Finished => [.. All.Where(static play => play.progress.isCompleted).Select(static play => play.lecture)];

    /// <summary>How the child came through the curriculum: the first finished play of each lecture, of those that were played in it.</summary>
    public IReadOnlyList<Play> Way => [.. All.Where(static play => play.progress.isCompleted && play.list == Curriculum).DistinctBy(static play => play.lecture)];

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
}
