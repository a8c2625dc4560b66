using R3;
using Tovana.Common.Script.Manager.AppSetting;
using Tovana.Common.Script.Manager.AppSetting.LockLecture.LockSetting.ParentConfirm;

namespace Tovana.App.Tests.Ui;

/// <summary>Parents limit how much a child plays.</summary>
public sealed class LockTests : LockedAppTests
{
    [Fact]
    public void AfterTheLastLectureTheAppIsLocked()
    {
        Assert.Equal(int.MaxValue, Settings.GetRemainingPlayableLectureCountOnLockMode());
        Set(LockType.Count, 2);
        Settings.UpdateLockCount();
        Settings.LockCountCheck(ELockCountCheckType.ShowPopup);
        Assert.False(IsLocked);
        Settings.LockCountCheck(ELockCountCheckType.ShowToast);
        Assert.True(Lock.isViewNotice);
        Settings.UpdateLockCount();
        Settings.LockCountCheck(ELockCountCheckType.ShowPopup);
        Assert.True(IsLocked);
    }

    [Fact]
    public void TimeRunsOnInAPausedGameAndANewLimitOpensTheApp()
    {
        Set(LockType.Time, 600);
        Game.Clock.TimeScale = 0;
        Game.StepUntil(static () => false, 470);
        Assert.False(Lock.isViewNotice);
        Game.StepUntil(static () => false, 15);
        Assert.True(Lock.isViewNotice);
        Assert.False(IsLocked);
        Assert.True(Game.StepUntil(() => IsLocked, 125));
        // The lecture below goes on, but doesn't call the child, whatever else switches the sound on.
        SoundManager.Instance.Unmute();
        Game.StepUntil(static () => false, 1);
        Assert.Equal(0, SoundManager.Instance.MasterVolumeNar);
        Set(LockType.Time, 600);
        Assert.True(Game.StepUntil(() => !IsLocked, 1));
        Assert.Equal(1, SoundManager.Instance.MasterVolumeNar);
    }

    /// <summary>Parents get from the lock to the page with the languages, and back.</summary>
    [Fact]
    public void TheLockSpeaksTheLanguageThatParentsChoose()
    {
        MainTexts.AddTo(Game);
        Settings.ShowLockViewContent(Lock);
        Game.Locales.Select("de-DE");
        Game.Step();
        Assert.Contains(Game.Scenes.Named("Lock")!.FindAll<TextGraphic>(), static text => text.Text == "Bimo schläft. Bis morgen!");
    }

    /// <summary>The time may run out while a parent still looks for the sister on the page for grown-ups.</summary>
    [Fact]
    public void TheNextChildFindsTheAppAwake()
    {
        Set(LockType.Time, 600);
        Assert.True(Game.StepUntil(() => IsLocked, 610));
        Settings.BeginLimitAnew();
        Game.StepUntil(static () => false, 1);
        Assert.Equal((false, 1f), (IsLocked, SoundManager.Instance.MasterVolumeNar));
        Assert.True(Game.StepUntil(() => IsLocked, 610));
    }

    /// <summary>Whoever tries all numbers hits one now and then, but not two in a row.</summary>
    [Fact]
    public void OnlyTwoRightAnswersInARowLeadToTheSettings()
    {
        var closed = Settings.OpenSettings(isParentCheck: true);
        var view = Game.Scenes.Find<ParentConfirmView>()!;
        var answers = new List<bool>();
        view.IsComplete.Subscribe(answers.Add);

        // A third digit doesn't count, and after a wrong answer the next digit begins a new one.
        Press("9", "9", "1", "confirm", "confirm", "1", "back");
        var first = GrownUp.Answer(Game);
        Press(first);
        Assert.NotEqual(first, GrownUp.Answer(Game));
        Press(first);
        Press(GrownUp.Answer(Game));
        Game.Step();
        Assert.True(view.IsAlive);
        Press(GrownUp.Answer(Game));
        Assert.Equal([false, false, true, false, true], answers);
        Assert.False(closed.IsCompleted);
        Game.Step();
        Assert.Null(Game.Scenes.Find<ParentConfirmView>());
        Game.Scenes.Named("LockSettings")!.FindAll<Button>().First().Click();
        Assert.True(closed.IsCompleted);

        void Press(params string[] keys)
        {
            foreach (var key in keys)
                view.Node.FindAll<Button>(Among.Active).First(button => button.Node.Name == key).Click();
        }
    }

    /// <summary>The key for leaving closes the settings, and nothing below the lock or them.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NoKeyReachesWhatLiesBelow(bool areSettings)
    {
        var clicks = 0;
        CommonUIManager.Instance.ShowButton(CommonUIButtonType.CloseButton);
        CommonUIManager.Instance.GetButtonSubject(CommonUIButtonType.CloseButton)!.Subscribe(_ => clicks++);
        Set(LockType.Count, 1);
        Settings.UpdateLockCount();
        Settings.LockCountCheck(ELockCountCheckType.ShowPopup);
        if (areSettings)
            Settings.OpenSettings(isParentCheck: true);
        Game.Input.Press(Key.Escape);
        Game.StepUntil(static () => false, 1);
        Assert.Equal((0, true, null), (clicks, IsLocked, Game.Scenes.Find<ParentConfirmView>()));
    }

    [Fact]
    public void TheQuestionFitsIntoANarrowWindow()
    {
        Settings.OpenSettings(isParentCheck: true);
        Game.Screen.SetWindow(500, 690);
        Game.StepUntil(static () => false, 1);
        var corners = Game.Scenes.Named("LockSettings")!.FindAll<Button>(Among.Active).SelectMany(static button => button.Node.Rect!.WorldCorners).Select(static corner => corner.X).ToArray();
        Assert.InRange(corners.Min(), 0, Game.Screen.Width);
        Assert.InRange(corners.Max(), 0, Game.Screen.Width);
    }
}
