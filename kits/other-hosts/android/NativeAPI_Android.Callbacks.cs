namespace Tovana.Common.Script.Manager.API.NativeAPI;

/// <content>The host's interfaces, each with what hears it.</content>
public sealed partial class NativeAPI_Android
{
    public static class NativeAPIConst
    {
        /// <summary>The package of the host's interfaces.</summary>
        public const string PluginName = "com.zento.lumik.plugin";
    }

    public sealed class ObserveForLoginInfoChangedCallbackProxy(SchoolLoginInfoChangedCallback handler) : AndroidCallback("ObserveForLoginInfoChangedCallback", handler);
    public sealed class ChangedUnitySceneCallbackProxy(SchoolChangedUnitySceneCallback handler) : AndroidCallback("ChangedUnitySceneCallback", handler);
    public sealed class AppSettingsChangedCallbackProxy(SchoolAppSettingsChangedCallback handler) : AndroidCallback("AppSettingsChangedCallback", handler);
    public sealed class NetworkChangedCallbackProxy(SchoolCheckNetworkCallback handler) : AndroidCallback("NetworkChangedCallback", handler);
    public sealed class ChangeScreenOrientationCallbackProxy(SchoolChangeScreenOrientationCallback handler) : AndroidCallback("ChangeScreenOrientationCallback", handler);
    public sealed class ObserveForUnityControlCallbackProxy(SchoolUnityControlCallback handler) : AndroidCallback("ObserveForUnityControlCallback", handler);
    public sealed class ObserveForUIInterfaceOrientationCallbackProxy(SchoolUIInterfaceOrientationCallback handler) : AndroidCallback("UIInterfaceOrientationCallback", handler);
    public sealed class WebEventCallbackProxy(SchoolWebEventCallback handler) : AndroidCallback("WebEventCallback", handler);
    public sealed class SceneEventCallbackProxy(SchoolSceneEventCallback handler) : AndroidCallback("SceneEventCallback", handler);

    public sealed class CheckNetworkCallbackProxy(SchoolCheckNetworkCallback handler) : AndroidCallback("CheckNetworkCallback", handler);
    public sealed class RequestSchoolAPICallbackProxy(SchoolAPICallback handler) : AndroidCallback("RequestAPICallback", handler);
    public sealed class SchoolAPIHeaderCallbackProxy(SchoolApiHeaderCallback handler) : AndroidCallback("ApiHeaderCallback", handler);
    public sealed class OpenNativeLoginViewCallbackProxy(SchoolUserInfoCallback handler) : AndroidCallback("OpenNativeLoginViewCallback", handler);
    public sealed class GetUserInfoDataCallbackProxy(SchoolUserInfoCallback handler) : AndroidCallback("GetUserInfoDataCallback", handler);
    public sealed class OpenParentMainPageCallbackProxy(SchoolUserInfoCallback handler) : AndroidCallback("OpenParentMainPageCallback", handler);
    public sealed class OpenParentReviewForCurriculumPageCallbackProxy(SchoolParentReviewForCurriculumCallback handler) : AndroidCallback("OpenParentReviewForCurriculumPage", handler);
    public sealed class OpenSettingsPageCallbackProxy(SchoolOpenSettingsPageCallbackCallback handler) : AndroidCallback("OpenSettingsPage", handler);
    public sealed class GetAppInfoCallbackProxy(SchoolAppInfoCallback handler) : AndroidCallback("GetAppInfoCallback", handler);
    public sealed class GetAppSettingsDataCallbackProxy(SchoolAppSettingsChangedCallback handler) : AndroidCallback("GetAppSettingsDataCallback", handler);
    public sealed class CheckForDiskSpaceForInstallCallbackProxy(SchoolCheckDiskSpaceCallback handler) : AndroidCallback("CheckForDiskSpaceForInstallCallback", handler);
    public sealed class CheckForAudioRecordPermissionCallbackProxy(SchoolCheckForAudioRecordPermissionCallback handler) : AndroidCallback("CheckForAudioRecordPermissionCallback", handler);
    public sealed class StartForRecordAudioCallbackProxy(SchoolAudioRecordStatusCallback handler) : AndroidCallback("StartForRecordAudioCallback", handler);
    public sealed class CheckForCameraAccessPermissionCallbackProxy(SchoolCheckForCameraAccessPermissionCallback handler) : AndroidCallback("CheckForCameraAccessPermissionCallback", handler);
    public sealed class SchoolImageAnalysisCallbackProxy(SchoolImageAnalysisCallback handler) : AndroidCallback("FaceImageAnalysisCallback", handler);
    public sealed class SchoolHumanPoseImageAnalysisCallbackProxy(SchoolHumanPoseImageAnalysisCallback handler) : AndroidCallback("PoseImageRecognitionCallback", handler);
    public sealed class SchoolStartForFaceRecognitionCallbackProxy(SchoolImageAnalysisCallback handler) : AndroidCallback("StartForFaceRecognitionCallback", handler);
    public sealed class CheckForPhotoWritePermissionCallbackProxy(SchoolCheckForPhotoWritePermissionCallback handler) : AndroidCallback("CheckForPhotoWritePermissionCallback", handler);
    public sealed class SaveImageToPhotoAppCallbackProxy(SchoolPhotoAppCallback handler) : AndroidCallback("SaveImageToPhotoAppCallback", handler);
    public sealed class CheckForVersionUpdatedCallbackProxy(SchoolCheckVersionUpdatedCallback handler) : AndroidCallback("CheckForVersionUpdatedCallback", handler);
    public sealed class TextImageRecognitionCallbackProxy(SchoolTextImageRecognitionCallback handler) : AndroidCallback("TextImageRecognitionCallback", handler);
}
