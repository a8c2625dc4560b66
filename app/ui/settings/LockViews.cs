using Tovana.Common.Script.Manager.AppSetting.LockLecture.LockSetting.ParentConfirm;
using Tovana.Common.Script.Manager.Look;
using Tovana.Common.Script.Manager.Pages;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.AppSetting.LockLecture;

/// <summary>What children and parents see of the limit.</summary>
internal sealed class LockViews(Node parent)
{
    private const float LockDarkness = 0.92f, SettingsDarkness = 0.94f, NoticeSeconds = 4, LongestWait = 3, NoticeY = 130, Rise = 60, RiseSeconds = 0.5f;

    private readonly PopupCanvas _lock = new(parent, "Lock", UiOrder.Lock), _notice = new(parent, "LockNotice", UiOrder.Lock + 1), _settings = new(parent, "LockSettings", UiOrder.Settings);

    private double _toldAt;

    /// <summary>Whether Bimo sleeps, because nothing is left of the limit.</summary>
    public bool IsLocked => _lock.IsShown;

    public bool AreSettingsShown => _settings.IsShown;

    /// <summary>Whether the child hears that it is nearly over.</summary>
    public bool IsTelling => _notice.IsShown && Game.Current.Clock.RealTime < _toldAt;

    /// <summary>Bimo sleeps until a parent changes the limit. The scene below goes on, but it must not call for a child who may not play.</summary>
    public void ShowLock(AppSettingLockInfo info, Action openSettings)
    {
        SoundManager.Instance.Mute();
        _lock.Show(LockDarkness, canvas => BuildLock(canvas, info, openSettings));
    }

    public void HideLock()
    {
        if (IsLocked)
            SoundManager.Instance.Unmute();
        _lock.Hide();
    }

    public void AskParent(Action answered, Action close) => _settings.Show(SettingsDarkness, canvas => ParentConfirmView.Ask(canvas, answered, close));

    public void ShowSettings(AppSettingLockInfo info, Action changed, Action close) => _settings.Show(SettingsDarkness, canvas => SettingView.Build(canvas, info, changed, close));

    public void HideSettings() => _settings.Hide();

    /// <summary>Says for a few seconds that it is nearly over; a tap sends it away.</summary>
    public void ShowNotice(LockType type) => _notice.Show(0, canvas =>
    {
        // Only the notice itself takes taps: the lecture goes on.
        foreach (var ground in canvas.Node.FindAll<Graphic>())
            ground.IsTarget = false;
        var text = type == LockType.Time ? "AppSettingLockTimeNoticeToast" : "AppSettingLockCountNoticeToast";
        var notice = canvas.PillButton(canvas.Game.Locales.Text(text), Palette.Violet, 600, _notice.Hide).Place(new(0.5f, 0), new(0, NoticeY - Rise));
        notice.Rect.MoveYTo(NoticeY, RiseSeconds).Unscaled();
        Tell(notice, text).Forget();
    });

    private static void BuildLock(Canvas canvas, AppSettingLockInfo info, Action openSettings)
    {
        var words = canvas.Game.Locales;
        var friend = canvas.Friend(Cast.Bimo, "sleep", new(0.5f), new(0, -160), 1.1f);
        canvas.Text(words.Text(info.lockType == LockType.Time ? "AppSettingLockTimeViewMainTitle" : "AppSettingLockCountViewMainTitle"), 76, Color.White)
            .Place(new(0.5f), new(0, 390), new(1600, 110));
        canvas.Text(words.Text("AppSettingLockViewSubTitle"), 44, Color.White.WithAlpha(0.8f)).Place(new(0.5f), new(0, -240), new(1600, 70));
        canvas.PillButton(words.Text("AppSettingLockMainTitle"), Palette.Violet, 420, openSettings).Place(new(0.5f), new(0, -380));
        // Whoever tries to wake Bimo hears it again.
        var bed = friend.Panel(Color.Clear, name: "Bed").Place(new(0.5f, 0), new(0, 200), new(300, 420));
        bed.Button(() => Tell().Forget()).GivesWay = false;
        Tell().Forget();

        async Task Tell()
        {
            bed.IsTarget = false;
            // Behind a page of the parents it is built anew when they choose another language.
            await Wait.While(static () => Page.IsOpen, bed.Lifetime.Token);
            await bed.AskAloud("AppSettingLockViewSubTitle");
            await Wait.RealSeconds(NoticeSeconds, bed.Lifetime.Token);
            bed.IsTarget = true;
        }
    }

    /// <summary>Says it as soon as nobody speaks in the lecture.</summary>
    private async Task Tell(Component notice, string key)
    {
        var clock = notice.Game.Clock;
        _toldAt = clock.RealTime + LongestWait;
        await Wait.While(static () => SoundManager.Instance.IsPlayingNar, notice.Lifetime.Token);
        var line = await notice.Game.Speech(key);
        if (!notice.Alive())
            return;
        SoundManager.Instance.PlayOver(line);
        _toldAt = clock.RealTime + line.Length;
        await Wait.RealSeconds(NoticeSeconds, notice.Lifetime.Token);
        _notice.Hide();
    }
}
