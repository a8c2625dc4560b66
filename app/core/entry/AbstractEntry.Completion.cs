namespace Tovana.Common.Script.Common;

/// <content>The end of the scene: celebration, record, and the choice of what comes next.</content>
public abstract partial class AbstractEntry
{
    /// <summary>The key of what is said when all is done, in lectures that have such a line.</summary>
    internal const string LastWords = "LastWords";

    private const float LongestButtonHide = 2, LongestFarewell = 25, CelebrationBeforeChoice = 3;

    /// <summary>What is celebrated with; null picks one by chance.</summary>
    protected LectureStateCompleteTempOption? _lectureStateCompleteTempOption;

    /// <summary>Whether the child is asked what comes next.</summary>
    protected bool showsSelectNextScenePopup = true;

    private bool _isCompleteEntry, _isDone, _isLeft;

    /// <summary>Whether the child has finished already, though the scene goes on.</summary>
    protected virtual bool IsFinished => _isDone;

    /// <summary>Ends the scene, finished or not, and changes to what comes next. Only the first call counts.</summary>
    /// <param name="isCompleted">Whether the child finished the lecture.</param>
    /// <param name="waitTask">Replaces the scene's own sign that it has let go of everything.</param>
    /// <param name="beforeWaitTask">Something more that must end first.</param>
    protected void CompleteEntry(bool isCompleted, Task<string>? waitTask = null, Task? beforeWaitTask = null) =>
        CompleteEntry(
            new ContentCompleteData { progress = { isCompleted = isCompleted }, sceneDataType = sceneDataInfo?.GetSceneDataType() ?? SceneDataType.None },
            waitTask,
            beforeWaitTask);

    /// <summary>Ends the scene without a record of its stages: because it can't go on, or because the child has finished one that keeps none.</summary>
    protected void ForcedCompleteEntry(bool isCompleted = false, Task<string>? waitTask = null, Task? beforeWaitTask = null)
    {
        _stageProgresses = null;
        CompleteEntry(isCompleted, waitTask, beforeWaitTask);
    }

    protected void CompleteEntry(ContentCompleteData contentCompleteData, Task<string>? waitTask = null, Task? beforeWaitTask = null)
    {
        if (_isCompleteEntry)
            return;
        _isCompleteEntry = true;
        AppSettingManager.Instance.UpdateLockCount();
        Data.SetCurrentEntryCompleted(true);

        var progress = contentCompleteData.progress;
        var isFinished = progress.isCompleted && sceneDataInfo is not IntroDataInfo;
        var endings = new List<Task> { isFinished ? Try(HandOver) : Task.CompletedTask, HideButtons(), beforeWaitTask ?? Task.CompletedTask };
        if (isFinished && !_isLeft)
            endings.Add(Try(ShowLectureParticleCompleteView));
        var allDone = EndWithin(Task.WhenAll(endings), LongestFarewell, "");

        (progress.start, progress.end) = (_startDate, TimeStamp.Now);
        if (sceneDataInfo is IntroDataInfo)
        {
            Main.CompleteIntro(contentCompleteData, allDone, waitTask ?? sceneCompleteTask.Task);
            return;
        }
        AddProgressData(progress, _stageProgresses ?? []);
        var choice = sceneDataInfo is null ? null : Finish(contentCompleteData, sceneDataInfo, isFinished);
        Main.CompleteLecture(contentCompleteData, choice, allDone, waitTask ?? sceneCompleteTask.Task).Forget();
    }

    /// <summary>The child has done all, though something is still said and shown: whoever leaves meanwhile has finished.</summary>
    protected void MarkDone() => _isDone = true;

    /// <summary>The child has done all: the last words come, if there are any.</summary>
    /// <param name="pause">The seconds before them.</param>
    protected async Task SayLastWords(float pause = 0)
    {
        MarkDone();
        await Wait.Seconds(pause, Lifetime.Token);
        if (SoundLoader.ContainsKey(LastWords))
            await SoundLoader.Say(LastWords, Lifetime.Token);
    }

    /// <summary>Puts the picture that the child has made among its works. Whoever leaves during the last words, or closes the window, has finished and has it, too.</summary>
    protected virtual Task HandOver() => Task.CompletedTask;

    /// <summary>Called when no button is left.</summary>
    protected virtual void ButtonHideAllComplete() { }

    /// <summary>Celebrates; ends when that is over.</summary>
    protected virtual Task ShowLectureParticleCompleteView()
    {
        var option = _lectureStateCompleteTempOption
            ?? new LectureStateCompleteTempOption { temp = Game.Random.Pick(LectureStateCompleteTempType.AllTemp) };
        return LectureStateManager.Instance.Show(LectureStateViewType.LectureComplete, new LectureStateOption { completeTempOption = option });
    }

    /// <summary>Sends a record that counts as finished, without ending the scene.</summary>
    public Task CallContentCompleteAPI()
    {
        var data = new ContentCompleteData
        {
            progress = { isCompleted = true, start = _startDate, end = TimeStamp.Now },
            sceneDataType = sceneDataInfo?.GetSceneDataType() ?? SceneDataType.None,
        };
        // The stage that runs goes on in its own record.
        AddProgressData(data.progress, [.. (_stageProgresses ?? []).Select(static record => record with { })]);
        return Main.CompleteMeanwhile(data);
    }

    /// <summary>Whoever closes the window leaves the lecture, too: its record is the same as by the red button.</summary>
    private void KeepRecord()
    {
        if (_isCompleteEntry || _startDate.Length == 0 || sceneDataInfo is null or IntroDataInfo or HomeDataInfo)
            return;
        _isCompleteEntry = true;
        AppSettingManager.Instance.UpdateLockCount();
        var data = new ContentCompleteData { progress = { isCompleted = IsFinished, start = _startDate, end = TimeStamp.Now }, sceneDataType = sceneDataInfo.GetSceneDataType() };
        AddProgressData(data.progress, _stageProgresses ?? []);
        Count(data, sceneDataInfo, IsFinished);
        Main.KeepRecord(data);
        if (IsFinished)
            Try(HandOver).Forget();
    }

    /// <summary>Marks the lecture as played and done, and asks what comes next.</summary>
    private Task? Finish(ContentCompleteData data, SceneDataInfo scene, bool isFinished)
    {
        Count(data, scene, isFinished);
        if (!isFinished || _isLeft || !showsSelectNextScenePopup)
            return null;
        var next = AppSettingManager.Instance.GetRemainingPlayableLectureCountOnLockMode() <= 0 ? null : Data.GetNextLectureDataInfo(scene);
        // What is still to come stands in the lists, but can't be played.
        if (Data.GetSceneResourceData(next?.resourceCode) is null)
            next = null;
        if (next is null)
            Main.ClearContinuousPlayInfo();
        return SelectNextScene(data, scene, next);
    }

    /// <summary>The lecture was played, and perhaps done for the first time: then there may be a present.</summary>
    private static void Count(ContentCompleteData data, SceneDataInfo scene, bool isFinished)
    {
        data.IsFirstComplete = isFinished && !scene.IsCompleted;
        Data.SetPlayedLecture(scene.courseCode!);
        data.progress.itemCode = RewardFor(scene, data.IsFirstComplete);
        if (!data.IsFirstComplete)
            return;
        if (DayEndingWith(scene) is { } day)
            Data.FinishedDay = day.day;
        MarkDone(scene);
    }

    /// <summary>The catalogue knows all that is done, and the next day waits for the morning after this one.</summary>
    private static void MarkDone(SceneDataInfo scene)
    {
        scene.SetIsCompletedByClient(true);
        GameDataInfoUtils.FindLectureInfoInOverAllList(scene.courseCode)?.SetIsCompletedByClient(true);
        if (scene is LectureDataInfo lecture)
            lecture.completedDate = Game.Current.Clock.Shown.ToString("s", System.Globalization.CultureInfo.InvariantCulture);
    }

    /// <summary>What the last open lecture of a day brings; nothing at its second time, and null for any other lecture.</summary>
    private static string? RewardFor(SceneDataInfo scene, bool isFirst) =>
        scene is LectureDataInfo && DayEndingWith(scene) is { } day ? isFirst ? day.item?.code ?? "" : "" : null;

    /// <summary>The day of which this is the only lecture that is still open.</summary>
    private static CurriculumInfo? DayEndingWith(SceneDataInfo scene) =>
        Data.CurriculumListDataInfo?.GetCurriculumInfo(scene.courseCode) is { } day && day.GetNotCompleteLectureCourseCode() is [var last] && last == scene.courseCode ? day : null;

    private async Task SelectNextScene(ContentCompleteData data, SceneDataInfo current, SceneDataInfo? next)
    {
        await Wait.Seconds(CelebrationBeforeChoice, Lifetime.Token);
        var choice = new TaskCompletionSource<PopupClickButtonType>();
        Popups.ShowPopup(new NextSceneSelectionPopupOption(current, next) { confirmCallBack = clicked => choice.TrySetResult(clicked) });
        var clicked = await choice.Task;
        (data.nextCourseCode, var mode) = clicked switch
        {
            PopupClickButtonType.NextSceneSelection_Retry => (current.courseCode, EContinuousPlayMode.Retry),
            PopupClickButtonType.NextSceneSelection_Next => (next?.courseCode, EContinuousPlayMode.Next),
            _ => ("", EContinuousPlayMode.None),
        };
        Main.SetContinuousPlayInfo(mode, data.nextCourseCode ?? "");
        Popups.HidePopup();
        if (clicked == PopupClickButtonType.NextSceneSelection_Login && await LogIn())
            data.nextCourseCode = Data.introDataInfo.courseCode;
    }

    /// <summary>Opens the host's login page; true when another child came who hasn't seen the intro.</summary>
    private static async Task<bool> LogIn()
    {
        var cover = new NativeLoadingPopup();
        cover.NativeLoadingShow();
        try
        {
            return await LoginSequence.StartSequence() && Main.CheckFirstIntro();
        }
        finally
        {
            cover.NativeLoadingHide();
        }
    }

    /// <summary>The child goes on whatever becomes of its picture and its celebration.</summary>
    private async Task Try(Func<Task> ending)
    {
        try
        {
            await ending();
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, $"[AbstractEntry] {ending.Method.Name}");
        }
    }

    private async Task HideButtons()
    {
        await EndWithin(Task.WhenAll(Buttons.HideAllButton(true)), LongestButtonHide, " Button Hide");
        Buttons.ActiveAllButton(false);
        ButtonHideAllComplete();
    }

    private async Task EndWithin(Task task, float seconds, string what)
    {
        // Whoever closes the app during a celebration doesn't wait for its end.
        if (!await task.Within(seconds, Lifetime.Token) && !Lifetime.Token.IsCancellationRequested)
            FWDebug.LogError($"[AbstractEntry] CompleteEntry -> {sceneName}{what} Time Out({seconds}f)");
    }
}
