using Tovana.Common.Script.Manager.AppSetting;
using Tovana.Common.Script.Manager.AppSetting.LockLecture;

namespace Tovana.App.Tests;

/// <summary>Parents limit how much a child plays.</summary>
public sealed class LockTests : IDisposable
{
    private readonly Game _game = new();
    private readonly Game.Scope _here;

    public LockTests()
    {
        _here = _game.Enter();
        GameMainManager.InitializeAndDefaultSetting().Forget();
        _game.StepUntil(static () => SoundManager.Current is not null);
        _game.Step();
    }

    private static AppSettingLockInfo Lock => GameDataManager.Instance.appSettingLockInfo;

    private static AppSettingManager Settings => AppSettingManager.Instance;

    private bool IsLocked => _game.Scenes.Named("Lock") is { IsSwitchedOn: true };

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
    }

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
        Set(LockType.Time, 600);
        Assert.True(_game.StepUntil(() => !IsLocked, 1));
    }

    /// <summary>Opens the settings, chooses, and closes them.</summary>
    private void Set(LockType type, int count)
    {
        Settings.Node.GetOrAdd<LockLectureContainer>().Show(isParentCheck: false);
        Lock.Change(type, new SettingViewOptionItemInfo("", count));
        _game.Step();
        _game.Scenes.Named("LockSettings")!.FindAll<Button>().First().Click();
        _game.Step();
    }
}
