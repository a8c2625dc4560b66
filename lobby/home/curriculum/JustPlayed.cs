namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>What the child has just come back from.</summary>
internal static class JustPlayed
{
    private static GameDataManager Data => GameDataManager.Instance;

    /// <summary>The day of the lecture.</summary>
    public static CurriculumInfo? Day => Data.CurriculumListDataInfo?.GetCurriculumInfo(Data.PrevSceneDataInfo?.courseCode);

    /// <summary>The round of the lecture.</summary>
    public static Curriculum? Round => Data.CurriculumListDataInfo?.GetCurriculum(Data.PrevSceneDataInfo?.courseCode);

    /// <summary>The day that has been finished by that, if one has.</summary>
    public static CurriculumInfo? FinishedDay => Data.ContentCompleteData is IContentCompleteData { IsFirstComplete: true } && Day is { IsAllCompleted: true } day ? day : null;
}
