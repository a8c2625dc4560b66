using System.Globalization;

namespace Tovana.Lobby.HomeMain.Script;

/// <content>The lists of lectures that all views show, and what is told when one can't be had.</content>
public sealed partial class HomeMainEntry
{
    private bool _isTellingRefusal;

    private static HomeDataInfo Home => Data.homeDataInfo;

    /// <summary>Asks anew for all lists. It never fails: what can't be had is told.</summary>
    /// <param name="useRetry">Whether the family is offered to try again.</param>
    public async Task GetLectureListData(bool useRetry)
    {
        await GetLectureListDataWithTasks(useRetry, Data.GetCurriculumListData(), Data.GetOverallListData(), GetCurationListData());
        await Data.GetBookmarkSceneDataInfoList();
        Data.GetRecentActivitySceneDataInfoList(Data.GetKidId.ToString(CultureInfo.InvariantCulture));
        SynchronizeCurations();
    }

    /// <summary>Asks for the series of the age that the first view shows now.</summary>
    public async Task GetCurationKidLevelCurationListData(bool useRetry)
    {
        if (!Data.HasCurationList(Home.curationKidLevel))
            await ShowWaiting(() => GetLectureListDataWithTasks(useRetry, GetCurationListData()));
        SynchronizeCurations();
    }

    /// <summary>The same once more, when the family was told already that they are missing.</summary>
    public async Task AskAgainForCurations()
    {
        await WorstOf(GetCurationListData());
        SynchronizeCurations();
    }

    /// <summary>Shows a list that came late, where there are lists.</summary>
    private void OnListsRefreshed()
    {
        SynchronizeCurations();
        var hasLists = Home.homeViewType is not (HomeViewType.GlobalParentView or HomeViewType.TermsConditionsConsent or HomeViewType.LoginDescription or HomeViewType.CourseWorkList);
        if (hasLists && ViewManager.CurrentUIView is HomeMain_View view && view.ViewStateReactiveProperty.CurrentValue == EViewState.Shown)
            view.Refresh().Forget();
    }

    /// <summary>The family hears once that it sees older lists, whichever of them the server has refused.</summary>
    private async Task TellRefusal()
    {
        if (_isTellingRefusal)
            return;
        _isTellingRefusal = true;
        await Wait.While(() => IsCovered, Lifetime.Token);
        _isTellingRefusal = false;
        ShowPopup(PopupOptionType.NotFindConfirm);
    }

    private static Task GetCurationListData() => Data.GetCurationListData(Home.curationKidLevel);

    /// <summary>Picked lectures are done when they are done in the catalogue.</summary>
    private static void SynchronizeCurations()
    {
        if (Data.GetCurrentHomeDataInfoKidLevelCurationList() is not null && Data.OverAllListDataInfo is not null)
            Data.SynchronizeCurationCompleteDataUsingOverallCompleteData(Home.curationKidLevel);
    }

    /// <summary>Waits for all lists, and tells the worst of what is missing.</summary>
    private async Task GetLectureListDataWithTasks(bool useRetry, params Task[] tasks)
    {
        var worst = await WorstOf(tasks);
        if (worst != PopupOptionType.None)
            ShowPopup(useRetry ? worst : PopupOptionType.NotFindConfirm);
    }

    /// <summary>Waits for all lists, whichever fails, and gives what is told about the worst of what is missing.</summary>
    private static async Task<PopupOptionType> WorstOf(params Task[] tasks)
    {
        var worst = PopupOptionType.None;
        foreach (var task in tasks)
        {
            try
            {
                await task;
            }
            catch (APIException error)
            {
                FWDebug.LogWarning($"[HomeMainEntry] {error.ErrorType}: {error.Message}");
                var popup = PopupFor(error.ErrorType);
                if (worst != PopupOptionType.NotFindRetry && popup != PopupOptionType.None)
                    worst = popup;
            }
        }
        return worst;
    }

    /// <summary>What was kept from before serves as well, so it is only mentioned.</summary>
    private static PopupOptionType PopupFor(ManagerExceptionType missing) => missing switch
    {
        ManagerExceptionType.CurriculumListSuccessData or ManagerExceptionType.OverallListSuccessData or ManagerExceptionType.CurationListDataSuccess => PopupOptionType.None,
        ManagerExceptionType.CurriculumListLocalData or ManagerExceptionType.OverallListLocalData => PopupOptionType.NotFindConfirm,
        <= ManagerExceptionType.CurriculumListDataNotFindKidID =>
            Data.CurriculumListType is CurriculumListLoadType.Local or CurriculumListLoadType.Server ? PopupOptionType.None : PopupOptionType.NotFindRetry,
        <= ManagerExceptionType.OverallListDataNotFindKidID => Data.OverAllListType == OverAllListLoadType.None ? PopupOptionType.NotFindRetry : PopupOptionType.NotFindConfirm,
        <= ManagerExceptionType.CurationListDataParsing => PopupOptionType.NotFindRetry,
        _ => PopupOptionType.NotFindConfirm,
    };

    private void ShowPopup(PopupOptionType popupOptionType) => Popups.ShowPopup(new PopupOption
    {
        popupType = PopupType.NotFindPage,
        popupOptionType = popupOptionType,
        confirmCallBack = popupOptionType == PopupOptionType.NotFindRetry ? _ => Retry().Forget() : null,
    });

    /// <summary>Asks once more, and shows what came where the child is.</summary>
    private async Task Retry()
    {
        Popups.HidePopup();
        await ShowWaiting(async () =>
        {
            await GetLectureListData(useRetry: false);
            UnloadHomeMainViewsCachingData();
            ViewManager.CurrentUIView?.Hide();
            await ViewManager.ShowAsync(Home.homeViewType);
        });
    }

    /// <summary>Shows that something is on its way, however it ends.</summary>
    private static async Task ShowWaiting(Func<Task> work)
    {
        Popups.ShowLoading(LoadingType.Indicator);
        try
        {
            await work();
        }
        finally
        {
            PopupManager.Current?.HideLoading(LoadingType.Indicator);
        }
    }
}
