/*
 * Builds the paths and queries under which the server is asked; nothing is sent or kept here. Text
 * from a caller goes through Escape before it enters a path, while ids go in as plain numbers.
 * Bookmarks and Kids are built on School, so a change to School moves them along; Global stands
 * apart.
 */
namespace Tovana.Common.Script.Manager.API;

/// <summary>Where the server answers what. The host puts the server's address in front.</summary>
public static class APIPath
{
    /// <summary>
    /// School, Kids and Global end in a slash and take the next segment directly. Bookmarks
    /// doesn't, so what follows it brings its own "/" or "?".
    /// </summary>
    private const string School = "/v1/school/", Bookmarks = School + "bookmark", Kids = School + "kids/", Global = "/global/school/v1/";

    public static string GetUserPath(int kidId) => $"{Kids}{kidId}";

    /// <summary>The curriculum of a child, or for a child without an account the one for its age.</summary>
    public static string GetCurriculumPath(int kidId, string version, string? level)
    {
        var path = $"{School}curriculum?kidId={kidId}&version={Escape(version)}";
        // Only the id NotLoginUserId gets a level; for any other child the given one is ignored.
        // Null and empty both fall back to KidLevel.SixAge.
        return kidId != NetworkAPIUtils.NotLoginUserId ? path : $"{path}&level={Escape(string.IsNullOrEmpty(level) ? KidLevel.SixAge : level)}";
    }

    /// <summary>
    /// The curriculum comes first and the child second. Both are ints, so the compiler won't notice
    /// a swap.
    /// </summary>
    public static string PostStartCurriculumPath(int curriculumId, int kidId) => $"{School}curriculum/{curriculumId}/{kidId}";
    public static string PostCurriculumProgressPath(int curriculumId, int kidId) => $"{School}curriculum/{curriculumId}/progress?kidId={kidId}";
    /// <summary>
    /// Written out in full because it lies under /v3: a change to School doesn't reach it.
    /// </summary>
    public static string GetOverallPath(int kidId, string version) => $"/v3/school/overall?kidId={kidId}&version={Escape(version)}";
    public static string PostStartOverallPath(int curriculumId, int kidId) => $"{School}overall/{curriculumId}/{kidId}";
    public static string PostOverallProgressPath(int curriculumId, int kidId) => $"{School}overall/{curriculumId}/progress?kidId={kidId}";
    public static string GetOverallSubCategoryPath(int kidId, string version) => $"{School}topicGroup?kidId={kidId}&version={Escape(version)}";
    /// <summary>
    /// A null level is sent as a parameter without a value; there is no fallback here as there is
    /// for the curriculum.
    /// </summary>
    public static string GetCurationPath(int kidId, string? level) => $"{School}curation?kidId={kidId}&level={Escape(level)}";

    public static string PostCourseWorkPath(string strLectureListType, int lectureId, int kidId, string fileType) =>
        $"{School}{Escape(strLectureListType)}/{lectureId}/courseWork?fileType={Escape(fileType)}&kidId={kidId}";

    /// <summary>The pictures of a child, of one list or of all.</summary>
    public static string GetCourseWorkPath(int kidId, string? lectureListType) =>
        $"{School}courseWork/{kidId}{(string.IsNullOrEmpty(lectureListType) ? "" : $"?type={Escape(lectureListType)}")}";

    /// <summary>
    /// Takes the key of one piece of work, not a child. For 7 the path equals that of child 7's
    /// list, so only the request method tells them apart.
    /// </summary>
    public static string DeleteCourseWorkPath(int uniqueKey) => $"{School}courseWork/{uniqueKey}";
    public static string PutIntroCompletePath(int kidId) => $"{Kids}{kidId}/intro";
    public static string PutKidLevelChangePath(int kidId, string? level) => $"{Kids}{kidId}/upgrade?level={Escape(level)}";
    /// <summary>
    /// Written out because a bool in an interpolated string would give "True" or "False", with a
    /// capital.
    /// </summary>
    public static string PutKidForcedChangePath(int kidId, bool forcedChange) => $"{Kids}{kidId}/forcedChange?forcedChange={(forcedChange ? "true" : "false")}";
    public static string PostSelectKidPath(int kidId) => $"{Kids}join/{kidId}";
    public static string GetUserIsUnder14AgePath() => School + "social/user/youth";

    public static string GetSocialLectureCollectAgreeStatus(int kidId, string? lectureCode) =>
        $"{School}social/collect/agree/{kidId}?allowCourse={Escape(lectureCode)}";

    public static string GetSocialLectureCollectDatePath() => School + "social/collect/date";
    public static string GetCurrentDateTimePath() => Global + "time";
    public static string BookmarkManagementPath(int kidId, int lectureId) => $"{Bookmarks}?courseId={lectureId}&kidId={kidId}";
    public static string GetAllBookmarksPath(int kidId) => $"{Bookmarks}/{kidId}";
    public static string GlobalUserAgreementPath(string installKey) => $"{Global}user/agree?installKey={Escape(installKey)}";

    /// <summary>
    /// Keeps text within its segment or value: "a/b&amp;c" becomes "a%2Fb%26c" and can't begin a
    /// new segment or parameter.
    /// </summary>
    private static string Escape(string? text) => Uri.EscapeDataString(text ?? "");
}
