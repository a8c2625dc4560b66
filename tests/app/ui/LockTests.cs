using R3;
using Tovana.Common.Script.Manager.AppSetting;
using Tovana.Common.Script.Manager.AppSetting.LockLecture.LockSetting.ParentConfirm;

namespace Tovana.App.Tests.Ui;

/// <summary>Parents limit how much a child plays.</summary>
public sealed class LockTests : IDisposable
{
    private Game _game = null!;
    private Game.Scope _here;

    public LockTests() => Start(new GameOptions());

    private static AppSettingLockInfo Lock => GameDataManager.Instance.appSettingLockInfo;

    private static AppSettingManager Settings => AppSettingManager.Instance;

    private bool IsLocked => _game.Scenes.Named("Lock") is { IsSwitchedOn: true };

    public void Dispose() => Stop();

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
        _game.Clock.TimeScale = 0;
        _game.StepUntil(static () => false, 470);
        Assert.False(Lock.isViewNotice);
        _game.StepUntil(static () => false, 15);
        Assert.True(Lock.isViewNotice);
        Assert.False(IsLocked);
        Assert.True(_game.StepUntil(() => IsLocked, 125));
        // The lecture below goes on, but doesn't call the child, whatever else switches the sound on.
        SoundManager.Instance.Unmute();
        _game.StepUntil(static () => false, 1);
        Assert.Equal(0, SoundManager.Instance.MasterVolumeNar);
        Set(LockType.Time, 600);
        Assert.True(_game.StepUntil(() => !IsLocked, 1));
        Assert.Equal(1, SoundManager.Instance.MasterVolumeNar);
    }

    /// <summary>The time may run out while a parent still looks for the sister on the page for grown-ups.</summary>
    [Fact]
    public void TheNextChildFindsTheAppAwake()
    {
        Set(LockType.Time, 600);
        Assert.True(_game.StepUntil(() => IsLocked, 610));
        Settings.BeginLimitAnew();
        _game.StepUntil(static () => false, 1);
        Assert.Equal((false, 1f), (IsLocked, SoundManager.Instance.MasterVolumeNar));
        Assert.True(_game.StepUntil(() => IsLocked, 610));
    }

    /// <summary>Closing the app lifts no limit, and neither does setting the computer's clock back.</summary>
    [Theory]
    [InlineData(100, false)]
    [InlineData(400, true)]
    [InlineData(-86400, false)]
    public void ALimitGoesOnAfterARestart(int secondsAway, bool isOver)
    {
        Set(LockType.Time, 600);
        _game.StepUntil(static () => false, 300);
        Restart(secondsAway);
        _game.StepUntil(static () => false, 1);
        Assert.Equal(isOver, IsLocked);
        // The last minute may not be known any more.
        Assert.True(_game.StepUntil(() => IsLocked, 370));
        Set(LockType.Count, 2);
        Settings.UpdateLockCount();
        Restart(secondsAway);
        Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());
        // Another child begins from the start, but no child gets rid of the limit.
        Settings.BeginLimitAnew();
        Restart(secondsAway);
        Assert.Equal(2, Settings.GetRemainingPlayableLectureCountOnLockMode());
    }

    /// <summary>Nobody wants to unlock the app each morning, whether it was closed over night or not.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void InTheMorningAsMuchMayBePlayedAgain(bool isClosed)
    {
        const int ToSix = 20 * 3600;
        Set(LockType.Count, 1);
        Settings.UpdateLockCount();
        Settings.LockCountCheck(ELockCountCheckType.ShowPopup);
        Sleep(ToSix - 600);
        Settings.LockCountCheck(ELockCountCheckType.ShowPopup);
        Assert.True(IsLocked);
        Sleep(1200);
        Assert.False(IsLocked);
        Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());

        void Sleep(int seconds)
        {
            if (isClosed)
                Restart(seconds);
            else
                _game.Clock.CatchUp(_game.Clock.Now.AddSeconds(seconds));
            _game.StepUntil(static () => false, 2);
        }
    }

    /// <summary>Whoever has played while the computer's clock was a year ahead doesn't wait for that year, whether the app was open when it was set right or not.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AfterAClockThatWasAheadTheNextMorningComes(bool isOpen)
    {
        const int Day = 86400;
        Set(LockType.Count, 1);
        Settings.UpdateLockCount();
        if (isOpen)
            _game.Clock.CatchUp(_game.Clock.Now.AddDays(-365));
        else
            Restart(-365 * Day);
        _game.StepUntil(static () => false, 1);
        Assert.Equal(0, Settings.GetRemainingPlayableLectureCountOnLockMode());
        Restart(isOpen ? -364 * Day : Day);
        Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());
    }

    /// <summary>A laptop sleeps at night. Where its clock was ahead and was set right, morning comes all the same.</summary>
    [Fact]
    public void MorningComesThoughTheClockWasAhead()
    {
        Set(LockType.Count, 1);
        Settings.UpdateLockCount();
        SetClock(-30 * 24);
        Assert.Equal(0, Settings.GetRemainingPlayableLectureCountOnLockMode());
        _game.Clock.CatchUp(_game.Clock.Shown.AddHours(21), TimeSpan.FromSeconds(_game.Clock.RealTime) + TimeSpan.FromHours(21));
        _game.StepUntil(static () => false, 1);
        Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());
    }

    /// <summary>Whoever has played in the morning and flown west over the date line has that date once more, after a night.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AfterAFlightOverTheDateLineTheNextMorningComes(bool isClosed)
    {
        Set(LockType.Count, 1);
        (Lock.latestDay, Lock.latestDayBegan) = (Lock.latestDay.AddDays(1), Lock.latestDayBegan!.Value.AddHours(-4));
        Settings.UpdateLockCount();
        if (isClosed)
            Restart(10 * 3600);
        Assert.Equal(0, Settings.GetRemainingPlayableLectureCountOnLockMode());
        if (isClosed)
            Restart(12 * 3600);
        else
            _game.Clock.CatchUp(_game.Clock.Now.AddHours(22));
        _game.StepUntil(static () => false, 2);
        Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());
        Settings.UpdateLockCount();
        Restart(600);
        Assert.Equal(0, Settings.GetRemainingPlayableLectureCountOnLockMode());
    }

    /// <summary>The clock of an old computer is years behind until the network sets it right, and somebody may set it back for a while.</summary>
    [Theory]
    [InlineData(LockType.Count, "back, right")]
    [InlineData(LockType.Count, "back, right, restart")]
    [InlineData(LockType.Count, "back, restart right")]
    [InlineData(LockType.Count, "restart back, right")]
    [InlineData(LockType.Time, "back, right")]
    [InlineData(LockType.Time, "back, restart right")]
    [InlineData(LockType.Time, "restart back, right")]
    public void AClockThatWasBehindChangesNothing(LockType type, string changes)
    {
        const int Away = 48;
        Set(type, type == LockType.Count ? 2 : 600);
        Settings.UpdateLockCount();
        _game.StepUntil(static () => false, 300);
        foreach (var change in changes.Split(", "))
            switch (change)
            {
                case "back": SetClock(-Away); break;
                case "right": SetClock(Away); break;
                case "restart" or "restart right": Restart(0); break;
                case "restart back": Restart(-Away * 3600); break;
            }
        _game.StepUntil(static () => false, 200);
        Assert.False(IsLocked);
        if (type == LockType.Count)
            Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());
        else
            Assert.True(_game.StepUntil(() => IsLocked, 200));
    }

    /// <summary>Whoever tries all numbers hits one now and then, but not two in a row.</summary>
    [Fact]
    public void OnlyTwoRightAnswersInARowLeadToTheSettings()
    {
        var closed = Settings.OpenSettings(isParentCheck: true);
        var view = _game.Scenes.Find<ParentConfirmView>()!;
        var answers = new List<bool>();
        view.IsComplete.Subscribe(answers.Add);

        // A third digit doesn't count, and after a wrong answer the next digit begins a new one.
        Press("9", "9", "1", "confirm", "confirm", "1", "back");
        var first = GrownUp.Answer(_game);
        Press(first);
        Assert.NotEqual(first, GrownUp.Answer(_game));
        Press(first);
        Press(GrownUp.Answer(_game));
        _game.Step();
        Assert.True(view.IsAlive);
        Press(GrownUp.Answer(_game));
        Assert.Equal([false, false, true, false, true], answers);
        Assert.False(closed.IsCompleted);
        _game.Step();
        Assert.Null(_game.Scenes.Find<ParentConfirmView>());
        _game.Scenes.Named("LockSettings")!.FindAll<Button>().First().Click();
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
        _game.Input.Press(Key.Escape);
        _game.StepUntil(static () => false, 1);
        Assert.Equal((0, true, null), (clicks, IsLocked, _game.Scenes.Find<ParentConfirmView>()));
    }

    [Fact]
    public void TheQuestionFitsIntoANarrowWindow()
    {
        Settings.OpenSettings(isParentCheck: true);
        _game.Screen.SetWindow(500, 690);
        _game.StepUntil(static () => false, 1);
        var corners = _game.Scenes.Named("LockSettings")!.FindAll<Button>(Among.Active).SelectMany(static button => button.Node.Rect!.WorldCorners).Select(static corner => corner.X).ToArray();
        Assert.InRange(corners.Min(), 0, _game.Screen.Width);
        Assert.InRange(corners.Max(), 0, _game.Screen.Width);
    }

    private void Start(GameOptions options)
    {
        _game = new Game(options);
        _here = _game.Enter();
        GameMainManager.InitializeAndDefaultSetting().Forget();
        _game.StepUntil(static () => SoundManager.Current is not null);
        _game.Step();
    }

    private void Stop()
    {
        _here.Dispose();
        _game.Dispose();
    }

    /// <summary>Somebody sets the computer's clock, and no time passes by that.</summary>
    private void SetClock(int hours)
    {
        _game.Clock.CatchUp(_game.Clock.Shown.AddHours(hours), TimeSpan.FromSeconds(_game.Clock.RealTime));
        _game.StepUntil(static () => false, 1);
    }

    private void Restart(int secondsAway)
    {
        var (folder, time) = (_game.Files.DataFolder, _game.Clock.Now.AddSeconds(secondsAway));
        Stop();
        Start(new GameOptions { DataFolder = folder, StartTime = time });
    }

    /// <summary>Opens the settings, chooses, and closes them.</summary>
    private void Set(LockType type, int count)
    {
        Settings.OpenSettings(isParentCheck: false);
        Lock.Change(type, new SettingViewOptionItemInfo("", count));
        _game.Step();
        _game.Scenes.Named("LockSettings")!.FindAll<Button>().First().Click();
        _game.Step();
    }
}
