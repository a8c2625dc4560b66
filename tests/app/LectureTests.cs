namespace Tovana.App.Tests;

/// <summary>Plays the sample lecture in the whole app, from its loading to its record and home.</summary>
public sealed class LectureTests : IDisposable
{
    private static readonly Vector2 s_middle = new(960, 540);

    private readonly Game _game = new();
    private readonly Game.Scope _here;
    private readonly HostScript _host = new();
    private readonly List<string> _failures = [];

    private static SceneDataInfo Lecture => GameDataManager.Instance.GetSceneDataInfo(SampleLecture.Code, SceneDataType.Curriculum)!;

    public LectureTests()
    {
        _here = _game.Enter();
        _game.Services.Set(_host);
        _game.Log.Received += line =>
        {
            if (line.IsFailure)
                _failures.Add($"{line.Text}\n{line.Trace}");
        };
        _game.Assets.Add("HomeMain", static () => new SceneSource("HomeMain", static _ => new Node("Home").Add<Home>()), "HomeMain");
    }

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
    }

    [Fact]
    public void ALectureRunsFromItsLoadingToItsRecordAndHome()
    {
        SampleLecture.AddTo(_game);
        Open();
        Tap(-200);
        Tap(200);
        Until(() => Shown<DragStage>());
        _game.Input.Drag(s_middle, s_middle + new Vector2(400, 0)).Forget();
        Until(() => Shown<TapStage>());
        Tap(200);
        Until(() => Shown<TapStage>());
        Tap(200);
        Until(() => PopupManager.Instance.Popup is NextSceneSelectionPopupOption);
        PopupManager.Instance.Popup!.confirmCallBack!(PopupClickButtonType.NextSceneSelection_Home);
        Until(() => _game.Scenes.Find<Home>() is not null && !SceneTransitionManager.Instance.IsCovered);

        var (method, _, body) = Assert.Single(_host.Requests);
        var record = Json.Read<ContentProgress>(body)!;
        Assert.Equal(("POST", true, 1f), (method, record.isCompleted, record.retry));
        Assert.Equal([(1, 1), (2, 0), (3, 0), (4, 0)], record.stages!.Select(stage => (stage.step, stage.retry)));
        Assert.All(record.stages!, stage => Assert.True(stage.end.Length > 0 && stage.duration >= 1));
        Assert.True(Lecture.IsCompleted);
        Assert.True(_failures.Count == 0, string.Join("\n", _failures));
    }

    [Fact]
    public void LeavingPausesAsksAndSendsAnUnfinishedRecord()
    {
        SampleLecture.AddTo(_game);
        Open();
        CommonUIManager.Instance.Click(CommonUIButtonType.CloseButton);
        Assert.Equal(0, _game.Clock.TimeScale);
        PopupManager.Instance.Alert!.cancelCallBack!();
        Assert.Equal(1, _game.Clock.TimeScale);
        Tap(200);
        Until(() => Shown<DragStage>());

        CommonUIManager.Instance.Click(CommonUIButtonType.CloseButton);
        PopupManager.Instance.Alert!.confirmCallBack!();
        Until(() => _game.Scenes.Find<Home>() is not null);
        var record = Json.Read<ContentProgress>(_host.Requests.Single().Body)!;
        Assert.False(record.isCompleted || Lecture.IsCompleted);
        Assert.Equal([true, false, false, false], record.stages!.Select(stage => stage.start.Length > 0));
        Assert.True(_failures.Count == 0, string.Join("\n", _failures));
    }

    [Fact]
    public void AStageThatCannotBeLoadedIsLeftOut()
    {
        SampleLecture.AddTo(_game, stage => stage.IsBroken = true);
        Open(untilPlaying: false);
        Until(() => _game.Scenes.Find<DragStage>() is not null || _game.Scenes.Find<Home>() is not null);
        Assert.NotEmpty(_failures);
        Until(() => !SceneTransitionManager.Instance.IsCovered);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void AServerThatRefusesOrNeverAnswersKeepsNobody(bool isSilent)
    {
        (_host.IsSilent, _host.IsRefusing) = (isSilent, !isSilent);
        SampleLecture.AddTo(_game);
        Open();
        CommonUIManager.Instance.Click(CommonUIButtonType.CloseButton);
        PopupManager.Instance.Alert!.confirmCallBack!();
        Until(() => _game.Scenes.Find<Home>() is not null && !SceneTransitionManager.Instance.IsCovered);
    }

    private void Open(bool untilPlaying = true)
    {
        _host.Lectures.Add(new() { courseCode = SampleLecture.Code, resourceCode = SampleLecture.Code, day = 1 });
        var started = GameMainManager.InitializeAndDefaultSetting();
        Until(() => started.IsCompleted);
        var listed = GameDataManager.Instance.GetCurriculumListData();
        Until(() => listed.IsCompletedSuccessfully);
        GameMainManager.Instance.NextScene(Lecture);
        if (untilPlaying)
            Until(() => CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.CloseButton) && Shown<TapStage>());
    }

    private bool Shown<T>() where T : StageBase =>
        _game.Scenes.Find<T>() is { IsCompleted: false } stage && (stage.Interact!.CanInteract || stage is DragStage);

    private void Tap(float x)
    {
        _game.Input.Tap(s_middle + new Vector2(x, 0)).Forget();
        for (var i = 0; i < 10; i++)
            _game.Step();
    }

    private void Until(Func<bool> condition) =>
        Assert.True(_game.StepUntil(condition, 60), $"This never came. {string.Join("\n", _failures)}");

    private sealed class Home : AbstractEntry
    {
        protected override void OnCreate() => Start().Forget();

        private async Task Start()
        {
            await InitializeEntry("HomeMain");
            SceneReadyComplete();
        }
    }
}
