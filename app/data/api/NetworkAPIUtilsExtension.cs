namespace Tovana.Common.Script.Manager.API;

/// <summary>The words that the server has for what the app means.</summary>
public static class NetworkAPIUtilsExtension
{
    public static string ToRequestMethodType(this EGlobalUserAgreementMethod method) => method switch
    {
        EGlobalUserAgreementMethod.Retreat => RequestMethodType.Delete,
        EGlobalUserAgreementMethod.Agree => RequestMethodType.Post,
        _ => RequestMethodType.Get,
    };

    /// <summary>The list from which a picture's lecture was played; empty when it was played from none.</summary>
    public static string ToLectureListTypeCourseWorkTypeString(this SceneDataType type) => type switch
    {
        SceneDataType.Curriculum => "curriculum",
        SceneDataType.OverAll or SceneDataType.RecentActivity or SceneDataType.Favorite => "overall",
        SceneDataType.Curation => "curation",
        _ => "",
    };
}
