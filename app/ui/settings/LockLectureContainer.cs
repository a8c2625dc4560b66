namespace Tovana.Common.Script.Manager.AppSetting.LockLecture;

/// <summary>Counts lectures and time against the parents' limit, tells when little is left, and locks the app when nothing is.</summary>
public sealed class LockLectureContainer : Component
{
    private const float TimerDelayTime = 0.5f, NoticeSeconds = 120;

    private LockViews _views = null!;
    private float _sinceLook;

    private static AppSettingLockInfo Lock => GameDataManager.Instance.appSettingLockInfo;

    private DateTime Now => Game.Clock.Now;

    public void UpdateLockCount()
    {
        if (Lock.IsCountLock)
            Lock.currentCount++;
    }

    /// <summary>Locks when no lecture is left.</summary>
    public void LockCountCheck()
    {
        if (Lock.RemainingCount <= 0)
            ShowLockViewContent();
    }

    /// <summary>Tells once that this is the last lecture.</summary>
    public void LockCountCheckToast()
    {
        if (Lock.RemainingCount == 1)
            Notice();
    }

    public void ShowLockViewContent() => _views.ShowLock(Lock, () => Show(isParentCheck: true));

    /// <summary>Opens the settings, for a child's fingers behind a question.</summary>
    public void Show(bool isParentCheck)
    {
        Lock.isChange = false;
        if (isParentCheck)
            _views.AskParent(() => Show(isParentCheck: false));
        else
            _views.ShowSettings(Lock, Close);
    }

    protected override void OnCreate() => _views = new LockViews(Node);

    protected override void OnUpdate()
    {
        _sinceLook += Game.Clock.RealStep;
        if (_sinceLook < TimerDelayTime)
            return;
        _sinceLook = 0;
        if (Lock.IsTimeLock && !Lock.isChange)
            CheckTime();
    }

    private void CheckTime()
    {
        var remaining = Lock.settingViewOptionItemInfo!.count - Math.Ceiling((Now - Lock.startLockDateTime).TotalSeconds);
        if (remaining <= 0)
        {
            if (!_views.IsLocked)
                ShowLockViewContent();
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
    }

    /// <summary>A changed limit begins now and opens the app; another visit changes nothing.</summary>
    private void Close()
    {
        _views.HideSettings();
        if (!Lock.isChange)
            return;
        Lock.isChange = false;
        Lock.Begin(Now);
        _views.HideLock();
    }
}
