using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.AppSetting;
using Tovana.Common.Script.Manager.CommonUI;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Script.Manager.LectureState;
using Tovana.Common.Script.Manager.Look;
using Tovana.Common.Script.Manager.Popup;
using Tovana.Common.Script.Manager.SceneTransition;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Desktop;

/// <summary>What the app shows over a lecture, each state in a picture: all of them, or those asked for. The words "narrow", "upright" and "wide" change the screen, and the code of a language what is written there.</summary>
public sealed partial class UiSheet : IDisposable
{
    private const int Height = 540;
    private const float Step = 1 / 60f;

    private static readonly Dictionary<string, Action<Game>> s_settings = new(Locales.All.Select(static locale => KeyValuePair.Create(locale.Code, (Action<Game>)(game => game.Locales.Select(locale.Code)))))
    {
        ["narrow"] = static game => game.Screen.FixAspect(4 / 3f),
        ["upright"] = static game => game.Screen.FixAspect(3 / 4f),
        ["wide"] = static game => game.Screen.FixAspect(21 / 9f),
    };

    private readonly LectureRun _run = new(Lectures.All[0]);
    private readonly List<Texture> _pictures = [];
    private readonly LectureDataInfo[] _lectures = [.. Lectures.All.Select(static lecture => new LectureDataInfo { courseCode = lecture.Code, title = lecture.Title, isNew = true })];
    private readonly Dictionary<string, Action> _states;

    /// <summary>What can be asked for by its own name.</summary>
    public static IReadOnlyList<string> Names { get; } = ["buttons", "cover", "complete", "praise", "leave", "popups", "next", "loading", "shelf", "lock", "level", "children", "parents"];

    private UiSheet() => _states = new()
    {
        ["buttons"] = ShowButtons,
        ["cover"] = ShowCover,
        ["complete"] = Celebrate,
        ["praise"] = Praise,
        ["leave"] = AskToLeave,
        ["popups"] = ShowPopups,
        ["next"] = OfferNext,
        ["loading"] = ShowLoading,
        ["shelf"] = ShowCards,
        ["level"] = GrowUp,
        ["lock"] = Lock,
        ["children"] = ChooseChild,
        ["parents"] = OpenParents,
    };

    public static Picture Draw(string[] names)
    {
        using var sheet = new UiSheet();
        sheet._run.Open();
        using var here = sheet._run.Game.Enter();
        sheet.Wait(2);
        foreach (var (name, set) in s_settings)
            if (names.Contains(name))
                set(sheet._run.Game);
        foreach (var (name, show) in sheet._states)
            if (names.All(s_settings.ContainsKey) || names.Contains(name))
                show();
        return sheet.Join();
    }

    public void Dispose() => _run.Dispose();

    private void ShowButtons()
    {
        var buttons = CommonUIManager.Instance;
        CommonUIButtonType[] shown = [CommonUIButtonType.PauseButton, CommonUIButtonType.RetryButton, CommonUIButtonType.HelpButton, CommonUIButtonType.SkipButton];
        foreach (var type in shown)
            buttons.ShowButton(type).Forget();
        buttons.StageState.ActiveItemUpToIndex(1);
        Take(2);
        buttons.ButtonDisabled(CommonUIButtonType.RetryButton, false);
        buttons.HideButton(CommonUIButtonType.CloseButton, false).Forget();
        buttons.ShowButton(CommonUIButtonType.ConfirmButton).Forget();
        buttons.CommonUIContents.ShowClickCursor(new(828, 408, 0), CommonUIContents.CursorClockType1);
        Take(2);
        buttons.CommonUIContents.HideClickCursor();
        buttons.HideButton(CommonUIButtonType.ConfirmButton, false).Forget();
        foreach (var type in shown)
            buttons.HideButton(type, false).Forget();
        buttons.ShowButton(CommonUIButtonType.CloseButton, isAnimation: false).Forget();
    }

    private void ShowCover()
    {
        var transition = SceneTransitionManager.Instance;
        transition.FadeOut(_lectures[^1], 0.5f).Forget();
        transition.ProgressMessage(40);
        Take(0.4f);
        Take(1.2f);
        transition.FadeOut(GameDataManager.Instance.homeDataInfo, 0.5f).Forget();
        Take(1);
        transition.FadeIn(null, 0.5f).Forget();
        Wait(1);
    }

    private void Celebrate()
    {
        foreach (var temp in LectureStateCompleteTempType.AllTemp.Append(LectureStateCompleteTempType.Temp3).Append(LectureStateCompleteTempType.Temp4))
        {
            LectureStateManager.Instance.Show(LectureStateViewType.LectureComplete, new() { completeTempOption = new() { temp = temp } }).Forget();
            Take(1.5f);
        }
        LectureStateManager.Instance.Hide(LectureStateViewType.LectureComplete, null);
    }

    private void Praise()
    {
        GameDataManager.Instance.SetUserInfo(new UserDataInfo { id = 1, nickname = "Mina" });
        var praise = LectureStateManager.Instance.Praise;
        praise.Show(1).Forget();
        Take(1.5f);
        praise.Hide().Forget();
        Wait(1);
    }

    private void AskToLeave()
    {
        CommonUIManager.Instance.Click(CommonUIButtonType.CloseButton);
        Take(1);
        PopupManager.Instance.Alert!.cancelCallBack!();
        Wait(1);
    }

    private void ShowPopups()
    {
        var popups = PopupManager.Instance;
        var texts = _run.Game.Locales;
        popups.ShowPopup(new PopupOption { popupType = PopupType.Pause, useConfirmButton = false });
        Take(1);
        popups.ShowPopup(new PopupOption { popupType = PopupType.NetWork, title = texts.Text("NetworkWifiPopupContentTitle"), useCancelButton = true, confirmButtonTitle = texts.Text("NetworkWifiPopupConfirmButtonTitle") });
        Take(1);
        popups.ShowPopup(new PopupOption { popupType = PopupType.NotFindPage, title = texts.Text("NotFindPopupDiskSpaceTitle"), subjectTitle = texts.Text("NotFindPopupDiskSpaceSubTitle") });
        Take(1);
        popups.HidePopup();
        popups.ShowAlert(new AlertOption { alertType = EAlertType.LectureMemoryFail, size = new(802, 660), useCancelButton = false, useCloseButton = false });
        Take(1);
        popups.HideAlert();
        Wait(1);
    }

    private void Lock()
    {
        var (settings, info) = (AppSettingManager.Instance, GameDataManager.Instance.appSettingLockInfo);
        info.Change(LockType.Count, new("1", 1));
        settings.LockCountCheck(ELockCountCheckType.ShowToast);
        Take(1);
        settings.UpdateLockCount();
        settings.LockCountCheck(ELockCountCheckType.ShowPopup);
        Take(5);
        settings.OpenSettings(isParentCheck: true).Forget();
        Take(1);
        info.Change(LockType.Time, null);
        settings.OpenSettings(isParentCheck: false).Forget();
        Take(1);
        info.Change(LockType.Count, new("3", 3));
        settings.OpenSettings(isParentCheck: false).Forget();
        Take(1);
        settings.Node.FindAll<Button>(Among.Active).First(static button => button.Node.Name == "close").Click();
        Wait(1);
    }

    private void GrowUp()
    {
        LectureStateManager.Instance.Show(LectureStateViewType.LevelChange, new() { to = "FOUR_TO_FIVE", from = "SIX_TO_SEVEN" }).Forget();
        Take(2.5f);
        Take(4.5f);
        Take(4);
        LectureStateManager.Instance.Hide(LectureStateViewType.LevelChange, null);
    }

    /// <summary>A card from each group of the catalogue.</summary>
    private void ShowCards()
    {
        const int Columns = 8, Rows = 4;
        var size = new Vector2(220, 242);
        foreach (var page in LectureCatalogue.Groups.Select(static group => group.First()).Chunk(Columns * Rows))
        {
            var canvas = UiNodes.Canvas("Cards", CanvasMode.Overlay, UiOrder.Cover);
            canvas.Panel(Palette.Paper).Fill();
            for (var i = 0; i < page.Length; i++)
                canvas.Card(new LectureDataInfo { courseCode = page[i].Code }, size)
                    .Place(new(0, 1), new(((i % Columns) + 0.5f) * 240, -((i / Columns) + 0.5f) * 270), size);
            Take(0.1f);
            canvas.Node.Destroy();
        }
    }

    private void ShowLoading()
    {
        foreach (var type in Enum.GetValues<LoadingType>())
        {
            PopupManager.Instance.ShowLoading(type);
            Take(1.1f);
            PopupManager.Instance.HideLoading(type);
            Wait(1);
        }
    }

    private void OfferNext()
    {
        PopupManager.Instance.ShowPopup(new NextSceneSelectionPopupOption(_lectures[0], _lectures[^1]));
        Take(1);
        Take(2.5f);
        PopupManager.Instance.ShowPopup(new NextSceneSelectionPopupOption(_lectures[0], null));
        Take(2);
        PopupManager.Instance.HidePopup();
        Wait(1);
    }

    private void Wait(float seconds)
    {
        for (var time = 0f; time < seconds; time += Step)
            _run.Game.Step(Step);
    }

    private void Take(float seconds)
    {
        Wait(seconds);
        _pictures.Add(_run.Game.Screen.TakePicture(Height));
    }

    private Picture Join()
    {
        var columns = Math.Min(_pictures.Count, _pictures.Count <= 4 ? 2 : 3);
        var (width, rows) = ((float)_pictures[0].Width, (_pictures.Count + columns - 1) / columns);
        return Picture.Draw("ui", width * columns, Height * rows, painter =>
        {
            for (var i = 0; i < _pictures.Count; i++)
                painter.Draw(new Sprite(_pictures[i]), new Rect((i % columns * width) - (width * columns / 2), (Height * rows / 2f) - (((i / columns) + 1) * Height), width, Height));
        });
    }
}
