using Tovana.Common.Script.Manager.AppSetting;

namespace Tovana.App.Tests.Ui;

/// <summary>An app for which parents set limits.</summary>
public abstract class LockedAppTests : IDisposable
{
    private Game.Scope _here;

    protected LockedAppTests() => Start(new GameOptions());

    protected Game Game { get; private set; } = null!;

    protected static AppSettingLockInfo Lock => GameDataManager.Instance.appSettingLockInfo;

    protected static AppSettingManager Settings => AppSettingManager.Instance;

    protected bool IsLocked => Game.Scenes.Named("Lock") is { IsSwitchedOn: true };

    public void Dispose()
    {
        Stop();
        GC.SuppressFinalize(this);
    }

    private void Start(GameOptions options)
    {
        Game = new Game(options);
        _here = Game.Enter();
        GameMainManager.InitializeAndDefaultSetting().Forget();
        Game.StepUntil(static () => SoundManager.Current is not null);
        Game.Step();
    }

    private void Stop()
    {
        _here.Dispose();
        Game.Dispose();
    }

    protected void Restart(int secondsAway)
    {
        var (folder, time) = (Game.Files.DataFolder, Game.Clock.Now.AddSeconds(secondsAway));
        Stop();
        Start(new GameOptions { DataFolder = folder, StartTime = time });
    }

    /// <summary>Opens the settings, chooses, and closes them.</summary>
    protected void Set(LockType type, int count)
    {
        Settings.OpenSettings(isParentCheck: false);
        Lock.Change(type, new SettingViewOptionItemInfo("", count));
        Game.Step();
        Game.Scenes.Named("LockSettings")!.FindAll<Button>().First().Click();
        Game.Step();
    }
}
