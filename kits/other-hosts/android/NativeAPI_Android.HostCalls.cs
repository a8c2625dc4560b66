namespace Tovana.Common.Script.Manager.API.NativeAPI;

/// <content>The calls, each by the name that the host has for it.</content>
public sealed partial class NativeAPI_Android
{
    public override void NativeCallForSetIsCellularForDownloadContent(bool enable) => Activity.Call("saveSettingsForCellularForDownloadContent", enable);

    protected override void NativeGETRequest(APIData apiData) => Request(apiData);
    protected override void NativePostRequest(APIData apiData) => Request(apiData);
    protected override void NativePutRequest(APIData apiData) => Request(apiData);
    protected override void NativeDeleteRequest(APIData apiData) => Request(apiData);

    protected override string NativeCallForGetServerHostURLString() => Activity.Call<string>("getServerHostURLString");
    protected override string NativeCallForGetTempDirectoryPath() => Activity.Call<string>("getTempDirectoryPath");
    protected override int NativeCallForGetAndroidAPILevel() => Activity.Call<int>("getAndroidApiLevel");
    protected override void NativeCallForGetSchoolAPIHeader() => Activity.Call<string>("getSchoolAPIHeader", new SchoolAPIHeaderCallbackProxy(GetSchoolAPIHeaderCallback));

    protected override void NativeCallForDidLoadedForSceneName(string sceneName) => Activity.Call("didLoadedForSceneName", sceneName);
    protected override void NativeCallForOpenNativeLoginView() => Activity.Call("openNativeLoginView", new OpenNativeLoginViewCallbackProxy(OpenNativeLoginViewCallback));
    protected override void NativeCallForGetUserInfo() => Activity.Call("getUserInfo", new GetUserInfoDataCallbackProxy(GetUserInfoDataCallback));
    protected override void NativeCallForOpenParentMainPage() => Activity.Call("openParentMainPage", new OpenParentMainPageCallbackProxy(OpenParentMainPageCallback));
    protected override void NativeCallForOpenSettingsPage() => Activity.Call("openSettingsPage", new OpenSettingsPageCallbackProxy(OpenSettingsPageCallbackCallback));

    protected override void NativeCallForOpenParentReviewForCurriculumPage(ParentConfirmPageSendData parentConfirmPageSendData) => Activity.Call(
        "openParentReviewForCurriculumPage", parentConfirmPageSendData.kidID, parentConfirmPageSendData.roundID,
        new OpenParentReviewForCurriculumPageCallbackProxy(OpenParentReviewForCurriculumPageCallback));

    protected override void NativeForCheckNetwork() => Activity.Call("checkNetwork", new CheckNetworkCallbackProxy(CheckNetworkCallback));
    protected override void NativeCallForGetAppSettings() => Activity.Call("getAppSettings", new GetAppSettingsDataCallbackProxy(GetAppSettingsDataCallback));
    protected override void NativeCallForGetAppInfo() => Activity.Call("getAppInfo", new GetAppInfoCallbackProxy(GetAppInfoCallback));

    protected override void NativeCallForCheckForDiskSpaceForInstall() =>
        Activity.Call("checkForDiskSpaceForInstall", new CheckForDiskSpaceForInstallCallbackProxy(CheckForDiskSpaceForInstallCallback));

    protected override void NativeCallForCheckForVersionUpdated() => Activity.Call("checkForVersionUpdated", new CheckForVersionUpdatedCallbackProxy(CheckForVersionUpdatedCallback));
    protected override void NativeCallForDidCheckedForVersionUpdate() => Activity.Call("didCheckedForVersionUpdate");
    protected override void NativeCallForStartForVibrateDevice(float durationSeconds, float intensity) => Activity.Call("startForVibrateDevice", durationSeconds, intensity);

    protected override void NativeCallForCheckForAudioRecordPermission() =>
        Activity.Call("checkForAudioRecordPermission", new CheckForAudioRecordPermissionCallbackProxy(CheckForAudioRecordPermissionCallback));

    protected override void NativeCallForStartForRecordAudio() => Activity.Call("startForRecordAudio", new StartForRecordAudioCallbackProxy(AudioRecordStatusCallback));
    protected override void NativeCallForStopForRecordAudio() => Activity.Call("stopForRecordAudio");

    protected override void NativeCallForCheckForCameraAccessPermission() =>
        Activity.Call("checkForCameraAccessPermission", new CheckForCameraAccessPermissionCallbackProxy(CheckForCameraAccessPermissionCallback));

    protected override void NativeCallForCheckForPhotoWritePermission() =>
        Activity.Call("checkForPhotoWritePermission", new CheckForPhotoWritePermissionCallbackProxy(CheckForPhotoWritePermissionCallback));

    protected override void NativeCallForSaveImageToPhotoApp(string encodedImageString) =>
        Activity.Call("saveImageToPhotoApp", encodedImageString, new SaveImageToPhotoAppCallbackProxy(SaveImageToPhotoAppCallback));

    protected override void NativeCallInitializeFaceImageAnalysis() => Activity.Call<bool>("switchFaceAnalysisMode", 1);

    protected override void NativeCallForAnalysisForFaceImage(int imageOrientation, Texture picture)
    {
        var file = picture.ToPng();
        Activity.Call("analysisForFaceImage", imageOrientation, MemoryUtils.ByteArrayToSbyteArray(file), file.Length, new SchoolImageAnalysisCallbackProxy(ImageAnalysisCallback));
    }

    protected override void NativeCallForAnalysisForHumanPoseImage(int imageOrientation, Texture picture)
    {
        var file = picture.ToPng();
        Activity.Call("analysisForPoseImage", imageOrientation, MemoryUtils.ByteArrayToSbyteArray(file), file.Length, new SchoolHumanPoseImageAnalysisCallbackProxy(HumanPoseImageAnalysisCallback));
    }

    protected override void NativeCallForStartForFaceRecognition() =>
        Activity.Call("startForFaceRecognition", new SchoolStartForFaceRecognitionCallbackProxy(StartForFaceRecognitionCallback));

    protected override void NativeCallForStopForFaceRecognition() => Activity.Call("stopForFaceRecognition");

    protected override void NativeCallForTextImageRecognition(string language, string encodedImageString) =>
        Activity.Call("requestForTextImageRecognition", language, encodedImageString, new TextImageRecognitionCallbackProxy(TextImageRecognitionCallback));

    protected override void NativeCallSendFirebaseAnalyticsEvent(string eventName, string serializedEventParam) =>
        Activity.Call("sendFirebaseEventLog", eventName, serializedEventParam);

    protected override void NativeCallForSendEventLog(string sceneName, string eventAction, string? eventValue, string eventCategory) =>
        Activity.Call("sendEventLog", sceneName, eventAction, eventValue, eventCategory);

    protected override void NativeCallForSendEventTimingLog(string sceneName, string eventAction, float timingValueInSecond) =>
        Activity.Call("sendEventTimingLog", sceneName, eventAction, timingValueInSecond);

    protected override void NativeCallForSendDebugLog(string errorCode, string errorMessage, string location) => Activity.Call("sendDebugLog", errorCode, errorMessage, location);
    protected override void NativeCallForSendInfoLog(string errorCode, string errorMessage, string location) => Activity.Call("sendInfoLog", errorCode, errorMessage, location);
    protected override void NativeCallForSendWarnLog(string errorCode, string errorMessage, string location) => Activity.Call("sendWarnLog", errorCode, errorMessage, location);
    protected override void NativeCallForSendErrorLog(string errorCode, string errorMessage, string location) => Activity.Call("sendErrorLog", errorCode, errorMessage, location);
    protected override void NativeCallForSendFatalLog(string errorCode, string errorMessage, string location) => Activity.Call("sendFatalLog", errorCode, errorMessage, location);

    private void Request(APIData apiData) => Activity.Call(
        "requestSchoolAPI", apiData.requestKey, apiData.path, apiData.requestMethod, apiData.jsonData, apiData.contentType,
        new RequestSchoolAPICallbackProxy((requestKey, apiResult, httpStatusCode, errorCode, errorMessage, apiResponse) =>
            RequestSchoolAPICallback(new(requestKey, apiResult, errorCode, errorMessage, httpStatusCode, apiResponse))));
}
