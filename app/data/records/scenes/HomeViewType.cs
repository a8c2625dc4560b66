namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The views of the home screen.</summary>
public enum HomeViewType
{
    HomeMain,
    Curriculum,
    HomeAllView,
    CurationList,
    LoginDescription,
    Login,
    GlobalParentView,
    TermsConditionsConsent,
    MyPage,
    RecentActivity,
    FavoriteLecture,
    CourseWorkList,
}
