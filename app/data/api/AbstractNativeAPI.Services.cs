/*
 * Asks the device for things, or gives it orders that bring no answer. Ask opens a question in
 * _pending under the name of the callback that will settle it, and calls the hook in the next
 * frame. Recording and face recognition work otherwise: one listener each is kept in a field and
 * hears reports until it is stopped or replaced. Hooks that give a result directly are called at
 * once.
 */
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.API;

/// <content>What the host can be asked for, besides the server.</content>
public abstract partial class AbstractNativeAPI
{
    /// <summary>So many seconds one waits for an answer: of the device, of a server, and of people, whom nobody hurries.</summary>
    private const float DevicePatience = 10, ServerPatience = 30, Forever = float.PositiveInfinity;

    /// <summary>
    /// The user given when the parents' page was opened. It becomes the answer when an event of
    /// that page closes it.
    /// </summary>
    private UserDataInfo? _prevUserInfo;
    /// <summary>
    /// Room for one listener: a new start replaces the one before, which then hears nothing more.
    /// The same holds for face recognition below.
    /// </summary>
    private AudioRecordListener? _startForRecordAudioAction;
    private Action<ImageAnalysisData>? _startForFaceRecognitionAction;

    /// <summary>Hears how a recording goes: its status, an error, how loud it is, and the words that were understood.</summary>
    public delegate void AudioRecordListener(string recordStatusType, string? errorCode, int audioVolume, string? translatedString);

    /// <summary>What may be said to the recording that was started last.</summary>
    protected SpokenPhrases AwaitedPhrases { get; private set; } = new();

    public Observable<APIHeader> GetSchoolAPIHeaderData() => Ask<APIHeader>(nameof(GetSchoolAPIHeaderCallback), NativeCallForGetSchoolAPIHeader);
    /// <summary>
    /// The answer may be null, when nobody is logged in or the user's data can't be read.
    /// OpenNativeLoginViewPage gives a default user in these cases.
    /// </summary>
    public Observable<UserDataInfo?> GetUserInfoData() => Ask<UserDataInfo?>(nameof(GetUserInfoDataCallback), NativeCallForGetUserInfo);
    public Observable<string> CheckNetworkData() => Ask<string>(nameof(CheckNetworkCallback), NativeForCheckNetwork);
    public Observable<string?> GetAppSettingsData() => Ask<string?>(nameof(GetAppSettingsDataCallback), NativeCallForGetAppSettings);
    public Observable<AppInfoData> GetAppInfoData() => Ask<AppInfoData>(nameof(GetAppInfoCallback), NativeCallForGetAppInfo);
    /// <summary>
    /// Goes through AskOnce and so waits without limit, though no person has to answer; the
    /// questions around it that use Ask give up after 10 seconds.
    /// </summary>
    public Observable<DiskSpace> NativeCheckForDiskSpaceForInstall() => AskOnce<DiskSpace>(nameof(CheckForDiskSpaceForInstallCallback), NativeCallForCheckForDiskSpaceForInstall);
    public Observable<bool> NativeCheckForVersionUpdated() => Ask<bool>(nameof(CheckForVersionUpdatedCallback), NativeCallForCheckForVersionUpdated);

    public Observable<ImageAnalysisData> AnalysisForFaceImageData(int imageOrientation, Texture picture) =>
        AskOf<ImageAnalysisData>(picture, nameof(ImageAnalysisCallback), () => NativeCallForAnalysisForFaceImage(imageOrientation, picture));

    public Observable<HumanPoseImageAnalysisData> AnalysisForHumanPoseImageData(int imageOrientation, Texture picture) =>
        AskOf<HumanPoseImageAnalysisData>(picture, nameof(HumanPoseImageAnalysisCallback), () => NativeCallForAnalysisForHumanPoseImage(imageOrientation, picture));

    /// <summary>
    /// Waits 30 seconds instead of the usual 10.
    /// </summary>
    public Observable<TextImageRecognitionData> NativeTextImageRecognition(string language, string encodedImageString) =>
        Ask<TextImageRecognitionData>(nameof(TextImageRecognitionCallback), () => NativeCallForTextImageRecognition(language, encodedImageString), ServerPatience);

    public Observable<bool> SaveImageToPhotoAppData(string encodedImageString) =>
        Ask<bool>(nameof(SaveImageToPhotoAppCallback), () => NativeCallForSaveImageToPhotoApp(encodedImageString));

    public Observable<UserDataInfo> OpenNativeLoginViewPage() => Ask<UserDataInfo>(nameof(OpenNativeLoginViewCallback), NativeCallForOpenNativeLoginView, patience: Forever);
    public Observable<bool> CallOpenSettingsPage() => Ask<bool>(nameof(OpenSettingsPageCallbackCallback), NativeCallForOpenSettingsPage, patience: Forever);
    /// <summary>
    /// A permission may need a person's decision, so there is no time limit. Whoever asks while the
    /// question is open shares its answer, and the device isn't asked a second time.
    /// </summary>
    public Observable<bool> CheckForAudioRecordPermissionData() => AskOnce<bool>(nameof(CheckForAudioRecordPermissionCallback), NativeCallForCheckForAudioRecordPermission);
    public Observable<bool> CheckForCameraAccessPermissionData() => AskOnce<bool>(nameof(CheckForCameraAccessPermissionCallback), NativeCallForCheckForCameraAccessPermission);
    public Observable<bool> CheckForPhotoWritePermissionData() => AskOnce<bool>(nameof(CheckForPhotoWritePermissionCallback), NativeCallForCheckForPhotoWritePermission);

    public Observable<SocialLectureCollectAgreeInfo> OpenNativeTermsForSocialStatistics(string agreeType, string courseCode, string courseDetail) =>
        Ask<SocialLectureCollectAgreeInfo>(
            nameof(OpenTermsForSocialStatisticsCallback), () => NativeCallOpenTermsForSocialStatistics(agreeType, courseCode, courseDetail), patience: Forever);

    /// <summary>Opens the parents' page; whoever plays when it closes is the answer.</summary>
    public Observable<UserDataInfo> CallOpenParentMainPage(UserDataInfo userInfo)
    {
        // Stored before the question goes out, because OnWebEventReceivedFromNative answers with
        // it when the page is closed by an event and not by its own callback.
        _prevUserInfo = userInfo;
        return Ask<UserDataInfo>(nameof(OpenParentMainPageCallback), NativeCallForOpenParentMainPage, patience: Forever);
    }

    public Observable<ParentConfirmPageInfoData> OpenSchoolParentConfirmPage(int kidID, int roundID)
    {
        // Has to be set before the question: the hook in the next frame and the callback after it
        // both read this field.
        _askedRound = new ParentConfirmPageSendData { kidID = kidID, roundID = roundID };
        return Ask<ParentConfirmPageInfoData>(
            nameof(OpenParentReviewForCurriculumPageCallback), () => NativeCallForOpenParentReviewForCurriculumPage(_askedRound), patience: Forever);
    }

    /// <summary>Listens for these phrases; a host may also answer with other words.</summary>
    public void NativeStartForRecordAudio(AudioRecordListener listener, SpokenPhrases? phrases = null)
    {
        (_startForRecordAudioAction, AwaitedPhrases) = (listener, phrases ?? new());
        // The hook runs a frame after the fields are set, so a binding finds the listener and
        // AwaitedPhrases in place when it starts. Without phrases it finds a new SpokenPhrases,
        // not those of the recording before.
        NextFrameAction(NativeCallForStartForRecordAudio);
    }

    public void NativeStopForRecordAudio()
    {
        // Cleared now and not with the stop in the next frame: a report that arrives in between is
        // dropped, and the caller hears nothing more of this recording. AwaitedPhrases keeps its
        // value until the next start.
        _startForRecordAudioAction = null;
        NextFrameAction(NativeCallForStopForRecordAudio);
    }

    public void NativeStartForFaceRecognition(Action<ImageAnalysisData> listener)
    {
        // Set before the hook is called, so that even the first report finds its listener.
        _startForFaceRecognitionAction = listener;
        NextFrameAction(NativeCallForStartForFaceRecognition);
    }

    public void NativeStopForFaceRecognition()
    {
        // Cleared at once, as for a recording, while the device itself stops a frame later.
        _startForFaceRecognitionAction = null;
        NextFrameAction(NativeCallForStopForFaceRecognition);
    }

    /// <summary>
    /// From here to the logs come orders without an answer. The hook runs in the next frame with
    /// the values given now, and the caller isn't told whether it did anything.
    /// </summary>
    public void CallDidLoadedForSceneName(string sceneName) => NextFrameAction(() => NativeCallForDidLoadedForSceneName(sceneName));
    public void NativeStartForVibrateDevice(float durationSeconds, float intensity) => NextFrameAction(() => NativeCallForStartForVibrateDevice(durationSeconds, intensity));
    public void NativeDidCheckedForVersionUpdate() => NextFrameAction(NativeCallForDidCheckedForVersionUpdate);
    public void NativeSendFirebaseAnalyticsEvent(string eventName, string serializedEventParam) => NextFrameAction(() => NativeCallSendFirebaseAnalyticsEvent(eventName, serializedEventParam));

    public void NativeSendEventLog(string sceneName, string eventAction, string? eventValue, string eventCategory) =>
        NextFrameAction(() => NativeCallForSendEventLog(sceneName, eventAction, eventValue, eventCategory));

    public void NativeSendEventTimingLog(string sceneName, string eventAction, float timingValueInSecond) =>
        NextFrameAction(() => NativeCallForSendEventTimingLog(sceneName, eventAction, timingValueInSecond));

    public void NativeSendDebugLog(string errorCode, string errorMessage, string location) => NextFrameAction(() => NativeCallForSendDebugLog(errorCode, errorMessage, location));
    public void NativeSendInfoLog(string errorCode, string errorMessage, string location) => NextFrameAction(() => NativeCallForSendInfoLog(errorCode, errorMessage, location));
    public void NativeSendWarnLog(string errorCode, string errorMessage, string location) => NextFrameAction(() => NativeCallForSendWarnLog(errorCode, errorMessage, location));
    public void NativeSendErrorLog(string errorCode, string errorMessage, string location) => NextFrameAction(() => NativeCallForSendErrorLog(errorCode, errorMessage, location));
    public void NativeSendFatalLog(string errorCode, string errorMessage, string location) => NextFrameAction(() => NativeCallForSendFatalLog(errorCode, errorMessage, location));

    /// <summary>
    /// From here on the hook is called in the same frame and its result handed straight back, so no
    /// callback or patience is involved. Without a binding the callers get the defaults, such as -1
    /// for the API level.
    /// </summary>
    public int GetUIInterfaceOrientationData() => NativeCallForGetUIInterfaceOrientation();
    public string GetServerHostURLStringData() => NativeCallForGetServerHostURLString();
    public string GetTemporaryDirectoryPath() => NativeCallForGetTempDirectoryPath();
    public int GetAndroidAPILevel() => NativeCallForGetAndroidAPILevel();
    public void InitializeFaceImageAnalysisData() => NativeCallInitializeFaceImageAnalysis();
    public bool NativeSwitchAudioMode(string audioModeCommand) => NativeCallForSwitchAudioMode(audioModeCommand);
    public Version? GetSystemVersion() => NativeCallForGetSystemVersion();

    /// <summary>The host is asked once, however many want to know.</summary>
    private Subject<T> AskOnce<T>(string name, Action call) => _pending.Find<T>(name) ?? Ask<T>(name, call, patience: Forever);

    /// <summary>Whoever has left the mirror meanwhile has taken the picture along, and waits for no answer.</summary>
    private Subject<T> AskOf<T>(Texture picture, string name, Action call) => Ask<T>(name, () =>
    {
        // Looked at only when the call is due, since the picture may be gone a frame after the
        // question. The hook is then left out, and the question stays open until its 10 seconds
        // are over.
        if (picture.IsAlive)
            call();
    });

    /// <summary>
    /// The name is the only link to the answer. CheckNetworkData, for example, asks under
    /// "CheckNetworkCallback", NativeForCheckNetwork runs a frame later, and the binding's call of
    /// CheckNetworkCallback settles the question under that same name.
    /// </summary>
    private Subject<T> Ask<T>(string name, Action call, float patience = DevicePatience)
    {
        var answer = _pending.Ask<T>(name, patience);
        // The question is open before the host hears of it, so even a host that answers within the
        // hook finds it. The frame in between gives the caller time to subscribe, as a Subject
        // doesn't repeat what it has already told.
        NextFrameAction(call);
        return answer;
    }
}
