namespace Tovana.Common.Script.Manager.API;

/// <content>Lists of lectures, and what children keep on the server.</content>
public sealed partial class APIManager
{
    private static GameDataManager Data => GameDataManager.Instance;

    /// <summary>A list that came with the app, for when neither the server nor an earlier day has one.</summary>
    public string? ListOfThisDevice(string name) => Host.ListOfThisDevice(name);

    public async Task<APIData?> GetCurriculumListTask()
    {
        await SendUnsent();
        return await GetList(
            RequestAPIKeyType.GetCurriculumList,
            APIPath.GetCurriculumPath(Data.GetKidId, APIVersion.GetCurriculumAPI, Data.IsNotLoginUser() ? Data.UserInfo.level?.current?.code : null));
    }

    public async Task<APIData?> GetOverallListTask()
    {
        await SendUnsent();
        return await GetList(RequestAPIKeyType.GetOverallList, APIPath.GetOverallPath(Data.GetKidId, APIVersion.GetOverallAPI));
    }

    public Task<APIData?> GetCurationListTask(string kidLevel) => Get(RequestAPIKeyType.GetCurationList, APIPath.GetCurationPath(Data.GetKidId, kidLevel));

    /// <summary>Moves the child on to the next age. To try it out, the last age is followed by the first.</summary>
    public Task<APIData?> ChangeKidLevel(bool isCheat = false)
    {
        var level = Data.UserInfo.level;
        var next = level?.next?.code;
        if (string.IsNullOrEmpty(next) && isCheat && level?.current?.code == KidLevel.SchoolCourse)
            next = KidLevel.FourAge;
        // A child without a next age stays where it is, instead of nowhere.
        return string.IsNullOrEmpty(next) ? Task.FromResult<APIData?>(null)
            : Send(new APIData { type = RequestAPIKeyType.ChangeLevel, path = APIPath.PutKidLevelChangePath(Data.GetKidId, next) }, Host.PutRequest);
    }

    public Task<APIData?> ForcedChange(bool isForcedChange) => Send(
        new APIData { type = RequestAPIKeyType.ForcedChange, path = APIPath.PutKidForcedChangePath(Data.GetKidId, isForcedChange) }, Host.PutRequest, useException: false);

    /// <summary>Keeps a picture that the child made in the lecture that plays. Null when there is nobody to keep it for.</summary>
    public Task<APIData?> PostCourseWork(byte[] imageBytes, bool useException = false, string fileType = "jpg")
    {
        var list = Data.CurrentSceneDataInfo?.GetSceneDataType().ToLectureListTypeCourseWorkTypeString();
        var lecture = GameDataInfoUtils.FindLectureInfoInOverAllList(Data.CurrentSceneDataInfo?.courseCode)?.id ?? NetworkAPIUtils.NotLoginUserId;
        if (Data.IsNotLoginUser() || lecture == NetworkAPIUtils.NotLoginUserId || string.IsNullOrEmpty(list))
            return Task.FromResult<APIData?>(null);
        var request = new APIData
        {
            type = RequestAPIKeyType.PostCourseWork,
            path = APIPath.PostCourseWorkPath(list, lecture, Data.GetKidId, fileType),
            jsonData = Convert.ToBase64String(imageBytes),
            contentType = ContentType.ApplicationJson,
        };
        if (!Game.IsQuitting)
            return Send(request, Host.PostRequest, useException);
        // No frame comes any more that could send it: the next start does.
        Keep(new UnsentProgress(Data.GetKidId, RequestMethodType.Post, request.type, request.path, request.jsonData));
        return Task.FromResult<APIData?>(null);
    }

    public Task<APIData?> GetCourseWorkTask(SceneDataType sceneType = SceneDataType.None) =>
        Get(RequestAPIKeyType.GetCourseWork, APIPath.GetCourseWorkPath(Data.GetKidId, sceneType.ToLectureListTypeCourseWorkTypeString()));

    public Task<APIData?> DeleteCourseWork(int uniqueKey) =>
        Send(new APIData { type = RequestAPIKeyType.DeleteCourseWork, path = APIPath.DeleteCourseWorkPath(uniqueKey) }, Host.DeleteRequest);

    public Task<APIData?> RequestGetBookmarkTask() => Data.IsNotLoginUser()
        ? throw new APIException("[APIManager] Favourites belong to a child who is logged in.")
        : Get(RequestAPIKeyType.GetBookmark, APIPath.GetAllBookmarksPath(Data.GetKidId));

    public Task<APIData?> RequestModifyBookmark(EBookmarkAction action, string lectureCode)
    {
        if (Data.IsNotLoginUser() || GameDataInfoUtils.FindLectureInfoInOverAllList(lectureCode) is not { id: > 0 } lecture)
            throw new APIException($"[APIManager] {lectureCode} can't be a favourite.");
        var isAdded = action == EBookmarkAction.Add;
        var request = new APIData
        {
            type = isAdded ? RequestAPIKeyType.AddBookmark : RequestAPIKeyType.RemoveBookmark,
            path = APIPath.BookmarkManagementPath(Data.GetKidId, lecture.id),
        };
        return Send(request, isAdded ? Host.PostRequest : Host.PutRequest, useException: false);
    }

    /// <summary>Reads, gives or withdraws this installation's agreement to the terms.</summary>
    public Task<APIData?> RequestGlobalUserAgreement(EGlobalUserAgreementMethod method)
    {
        var type = RequestAPIKeyType.MakeGlobalUserAgreementKeyType(method.ToRequestMethodType());
        if (string.IsNullOrEmpty(Data.AppInfo.installKey))
            throw new APIException($"[APIManager/{type}] No Exist Install Key");
        var request = new APIData { type = type, path = APIPath.GlobalUserAgreementPath(Data.AppInfo.installKey) };
        return Send(request, method switch
        {
            EGlobalUserAgreementMethod.Agree => Host.PostRequest,
            EGlobalUserAgreementMethod.Retreat => Host.DeleteRequest,
            _ => Host.GETRequest,
        }, useException: false);
    }

    public Task<APIData?> GetUserIsUnder14Age() => Get(RequestAPIKeyType.UserIsUnder14Age, APIPath.GetUserIsUnder14AgePath());

    public Task<APIData?> GetSocialLectureDataCollectAgreeStatus(string lectureCode) =>
        Get(RequestAPIKeyType.GetSocialLectureCollectDataAgreeStatus, APIPath.GetSocialLectureCollectAgreeStatus(Data.GetKidId, lectureCode));

    public Task<APIData?> GetCurrentDateTime() => Get(RequestAPIKeyType.GetCurrentTime, APIPath.GetCurrentDateTimePath());

    public Task<APIData?> PostSelectKid() =>
        Send(new APIData { type = RequestAPIKeyType.PostSelectKid, path = APIPath.PostSelectKidPath(Data.GetKidId) }, Host.PostRequest);

    public Task<APIData?> PostSocialLectureCollectData(
        string lectureCode, int stageId, string fileName, byte[] dataBytes, string fileCreateDate, string contentType)
    {
        var request = new SocialLectureCollectAPIData
        {
            type = RequestAPIKeyType.UploadForSocialStatistic,
            contentType = contentType,
            kidId = Data.GetKidId,
            lectureCode = lectureCode,
            stageId = stageId,
            fileName = fileName,
            fileBytes = dataBytes,
            fileBytesLength = dataBytes.Length,
            fileCreateDate = fileCreateDate,
        };
        return Send(request, Host.PostRequest, useException: false);
    }
}
