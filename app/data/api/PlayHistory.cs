namespace Tovana.Common.Script.Manager.API;

/// <summary>What children have played, a file for each child. A file that can't be read is set aside, never overwritten.</summary>
public sealed class PlayHistory(FileStore files, Log log)
{
    private const string Damaged = ".damaged";

    /// <summary>Adds the record of a play.</summary>
    public void Add(int kid, int lecture, string record)
    {
        var plays = Read(kid);
        plays.Add(new Play(lecture, Json.Read<ContentProgress>(record)!));
        files.Write(FileOf(kid), Json.Write(plays));
    }

    /// <summary>The lectures that the child has finished at least once.</summary>
    public HashSet<int> Finished(int kid) => [.. Read(kid).Where(static play => play.progress.isCompleted).Select(static play => play.lecture)];

    private static string FileOf(int kid) => $"children/{kid}/played.json";

    private List<Play> Read(int kid)
    {
        var file = FileOf(kid);
        if (files.ReadText(file) is not { } text)
            return [];
        try
        {
            return Json.Read<List<Play>>(text) ?? [];
        }
        catch (System.Text.Json.JsonException)
        {
            log.Warning($"{files.PathOf(file)} can't be read. It is kept as {file}{Damaged}, and a new one is begun.");
            files.Write(file + Damaged, text);
            files.Delete(file);
            return [];
        }
    }

    private sealed record Play(int lecture, ContentProgress progress);
}
