using System.Diagnostics;
using System.Text;
using R3;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Global;
using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Script.Manager.Popup;
using Tovana.Common.Script.Manager.SceneTransition;
using Tovana.Desktop.Host;
using Tovana.Engine.Tests;
using Tovana.Lobby;
using Tovana.Lobby.HomeMain.Script;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Desktop.Tests;

/// <summary>The whole app with this computer as its host, closed and started again.</summary>
public sealed class HostTests : IDisposable
{
    private readonly GameOptions _options = new() { DataFolder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()) };

    public void Dispose() => Directory.Delete(_options.DataFolder, recursive: true);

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

    [Fact]
    public void APictureIsThereAfterARestart()
    {
        Run(static async (_, api) =>
        {
            GameDataManager.Instance.SetCurrentSceneData(GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!);
            using var picture = new Texture(2, 2, new Pixel[4]);
            Assert.True((await api.PostCourseWork(picture.ToJpeg()))!.IsSuccess);
        });
        Run(static async (_, api) =>
        {
            var work = Assert.Single(APIUtils.DeserializeAPIData<CourseWorkInfo[]>(await api.GetCourseWorkTask())!);
            using var picture = await APIUtils.DownloadTexture2DUsingUri(work.imagePath!);
            Assert.Equal(2, picture!.Width);
        });
    }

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
            using (var game = new Game(_options))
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
        var files = Directory.GetFiles(_options.DataFolder, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(_options.DataFolder, file), File.ReadAllText);
        Assert.DoesNotContain(files.Keys, static file => file.Split(Path.DirectorySeparatorChar).Contains("2"));
        Assert.DoesNotContain(files.Values, static text => text.Contains("Zazie", StringComparison.Ordinal));
        Assert.DoesNotContain("MN401", files[Path.Combine(SaveAndLoadPath.DataSaveFolderName, SaveAndLoadPath.LocalUsersDataInfoName)], StringComparison.Ordinal);
    }

    [Fact]
    public void PicturesStayAsLongAsADamagedListMayNameThem()
    {
        using var game = new Game(_options);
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

    [Fact]
    public void AServerTakesTheDataFoldersPlaceWhenItsAddressWasSet()
    {
        using var server = new ServedFolder();
        server.Files["school/v1/school/kids/1/upgrade?level=SIX_TO_SEVEN"] = [];
        Run(
            async (_, api) =>
            {
                Assert.Equal(EKidLevel.SixAge, LectureCatalogue.Find(GameDataManager.Instance.CurriculumListDataInfo!.GetLectures().First().courseCode)!.Level);
                await api.ChangeKidLevel();
                Assert.Equal(KidLevel.SixAge, (await api.GetUserInfo().FirstAsync())!.level!.current!.code);
                await Assert.ThrowsAsync<APIException>(api.PostSelectKid);
            },
            game =>
            {
                server.Files["school/v1/school/curriculum?kidId=1&version=c15"] = Encoding.UTF8.GetBytes(Json.Write(LectureLists.Curriculum(null, KidLevel.SixAge)));
                game.Services.Get<Web>().IsOnline = true;
                game.Preferences.Set(RemoteSchool.Setting, $"{server.Address}/school/");
            });
    }

    /// <summary>The login page of a hotel, another server's answer, an empty list: none of them is the school's.</summary>
    [Theory]
    [InlineData(200, "<html>Welcome to the hotel</html>"), InlineData(302, ""), InlineData(200, "[null]"), InlineData(200, "\u0001\u0002"), InlineData(500, "{}")]
    public void WhatAChildPlayedStaysHereAndWaitsUntilTheRealServerTakesIt(int status, string text)
    {
        var server = new Server();
        Run(
            async (game, api) =>
            {
                // The lectures that came with the app.
                Assert.NotEmpty(GameDataManager.Instance.CurriculumListDataInfo!.GetLectures());
                GameDataManager.Instance.SetCurrentSceneData(GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!);
                await api.PostContentComplete(new ContentCompleteData { sceneDataType = SceneDataType.Curriculum, progress = new() { isCompleted = true, end = TimeStamp.Now } });
                Assert.Equal("MN401", Assert.Single(game.Services.Find<IFamily>()!.LastPlayed(1, 10)).CourseCode);
            },
            Connect);
        (status, text) = (200, "{}");
        server.Records.Clear();
        Run(
            async (game, api) =>
            {
                await api.GetOverallListTask();
                var record = Assert.Single(server.Records);
                Assert.Equal(("session=1", ((Family)game.Services.Find<IFamily>()!).InstallKey), (record["Cookie"], record["Install-Key"]));
                Assert.Contains("hmac-sha256=", record["Signature"], StringComparison.Ordinal);
                Assert.Single(game.Services.Find<IFamily>()!.LastPlayed(1, 10));
            },
            Connect);

        void Connect(Game game)
        {
            server.Answer = () => (status, text);
            game.Services.Get<Web>().Handler = server;
            game.Preferences.Set(RemoteSchool.Setting, "https://school.test");
            game.Preferences.Set(RemoteSchool.LoginSetting, "session=1");
            game.Preferences.Set(RemoteSchool.KeySetting, "secret");
        }
    }

    /// <summary>A server that says nothing costs a child no second, and hundreds of waiting records don't hold up a frame.</summary>
    [Fact]
    public void ASilentServerKeepsNobodyWaiting()
    {
        var server = new Server { IsSilent = true };
        var lectures = LectureCatalogue.Lectures.Take(300).Select(static (lecture, i) =>
            new { KidId = 1, Method = "POST", Type = RequestAPIKeyType.ContentComplete, Path = APIPath.PostOverallProgressPath(lecture.Id, 1), Body = $$"""{"isCompleted":true,"end":"2026-01-02T18:30:00.000Z","version":"{{i}}"}""" });
        Run(
            static (game, _) =>
            {
                Assert.InRange(game.Clock.RealTime, 0, 15);
                Assert.NotEmpty(GameDataManager.Instance.CurriculumListDataInfo!.GetLectures());
                return Task.CompletedTask;
            },
            game =>
            {
                game.Files.Write("data/UnsentProgress.json", Json.Write(lectures));
                Connect(game);
            },
            isSimulated: false);
        server.IsSilent = false;
        Run(
            (game, _) =>
            {
                Assert.True(game.StepUntil(() => game.Files.ReadText("data/UnsentProgress.json") == "[]"));
                Assert.Equal(300, game.Services.Find<IFamily>()!.LastPlayed(1, 1000).Count);
                return Task.CompletedTask;
            },
            Connect);

        void Connect(Game game)
        {
            game.Services.Get<Web>().Handler = server;
            game.Preferences.Set(RemoteSchool.Setting, "https://school.test");
        }
    }

    /// <summary>Starts the whole app on this computer, lets it do something, and closes it.</summary>
    private void Run(Func<Game, APIManager, Task> act, Action<Game>? prepare = null, bool isSimulated = true)
    {
        // A simulated game waits for the network, which is then always fast.
        using var game = new Game(_options with { Simulated = isSimulated });
        using var here = game.Enter();
        prepare?.Invoke(game);
        LobbyScenes.AddTo(game);
        End(AppStart.Begin(game, static node => node.Add<DesktopHost>(), Lectures.All));
        End(act(game, APIManager.Instance));

        void End(Task task)
        {
            var watch = Stopwatch.StartNew();
            Assert.True(isSimulated ? game.StepUntil(() => task.IsCompleted) : SpinWait.SpinUntil(
                () =>
                {
                    game.Step((float)watch.Elapsed.TotalSeconds);
                    watch.Restart();
                    return task.IsCompleted;
                },
                TimeSpan.FromSeconds(60)));
            task.GetAwaiter().GetResult();
        }
    }

    /// <summary>A server as good as a test needs it.</summary>
    private sealed class Server : HttpMessageHandler
    {
        public Func<(int Status, string Text)> Answer { get; set; } = static () => (200, "{}");
        public bool IsSilent { get; set; }

        /// <summary>The headers with which records came.</summary>
        public List<Dictionary<string, string>> Records { get; } = [];

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            if (IsSilent)
                await new TaskCompletionSource().Task.WaitAsync(cancellationToken);
            if (request.RequestUri!.AbsolutePath.EndsWith("/progress", StringComparison.Ordinal))
                lock (Records)
                    Records.Add(request.Headers.ToDictionary(static header => header.Key, static header => string.Join(", ", header.Value)));
            var (status, text) = Answer();
            return new((System.Net.HttpStatusCode)status) { Content = new StringContent(text) };
        }
    }
}
