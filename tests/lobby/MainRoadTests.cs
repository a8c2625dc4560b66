using Tovana.Desktop.Host;
using Tovana.Common.Script.Manager.AppSetting.LockLecture;
using Tovana.Common.Script.Manager.Look;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lobby.Tests;

/// <summary>The way of a new child, from the first start to the second, by touches alone.</summary>
public sealed class MainRoadTests : RunningLobby
{
    protected override bool BeginsByItself => true;

    [Fact]
    public void ANewChildMeetsItsFriendsPlaysAndIsRememberedTheNextTime()
    {
        Tap("AgreeText");
        Tap("Start");
        new Robot(Game, PlayStyle.Right).PlayUntil(() => Home is not null);
        Until(() => !SceneTransitionManager.Instance.IsCovered);
        for (var page = 0; page < 4; page++)
            Tap("Next");

        var first = Data.CurriculumListDataInfo!.GetLectures().First();
        Game.Input.Tap(Game.Input.FindTargets().First(target => target.Node.Name == $"card {first.courseCode}" && target.Node.FindAbove<MiniCurriculumPanel>() is not null).Point).Forget();
        new Robot(Game, PlayStyle.Right).PlayUntil(static () => PopupManager.Instance.Popup is NextSceneSelectionPopupOption);
        Tap(Icons.Home.Name);
        Until(() => Home is not null && !SceneTransitionManager.Instance.IsCovered);
        AssertIsDone(first.courseCode!);

        Restart();
        // No word to parents and no telephone any more.
        Until(() => Home is not null && !SceneTransitionManager.Instance.IsCovered, 10);
        AssertIsDone(first.courseCode!);
        Assert.Contains(Data.RecentActivitySceneDataInfoList!.SceneDataInfos, lecture => lecture.courseCode == first.courseCode);
    }

    [Fact]
    public void ParentsHearThatNothingCanBeSavedAndTheChildPlaysAllTheSame()
    {
        Until(() => Find("AgreeText") is not null);
        var file = Game.Files.PathOf("family.json.copy");
        File.Delete(file);
        Directory.CreateDirectory(file);
        Tap("AgreeText");
        Tap("Start");
        Until(static () => PopupManager.Instance.Popup is not null);
        Assert.Null(Find("Answer"));
        Tap(Game.Locales.Text("Confirm"));
        Until(() => Find("Answer") is not null);
        Assert.NotEmpty(Failures);
        Failures.Clear();
    }

    /// <summary>What a server gets isn't for a child to decide, and who can't reach it is asked as well: once, and in every language.</summary>
    [Theory]
    [InlineData("en-US"), InlineData("ko-KR")]
    public void WhereAServerGetsItAllGrownUpsAgree(string language)
    {
        // To all staying here they have agreed already.
        Tap("AgreeText");
        Tap("Start");
        Family.Change(Family.Settings with { Language = language });
        Game.Preferences.Set(RemoteSchool.Setting, "https://school.test");
        Restart();
        Tap("AgreeText");
        Tap("Start");
        Assert.False(Family.HasAgreed);
        AnswerAsAGrownUp();
        Assert.True(Family.HasAgreed);
        Until(() => Find("Answer") is not null);
        Family.HasSeenIntro(1);
        Restart();
        Until(() => Home is not null);
    }

    /// <summary>Where there are several children, nobody uses up another one's day. Its brothers and sisters know the way, so a new one may skip the greeting.</summary>
    [Fact]
    public void EachStartAsksWhoIsPlaying()
    {
        Tap("AgreeText");
        Tap("Start");
        Data.UpdateIntroSkipUser(1);
        Family.Create("Mina", "VEZEZ", KidLevel.FourAge);
        // Whoever comes too late hears that afterwards, and not both at once.
        var limit = Data.appSettingLockInfo;
        limit.Change(LockType.Time, new SettingViewOptionItemInfo("", 600));
        limit.Begin(Game.Clock.Now.AddSeconds(-700));
        AppSettingManager.Instance.Node.Get<LockLectureContainer>()!.Keep();
        Restart();
        Until(() => Find("Mina") is not null);
        Step(2);
        Assert.False(AppSettingManager.Instance.IsShown);
        Tap("Mina");
        Until(static () => AppSettingManager.Instance.IsShown);
        AppSettingManager.Instance.BeginLimitAnew();
        Until(() => Find("Answer") is not null);
        Tap(nameof(CommonUIButtonType.SkipButton));
        Until(() => Home is not null && !SceneTransitionManager.Instance.IsCovered);
        Assert.Equal("Mina", Data.UserInfo.nickname);
    }

    private void AssertIsDone(string code)
    {
        var today = Home!.ViewManager.View<HomeMainView>().Node.Find<MiniCurriculumPanel>()!.Node.FindAll<HomeMain_LectureCard>(Among.Active).ToArray();
        Assert.True(today.Single(card => card.Lecture!.courseCode == code).Lecture!.IsCompleted);
        Assert.NotEqual(code, today.Single(static card => card.IsMarked).Lecture!.courseCode);
    }
}
