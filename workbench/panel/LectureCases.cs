/*
 * Gathers what the debug panel can do to a running lecture: leave it, complete its stage, show its
 * effects or change the shape of the screen. The cases are plain actions without a state to show.
 * Celebrate and ShowHand only begin an effect; the two private methods around them also end it,
 * and the cases start those without waiting for them.
 */
namespace Tovana.SchoolDebug.Panel;

/// <summary>What can be tried in a lecture, and where one can go from it.</summary>
internal static class LectureCases
{
    /// <summary>
    /// How long the hand stays; the celebration is ended by its own task instead.
    /// </summary>
    private const float Seconds = 4;

    private static GameMainManager Main => GameMainManager.Instance;
    private static GameDataManager Data => GameDataManager.Instance;
    private static CommonUIContents Contents => CommonUIManager.Instance.CommonUIContents;
    private static Screen Screen => Game.Current.Screen;

    public static LectureStateCompleteTemp[] Celebrations => [.. LectureStateCompleteTempType.AllTemp, LectureStateCompleteTempType.Temp3, LectureStateCompleteTempType.Temp4];

    /// <summary>
    /// "next stage" does nothing without a ShareData whose stage is a StageBase, and "once more"
    /// goes home when there is no current scene. The f in 4 / 3f matters: 4 / 3 in whole numbers
    /// would be 1.
    /// </summary>
    public static Case[] All =>
    [
        new("next stage", static () => (Game.Current.Scenes.Find<ShareData>()?.currentStageData as StageBase)?.CompleteStage()),
        new("once more", static () => Main.NextScene(Data.CurrentSceneDataInfo ?? Data.homeDataInfo)),
        new("home", static () => Main.NextScene(Data.homeDataInfo)),
        new("intro", static () => Main.NextScene(Data.introDataInfo)),
        new("celebrate", static () => CelebrateForAWhile().Forget()),
        new("hand", static () => ShowHandForAWhile().Forget()),
        new("alert", static () => PopupManager.Instance.ShowAlert(new AlertOption { alertType = EAlertType.LectureMemoryFail, useCancelButton = false })),
        new("screen 4:3", static () => Screen.FixAspect(4 / 3f)),
        new("screen 16:9", static () => Screen.FixAspect(16 / 9f)),
        new("screen 21:9", static () => Screen.FixAspect(21 / 9f)),
        new("screen as window", static () => Screen.FixAspect(null)),
    ];

    /// <summary>It goes on until the next one, or the end of the scene.</summary>
    public static Task Celebrate(LectureStateCompleteTemp one) => LectureStateManager.Instance.Show(LectureStateViewType.LectureComplete, new() { completeTempOption = new() { temp = one } });

    private static async Task CelebrateForAWhile()
    {
        // Waits for the task of the shown celebration first, as hiding at once would cut it off.
        await Celebrate(Game.Current.Random.Pick(Celebrations));
        LectureStateManager.Instance.Hide(LectureStateViewType.LectureComplete, null);
    }

    /// <summary>With one of its two movements.</summary>
    public static void ShowHand() => Contents.ShowClickCursor(default, RandomUtil.RandomBool() ? CommonUIContents.CursorClockType1 : CommonUIContents.CursorClockType2);

    private static async Task ShowHandForAWhile()
    {
        ShowHand();
        // The wait is tied to the lifetime of the contents, whose cursor is hidden after it.
        await Wait.Seconds(Seconds, Contents.Lifetime.Token);
        Contents.HideClickCursor();
    }
}
