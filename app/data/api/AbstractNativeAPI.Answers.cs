/*
 * Takes in what the host reports and passes it on in one of three ways. An answer goes to _pending
 * under a callback's name, the same name under which the question was asked. News that nobody
 * asked for goes through Tell to whoever listens. Reports of a recording or of face recognition go
 * straight to the one listener kept in a field, and are dropped when there is none.
 */
using System.Text.Json;

namespace Tovana.Common.Script.Manager.API;

/// <content>What the host answers, and what it tells by itself. A binding calls these on the game's thread.</content>
public abstract partial class AbstractNativeAPI
{
    private const int Ok = 200;

    /// <summary>
    /// Set when the parents' page for a round is opened and read when it answers, because the
    /// host's answer brings the confirmation and the page but no ids. Only the round asked for last
    /// is kept.
    /// </summary>
    private ParentConfirmPageSendData _askedRound = new();

    /// <summary>
    /// nameof ties the answer to its question: GetSchoolAPIHeaderData asks under this very name. An
    /// answer under any other name would leave the asker waiting until its patience ends.
    /// </summary>
    protected virtual void GetSchoolAPIHeaderCallback(string? loginCookieHeader, string? hmacHeader) =>
        _pending.Answer(nameof(GetSchoolAPIHeaderCallback), new APIHeader { loginCookieHeader = loginCookieHeader, hmacHeader = hmacHeader });

    /// <summary>The child who is logged in, or null.</summary>
    protected void GetUserInfoDataCallback(bool loggedIn, string? kidInfo) =>
        _pending.Answer(nameof(GetUserInfoDataCallback), loggedIn ? Read<UserDataInfo>(kidInfo, nameof(GetUserInfoDataCallback)) : null);

    protected void OpenNativeLoginViewCallback(bool loggedIn, string? kidInfo) =>
        _pending.Answer(nameof(OpenNativeLoginViewCallback), UserOf(loggedIn, kidInfo, nameof(OpenNativeLoginViewCallback)));

    protected void OpenParentMainPageCallback(bool loggedIn, string? kidInfo) =>
        _pending.Answer(nameof(OpenParentMainPageCallback), UserOf(loggedIn, kidInfo, nameof(OpenParentMainPageCallback)));

    /// <summary>
    /// Answers only whoever asked through CheckNetworkData. A change that the host notices by
    /// itself comes through NetworkChangedCallback and leaves such a question open.
    /// </summary>
    protected void CheckNetworkCallback(string networkType) => _pending.Answer(nameof(CheckNetworkCallback), networkType);

    protected void GetAppSettingsDataCallback(string? networkType, string? enabledBackgroundSound, string? languageKey)
    {
        // Without an open question nothing happens, and the listeners aren't told either. Changes
        // that the host reports by itself come through AppSettingsChangedCallback.
        if (!_pending.IsWaiting(nameof(GetAppSettingsDataCallback)))
            return;
        // The listeners are told before the asker gets the same settings. This call is virtual, so
        // an override in a binding runs for asked settings, too.
        AppSettingsChangedCallback(networkType, enabledBackgroundSound, languageKey);
        _pending.Answer(nameof(GetAppSettingsDataCallback), AppSettingsDataParsing(networkType, enabledBackgroundSound, languageKey));
    }

    protected virtual void GetAppInfoCallback(string buildVersion, string appId, string installKey, string systemLanguageKey) =>
        _pending.Answer(nameof(GetAppInfoCallback), new AppInfoData { version = buildVersion, appId = appId, installKey = installKey, systemLanguageKey = systemLanguageKey });

    protected void CheckForDiskSpaceForInstallCallback(long totalSpaceBytes, long freeSpaceBytes) =>
        _pending.Answer(nameof(CheckForDiskSpaceForInstallCallback), new DiskSpace(totalSpaceBytes, freeSpaceBytes));

    /// <summary>
    /// One answer serves everybody who waits: the three permission questions go through AskOnce,
    /// which shares an open question instead of asking again.
    /// </summary>
    protected virtual void CheckForAudioRecordPermissionCallback(bool available) => _pending.Answer(nameof(CheckForAudioRecordPermissionCallback), available);
    protected void CheckForCameraAccessPermissionCallback(bool available) => _pending.Answer(nameof(CheckForCameraAccessPermissionCallback), available);
    protected void CheckForPhotoWritePermissionCallback(bool available) => _pending.Answer(nameof(CheckForPhotoWritePermissionCallback), available);
    protected void SaveImageToPhotoAppCallback(bool imageSaved) => _pending.Answer(nameof(SaveImageToPhotoAppCallback), imageSaved);
    protected void CheckForVersionUpdatedCallback(bool updated) => _pending.Answer(nameof(CheckForVersionUpdatedCallback), updated);
    protected void OpenSettingsPageCallbackCallback(bool closed) => _pending.Answer(nameof(OpenSettingsPageCallbackCallback), closed);

    protected void OpenTermsForSocialStatisticsCallback(bool updated, string? agreementStatus) => _pending.Answer(
        nameof(OpenTermsForSocialStatisticsCallback), new SocialLectureCollectAgreeInfo { updated = updated, agreementStatus = agreementStatus });

    /// <summary>What parents said about a round; a page that can't be read is no answer.</summary>
    protected void OpenParentReviewForCurriculumPageCallback(bool confirmed, string? jsonResponseString)
    {
        var page = confirmed ? Read<ParentConfirmPageDetailInfo>(jsonResponseString, nameof(OpenParentReviewForCurriculumPageCallback)) : null;
        // Without confirmation the text isn't read, and the answer has confirmed false, no page
        // and the ids of the round. Null is given only when the parents confirmed but their page
        // came out as null.
        _pending.Answer(nameof(OpenParentReviewForCurriculumPageCallback), confirmed && page is null ? null : new ParentConfirmPageInfoData
        {
            kidID = _askedRound.kidID,
            roundID = _askedRound.roundID,
            confirmed = confirmed,
            pageInfo = page,
        });
    }

    /// <summary>
    /// The JSON is handed on as text, unread, so whoever asked has to parse it and deal with text
    /// that is broken.
    /// </summary>
    protected void ImageAnalysisCallback(bool requested, int imageOrientation, string? jsonResponseString) =>
        _pending.Answer(nameof(ImageAnalysisCallback), FaceOf(requested, imageOrientation, jsonResponseString));

    protected void HumanPoseImageAnalysisCallback(int imageOrientation, string? jsonResponseString) => _pending.Answer(
        nameof(HumanPoseImageAnalysisCallback), new HumanPoseImageAnalysisData { imageOrientation = imageOrientation, jsonResponseString = jsonResponseString });

    /// <summary>
    /// Only a status of 200 has its text parsed. With 404, for example, requested is false and the
    /// parsed data null, yet the code and the raw text are still handed over. With 200 and
    /// unreadable text requested stays true while the data is null, so a reader has to look at
    /// both.
    /// </summary>
    protected virtual void TextImageRecognitionCallback(int httpStatusCode, string? responseJsonString) =>
        _pending.Answer(nameof(TextImageRecognitionCallback), new TextImageRecognitionData
        {
            httpStatusCode = httpStatusCode,
            responseJsonString = responseJsonString,
            requested = httpStatusCode == Ok,
            corvyOcrApiResponseData = httpStatusCode == Ok ? Read<CorvyOCRAPIResponseData>(responseJsonString, nameof(TextImageRecognitionCallback)) : null,
        });

    protected virtual void ObserveForLoginInfoChangedCallback(string? reason) => Tell(LoginInfo, reason);
    protected void ChangedUnitySceneCallback(bool isFrontUnityScene) => Tell(ChangedUnityScene, isFrontUnityScene);
    protected void ChangeScreenOrientationCallback(bool shouldLandscape) => Tell(ScreenOrientationState, shouldLandscape);
    protected virtual void UIInterfaceOrientationCallback(int uiOrientationType) => Tell(UIOrientation, uiOrientationType);
    protected void NetworkChangedCallback(string networkType) => Tell(NetworkState, networkType);
    protected void UnityControlCallback(string commandString) => Tell(UnityControlState, commandString);

    protected virtual void AppSettingsChangedCallback(string? networkType, string? enableBackgroundSound, string? languageKey) =>
        Tell(AppSettingsInfoData, AppSettingsDataParsing(networkType, enableBackgroundSound, languageKey));

    protected void OnSceneEventReceivedFromNative(string eventName, string eventParamJsonString) => Tell(SceneEventSubject, (eventName, eventParamJsonString));

    /// <summary>An event of the parents' page; it closes the page.</summary>
    protected void OnWebEventReceivedFromNative(string eventName, string eventParamJsonString)
    {
        // The listeners hear of the event first. Then the question of CallOpenParentMainPage is
        // answered under the name it waits on, with the user who was stored when the page opened,
        // since the event brings no user of its own.
        Tell(WebEventSubject, (eventName, eventParamJsonString));
        _pending.Answer(nameof(OpenParentMainPageCallback), _prevUserInfo);
    }

    protected void DeviceMotionCallback(float pitch, float roll, float yaw, float gX, float gY, float gZ)
    {
        // The angles are packed as x = pitch, y = roll and z = yaw; listeners have to read them in
        // this order.
        Tell(GyroRotation, new Vector3(pitch, roll, yaw));
        Tell(Acceleration, new Vector3(gX, gY, gZ));
    }

    protected void AudioRecordStatusCallback(string recordStatusType, string? errorCode, int audioVolume, string? translatedString)
    {
        // Held in a local so that the listener still gets the report that ends its recording,
        // although the field is cleared first. Any status but Cancel and Error leaves it
        // registered for the next report.
        var listener = _startForRecordAudioAction;
        // Before it is told: whoever hears of an end may begin anew at once.
        if (recordStatusType is RecordStatusType.Cancel or RecordStatusType.Error)
            _startForRecordAudioAction = null;
        listener?.Invoke(recordStatusType, errorCode, audioVolume, translatedString);
    }

    /// <summary>
    /// May come many times for one start. After NativeStopForFaceRecognition the field is null, and
    /// a late report goes nowhere.
    /// </summary>
    protected void StartForFaceRecognitionCallback(bool requested, int imageOrientation, string? jsonResponseString) =>
        _startForFaceRecognitionAction?.Invoke(FaceOf(requested, imageOrientation, jsonResponseString));

    private static ImageAnalysisData FaceOf(bool requested, int imageOrientation, string? jsonResponseString) =>
        new() { requested = requested, imageOrientation = imageOrientation, jsonResponseString = jsonResponseString };

    /// <summary>
    /// A missing network type makes the whole result null, even when the other two values are
    /// there.
    /// </summary>
    private static string? AppSettingsDataParsing(string? networkType, string? enableBackgroundSound, string? languageKey) => networkType is null ? null
        : Json.Write(new AppSettingsDataInfo { networkType = networkType, enableBackgroundSound = enableBackgroundSound, languageKey = languageKey });

    /// <summary>
    /// Gives the default user when nobody is logged in as well as when the text can't be read, so
    /// the login page and the parents' page needn't answer with null. GetUserInfoDataCallback
    /// doesn't use this and does give null.
    /// </summary>
    private static UserDataInfo UserOf(bool loggedIn, string? kidInfo, string where) =>
        (loggedIn ? Read<UserDataInfo>(kidInfo, where) : null) ?? GameDataManager.CreateDefaultUserDataInfo();

    private static T? Read<T>(string? json, string where) where T : class
    {
        // Only a JsonException becomes null; any other exception goes on to the binding that
        // called.
        try
        {
            return Json.Read<T>(json ?? "");
        }
        catch (JsonException error)
        {
            // Only where it broke: the text may tell of a child.
            FWDebug.LogError($"[APIManager] {where} -> Exception :::: {error.Path}");
            // Callers take null differently: UserOf puts the default user in its place, the
            // parents' page gives no answer, and the text recognition leaves its parsed data null.
            return null;
        }
    }
}
