/*
 * Declares the hooks through which the game reaches the device; a binding overrides those that its
 * platform has. Many without a result are the first half of a question: the second half is the
 * callback that the binding calls later. Where such a hook stays empty no answer comes, and the
 * asker waits until its patience ends, which for questions asked with Forever has no limit. Hooks
 * with a result answer on the spot, so their defaults are what callers get without a binding.
 */
namespace Tovana.Common.Script.Manager.API;

/// <content>The calls that a binding fills in. A host that doesn't know one does nothing.</content>
public abstract partial class AbstractNativeAPI
{
    /// <summary>
    /// A Version can't be changed, so one instance serves all calls.
    /// </summary>
    private static readonly Version s_noVersion = new(0, 0);

    /// <summary>
    /// These three are public and run at once when called; the protected ones are reached through
    /// the class's own methods.
    /// </summary>
    public virtual void NativeStartForObserveAcceleration() { }
    public virtual void NativeStopForObserveAcceleration() { }
    public virtual void NativeCallForSetIsCellularForDownloadContent(bool enable) { }

    /// <summary>
    /// An override of these four has to report through RequestSchoolAPICallback with the requestKey
    /// that apiData carries, or the answer finds no request. An exception thrown before the method
    /// returns is caught in Request and fails that request.
    /// </summary>
    protected virtual void NativeGETRequest(APIData apiData) { }
    protected virtual void NativePostRequest(APIData apiData) { }
    protected virtual void NativePutRequest(APIData apiData) { }
    protected virtual void NativeDeleteRequest(APIData apiData) { }

    protected virtual void NativeCallForDidLoadedForSceneName(string sceneName) { }
    protected virtual int NativeCallForGetUIInterfaceOrientation() => UIOrientationType.LandscapeRight;
    protected virtual string NativeCallForGetServerHostURLString() => "";
    protected virtual void NativeCallForGetSchoolAPIHeader() { }
    protected virtual string NativeCallForGetTempDirectoryPath() => "";
    protected virtual void NativeCallForOpenNativeLoginView() { }
    protected virtual void NativeCallOpenTermsForSocialStatistics(string agreeType, string courseCode, string courseDetail) { }
    protected virtual void NativeCallForGetUserInfo() { }
    protected virtual void NativeCallForOpenParentMainPage() { }
    protected virtual void NativeCallForOpenSettingsPage() { }
    /// <summary>
    /// The binding gets the very object that _askedRound holds, and the callback reads the ids from
    /// it later: changing it here would change the answer.
    /// </summary>
    protected virtual void NativeCallForOpenParentReviewForCurriculumPage(ParentConfirmPageSendData parentConfirmPageSendData) { }
    protected virtual void NativeForCheckNetwork() { }
    /// <summary>
    /// Lower than any real API level, so a check such as "level &gt;= 30" fails without a binding.
    /// </summary>
    protected virtual int NativeCallForGetAndroidAPILevel() => -1;
    protected virtual void NativeCallForGetAppSettings() { }
    protected virtual void NativeCallForGetAppInfo() { }
    protected virtual void NativeCallForCheckForDiskSpaceForInstall() { }
    protected virtual void NativeCallForStartForVibrateDevice(float durationSeconds, float intensity) { }
    protected virtual void NativeCallForCheckForAudioRecordPermission() { }
    /// <summary>
    /// Gives true without a binding, though nothing was switched.
    /// </summary>
    protected virtual bool NativeCallForSwitchAudioMode(string audioModeCommand) => true;
    protected virtual void NativeCallForStartForRecordAudio() { }
    protected virtual void NativeCallForStopForRecordAudio() { }
    protected virtual void NativeCallForCheckForCameraAccessPermission() { }
    protected virtual void NativeCallForCheckForPhotoWritePermission() { }
    protected virtual void NativeCallForSaveImageToPhotoApp(string encodedImageString) { }
    protected virtual void NativeCallForCheckForVersionUpdated() { }
    protected virtual void NativeCallForDidCheckedForVersionUpdate() { }
    protected virtual void NativeCallInitializeFaceImageAnalysis() { }
    /// <summary>
    /// AskOf has checked just before this call that the picture is alive. Work that goes on after
    /// the return has no such promise.
    /// </summary>
    protected virtual void NativeCallForAnalysisForFaceImage(int imageOrientation, Texture picture) { }
    protected virtual void NativeCallForAnalysisForHumanPoseImage(int imageOrientation, Texture picture) { }
    protected virtual void NativeCallForTextImageRecognition(string language, string encodedImageString) { }
    protected virtual void NativeCallForStartForFaceRecognition() { }
    protected virtual void NativeCallForStopForFaceRecognition() { }
    protected virtual void NativeCallSendFirebaseAnalyticsEvent(string eventName, string serializedEventParam) { }
    protected virtual void NativeCallForSendEventLog(string sceneName, string eventAction, string? eventValue, string eventCategory) { }
    protected virtual void NativeCallForSendEventTimingLog(string sceneName, string eventAction, float timingValueInSecond) { }
    protected virtual void NativeCallForSendDebugLog(string errorCode, string errorMessage, string location) { }
    protected virtual void NativeCallForSendInfoLog(string errorCode, string errorMessage, string location) { }
    protected virtual void NativeCallForSendWarnLog(string errorCode, string errorMessage, string location) { }
    protected virtual void NativeCallForSendErrorLog(string errorCode, string errorMessage, string location) { }
    protected virtual void NativeCallForSendFatalLog(string errorCode, string errorMessage, string location) { }
    /// <summary>
    /// By default 0.0, which lies below a minimum such as 13.0. An override may give null, so
    /// callers have to expect that as well.
    /// </summary>
    protected virtual Version? NativeCallForGetSystemVersion() => s_noVersion;
}
