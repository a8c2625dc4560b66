using System.Runtime.CompilerServices;
using R3;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Global;
using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Script.Manager.Popup;
using Tovana.Common.Script.Manager.SceneTransition;
using Tovana.Desktop.Host;
using Tovana.Lobby.HomeMain.Script;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Desktop.Tests;

/// <summary>The whole app with this computer as its host, closed and started again.</summary>
public sealed class HostTests : AppOnDisk
{
    [Fact]
    public void WhatAChildHasPlayedIsDoneAfterARestart()
    {
        Run(static (game, _) =>
        {
            GameMainManager.Instance.NextScene(GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!);
            new Robot(game, PlayStyle.Right).PlayUntil(static () => Find("heart") is not null);
            Find("heart")!.Click();
            Find("home")!.Click();
            Assert.True(game.StepUntil(() => game.Scenes.Find<HomeMainEntry>() is not null && !SceneTransitionManager.Instance.IsCovered));
            return Task.CompletedTask;

            static Button? Find(string name) => PopupManager.Instance.Node.FindAll<Button>(Among.Active).FirstOrDefault(button => button.Node.Name == name);
        });
        Run(static (game, _) =>
        {
            var data = GameDataManager.Instance;
            Assert.True(data.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!.IsCompleted);
            Assert.False(data.GetSceneDataInfo("MN402", SceneDataType.Curriculum)!.IsCompleted);
            Assert.True(data.GetSceneDataInfo("MN401", SceneDataType.OverAll)!.IsCompleted);
            Assert.NotNull(data.GetSceneDataInfo("MN401", SceneDataType.Favorite));
            var play = Assert.Single(game.Services.Find<IFamily>()!.LastPlayed(1, 10));
            Assert.Equal(("MN401", true), (play.CourseCode, play.IsCompleted));
            return Task.CompletedTask;
        });
    }

    [Fact]
    public void ClosingTheWindowInALectureKeepsWhatWasPlayed()
    {
        Run(static (game, _) =>
        {
            AppStart.Open("MN401");
            new Robot(game, PlayStyle.Right).PlayUntil(() => GameDataManager.Instance.CurrentSceneDataInfo?.courseCode == "MN401" && game.Scenes.Find<IShowsStage>() is { StageNow: > 1 });
            return Task.CompletedTask;
        });
        Run(static (game, _) =>
        {
            var play = Assert.Single(game.Services.Find<IFamily>()!.LastPlayed(1, 10));
            Assert.Equal(("MN401", false), (play.CourseCode, play.IsCompleted));
            Assert.True(play.Stars > 0);
            return Task.CompletedTask;
        });
    }

    [Fact]
    public void ALectureThatIsAskedForByItsCodeIsNoGameOfTheDay() => Run(static (game, _) =>
    {
        AppStart.Open("MN401", isExtra: true);
        Assert.True(game.StepUntil(static () => GameDataManager.Instance.CurrentSceneDataInfo?.courseCode == "MN401"));
        Assert.Equal(SceneDataType.OverAll, GameDataManager.Instance.CurrentSceneDataInfo!.GetSceneDataType());
        return Task.CompletedTask;
    });

    [Fact]
    public void TheComputerTellsItsRoomItsScreenAndItsSettings() => Run(static async (_, api) =>
    {
        var space = await api.CheckForDiskSpaceForInstall().FirstAsync();
        Assert.InRange(space.freeSpaceBytes, 1, space.totalSpaceBytes);
        Assert.Equal(UIOrientationType.LandscapeRight, GameMainManager.Instance.UIOrientation.Value);
        Assert.True(GameDataManager.Instance.IsMobileDataUsed);
        api.SetIsCellularForDownloadContent(false);
        Assert.False(GameDataManager.Instance.IsMobileDataUsed);
    });

    /// <summary>On some systems somebody has to say so first, and is asked only when a camera is opened.</summary>
    [Theory]
    [InlineData(true), InlineData(false)]
    public void TheAppWaitsUntilSomebodyHasSaidWhetherItMaySee(bool isAllowed) => Run(async (game, api) =>
    {
        var camera = new ShyCamera();
        game.Services.Set<IWebcamInput>(camera);
        var asked = api.CheckForCameraAccessPermission().FirstAsync();
        await Wait.RealSeconds(12);
        Assert.Equal((true, false), (camera.IsOpen, asked.IsCompleted));
        camera.IsAllowed = isAllowed;
        Assert.Equal(isAllowed, await asked);
        Assert.False(camera.IsOpen);
    });

    /// <summary>Lectures leave out more where somebody has said no.</summary>
    [Fact]
    public void WhereThereIsNoCameraNobodyHasForbiddenIt() => Run(static async (_, api) => Assert.True(await api.CheckForCameraAccessPermission().FirstAsync()));

    /// <summary>Each is as large as ten seconds of sound.</summary>
    [Fact]
    public void WhatTheMicrophoneHeardIsForgotten() => Run(static (game, api) =>
    {
        var first = Record();
        Record();
        GC.Collect();
        Assert.False(first.IsAlive);
        return Task.CompletedTask;

        // The phrases are held by their recording.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Record()
        {
            var phrases = new SpokenPhrases();
            api.NativeStartForRecordAudio(static (_, _, _, _) => { }, phrases);
            game.StepUntil(static () => false, 0.5f);
            api.StopForRecordAudio();
            game.StepUntil(static () => false, 0.5f);
            return new(phrases);
        }
    });

    /// <summary>One was handed over in time, the other as the app was closed. Both are there once, however often it starts.</summary>
    [Fact]
    public void PicturesAreThereAfterARestart()
    {
        Run(static async (game, api) =>
        {
            GameDataManager.Instance.SetCurrentSceneData(GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!);
            using var picture = new Texture(2, 2, new Pixel[4]);
            var bytes = picture.ToJpeg();
            Assert.True((await api.PostCourseWork(bytes))!.IsSuccess);
            game.Notices.Quitting.Subscribe(_ => api.PostCourseWork(bytes).Forget());
        });
        for (var start = 0; start < 2; start++)
            Run(static async (_, api) =>
            {
                var works = APIUtils.DeserializeAPIData<CourseWorkInfo[]>(await api.GetCourseWorkTask())!;
                Assert.Equal(2, works.Length);
                using var picture = await APIUtils.DownloadTexture2DUsingUri(works[0].imagePath!);
                Assert.Equal(2, picture!.Width);
            });
    }

    /// <summary>The first game is told of twice: when it is over, and when the child leaves.</summary>
    [Fact]
    public void AGameThatIsToldOfAgainStandsOnceInTheParentsList() => Run(static (game, _) =>
    {
        var family = (Family)game.Services.Find<IFamily>()!;
        foreach (var (end, stageEnd) in new[] { ("10:01:50", "10:01:40"), ("10:01:57", "10:01:40"), ("10:03:38", "10:03:30") })
            Assert.True(family.PlaysOf(1).Add("curriculum", LectureCatalogue.Find("MO687")!.Id, new ContentProgress
            {
                isCompleted = true,
                start = "2026-01-05T10:00:00.450Z",
                end = $"2026-01-05T{end}.000Z",
                stages = [new() { step = 1, start = "2026-01-05T10:00:01.000Z", end = $"2026-01-05T{stageEnd}.000Z" }],
            }.ToJsonString()));
        Assert.Equal(2, family.LastPlayed(1, 10).Count);
        return Task.CompletedTask;
    });

    [Fact]
    public void ChildrenTakeTurnsAndEachHasItsOwnWay() => Run(static (game, _) =>
    {
        var family = (Family)game.Services.Find<IFamily>()!;
        family.HasSeenIntro(1);
        family.HasSeenIntro(family.Create("Mina", "VEZEZ", KidLevel.FourAge).Id);
        family.PlaysOf(2).Add("curriculum", LectureCatalogue.Find("MN401")!.Id, """{"isCompleted":true}""");
        // Home has explained itself.
        GameDataManager.Instance.UpdateCoachMarkSkipUser();
        AppStart.Open(HomeMainEntry.Name);
        foreach (var (name, hasPlayed) in new[] { ("Mina", true), (family.Children[0].Name, false) })
        {
            Touch("Children");
            Touch(name);
            Assert.True(game.StepUntil(() => GameDataManager.Instance.UserInfo.nickname == name));
            Assert.True(game.StepUntil(() => GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum) is not null));
            Assert.Equal(hasPlayed, GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!.IsCompleted);
        }
        return Task.CompletedTask;

        void Touch(string button)
        {
            Node? found = null;
            Assert.True(game.StepUntil(() => (found = game.Input.FindTargets().Where(static target => target.IsReachable).Select(static target => target.Node).FirstOrDefault(node => node.Name == button)) is not null), button);
            found!.Get<Button>()!.Click();
        }
    });

    [Theory]
    [InlineData(false), InlineData(true)]
    public void NothingStaysOfAChildWhoWasRemovedWhileItPlayed(bool endsBeforeAllIsGone)
    {
        Run(async (game, api) =>
        {
            var data = GameDataManager.Instance;
            var family = game.Services.Find<IFamily>()!;
            family.Choose(family.Create("Zazie", "VEZEZ", KidLevel.FourAge).Id);
            data.SetUserInfo((await api.GetUserInfo().FirstAsync())!);
            await AppStart.LoadLists();
            data.SetCurrentSceneData(data.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!);
            data.SetPlayedLecture("MN401");
            await api.PostContentComplete(new ContentCompleteData { sceneDataType = SceneDataType.Curriculum, progress = new() { isCompleted = true } });
            if (endsBeforeAllIsGone)
                return;
            family.Remove(2);
            Assert.Equal(1, (await api.GetUserInfo().FirstAsync())!.id);
        });
        if (endsBeforeAllIsGone)
        {
            // Only the family knew of it when the app ended.
            using (var game = new Game(Options))
            {
                var kept = new KeptFile<FamilyRecord>(game, "family.json");
                var family = kept.Read();
                Assert.True(kept.Write(family with { Children = family.Children[..1], Chosen = 1, Removed = [2] }));
                // Of its pictures only the list was gone.
                game.Files.Write("works/works.json", "[]");
                game.Files.Write("works/7.jpg", "a photo of Zazie");
            }
            Run(static (_, _) => Task.CompletedTask);
        }
        var files = Directory.GetFiles(Options.DataFolder, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(Options.DataFolder, file), File.ReadAllText);
        Assert.DoesNotContain(files.Keys, static file => file.Split(Path.DirectorySeparatorChar).Contains("2"));
        Assert.DoesNotContain(files.Values, static text => text.Contains("Zazie", StringComparison.Ordinal));
        Assert.DoesNotContain("MN401", files[Path.Combine(SaveAndLoadPath.DataSaveFolderName, SaveAndLoadPath.LocalUsersDataInfoName)], StringComparison.Ordinal);
    }

    /// <summary>Also whom it has helped there.</summary>
    [Fact]
    public void AGardenGoesWithItsChild() => Run(static async (game, api) =>
    {
        var family = game.Services.Find<IFamily>()!;
        family.Choose(family.Create("Zazie", "VEZEZ", KidLevel.FourAge).Id);
        GameDataManager.Instance.SetUserInfo((await api.GetUserInfo().FirstAsync())!);
        AppStart.Open("MM401");
        new Robot(game, PlayStyle.Right).PlayUntil(static () => PopupManager.Instance.Popup is NextSceneSelectionPopupOption);
        AppStart.Open(HomeMainEntry.Name);
        Assert.True(game.StepUntil(() => game.Scenes.Find<HomeMainEntry>() is not null && !SceneTransitionManager.Instance.IsCovered));
        Assert.True(game.Files.Exists("2/MM401/Guides.json"));
        family.Remove(2);
        Assert.False(game.Files.Exists("2/MM401/Guides.json"));
        Assert.DoesNotContain("MM401", game.Files.ReadText("preferences.json") ?? "", StringComparison.Ordinal);
    });

    [Fact]
    public void PicturesStayAsLongAsADamagedListMayNameThem()
    {
        using var game = new Game(Options);
        game.Files.Write("works/7.jpg", "a picture");
        game.Files.Write("works/works.json", "[{]");
        new CourseWorks(game).Tidy();
        game.Files.Write("works/works.json", "[]");
        new CourseWorks(game).Tidy();
        Assert.True(game.Files.Exists("works/7.jpg"));
    }

    [Fact]
    public void ALectureThatBelongsToNoDayCanBeOpened() => Run(static (game, _) =>
    {
        var days = GameDataManager.Instance.CurriculumListDataInfo!;
        var lecture = Lectures.All.First(lecture => days.GetSceneDataInfo(lecture.Code) is null);
        AppStart.Open(lecture.Code);
        Assert.True(game.StepUntil(() => GameDataManager.Instance.CurrentSceneDataInfo?.courseCode == lecture.Code));
        return Task.CompletedTask;
    });

    private sealed class ShyCamera : IWebcamInput
    {
        public IReadOnlyList<WebcamDevice> Devices { get; } = [new("camera", true)];

        public bool? IsAllowed { get; set; }

        public bool IsOpen { get; private set; }

        public bool Start(string device, int width, int height, int picturesPerSecond) => IsOpen = true;

        public Texture? Read() => null;

        public void Stop() => IsOpen = false;
    }
}
