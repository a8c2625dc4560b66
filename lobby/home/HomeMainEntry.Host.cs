using EditorTool.ProjectManage;
using Tovana.Common.Script.Common.SceneEvent;
using Tovana.Common.Script.Common.WebEvent;
using Tovana.Common.Script.Global.Hoxen;
using Tovana.Common.Script.Manager.AppSetting.LockLecture.LockSetting.ParentConfirm;

namespace Tovana.Lobby.HomeMain.Script;

/// <content>The host's pages, and what the home screen makes of what was changed there.</content>
public sealed partial class HomeMainEntry
{
    private const string ClearContent = "clear-downloadedCache";

    private readonly CompositeDisposable _parentPageEvents = [];
    private bool _isPageOpen, _isLockWanted;
    private PopupCanvas? _grownUps;

    /// <summary>Whether something lies over the home screen, to which keys belong.</summary>
    private bool IsCovered => _isPageOpen || SceneLoadManager.Instance.IsChanging || SceneTransitionManager.Instance.IsCovered
        || Popups.Popup is not null || Popups.Alert is not null || _grownUps is { IsShown: true }
        || AppSettingManager.Instance.IsShown || LectureStateManager.Instance.Shown is not null;

    public override void Dispose()
    {
        _parentPageEvents.Dispose();
        base.Dispose();
    }

    /// <summary>Lets another child play. Whoever comes finds its own lists.</summary>
    public async Task OpenLoginPage()
    {
        await OnPage(async () =>
        {
            var isOther = await LoginSequence.StartSequence();
            await ShowAnew(isOther || !Data.IsNotLoginUser() ? HomeViewType.HomeMain : HomeViewType.LoginDescription);
            if (isOther)
                GoIntroScene();
        });
        await ForcedChangeCheck();
    }

    /// <summary>Opens the parents' page. What was changed there holds at once: who plays, its age, the settings.</summary>
    public async Task OpenParentMainPage()
    {
        var (before, language) = (Data.UserInfo, Game.Locales.Selected.Value);
        await OnPage(async () =>
        {
            Hoxen.Instance.DefaultKeyLog(HoxenType.ParentMain);
            ListenToParentPage();
            var user = await APIManager.Instance.OpenParentMainPage(before).FirstAsync();
            Data.SetAppSettingsInfoData(await APIManager.Instance.GetAppSettings().FirstAsync());
            var isOther = !Data.EqualUserInfo(user);
            if (isOther)
                Data.SetUserInfo(user);
            if (Data.UserInfo.id != before.id)
                AppSettingManager.Instance.BeginLimitAnew();
            // First of all: whatever is opened next belongs to the child who plays now.
            await ShowAnew(isOther ? HomeViewType.HomeMain : Home.homeViewType);
            if (!await CheckNativeEvent())
                GoIntroScene();
        });
        if (language != Game.Locales.Selected.Value)
            OnLanguageChange();
        CelebrateChange(before).Forget();
    }

    private static string? LevelOf(UserDataInfo? user) => user?.level?.current?.code;

    private Task OpenSettingsPage() => OnPage(static async () => await APIManager.Instance.OpenSettingsPage().FirstAsync());

    /// <summary>Covers the home screen while a page of the host is open, one at a time, and uncovers it however that ends.</summary>
    private async Task OnPage(Func<Task> visit)
    {
        // Two fingers may touch a card and a page's button at once.
        if (_isPageOpen || SceneLoadManager.Instance.IsChanging)
            return;
        _isPageOpen = true;
        var cover = new NativeLoadingPopup();
        cover.NativeLoadingShow();
        try
        {
            await visit();
            await UntilNextSceneIsCovered();
        }
        finally
        {
            _isPageOpen = false;
            cover.NativeLoadingHide();
        }
    }

    /// <summary>Where the page leads to another scene, its cover stays until that one's own covers the screen, or until it can't be opened.</summary>
    private static async Task UntilNextSceneIsCovered()
    {
        var isCovered = false;
        using var covering = Main.SceneLoadState.Subscribe(state => isCovered |= state.stateType == SceneLoadStateType.SceneTransitionFadeOutEnd);
        await Wait.While(() => SceneLoadManager.Instance.IsChanging && !isCovered);
    }

    /// <summary>Lets only grown-ups go on.</summary>
    public void AskGrownUp(Action answered)
    {
        SoundManager.Instance.StopNar();
        _grownUps ??= new PopupCanvas(Node, "GrownUps", UiOrder.Buttons);
        _grownUps.Show(0.8f, canvas => ParentConfirmView.Ask(canvas, () =>
        {
            _grownUps.Hide();
            answered();
        }, _grownUps.Hide));
    }

    /// <summary>In another language everything is built anew, under a still picture of what was there.</summary>
    private void OnLanguageChange()
    {
        Data.ForgetCurationLists();
        if (!_isPageOpen)
            Main.NextScene(Data.homeDataInfo, sceneUnloadReadyTask.Task, sceneCompleteTask.Task, true, new SceneTransitionOption(SceneTransitionType.Capture));
    }

    /// <summary>Shows a view with what holds now, also when it is on show already.</summary>
    private async Task ShowAnew(HomeViewType type)
    {
        await GetLectureListData(useRetry: true);
        UnloadHomeMainViewsCachingData();
        ViewManager.CurrentUIView?.Hide();
        await ShowView(type);
    }

    /// <summary>Greets a child who is new here.</summary>
    private void GoIntroScene()
    {
        if (Main.CheckFirstIntro())
            NextScene(Data.introDataInfo);
    }

    private void ListenToParentPage()
    {
        _parentPageEvents.Clear();
        APIManager.Instance.ObserveWebEvent<LectureCardInfo>(WebEventKey.ClickWrongAnswerLectureCard).Subscribe(static card => Data.WebEventData = card).AddTo(_parentPageEvents);
        APIManager.Instance.ObserveSceneEvent<LockSettingShowEventParam>(SceneEventKey.ShowLockSetting).Subscribe(_ => _isLockWanted = true).AddTo(_parentPageEvents);
    }

    /// <summary>Does what was asked for on the parents' page: the playing limit, or a lecture to practise.</summary>
    private async Task<bool> CheckNativeEvent()
    {
        if (_isLockWanted)
        {
            _isLockWanted = false;
            AppSettingManager.Instance.ShowAppSetting(new AppSettingOption { contentType = AppSettingContentType.LockLecture });
            return true;
        }
        var code = Data.WebEventData?.lectureCode;
        Data.WebEventData = null;
        // The code comes from a web page: only one that the catalogue knows leads anywhere.
        if (GameDataInfoUtils.FindLectureInfoInOverAllList(code) is null)
            return false;
        Home.SetHomeOverAllViewCategoryData($"{OverAllViewCategoryType.Math}/{PartOf(code!)}");
        Home.ClearScrollNormalizedPosDict();
        Home.SetHomeOverAllViewLevelData(LectureCodeUtils.GetLectureLevel(Data.OverAllListDataInfo!, code));
        await ShowView(HomeViewType.HomeAllView);
        ViewManager.View<HomeMain_OverAllView>().JumpTo(code!);
        return true;
    }

    private static OverAllViewSubCategoryType PartOf(string code) => code[1] switch
    {
        'M' => OverAllViewSubCategoryType.Measure,
        'N' => OverAllViewSubCategoryType.Number,
        'O' => OverAllViewSubCategoryType.Operation,
        _ => OverAllViewSubCategoryType.Shape,
    };

    /// <summary>Lets parents sign a round of the curriculum.</summary>
    private Task OnRequestProtectorSign(int round) => Data.IsNotLoginUser() ? Task.CompletedTask : OnPage(async () =>
    {
        if (await APIManager.Instance.OpenParentReviewForCurriculumPage(Data.GetKidId, round).FirstOrDefaultAsync() is { confirmed: true, pageInfo: { } page })
            HomeMainViewManager.OnRequestProtectorSignCompleted(page.round, Uri.UnescapeDataString(page.signature ?? ""));
    });

    private static async Task OnUnityControlState(string command)
    {
        if (command != ClearContent)
            return;
        await ShowWaiting(static () => Main.ClearCache(true));
        APIManager.Instance.DidLoadedForSceneName(DidLoadedForSceneNameType.ClearCacheComplete);
    }

    /// <summary>The host took long to say who plays: that child finds its own games, too, and is greeted.</summary>
    private async Task WelcomeLateChild()
    {
        await Wait.While(() => IsCovered, Lifetime.Token);
        Main.HasLateChild.Value = false;
        await OnPage(async () =>
        {
            await ShowAnew(HomeViewType.HomeMain);
            GoIntroScene();
        });
        await ForcedChangeCheck();
    }

    /// <summary>Starts the lecture that the host asked for, once, as soon as nothing else lies over the home screen.</summary>
    private async Task StartAskedLecture()
    {
        await Wait.While(() => IsCovered, Lifetime.Token);
        var code = Data.NativeLectureStartEventLectureCode;
        Data.NativeLectureStartEventLectureCode = null;
        if (code is not null && PlayModeLectureBasicDataManager.FindSceneDataInfo(code) is { } lecture)
            OnLectureDataInfo(lecture);
    }
}
