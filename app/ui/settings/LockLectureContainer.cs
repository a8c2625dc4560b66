using Tovana.Common.Script.Manager.Pages;

namespace Tovana.Common.Script.Manager.AppSetting.LockLecture;

/// <summary>Counts lectures and time against the parents' limit, tells when little is left, and locks the app when nothing is.</summary>
public sealed class LockLectureContainer : Component
{
    private const float TimerDelayTime = 0.5f, NoticeSeconds = 120, SecondsUntilKept = 15;

    private LockViews _views = null!;
    private float _sinceLook, _sinceKept;
    private DateTime _day, _shown;
    private TaskCompletionSource? _closed;

    public bool IsShown => _views.IsLocked || _views.AreSettingsShown;

    private static AppSettingLockInfo Lock => GameDataManager.Instance.appSettingLockInfo;

    /// <summary>Takes up the limit that held when the app was closed.</summary>
    public void Remember()
    {
        GameDataManager.Instance.appSettingLockInfo = KeptLock.Read(Game);
        Keep();
    }

    /// <summary>Saves the limit and what is used up of it.</summary>
    public void Keep()
    {
        _sinceKept = 0;
        KeptLock.Write(Game, Lock);
    }

    public void UpdateLockCount()
    {
        if (!Lock.IsCountLock)
            return;
        Lock.currentCount++;
        Keep();
    }

    /// <summary>Locks when no lecture is left.</summary>
    public void LockCountCheck()
    {
        if (Lock.RemainingCount <= 0)
            ShowLockViewContent(Lock);
    }

    /// <summary>Tells once that this is the last lecture.</summary>
    public void LockCountCheckToast()
    {
        if (Lock.RemainingCount == 1)
            Notice();
    }

    public void ShowLockViewContent(AppSettingLockInfo info) => _views.ShowLock(info, () => Show(isParentCheck: true).Forget());

    /// <summary>Opens the settings, for a child's fingers behind a question; ends when they are closed.</summary>
    public Task Show(bool isParentCheck)
    {
        _closed?.TrySetResult();
        var closed = _closed = new TaskCompletionSource();
        Lock.isChange = false;
        if (isParentCheck)
            _views.AskParent(ShowSettings, Close);
        else
            ShowSettings();
        return closed.Task;

        void ShowSettings() => _views.ShowSettings(Lock, Begin, Close);
    }

    protected override void OnCreate() => (_views, _day, _shown) = (new LockViews(Node), CurriculumUtils.DayOf(Game.Clock.Now), Game.Clock.Shown);

    protected override void OnUpdate()
    {
        _sinceLook += Game.Clock.RealStep;
        _sinceKept += Game.Clock.RealStep;
        if (_sinceLook < TimerDelayTime)
            return;
        _sinceLook = 0;
        // What was saved while the clock was ahead would count until that day.
        if (Game.Clock.Shown < _shown)
            Keep();
        _shown = Game.Clock.Shown;
        if (CurriculumUtils.DayOf(Game.Clock.Now) > _day)
            WakeUp();
        // A page of the host that closes meanwhile would let the scene below be heard again.
        if (_views.IsLocked)
            SoundManager.Instance.Mute();
        if (!Lock.IsTimeLock || Lock.isChange)
            return;
        CheckTime();
        if (_sinceKept >= SecondsUntilKept)
            Keep();
    }

    // After all others have seen that the key isn't theirs.
    protected override void OnLateUpdate()
    {
        if (_views.AreSettingsShown && GrownUps.GoBack)
            Close();
    }

    /// <summary>In the morning Bimo has slept enough: the limit begins anew.</summary>
    private void WakeUp()
    {
        _day = CurriculumUtils.DayOf(Game.Clock.Now);
        Begin();
        _views.HideLock();
    }

    private void CheckTime()
    {
        var remaining = Lock.settingViewOptionItemInfo!.count - Math.Ceiling(Lock.SecondsSince(Game.Clock.Now));
        if (remaining <= 0)
        {
            if (!_views.IsLocked)
                ShowLockViewContent(Lock);
        }
        else if (remaining <= NoticeSeconds)
        {
            Notice();
        }
    }

    private void Notice()
    {
        if (Lock.isViewNotice)
            return;
        Lock.isViewNotice = true;
        _views.ShowNotice(Lock.lockType);
        Keep();
    }

    /// <summary>What is chosen holds, also when the app ends on this page.</summary>
    private void Begin()
    {
        Lock.Begin(Game.Clock.Now);
        Keep();
    }

    /// <summary>A changed limit begins now and opens the app; another visit changes nothing.</summary>
    private void Close()
    {
        _views.HideSettings();
        if (Lock.isChange)
        {
            Lock.isChange = false;
            Begin();
            _views.HideLock();
        }
        _closed?.TrySetResult();
    }
}
