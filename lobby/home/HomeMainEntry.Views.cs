using Tovana.Common.Script.Global.Hoxen;
using Tovana.Lobby.ConsentPopup.Scripts;

namespace Tovana.Lobby.HomeMain.Script;

/// <content>What happens when a child picks a lecture, asks for another view, or goes back.</content>
public sealed partial class HomeMainEntry
{
    private const float Top = 1;

    private HomeViewType _prevHomeViewType;

    /// <summary>Goes back to where the child came from. An open question of the view goes first.</summary>
    public void OnBackButtonClick()
    {
        if (ViewManager.CurrentUIView is HomeMain_View view && view.GoBack())
            return;
        // A button has been heard already.
        if (Game.Input.WentDown(Key.Escape))
            Game.PlayEffect(TouchSounds.Touch);
        var shown = Home.homeViewType;
        if (WayBack(shown) is not { } target)
            return;
        if (shown == HomeViewType.LoginDescription || (shown != HomeViewType.CurationList && target == HomeViewType.HomeMain))
        {
            Home.ResetHomeMainScrollNormalizedPos(shown, Top);
            Home.ResetHomeMainScrollNormalizedPos(HomeViewType.HomeMain, Top);
        }
        ShowView(target).Forget();
    }

    /// <summary>Leads grown-ups to their pages.</summary>
    public void OnParentViewClick()
    {
        if (Consent.IsAskedHere)
            AskGrownUp(() => ShowView(HomeViewType.GlobalParentView).Forget());
        else if (Data.IsNotLoginUser())
            ShowView(HomeViewType.LoginDescription).Forget();
        else
            OpenParentMainPage().Forget();
    }

    private HomeViewType? WayBack(HomeViewType shown) => shown switch
    {
        HomeViewType.HomeMain or HomeViewType.Login or HomeViewType.TermsConditionsConsent => null,
        HomeViewType.RecentActivity or HomeViewType.FavoriteLecture or HomeViewType.CourseWorkList => HomeViewType.MyPage,
        HomeViewType.LoginDescription when _prevHomeViewType != HomeViewType.LoginDescription => _prevHomeViewType,
        _ => HomeViewType.HomeMain,
    };

    /// <summary>Starts a lecture. Without a login a child may play the first day and whatever else it finds.</summary>
    private void OnLectureDataInfo(SceneDataInfo lecture)
    {
        if (SceneLoadManager.Instance.IsChanging || _isPageOpen)
            return;
        if (Data.IsNotLoginUser() && lecture is LectureDataInfo { day: > 1 })
        {
            ShowView(HomeViewType.LoginDescription).Forget();
            return;
        }
        TellStart(lecture);
        NextScene(Data.GetSceneDataInfo(lecture.courseCode, lecture.GetSceneDataType()) ?? lecture);
    }

    /// <summary>Shows a view and remembers it for the next visit. When it can't be shown, the child stays where it is.</summary>
    private async Task ShowView(HomeViewType type)
    {
        TellView(type);
        if (type == HomeViewType.Login)
        {
            _prevHomeViewType = HomeViewType.HomeMain;
            await OpenLoginPage();
            return;
        }
        var before = (Previous: _prevHomeViewType, Shown: Home.homeViewType);
        _prevHomeViewType = before.Shown;
        Home.SetHomeViewType(type);
        try
        {
            await ShowWaiting(() => ViewManager.ShowAsync(type));
        }
        catch (Exception error) when (IsAlive)
        {
            Game.Log.Exception(error, $"[HomeMainEntry] {type}");
            _prevHomeViewType = before.Previous;
            Home.SetHomeViewType(before.Shown);
            // At the start there is nothing yet to stay at.
            if (ViewManager.CurrentUIView is null && type != HomeViewType.HomeMain)
                await ShowView(HomeViewType.HomeMain);
        }
    }

    private static void TellView(HomeViewType type)
    {
        if (type is HomeViewType.HomeMain or HomeViewType.HomeAllView || Hoxen.GetHomeViewName(type).Length == 0)
            return;
        Hoxen.Instance.SendHomeViewEnter(type == HomeViewType.LoginDescription ? new LoginDescriptionEnterLogInfo(Home.homeViewType) : new HomeViewEnterLogInfo(type));
    }

    private static void TellStart(SceneDataInfo lecture)
    {
        var (shown, code) = (Home.homeViewType, lecture.courseCode ?? "");
        if (shown is HomeViewType.HomeMain or HomeViewType.MyPage)
            Hoxen.Instance.SendTopViewLectureStart(shown, ListOf(lecture) ?? shown, code);
        else if (shown == HomeViewType.HomeAllView)
            Hoxen.Instance.SendLectureStartFromOverall(Home.homeOverAllViewDataInfo?.category?.Contains('/') == true, code);
        else
            Hoxen.Instance.SendLectureStart(shown, code);
    }

    private static HomeViewType? ListOf(SceneDataInfo lecture) => lecture switch
    {
        LectureDataInfo => HomeViewType.Curriculum,
        CurationLectureDataInfo => HomeViewType.CurationList,
        OverAllLectureDataInfo => HomeViewType.HomeAllView,
        FavoriteSceneDataInfo => HomeViewType.FavoriteLecture,
        RecentActivitySceneDataInfo => HomeViewType.RecentActivity,
        _ => null,
    };
}
