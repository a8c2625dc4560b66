namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>What the child has just come back from.</summary>
internal static class JustPlayed
{
    private static GameDataManager Data => GameDataManager.Instance;

    /// <summary>The day of the lecture.</summary>
    public static CurriculumInfo? Day => Data.CurriculumListDataInfo?.GetCurriculumInfo(Data.PrevSceneDataInfo?.courseCode);

    /// <summary>The day that was finished, as long as its present hasn't come.</summary>
    public static CurriculumInfo? FinishedDay => Data.CurriculumListDataInfo?.curriculum.SelectMany(static round => round.curriculumInfo)
        .FirstOrDefault(static day => day.day == Data.FinishedDay && day.IsAllCompleted);
}
