namespace Tovana.Common.Script.Manager.API;

/// <summary>What a request is for: names it in the log and decides who may send it.</summary>
public static class RequestAPIKeyType
{
    public const string
        GetUser = nameof(GetUser),
        GetCurriculumList = nameof(GetCurriculumList),
        GetOverallList = nameof(GetOverallList),
        GetCurationList = nameof(GetCurationList),
        ContentComplete = nameof(ContentComplete),
        ContentStart = nameof(ContentStart),
        IntroComplete = nameof(IntroComplete),
        PostCourseWork = nameof(PostCourseWork),
        GetCourseWork = nameof(GetCourseWork),
        DeleteCourseWork = nameof(DeleteCourseWork),
        ChangeLevel = nameof(ChangeLevel),
        ForcedChange = nameof(ForcedChange),
        UploadForSocialStatistic = nameof(UploadForSocialStatistic),
        UserIsUnder14Age = nameof(UserIsUnder14Age),
        GetCurrentTime = nameof(GetCurrentTime),
        GlobalUserAgreement = nameof(GlobalUserAgreement),
        Bookmark = nameof(Bookmark),
        GetSocialLectureCollectDataAgreeStatus = nameof(GetSocialLectureCollectDataAgreeStatus),
        GetBookmark = "Bookmark_Get",
        AddBookmark = "Bookmark_Add",
        RemoveBookmark = "Bookmark_Remove",
        PostSelectKid = nameof(PostSelectKid);

    /// <summary>The terms can be read, agreed to and withdrawn from: one key for each method.</summary>
    public static string MakeGlobalUserAgreementKeyType(string requestMethodType) => requestMethodType + "_GlobalUserAgreement";
}
