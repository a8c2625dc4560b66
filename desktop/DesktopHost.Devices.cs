using Tovana.Common.Script.Manager.API;

namespace Tovana.Desktop;

/// <content>What this computer can hear, see and keep. The system itself asks whether the app may listen and see.</content>
internal sealed partial class DesktopHost
{
    protected override void NativeCallForCheckForAudioRecordPermission() => CheckForAudioRecordPermissionCallback(Microphone.Devices.Count > 0);

    protected override void NativeCallForCheckForCameraAccessPermission() => CheckForCameraAccessPermissionCallback(Webcam.Devices.Count > 0);

    protected override void NativeCallForCheckForPhotoWritePermission() => CheckForPhotoWritePermissionCallback(true);

    protected override void NativeCallForSaveImageToPhotoApp(string encodedImageString) => SaveImageToPhotoAppCallback(PhotoAlbum.Save(encodedImageString));
}
