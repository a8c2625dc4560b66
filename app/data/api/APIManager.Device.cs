using System.Text.Json;
using Tovana.Common.Script.Manager.FirebaseAnalytics;
using Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.API;

/// <content>What else the host does for the app.</content>
public sealed partial class APIManager
{
    private const float LongestVibration = 8, StandardVibration = 1, WeakestVibration = 0.1f;

    private int? _androidAPILevel;

    /// <summary>The web page around the app.</summary>
    public IWebGLEntryAPI WebGLEntryAPI => Node.GetOrAdd<WebGLEntryAPI>();

    public ObservableValue<bool> ChangedUnityScene => Host.ChangedUnityScene;
    public ObservableValue<bool> ScreenOrientationState => Host.ScreenOrientationState;
    public ObservableValue<int> UIOrientation => Host.UIOrientation;
    public ObservableValue<Vector3> Acceleration => Host.Acceleration;
    public ObservableValue<Vector3> GyroRotation => Host.GyroRotation;
    public Subject<string?> LoginInfo => Host.LoginInfo;
    public Subject<string?> AppSettingsInfoData => Host.AppSettingsInfoData;
    public Subject<string> NetworkState => Host.NetworkState;
    public Subject<string> UnityControlState => Host.UnityControlState;

    /// <summary>Hears an event of the host's scenes, with its details.</summary>
    public Observable<T> ObserveSceneEvent<T>(string eventName) => Observe<T>(Host.SceneEventSubject, eventName);

    /// <summary>Hears an event of the host's pages, with its details.</summary>
    public Observable<T> ObserveWebEvent<T>(string eventName) => Observe<T>(Host.WebEventSubject, eventName);

    /// <summary>Whether the key for going back belongs to the host.</summary>
    public bool HasBackKey => Host.HasBackKey;

    public void DidLoadedForSceneName(string sceneName) => Host.CallDidLoadedForSceneName(sceneName);
    public int GetUIInterfaceOrientation() => Host.GetUIInterfaceOrientationData();
    public Observable<UserDataInfo?> GetUserInfo() => Host.GetUserInfoData();
    public Observable<UserDataInfo> OpenLoginPage() => Host.OpenNativeLoginViewPage();
    public Observable<UserDataInfo> OpenParentMainPage(UserDataInfo userInfo) => Host.CallOpenParentMainPage(userInfo);
    public Observable<ParentConfirmPageInfoData> OpenParentReviewForCurriculumPage(int kidID, int roundID) => Host.OpenSchoolParentConfirmPage(kidID, roundID);
    public Observable<bool> OpenSettingsPage() => Host.CallOpenSettingsPage();
    public Observable<string?> GetAppSettings() => Host.GetAppSettingsData();
    public Observable<AppInfoData> GetAppInfo() => Host.GetAppInfoData();
    public Observable<bool> CheckForVersionUpdated() => Host.NativeCheckForVersionUpdated();
    public void DidCheckedForVersionUpdate() => Host.NativeDidCheckedForVersionUpdate();
    public Observable<string> CheckNetwork() => Host.CheckNetworkData();
    public void SetIsCellularForDownloadContent(bool enable) => Host.NativeCallForSetIsCellularForDownloadContent(enable);
    public Observable<DiskSpace> CheckForDiskSpaceForInstall() => Host.NativeCheckForDiskSpaceForInstall();

    /// <summary>Lets the device vibrate, for 8 seconds at most.</summary>
    public void StartForVibrateDevice(float durationSeconds, float intensity) => Host.NativeStartForVibrateDevice(
        durationSeconds <= 0 ? StandardVibration : Math.Min(durationSeconds, LongestVibration), intensity <= 0 ? WeakestVibration : Math.Min(intensity, 1));

    public void StartForObserveAcceleration() => Host.NativeStartForObserveAcceleration();
    public void StopForObserveAcceleration() => Host.NativeStopForObserveAcceleration();

    public Observable<bool> CheckForAudioRecordPermission() => Host.CheckForAudioRecordPermissionData();

    /// <summary>Records if it is allowed, and tells whether it is. The host reports which of the phrases was said.</summary>
    public Observable<bool> StartForRecordAudio(AbstractNativeAPI.AudioRecordListener listener, SpokenPhrases? phrases = null)
    {
        return Start().ToObservable();

        async Task<bool> Start()
        {
            await Wait.EndOfNextFrame();
            var isAllowed = await CheckForAudioRecordPermission().FirstOrDefaultAsync();
            if (isAllowed)
                NativeStartForRecordAudio(listener, phrases);
            return isAllowed;
        }
    }

    public void NativeStartForRecordAudio(AbstractNativeAPI.AudioRecordListener listener, SpokenPhrases? phrases = null) => Host.NativeStartForRecordAudio(listener, phrases);
    public void StopForRecordAudio() => Host.NativeStopForRecordAudio();
    public bool SwitchAudioMode(string audioModeCommand) => Host.NativeSwitchAudioMode(audioModeCommand);
    public Observable<bool> CheckForCameraAccessPermission() => Host.CheckForCameraAccessPermissionData();
    public void InitializeFaceImageAnalysis() => Host.InitializeFaceImageAnalysisData();

    /// <summary>Looks for a face. The picture must live until the answer comes.</summary>
    public Observable<ImageAnalysisData> AnalysisForFaceImage(Texture picture) => Host.AnalysisForFaceImageData(UIOrientation.Value, picture);

    /// <summary>Looks how somebody stands. The picture must live until the answer comes.</summary>
    public Observable<HumanPoseImageAnalysisData> AnalysisHumanPoseImage(Texture picture) => Host.AnalysisForHumanPoseImageData(0, picture);

    public Observable<bool> CheckForPhotoWritePermission() => Host.CheckForPhotoWritePermissionData();
    public Observable<bool> SaveImageToPhotoApp(string encodedImageString) => Host.SaveImageToPhotoAppData(encodedImageString);
    public Observable<TextImageRecognitionData> TextImageRecognition(string encodedImageString, string language) => Host.NativeTextImageRecognition(language, encodedImageString);

    public void SendEventLog(string sceneName, string eventAction, string? eventValue, string eventCategory) =>
        Host.NativeSendEventLog(sceneName, eventAction, eventValue, eventCategory);

    public void SendEventTimingLog(string sceneName, string eventAction, float timingValueInSecond) =>
        Host.NativeSendEventTimingLog(sceneName, eventAction, timingValueInSecond);

    public void SendDebugLog(string errorCode, string errorMessage, string location) => Host.NativeSendDebugLog(errorCode, errorMessage, location);
    public void SendInfoLog(string errorCode, string errorMessage, string location) => Host.NativeSendInfoLog(errorCode, errorMessage, location);
    public void SendWarnLog(string errorCode, string errorMessage, string location) => Host.NativeSendWarnLog(errorCode, errorMessage, location);
    public void SendErrorLog(string errorCode, string errorMessage, string location) => Host.NativeSendErrorLog(errorCode, errorMessage, location);
    public void SendFatalLog(string errorCode, string errorMessage, string location) => Host.NativeSendFatalLog(errorCode, errorMessage, location);

    public void SendFirebaseAnalyticsEvent(EFirebaseEvent eventType, IAnalyticsEventParam paramInstance)
    {
        if (eventType != EFirebaseEvent.None)
            Host.NativeSendFirebaseAnalyticsEvent(eventType.ToString(), FirebaseUtils.ParamToJsonString(paramInstance));
    }

    public Observable<SocialLectureCollectAgreeInfo> OpenTermsForSocialStatistics(string agreeType, string courseCode, string courseDetail) =>
        Host.OpenNativeTermsForSocialStatistics(agreeType, courseCode, courseDetail);

    public Version? GetSystemVersion() => Host.GetSystemVersion();

    /// <summary>The level of the system's interface; taken from the system's description when the host doesn't know it, else -1.</summary>
    public int GetAndroidAPILevel() => _androidAPILevel ??= Host.GetAndroidAPILevel() is >= 0 and var level ? level : AndroidLevel.Read(Environment.OSVersion.VersionString);

    private static Observable<T> Observe<T>(Observable<(string Name, string Details)> events, string eventName) =>
        events.Where(one => one.Name == eventName).Select(static one => Read<T>(one.Details)).Where(static details => details is not null).Select(static details => details!);

    /// <summary>What a page of the host sends may be anything; details that can't be read are passed over.</summary>
    private static T? Read<T>(string details)
    {
        try
        {
            return Json.Read<T>(details);
        }
        catch (JsonException)
        {
            FWDebug.LogWarning($"[APIManager] The details of a {typeof(T).Name} can't be read.");
            return default;
        }
    }
}
