namespace Tovana.Common.Script.Manager;

/// <content>Turns each play of a lecture into a record, and chooses what comes after it.</content>
public sealed partial class GameMainManager
{
    /// <summary>The longest that a scene waits for its record to be sent, in seconds.</summary>
    private const float LongestPost = 10;

    private readonly GamePlayTimer _lectureGamePlayTimer = new();
    private readonly GamePlayTimer _gamePlayTimer = new();
    private ContinuousPlayInfo? _continuousPlayInfo;

    /// <summary>Counts the lectures of this run.</summary>
    public int CurrentLecturePlayId { get; private set; }

    /// <summary>What the child chose at the end of the last lecture.</summary>
    public EContinuousPlayMode ContinuousPlayMode => _continuousPlayInfo?.PlayMode ?? EContinuousPlayMode.None;

    private bool IsInBack => !API.ChangedUnityScene.Value;

    /// <summary>The lecture has become visible.</summary>
    public void StartLecture(IContentStart? contentStart)
    {
        IsCloseButtonClick = false;
        Start(_lectureGamePlayTimer);
        if (Data.CurrentSceneDataInfo is { } scene && scene.GetSceneDataType() != SceneDataType.None)
            CurrentLecturePlayId++;
        TellStart(contentStart);
    }

    /// <summary>Measures a stage.</summary>
    public void StartGameTimer() => Start(_gamePlayTimer);

    /// <summary>The seconds since the stage began, without pauses.</summary>
    public float EndGameTimer() => _gamePlayTimer.End();

    /// <summary>Finishes the lecture's record, sends it, and changes to the next scene.</summary>
    /// <param name="contentCompleteData">The record.</param>
    /// <param name="waitTaskBeforeTransition">Ends when it is known what comes next.</param>
    /// <param name="readyWaitTask">Ends when the lecture's end has been celebrated.</param>
    /// <param name="waitTask">Ends when the scene has let go of everything.</param>
    public async Task CompleteLecture(
        IContentCompleteData contentCompleteData, Task? waitTaskBeforeTransition = null, Task? readyWaitTask = null, Task? waitTask = null)
    {
        contentCompleteData.progress.duration = Math.Max(1, _lectureGamePlayTimer.End());
        TellEnd(contentCompleteData);
        var posted = ContentComplete(contentCompleteData);
        try
        {
            if (waitTaskBeforeTransition is not null)
                await waitTaskBeforeTransition;
        }
        catch (OperationCanceledException)
        {
            // The child has left already.
            contentCompleteData.nextCourseCode = "";
        }
        catch (Exception error)
        {
            // Whatever went wrong in choosing: home is always there.
            Game.Log.Exception(error, "[GameMainManager] CompleteLecture");
            contentCompleteData.nextCourseCode = "";
        }
        Data.ClearInCompleteStageProgressInfo();
        var next = ChooseNext(contentCompleteData.nextCourseCode);
        var option = next == Data.homeDataInfo ? new SceneTransitionOption(SceneTransitionType.Capture) : null;
        NextScene(next, Task.WhenAll(posted, readyWaitTask ?? Task.CompletedTask), waitTask, true, option);
    }

    /// <summary>Keeps the record of a lecture in which the app ends; the next start sends it.</summary>
    public void KeepRecord(IContentCompleteData contentCompleteData)
    {
        contentCompleteData.progress.duration = Math.Max(1, _lectureGamePlayTimer.End());
        ContentComplete(contentCompleteData).Forget();
    }

    /// <summary>Sends a record of a lecture that goes on.</summary>
    public Task CompleteMeanwhile(IContentCompleteData contentCompleteData)
    {
        contentCompleteData.progress.duration = Math.Max(1, _lectureGamePlayTimer.Seconds);
        return ContentComplete(contentCompleteData);
    }

    /// <summary>Sends the record; an answer that doesn't come holds nobody up.</summary>
    public Task ContentComplete(IContentCompleteData contentCompleteData) =>
        API.PostContentComplete(contentCompleteData).Within(LongestPost);

    /// <summary>Finds out whether the child has yet to be greeted: on this device, or on another one before.</summary>
    public bool CheckFirstIntro() =>
        Data.isFirstIntro = !Data.IsNotLoginUser() && !Data.UserInfo.isPlayedIntro && !Data.IsIntroSkipUserWithLocalData(Data.UserInfo.id);

    /// <summary>Closes the first-run intro.</summary>
    public void CompleteIntro(IContentCompleteData contentCompleteData, Task? readyWaitTask = null, Task? waitTask = null)
    {
        contentCompleteData.progress.duration = Math.Max(1, _lectureGamePlayTimer.End());
        CheckFirstIntro();
        Data.UserInfo.isPlayedIntro = true;
        Data.UpdateIntroSkipUser(Data.UserInfo.id);
        var told = Data.isFirstIntro
            ? API.PutIntroComplete(contentCompleteData).Within(LongestPost)
            : Task.CompletedTask;
        Data.isFirstIntro = false;
        NextScene(
            Data.homeDataInfo,
            Task.WhenAll(told, readyWaitTask ?? Task.CompletedTask),
            waitTask,
            true,
            new SceneTransitionOption(SceneTransitionType.Capture));
    }

    /// <summary>Remembers what the child chose, for the next lecture's record.</summary>
    public void SetContinuousPlayInfo(EContinuousPlayMode mode, string lectureCode)
    {
        _continuousPlayInfo = new ContinuousPlayInfo(mode, lectureCode);
        TellChoice(mode, lectureCode);
        if (mode != EContinuousPlayMode.None)
            Global.Hoxen.Hoxen.Instance.SendContinuousPlayLecture(mode, Data.CurrentSceneDataInfo?.courseCode ?? "", lectureCode);
    }

    public void ClearContinuousPlayInfo() => _continuousPlayInfo = null;

    private void Start(GamePlayTimer timer)
    {
        timer.Start();
        if (IsInBack)
            timer.Pause(true);
    }

    private static SceneDataInfo ChooseNext(string? courseCode)
    {
        if (string.IsNullOrEmpty(courseCode))
            return Data.homeDataInfo;
        var type = Data.CurrentSceneDataInfo?.GetSceneDataType() ?? SceneDataType.None;
        return Data.GetSceneDataInfo(courseCode, type) ?? Data.GetSceneDataInfo(courseCode, SceneDataType.OverAll) ?? Data.homeDataInfo;
    }
}
