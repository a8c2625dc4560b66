using Tovana.Common.Script.Manager.Pages;

namespace Tovana.Common.Script.Manager.AppSetting.LockLecture;

/// <summary>Counts lectures and time against the parents' limit, tells when little is left, and locks the app when nothing is.</summary>
public sealed class LockLectureContainer : Component
{
    private const float TimerDelayTime = 0.5f, NoticeSeconds = 120, SecondsUntilKept = 60;

    /// <summary>All computers' clocks are set right by less, again and again.</summary>
    private static readonly TimeSpan s_leastSet = TimeSpan.FromSeconds(2);

    private LockViews _views = null!;
    private float _sinceLook, _sinceKept;
    private DateTime _day;
    private TimeSpan _leapt, _ahead;
    private TaskCompletionSource? _closed;

    public bool IsShown => _views.IsLocked || _views.AreSettingsShown;

    /// <inheritdoc cref="LockViews.IsTelling"/>
    public bool IsTelling => _views.IsTelling;

    private static AppSettingLockInfo Lock => GameDataManager.Instance.appSettingLockInfo;

    private DateTime Today => CurriculumUtils.DayOf(Game.Clock.Now);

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
        if (Today > Lock.latestDay)
            (Lock.latestDay, Lock.latestDayBegan) = (Today, Game.Clock.Now.ToUniversalTime());
        KeptLock.Write(Game, Lock);
    }

    /// <summary>The limit begins now, and a lock that shows opens.</summary>
    public void BeginAnew()
    {
        Begin();
        _views.HideLock();
    }

    public void UpdateLockCount()
    {
        if (!Lock.IsCountLock)
            return;
        Lock.currentCount++;
        Keep();
    }

    /// <summary>Locks when no lecture or no time is left.</summary>
    public void LockCountCheck()
    {
        if (Lock.RemainingCount <= 0)
            ShowLockViewContent(Lock);
        else if (Lock.IsTimeLock)
            CheckTime();
    }

    /// <summary>Tells once that this is the last lecture.</summary>
    public void LockCountCheckToast()
    {
        if (Lock.RemainingCount == 1)
            Notice();
    }

    /// <summary>Locks, unless Bimo sleeps already: nobody says so a second time.</summary>
    public void ShowLockViewContent(AppSettingLockInfo info)
    {
        if (!_views.IsLocked)
            ShowLock(info);
    }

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

    protected override void OnCreate()
    {
        (_views, _day) = (new LockViews(Node), Today);
        // Whoever closes the app again and again doesn't win a minute each time.
        Game.Notices.Quitting.Where(static _ => Lock.IsTimeLock).Subscribe(_ => Keep()).AddTo(this);
        Game.Locales.Selected.Skip(1).Where(_ => _views.IsLocked).Subscribe(_ => ShowLock(Lock)).AddTo(this);
    }

    protected override void OnUpdate()
    {
        _sinceLook += Game.Clock.RealStep;
        _sinceKept += Game.Clock.RealStep;
        if (_sinceLook < TimerDelayTime)
            return;
        _sinceLook = 0;
        if (Today > _day)
            WakeUp();
        FollowClock();
        // A page of the host that closes meanwhile would let the scene below be heard again.
        if (_views.IsLocked)
            SoundManager.Instance.Mute();
        if (!Lock.IsTimeLock || Lock.isChange)
            return;
        CheckTime();
        // On an old disk that takes a moment: whoever drags something would feel it.
        if (_sinceKept >= SecondsUntilKept && !Game.Input.IsDown())
            Keep();
    }

    // After all others have seen that the key isn't theirs.
    protected override void OnLateUpdate()
    {
        if (_views.AreSettingsShown && GrownUps.GoBack)
            Close();
    }

    private void ShowLock(AppSettingLockInfo info) => _views.ShowLock(info, () => Show(isParentCheck: true).Forget());

    /// <summary>Whoever sets the computer's clock neither uses up the limit by that nor gets rid of it, also after a restart.</summary>
    private void FollowClock()
    {
        var (leapt, ahead) = (Game.Clock.Leapt, Game.Clock.Now - Game.Clock.Shown);
        if ((leapt - _leapt).Duration() < s_leastSet && (ahead - _ahead).Duration() < s_leastSet)
            return;
        Lock.startLockDateTime += leapt - _leapt;
        if (ahead > _ahead)
            Lock.latestDayBegan = null;
        (_leapt, _ahead) = (leapt, ahead);
        Keep();
    }

    /// <summary>In the morning Bimo has slept enough: the limit begins anew. A day that had begun before the clock was set back has no second morning.</summary>
    private void WakeUp()
    {
        _day = Today;
        if (_day == Lock.latestDay && !Lock.HasSecondMorning(Game.Clock.Now))
            return;
        Lock.latestDay = default;
        BeginAnew();
    }

    private void CheckTime()
    {
        // Whoever is greeted, or asked on a page of the host who plays, hears only that. The lock comes when somebody has been chosen.
        if (Page.IsOpen || AppSettingManager.Instance.IsGreeting)
            return;
        var remaining = Lock.settingViewOptionItemInfo!.count - Math.Ceiling(Lock.SecondsSince(Game.Clock.Now));
        if (remaining <= 0)
            ShowLockViewContent(Lock);
        else if (remaining <= NoticeSeconds)
            Notice();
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
            BeginAnew();
        }
        _closed?.TrySetResult();
    }
}
