namespace Tovana.Contents.Logic.Remembering;

/// <summary>Whoever plays again has something new to remember.</summary>
public static class NewTasks
{
    /// <summary>
    /// What belongs to a task, in its order at first, and in any other as soon as the child has finished the lecture once: other colours, signs or places,
    /// and as many as before.
    /// </summary>
    public static IReadOnlyList<T> Anew<T>(this IEnumerable<T> parts) =>
        [.. GameDataManager.Instance.CurrentSceneDataInfo is { IsCompleted: true } ? parts.ExShuffle() : parts];
}
