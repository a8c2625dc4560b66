using System.Diagnostics;
using R3;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Global;
using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.AppSetting;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Desktop.Host;

namespace Tovana.Desktop.Tests;

/// <summary>The computer as the app's host: what it keeps, and what it answers.</summary>
public sealed class HostTests : IDisposable
{
    private const string Finished = """{"isCompleted":true,"stages":[{"step":1},{"step":2}]}""";

    private readonly GameOptions _options = new() { DataFolder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()) };

    public void Dispose() => Directory.Delete(_options.DataFolder, recursive: true);

    [Fact]
    public void WhatAChildHasPlayedIsDoneAfterARestart()
    {
        Run(static (_, api) =>
        {
            GameDataManager.Instance.SetCurrentSceneData(GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!);
            return api.PostContentComplete(new ContentCompleteData { sceneDataType = SceneDataType.Curriculum, progress = new() { isCompleted = true } });
        });
        Run((_, api) =>
        {
            Assert.True(GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!.IsCompleted);
            Assert.False(GameDataManager.Instance.GetSceneDataInfo("MN402", SceneDataType.Curriculum)!.IsCompleted);
            return Task.CompletedTask;
        });
    }

    /// <summary>The app begins with the next lecture, but not for a child who has played enough.</summary>
    [Fact]
    public void StartingAgainGivesNoFurtherLectureWhenTheLimitIsUsedUp()
    {
        Run(static (game, _) =>
        {
            ((Family)game.Services.Find<IFamily>()!).HasSeenIntro(1);
            GameDataManager.Instance.appSettingLockInfo.Change(LockType.Count, new("", 1));
            AppSettingManager.Instance.UpdateLockCount();
            return Task.CompletedTask;
        });
        Run(static (game, _) =>
        {
            AppStart.Open(null);
            Assert.True(game.StepUntil(static () => GameDataManager.Instance.CurrentSceneDataInfo is not null));
            Assert.Same(GameDataManager.Instance.homeDataInfo, GameDataManager.Instance.CurrentSceneDataInfo);
            return Task.CompletedTask;
        });
    }

    [Theory]
    [InlineData("GET", "/v1/school/curriculum?kidId=1&version=c15", "", "\"round\":1")]
    [InlineData("GET", "/v1/school/curriculum?kidId=-1&version=c15&level=SIX_TO_SEVEN", "", "\"round\":1")]
    [InlineData("GET", "/v3/school/overall?kidId=1&version=c15", "", "\"level\":\"SCHOOL_COURSE\"")]
    [InlineData("GET", "/v1/school/curation?kidId=1&level=FOUR_TO_FIVE", "", "\"nextCourseCode\":\"")]
    [InlineData("POST", "/v1/school/overall/176/progress?kidId=1", Finished, "")]
    [InlineData("POST", "/v1/school/overall/176/progress?kidId=1", "{", null)]
    [InlineData("POST", "/v1/school/overall/99999/progress?kidId=1", Finished, null)]
    [InlineData("POST", "/v1/school/overall/176/progress?kidId=7", Finished, null)]
    [InlineData("PUT", "/v1/school/kids/1/intro", "{}", "")]
    [InlineData("PUT", "/v1/school/kids/1/upgrade?level=SIX_TO_SEVEN", "", "\"current\":{\"title\":\"2단계\",\"code\":\"SIX_TO_SEVEN\"}")]
    [InlineData("PUT", "/v1/school/kids/1/upgrade?level=", "", null)]
    [InlineData("POST", "/v1/school/bookmark?courseId=176&kidId=1", "", "")]
    [InlineData("PUT", "/v1/school/bookmark?courseId=176&kidId=1", "", "")]
    [InlineData("GET", "/v1/school/bookmark/1", "", "[]")]
    [InlineData("POST", "/v1/school/overall/176/courseWork?fileType=jpg&kidId=1", "bm8gcGljdHVyZQ==", null)]
    [InlineData("GET", "/v1/school/courseWork/1", "", "[]")]
    [InlineData("GET", "/global/school/v1/user/agree?installKey=x", "", "N")]
    [InlineData("GET", "/v1/school/kids/../../secret", "", null)]
    public void EveryRequestHasItsAnswer(string method, string path, string body, string? answer)
    {
        var (_, school) = Open(out var game, out var here);
        using (game)
        using (here)
        {
            var given = school.Answer(SchoolRequest.Read(method, path, body));
            if (answer is null)
                Assert.Null(given);
            else
                Assert.Contains(answer, given);
        }
    }

    [Fact]
    public void PicturesAndFavouritesGoWithTheChildWhoMadeThem()
    {
        var (family, school) = Open(out var game, out var here);
        using var end = game;
        using var scope = here;
        var sister = family.Create("Mina", "VEZEZ", KidLevel.FourAge);
        using var picture = new Texture(2, 2, new Pixel[4]);
        string? Ask(string method, string path, string body = "") => school.Answer(SchoolRequest.Read(method, path, body));

        Assert.Equal("", Ask("POST", $"/v1/school/curriculum/176/courseWork?fileType=jpg&kidId={sister.Id}", Convert.ToBase64String(picture.ToJpeg())));
        Assert.Equal("", Ask("POST", $"/v1/school/bookmark?courseId=192&kidId={sister.Id}"));
        Assert.Equal("""["MN403"]""", Ask("GET", $"/v1/school/bookmark/{sister.Id}"));
        var work = Assert.Single(Json.Read<CourseWorkInfo[]>(Ask("GET", $"/v1/school/courseWork/{sister.Id}?type=curriculum")!)!);
        Assert.True(game.Files.Exists(work.imagePath!.Split(':')[1]));
        Assert.Equal("[]", Ask("GET", $"/v1/school/courseWork/{sister.Id}?type=overall"));

        family.Remove(sister.Id);
        Assert.False(game.Files.Exists(work.imagePath.Split(':')[1]));
        Assert.Null(Ask("GET", $"/v1/school/bookmark/{sister.Id}"));
        family.Remove(1);
        Assert.Equal([1], family.Children.Select(static child => child.Id));
        Assert.Equal(3, family.Create("Tom", "DOZO", KidLevel.SixAge).Id);
    }

    [Fact]
    public void ListsAreThereAtOnceAfterAYearOfPlay()
    {
        var (family, _) = Open(out var game, out var here);
        using (here)
        {
            for (var kid = 2; kid <= 4; kid++)
                family.Create($"{kid}", "BIMO", KidLevel.FourAge);
            var plays = Enumerable.Range(0, 750).Select(static i => new Play("curriculum", 100 + (i % 615), new DateTime(2026, 1, 1).AddHours(i * 11), Json.Read<ContentProgress>(Finished)!)).ToList();
            for (var kid = 1; kid <= 4; kid++)
                game.Files.Write($"children/{kid}/played.json", Json.Write(plays));
        }
        game.Dispose();

        // Once to warm up, as the app has been when a child is there.
        TimeLists();
        var time = TimeLists();
        Assert.True(time < 50, $"The lists of four children take {time:0} ms.");
    }

    /// <summary>The time in which a fresh start reads and makes the lists of four children.</summary>
    private double TimeLists()
    {
        var (_, school) = Open(out var game, out var here);
        using (game)
        using (here)
        {
            var watch = Stopwatch.StartNew();
            for (var kid = 1; kid <= 4; kid++)
                Assert.Contains("\"isCompleted\":true", school.Answer(SchoolRequest.Read("GET", $"/v1/school/curriculum?kidId={kid}&version=c15", "")));
            return watch.Elapsed.TotalMilliseconds;
        }
    }

    private (Family Family, School School) Open(out Game game, out Game.Scope here)
    {
        game = new Game(_options);
        here = game.Enter();
        MainTexts.AddTo(game);
        var family = new Family(game);
        return (family, new School(game, family));
    }

    /// <summary>Starts the whole app on this computer, lets it do something, and closes it.</summary>
    private void Run(Func<Game, APIManager, Task> act)
    {
        using var game = new Game(_options);
        using var here = game.Enter();
        var begun = AppStart.Begin(game, static node => node.Add<DesktopHost>(), Lectures.All);
        Assert.True(game.StepUntil(() => begun.IsCompleted));
        begun.GetAwaiter().GetResult();
        var done = act(game, APIManager.Instance);
        Assert.True(game.StepUntil(() => done.IsCompleted));
        done.GetAwaiter().GetResult();
    }
}
