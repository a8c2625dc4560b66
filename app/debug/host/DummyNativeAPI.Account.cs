/*
 * Answers the app's questions about the child, the settings and the installation, and plays the
 * host's own pages. Most answers go through Later, so the callback comes after the call has
 * returned; values read from Script inside such a lambda are those of that later moment. Pages go
 * through ShowPage, which wraps the page's result in two scene reports. The level helpers at the
 * end build the children that are sent as JSON.
 */
namespace TovanaExamples.Dummy.API;

/// <content>The child, the host's pages, and what the host knows about the app.</content>
public sealed partial class DummyNativeAPI
{
    private const int SampleChild = 22222, LoginChild = 1111;
    private const string On = AppNetworkType.On, Off = AppNetworkType.Off;

    protected override void NativeCallForGetUserInfo()
    {
        // The child is chosen now, not when the answer goes out, so setting another Script.Child
        // during the wait changes nothing. NextLevel is only asked when the script names no child.
        var child = Script.Child ?? CreateChild(SampleChild, "Entry", NextLevel(), isPlayedIntro: true);
        Later(() => GetUserInfoDataCallback(true, Json.Write(child)));
    }

    protected override void NativeCallForOpenNativeLoginView() => ShowPage(
        () => OpenNativeLoginViewCallback(true, Json.Write(CreateChild(LoginChild, "로그인요청", LevelAt(EKidLevel.SixAge), isPlayedIntro: false))));

    /// <summary>Nobody is logged in when the page closes.</summary>
    protected override void NativeCallForOpenParentMainPage() => ShowPage(() => OpenParentMainPageCallback(false, null));

    protected override void NativeCallForOpenSettingsPage() => Later(() =>
    {
        // The settings go out before the page reports its end, so they have arrived by then. The
        // first switch is On here but Off in NativeCallForGetAppSettings, so a visit to the page
        // shows up as a change.
        AppSettingsChangedCallback(On, On, "");
        OpenSettingsPageCallbackCallback(true);
    });

    protected override void NativeCallForOpenParentReviewForCurriculumPage(ParentConfirmPageSendData parentConfirmPageSendData)
    {
        var page = new ParentConfirmPageDetailInfo { round = parentConfirmPageSendData.roundID, signature = "https://example.com/signature.png" };
        Later(() => OpenParentReviewForCurriculumPageCallback(true, Json.Write(page)));
    }

    protected override void NativeCallOpenTermsForSocialStatistics(string agreeType, string courseCode, string courseDetail) =>
        Later(() => OpenTermsForSocialStatisticsCallback(false, "N"));

    protected override void NativeForCheckNetwork() => Later(() => CheckNetworkCallback(Script.NetworkType));
    protected override void NativeCallForGetAppSettings() => Later(() => GetAppSettingsDataCallback(Off, On, ""));
    protected override void NativeCallForGetAppInfo() => Later(() => GetAppInfoCallback("0.0.0.1", "", Script.InstallKey, ""));
    protected override void NativeCallForCheckForVersionUpdated() => Later(() => CheckForVersionUpdatedCallback(true));
    protected override void NativeCallForDidCheckedForVersionUpdate() => Script.HasHeardOfVersion = true;
    protected override void NativeCallForGetSchoolAPIHeader() => Later(() => GetSchoolAPIHeaderCallback("loginCookieHeader", "hmacHeader"));
    protected override string NativeCallForGetServerHostURLString() => $"Dummy {nameof(NativeCallForGetServerHostURLString)}";
    protected override string NativeCallForGetTempDirectoryPath() => $"Dummy {nameof(NativeCallForGetTempDirectoryPath)}";

    private void ShowPage(Action close)
    {
        // The order matters: false at once, then after the wait the page's own result, and true
        // last, so the result arrives while the app still counts as away.
        ChangedUnitySceneCallback(false);
        Later(() =>
        {
            close();
            ChangedUnitySceneCallback(true);
        });
    }

    private static UserDataInfo CreateChild(int id, string nickname, LevelInfo? level, bool isPlayedIntro) => new()
    {
        id = id,
        nickname = nickname,
        gender = RandomUtil.RandomBool() ? KidGender.Male : KidGender.Female,
        profile = DummyLectureDataManager.GetRandomCurriculumCharacterType(),
        level = level,
        isPlayedIntro = isPlayedIntro,
    };

    /// <summary>The child who plays, one age further.</summary>
    private static UserDataInfo NextLevelChild()
    {
        // NextLevel still reads the level from UserInfo, while the new one is set on the copy. The
        // app learns of the change only through the answer to its request.
        var child = Json.Copy(GameDataManager.Instance.UserInfo);
        (child.level, child.forcedChange) = (NextLevel(), false);
        return child;
    }

    /// <summary>
    /// Null when the child has no level or the level names no next one. After SchoolCourse comes
    /// FourAge, since LevelAt closes the circle there.
    /// </summary>
    private static LevelInfo? NextLevel() => GameDataManager.Instance.UserInfo.level?.next?.code is { } code ? LevelAt(KidLevel.ToEKidLevel(code)) : null;

    /// <summary>An age with its neighbours. After the last one comes the first again, but no age comes before that.</summary>
    private static LevelInfo LevelAt(EKidLevel level) => new()
    {
        previous = level == EKidLevel.FourAge ? null : Level(level - 1),
        current = Level(level),
        next = Level(level == EKidLevel.SchoolCourse ? EKidLevel.FourAge : level + 1),
    };

    /// <summary>
    /// The code written here is what NextLevel later turns back with KidLevel.ToEKidLevel, so both
    /// conversions have to agree.
    /// </summary>
    private static LevelDataInfo Level(EKidLevel level) => new() { title = level.ToKidLevelTitle(), code = level.ToKidLevel() };
}
