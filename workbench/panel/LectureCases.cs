namespace Tovana.SchoolDebug.Panel;

/// <summary>What can be tried in a lecture, and where one can go from it.</summary>
internal static class LectureCases
{
    private const float Seconds = 4;

    private static GameMainManager Main => GameMainManager.Instance;
    private static GameDataManager Data => GameDataManager.Instance;
    private static Screen Screen => Game.Current.Screen;

    public static Case[] All =>
    [
        new("next stage", static () => (Game.Current.Scenes.Find<ShareData>()?.currentStageData as StageBase)?.CompleteStage()),
        new("once more", static () => Main.NextScene(Data.CurrentSceneDataInfo ?? Data.homeDataInfo)),
        new("home", static () => Main.NextScene(Data.homeDataInfo)),
        new("intro", static () => Main.NextScene(Data.introDataInfo)),
        new("celebrate", static () => Celebrate().Forget()),
        new("hand", static () => ShowHand().Forget()),
        new("alert", static () => PopupManager.Instance.ShowAlert(new AlertOption { alertType = EAlertType.LectureMemoryFail, useCancelButton = false })),
        new("screen 4:3", static () => Screen.FixAspect(4 / 3f)),
        new("screen 16:9", static () => Screen.FixAspect(16 / 9f)),
        new("screen 21:9", static () => Screen.FixAspect(21 / 9f)),
        new("screen as window", static () => Screen.FixAspect(null)),
    ];

    /// <summary>One of all seven, by chance.</summary>
    private static async Task Celebrate()
    {
        var all = LectureStateCompleteTempType.AllTemp.Append(LectureStateCompleteTempType.Temp3).Append(LectureStateCompleteTempType.Temp4).ToArray();
        await LectureStateManager.Instance.Show(LectureStateViewType.LectureComplete, new() { completeTempOption = new() { temp = Game.Current.Random.Pick(all) } });
        LectureStateManager.Instance.Hide(LectureStateViewType.LectureComplete, null);
    }

    private static async Task ShowHand()
    {
        var contents = CommonUIManager.Instance.CommonUIContents;
        contents.ShowClickCursor(default, RandomUtil.RandomBool() ? CommonUIContents.CursorClockType1 : CommonUIContents.CursorClockType2);
        await Wait.Seconds(Seconds, contents.Lifetime.Token);
        contents.HideClickCursor();
    }
}
