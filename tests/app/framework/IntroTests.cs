/*
 * Plays the greeting from the start of the app to the shelf of lectures, for two children on one
 * device. The first has never seen it and can't skip it; the second may, because the device
 * remembers the first. The order matters, since the second half relies on what the first has
 * stored.
 */
using Tovana.Common.Script.Manager.AppSetting;
using Tovana.Common.Script.Manager.Home;
using Tovana.Lobby.Intro.Script;

namespace Tovana.App.Tests.Framework;

public sealed class IntroTests : RunningApp
{
    private static GameDataManager Data => GameDataManager.Instance;

    [Fact]
    public void ANewChildIsGreetedOnceAndThenAtHome()
    {
        Data.SetUserInfo(new UserDataInfo { id = 7, level = new() { current = new() { code = KidLevel.FourAge } } });
        // Allows a single lecture, so that a greeting wrongly counted as play would use it up.
        Data.appSettingLockInfo.Change(LockType.Count, new("", 1));
        AppStart.Open(null);
        Assert.True(Data.isFirstIntro);
        // Waits until the film is well under way, so that a skip button would have had time to
        // appear.
        Until(() => Game.Scenes.Find<VideoPlayer>() is { IsPlaying: true, Time: > 3 });
        Assert.Empty(CommonUIManager.Instance.ShownButtons);
        var length = Game.Scenes.Find<VideoPlayer>()!.Length;
        Assert.InRange(length, 30, 60);

        // The shelf exists before the screen is clear, so the end of the transition is awaited
        // too.
        Until(() => Game.Scenes.Find<LectureShelf>() is not null && !SceneTransitionManager.Instance.IsCovered);
        Assert.True(Data.UserInfo.isPlayedIntro && Data.IsIntroSkipUserWithLocalData(7));
        // Being greeted is no play: the one lecture that the parents allow is still to come.
        Assert.Equal(1, AppSettingManager.Instance.GetRemainingPlayableLectureCountOnLockMode());
        Assert.False(Data.appSettingLockInfo.isViewNotice);

        // Another one can leave it out, since this device knows it.
        Data.SetUserInfo(new UserDataInfo { id = 8, level = new() { current = new() { code = KidLevel.FourAge } } });
        AppStart.Open(IntroEntry.Name);
        Until(() => CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.SkipButton));
        CommonUIManager.Instance.Click(CommonUIButtonType.SkipButton);
        Until(() => Game.Scenes.Find<LectureShelf>() is not null);
        // Works out the flag anew, now that the second child has left the greeting.
        GameMainManager.Instance.CheckFirstIntro();
        Assert.False(Data.isFirstIntro);
    }

    /// <summary>
    /// The limit of 80 leaves room for the whole film, which lasts up to 60. If it runs out, the
    /// failures so far are shown.
    /// </summary>
    private void Until(Func<bool> condition) => Assert.True(Game.StepUntil(condition, 80), string.Join("\n", Failures));
}
