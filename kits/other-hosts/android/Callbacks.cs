namespace Tovana.Common.Script.Manager.API.NativeAPI;

// What the host tells with each of its callbacks.
public delegate void SchoolAPICallback(string requestKey, string? apiResult, string? httpStatusCode, string? errorCode, string? errorMessage, string? apiResponse);
public delegate void SchoolApiHeaderCallback(string? loginCookieHeader, string? hmacHeader);
public delegate void SchoolChangedUnitySceneCallback(bool isFrontUnityScene);
public delegate void SchoolUIInterfaceOrientationCallback(int uiOrientationType);
public delegate void SchoolUserInfoCallback(bool loggedIn, string? kidInfo);
public delegate void SchoolLoginInfoChangedCallback(string? reason);
public delegate void SchoolAppSettingsChangedCallback(string? networkType, string? enableBackgroundSound, string? languageKey);
public delegate void SchoolAppInfoCallback(string buildVersion, string appId, string installKey, string systemLanguageKey);
public delegate void SchoolParentReviewForCurriculumCallback(bool confirmed, string? jsonResponseString);
public delegate void SchoolOpenSettingsPageCallbackCallback(bool closed);
public delegate void SchoolCheckNetworkCallback(string networkType);
public delegate void SchoolChangeScreenOrientationCallback(bool shouldLandscape);
public delegate void SchoolCheckDiskSpaceCallback(long totalSpaceBytes, long freeSpaceBytes);
public delegate void SchoolCheckForAudioRecordPermissionCallback(bool available);
public delegate void SchoolAudioRecordStatusCallback(string recordStatusType, string? errorCode, int audioVolume, string? messageString);
public delegate void SchoolCheckForCameraAccessPermissionCallback(bool available);
public delegate void SchoolImageAnalysisCallback(bool requested, int imageOrientation, string? jsonResponseString);
public delegate void SchoolHumanPoseImageAnalysisCallback(int imageOrientation, string? jsonResponseString);
public delegate void SchoolCheckForPhotoWritePermissionCallback(bool available);
public delegate void SchoolPhotoAppCallback(bool imageSaved);
public delegate void SchoolUnityControlCallback(string commandString);
public delegate void SchoolCheckVersionUpdatedCallback(bool updated);
public delegate void SchoolTextImageRecognitionCallback(int httpStatusCode, string? responseJsonString);
public delegate void SchoolWebEventCallback(string eventName, string eventParamJsonString);
public delegate void SchoolSceneEventCallback(string eventName, string eventParamJsonString);
