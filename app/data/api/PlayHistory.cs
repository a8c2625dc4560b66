namespace Tovana.Common.Script.Manager.API;

/// <summary>Every play of each child, as it was recorded.</summary>
public sealed class PlayHistory(Game game)
{
    /// <summary>Adds the record of a play.</summary>
    public void Add(int kid, int lecture, string record)
    {
        var file = FileOf(kid);
        file.Write([.. file.Read(), new Play(lecture, Json.Read<ContentProgress>(record)!)]);
    }

    /// <summary>The lectures that the child has finished at least once.</summary>
    public HashSet<int> Finished(int kid) => [.. FileOf(kid).Read().Where(static play => play.progress.isCompleted).Select(static play => play.lecture)];

    private KeptFile<List<Play>> FileOf(int kid) => new(game, $"children/{kid}/played.json");

    private sealed record Play(int lecture, ContentProgress progress);
}
