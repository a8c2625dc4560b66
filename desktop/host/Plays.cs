using System.Text.Json;
using Tovana.Common.Script.Global;

namespace Tovana.Desktop.Host;

/// <summary>All that one child has played.</summary>
public sealed class Plays(Game game, int kid)
{
    public const string Curriculum = "curriculum";

    private readonly KeptFile<List<Play>> _file = new(game, $"children/{kid}/played.json");
    private List<Play>? _all;

    /// <summary>Every play in its order.</summary>
    public IReadOnlyList<Play> All => _all ??= _file.Read() ?? [];

    /// <summary>Keeps the record of a play. One that can't be read, or saved, is refused.</summary>
    public bool Add(string list, int lecture, string record)
    {
        if (LectureLists.CodeOf(lecture) is null || Read(record) is not { } progress)
            return false;
        List<Play> all = [.. All, new Play(list, lecture, game.Clock.Now, progress)];
        if (!_file.Write(all))
            return false;
        _all = all;
        return true;
    }

    /// <summary>The lectures that the child has finished, by their first time. The curriculum counts only what was played in it.</summary>
    public IReadOnlyDictionary<int, DateTime> Finished(bool isCurriculum) => All
        .Where(play => play.progress.isCompleted && (play.list == Curriculum) == isCurriculum)
        .GroupBy(static play => play.lecture)
        .ToDictionary(static plays => plays.Key, static plays => plays.First().time);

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
