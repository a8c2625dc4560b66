using R3;

namespace Tovana.App.Tests.Data;

/// <summary>The app without its host: the double answers from the sample catalogue.</summary>
public sealed class HostDoubleTests : GameTests
{
    public HostDoubleTests()
    {
        End(GameMainManager.InitializeAndDefaultSetting());
    }

    private static APIManager API => APIManager.Instance;
    private HostScript Script => Game.Services.Get<HostScript>();

    [Fact]
    public void ItTeachesTheWholeSampleCatalogueAndRemembersWhatWasFinished()
    {
        var lectures = Curriculum().GetLectures().ToArray();
        // These are 205 days in 41 rounds, on average three lectures a day and five days a round.
        Assert.Equal((615, 41, 205), (lectures.Length, Curriculum().curriculum.Count, lectures[^1].day));
        Assert.Equal(["MN501", "MN502"], Finished());
        var shared = lectures.Single(static lecture => lecture.courseCode == "LC601");
        // A lecture may use the scene of another: LC601 is played with the content of LC401.
        Assert.Equal(("LC401", "faa0b3", "논리"), (shared.resourceCode, shared.backgroundColor, shared.subject));

        // The report below names no lecture. The current scene tells which one is finished, here
        // id 103, which then shows up as LD606.
        GameDataManager.Instance.SetCurrentSceneData(lectures.Single(static lecture => lecture.id == 103));
        End(API.PostContentComplete(new ContentCompleteData { sceneDataType = SceneDataType.Curriculum, progress = new() { isCompleted = true } }));
        Assert.Equal(["MN501", "MN502", "LD606"], Finished());

        // Asks the host again at each call, so it shows what the host remembers and not an older
        // copy.
        string?[] Finished() => [.. Curriculum().GetLectures().Where(static lecture => lecture.IsCompleted).Select(static lecture => lecture.courseCode)];
    }

    [Fact]
    public void ItsCatalogueHoldsEveryLectureOnceAtItsAge()
    {
        var levels = Json.Read<List<OverAllList>>(End(API.GetOverallListTask())!.jsonData!)!;
        Assert.Equal([KidLevel.FourAge, KidLevel.SixAge], levels.Select(static level => level.level));
        // The curriculum has 615 lectures too, so none is lost or counted twice between the two
        // ages.
        Assert.Equal(615, levels.Sum(static level => level.CachedLectureInfos.Count));
        Assert.NotNull(levels[0].GetSceneDataInfo("SE402"));
        Assert.NotNull(levels[1].GetSceneDataInfo("MS601"));
        Assert.Empty(levels[0].lab);
        Assert.Equal(["E0161", "E0162", "E0163"], levels[1].lab[0].groups![0].courses.Select(static lecture => lecture.courseCode));
    }

    [Fact]
    public void EveryQuestionIsAnswered()
    {
        GameDataManager.Instance.SetUserInfo(new UserDataInfo { id = 5 });
        Assert.True(End(API.ForcedChange(true))!.IsSuccess);
        Assert.True(End(API.DeleteCourseWork(1))!.IsSuccess);
        Assert.Equal("false", End(API.GetUserIsUnder14Age())!.jsonData);
        // The page of the parents answers with nobody logged in, although user 5 was set above.
        Assert.Equal(NetworkAPIUtils.NotLoginUserId, End(API.OpenParentMainPage(new()).FirstAsync()).id);
        using var picture = new Texture(2, 1, new Pixel[2]);
        Assert.NotNull(End(API.AnalysisHumanPoseImage(picture).FirstAsync()));
        Assert.False(End(API.TextImageRecognition("AAAA", "ko").FirstAsync()).requested);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void AVoiceIsRecordedOnlyIfThatIsAllowed(bool isAllowed)
    {
        // Has to be set before the recording is asked for, since the answer depends on it.
        Script.MayListen = isAllowed;
        var heard = 0;
        var answer = API.StartForRecordAudio((_, _, _, _) => heard++).FirstAsync();
        Assert.Equal(isAllowed, End(answer));
        // The condition is never met, so the game just runs on for a while and sound can arrive.
        Game.StepUntil(static () => false, 1);
        Assert.Equal(isAllowed, heard > 0);
    }

    [Fact]
    public void APhotoIsSavedOnlyIfItIsThereAfterwards()
    {
        Assert.True(End(API.SaveImageToPhotoApp(Convert.ToBase64String([1, 2, 3])).FirstAsync()));
        // Single fails if more than one photo was written, and the bytes must be those from before
        // the encoding.
        Assert.Equal([1, 2, 3], Game.Files.Read($"photos/{Game.Files.List("photos").Single()}")!);
        // This is no base64: its nine letters do not fill groups of four.
        Assert.False(End(API.SaveImageToPhotoApp("no picture").FirstAsync()));
    }

    [Fact]
    public void AHiddenPageOrAnErrorOnItPausesTheApp()
    {
        var page = (WebGLEntryAPI)API.WebGLEntryAPI;
        var paused = new List<bool>();
        // The subscription gives the current state at once, which is the first false below.
        GameMainManager.Instance.IsPause.Subscribe(paused.Add);
        foreach (var state in new[] { "hidden", "hidden", "visible" })
            page.SetVisibilityState(state);
        page.InvokeShowErrorPopup();
        // The second hidden changes nothing and is not heard. After an error a visible page does
        // not end the pause, so the last state stays true.
        page.SetVisibilityState("visible");
        Assert.Equal([false, true, false, true], paused);
    }

    /// <summary>Whoever goes to one answer stays there, until the recording goes on.</summary>
    [Fact]
    public void WhatWasRecordedCanBeSeenOneByOne()
    {
        var recording = new Recording("test");
        Assert.Null(recording.Next());
        foreach (var answer in new[] { "a", "b", "c" })
            recording.Add(answer);
        // Without a chosen place the recording starts over at its end, so the fourth answer is a
        // again.
        Assert.Equal("abca", Next(4));
        // A place beyond the end becomes the last one, c, and stays there. One step back from it
        // is b.
        recording.Place = 9;
        Assert.Equal("cc", Next(2));
        recording.Place--;
        Assert.Equal("bb", Next(2));
        // Going on starts with the answer at the chosen place, hence b, c and then a.
        recording.IsPaused = false;
        Assert.Equal("bca", Next(3));

        // Whoever begins anew and sees nothing keeps what there was.
        recording.Save();
        recording.Place = 1;
        recording.Clear();
        recording.Save();
        // Clearing also lifts the chosen place. Otherwise b would come three times.
        Assert.Equal("abc", Next(3));

        string Next(int count) => string.Concat(Enumerable.Range(0, count).Select(_ => recording.Next()));
    }

    [Fact]
    public void TheWindowTurnsWhenTheHostWantsThat()
    {
        var turned = new List<bool>();
        Game.Notices.Turned += turned.Add;
        API.ScreenOrientationState.Value = false;
        API.ScreenOrientationState.Value = true;
        Assert.Equal([false, true], turned);
    }

    /// <summary>
    /// Each call sends a new request, so two calls can differ when a lecture was finished between
    /// them.
    /// </summary>
    private CurriculumList Curriculum() => new() { curriculum = Json.Read<List<Curriculum>>(End(API.GetCurriculumListTask())!.jsonData!)! };
}
