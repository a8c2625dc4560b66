using Tovana.Common.Script.Common.SceneEvent;
using Tovana.Common.Script.Manager.Pages;

namespace Tovana.Lobby.HomeMain.Script;

/// <summary>
/// The home screen: it brings in the lists of lectures, shows its views as they ask for it, starts what a child picks, and follows
/// what changes on the host's pages.
/// </summary>
public sealed partial class HomeMainEntry : AbstractEntry
{
    public const string Name = "HomeMain";

    private static PopupManager Popups => PopupManager.Instance;

    private static DateTime Today => CurriculumUtils.DayOf(Data.GetCurrentDateTime());

    private DateTime _day;

    public HomeMainViewManager ViewManager { get; set; } = null!;

    protected override void OnCreate()
    {
        _day = Today;
        StartUp().Forget();
    }

    protected override void OnUpdate()
    {
        // The app may have been open all night.
        if (!IsCovered && Today != _day)
        {
            _day = Today;
            OnListsRefreshed();
        }
        // Whoever left in the middle of the tour finds it when it comes back to the first page.
        if (Home.homeViewType == HomeViewType.HomeMain && !IsCovered)
            ViewManager.View<HomeMainView>().Explain();
        var isForGrownUps = _grownUps is { IsShown: true } || Home.homeViewType == HomeViewType.GlobalParentView;
        if (!Game.Input.WentDown(Key.Escape) && !(isForGrownUps && GrownUps.HaveLeft))
            return;
        if (_grownUps is { IsShown: true } question)
            question.Hide();
        else if (IsCovered)
            return;
        else if (APIManager.Instance.HasBackKey && Game.Input.WentDown(Key.Escape))
            APIManager.Instance.DidLoadedForSceneName(DidLoadedForSceneNameType.Back);
        else
            OnBackButtonClick();
    }

    protected override void SceneTransitionFadeInStart()
    {
        base.SceneTransitionFadeInStart();
        Node.Add<HomeVoice>(voice =>
        {
            voice.IsBusy = () => IsCovered || (Data.UserInfo.forcedChange && !Data.IsNotLoginUser()) || Home.homeViewType != HomeViewType.HomeMain || !Data.IsCoachMarkSkipUserWithLocalData();
            voice.IsDayDone = () => ViewManager.View<HomeMainView>().IsDayDone;
        });
    }

    protected override void SceneTransitionFadeInEnd()
    {
        base.SceneTransitionFadeInEnd();
        Welcome().Forget();
    }

    /// <summary>Home is where one ends up.</summary>
    protected override void ShowCloseButton() { }

    protected override void RequestKillLectureSync() => UnloadHomeMainViewsCachingData();

    private async Task Welcome()
    {
        await ForcedChangeCheck();
        await StartAskedLecture();
    }

    private async Task StartUp()
    {
        await InitializeEntry(Name);
        try
        {
            Listen();
            Data.LoadFailScene = null;
            var view = Data.homeDataInfo.homeViewType;
            await GetLectureListData(useRetry: true);
            await ShowView(view);
        }
        catch (Exception) when (!IsAlive)
        {
            // Somebody has gone elsewhere meanwhile.
            return;
        }
        catch (Exception error)
        {
            // Whatever is missing, the child must come out from under the cover.
            Game.Log.Exception(error, "[HomeMainEntry]");
        }
        AppSettingManager.Instance.LockCountCheck(ELockCountCheckType.ShowPopup);
        SceneReadyComplete();
    }

    private void Listen()
    {
        ViewManager.lectureDataInfo.Subscribe(OnLectureDataInfo).AddTo(this);
        ViewManager.homeDataInfo.Subscribe(type => ShowView(type).Forget()).AddTo(this);
        ViewManager.onRequestCurriculum.Subscribe(_ => ChangeKidLevel().Forget()).AddTo(this);
        ViewManager.onRequestProtectorSign.Subscribe(round => OnRequestProtectorSign(round).Forget()).AddTo(this);
        APIManager.Instance.UnityControlState.Subscribe(command => OnUnityControlState(command).Forget()).AddTo(this);
        Data.ListsRefreshed.Subscribe(_ => OnListsRefreshed()).AddTo(this);
        Data.ListsRefused.Subscribe(_ => TellRefusal().Forget()).AddTo(this);
        Main.HasLateChild.Where(static isLate => isLate).Subscribe(_ => WelcomeLateChild().Forget()).AddTo(this);
        APIManager.Instance.ObserveSceneEvent<PlayLectureEventParam>(SceneEventKey.PlayLecture).Subscribe(_ => StartAskedLecture().Forget()).AddTo(this);
        Game.Locales.Selected.Skip(1).Subscribe(_ => OnLanguageChange()).AddTo(this);
        Popups.OnAppSetting.Subscribe(_ => OpenSettingsPage().Forget()).AddTo(this);
    }

    private void UnloadHomeMainViewsCachingData()
    {
        foreach (var view in ViewManager.Views.OfType<HomeMain_View>())
            view.UnloadCachingData();
    }
}
