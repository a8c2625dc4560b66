namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Lists also name lectures that are still being made. A child sees only a few of them, as surprises to look forward to.</summary>
public static class StillToCome
{
    private const int Few = 3;

    public static bool IsStillToCome(this SceneDataInfo lecture) => GameDataManager.Instance.GetSceneResourceData(lecture.resourceCode) is null;

    /// <summary>What can be played, and behind it the next few that can't.</summary>
    public static IReadOnlyList<SceneDataInfo> WithFewSurprises(this IEnumerable<SceneDataInfo> lectures, int few = Few)
    {
        var known = lectures.ToLookup(IsStillToCome);
        return [.. known[false], .. known[true].Take(few)];
    }
}
