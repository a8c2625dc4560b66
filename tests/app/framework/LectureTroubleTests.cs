namespace Tovana.App.Tests.Framework;

/// <summary>Whatever goes wrong around a lecture, the child goes on or comes home, and never stays before a cover.</summary>
public sealed class LectureTroubleTests : PlayedLecture
{
    private const string Next = "MT102";

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void AStageThatCannotBeLoadedIsLeftOutAndTheOthersKeepTheirRecords(int broken)
    {
        SampleLecture.AddTo(Game, broken);
        Open();
        PlayToTheEnd();
        Assert.Single(Game.Scenes.FindAll<SampleStage>());
        Choose(PopupClickButtonType.NextSceneSelection_Home);
        var record = Json.Read<ContentProgress>(Assert.Single(Host.Requests).Body)!;
        Assert.True(record.isCompleted);
        Assert.Equal([broken], record.stages!.Where(static stage => stage.start.Length == 0 && stage.end.Length == 0).Select(static stage => stage.step));
        Assert.All(Failures, static failure => Assert.Contains("broken", failure, StringComparison.Ordinal));
    }

    [Fact]
    public void ALectureInWhichNothingCanBePlayedLeadsHomeAndCountsAsUnfinished()
    {
        SampleLecture.AddTo(Game, 1, 2, 3, 4);
        Host.Lectures.Add(new() { courseCode = SampleLecture.Code, resourceCode = SampleLecture.Code, day = 1 });
        var started = GameMainManager.InitializeAndDefaultSetting();
        Until(() => started.IsCompleted);
        var listed = GameDataManager.Instance.GetCurriculumListData();
        Until(() => listed.IsCompletedSuccessfully);
        GameMainManager.Instance.NextScene(Lecture);
        UntilHome();
        Assert.False(Lecture.IsCompleted);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void ALectureThatWasTornAwayLeavesTheNextOneItsSounds(bool isStillLoading)
    {
        SampleLecture.AddTo(Game);
        Open();
        for (var i = 0; i < 2; i++)
        {
            var before = Game.Scenes.Find<BasicEntry>();
            GameMainManager.Instance.NextScene(Lecture);
            Until(() => Game.Scenes.Find<BasicEntry>() is { } now && now != before && !SceneLoadManager.Instance.IsChanging);
            if (!isStillLoading)
                Until(() => Shown<TapStage>());
        }
        Until(() => Shown<TapStage>());
        Assert.True(SoundLoader.PlayFromKey("Task") > 0);
        Assert.True(Failures.Count == 0, string.Join("\n", Failures));
    }

    [Fact]
    public void ASceneThatComesDuringAPauseIsNotPaused()
    {
        SampleLecture.AddTo(Game);
        Open();
        CommonUIManager.Instance.Click(CommonUIButtonType.CloseButton);
        GameMainManager.Instance.NextScene(GameDataManager.Instance.homeDataInfo);
        UntilHome();
        Assert.Equal((1f, false, null), (Game.Clock.TimeScale, GameMainManager.Instance.IsPause.CurrentValue, PopupManager.Instance.Alert));
    }

    [Fact]
    public void AFullDiskKeepsNobodyFromTheEndOfALecture()
    {
        SampleLecture.AddTo(Game);
        Open();
        // Where the folder should be, there is a file: nothing can be written.
        if (Directory.Exists(Game.Files.DataFolder))
            Directory.Delete(Game.Files.DataFolder, recursive: true);
        File.WriteAllText(Game.Files.DataFolder, "");
        PlayToTheEnd();
        Choose(PopupClickButtonType.NextSceneSelection_Home);
        File.Delete(Game.Files.DataFolder);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void WhereTheNextLectureCannotBeFetchedTheChildComesHomeAndIsTold(bool isOffline)
    {
        SampleLecture.AddTo(Game);
        Open(Next);
        GameDataManager.Instance.SetDummySceneResourceDataInfo(Json.Write<SceneResourceDataInfo[]>([new() { resourceKey = Next, dataPathType = SceneResourceDataPathType.Remote }]));
        PlayToTheEnd();
        if (isOffline)
            GameDataManager.Instance.SetNetworkState("disabled");
        else
            Game.Assets.Serve("http://localhost:1/silent");
        Choose(PopupClickButtonType.NextSceneSelection_Next);
        Assert.Equal(isOffline ? PopupType.NetWork : PopupType.NotFindPage, PopupManager.Instance.Popup?.popupType);
    }
}
