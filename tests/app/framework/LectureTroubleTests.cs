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
