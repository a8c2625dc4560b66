using R3;
using Tovana.Common.Script.Manager.API;
using Tovana.Stock;

namespace Tovana.Desktop.Host;

/// <content>What this computer can hear, see and keep. The system itself asks whether the app may listen and see.</content>
public sealed partial class DesktopHost
{
    private const int Ok = 200, BadRequest = 400;

    private readonly FaceFollower _face = new();
    private readonly BodyFollower _body = new();
    private readonly SerialDisposable _recording = new(), _tilt = new();

    /// <summary>Whoever hides the window lets the app rest.</summary>
    public override void InitObserve() => Game.Notices.IsHidden.Skip(1).Subscribe(isHidden => ChangedUnitySceneCallback(!isHidden)).AddTo(this);

    public override void NativeStartForObserveAcceleration() =>
        _tilt.Disposable = Game.Input.Tilt.Subscribe(gravity => DeviceMotionCallback(0, 0, 0, gravity.X, gravity.Y, gravity.Z));

    public override void NativeStopForObserveAcceleration() => _tilt.Disposable = null;

    public void Dispose()
    {
        _recording.Dispose();
        _tilt.Dispose();
    }

    protected override void NativeCallForCheckForAudioRecordPermission() => CheckForAudioRecordPermissionCallback(Microphone.Devices.Count > 0);

    /// <summary>Listens until the child has spoken, and understands which of the phrases it was.</summary>
    protected override void NativeCallForStartForRecordAudio()
    {
        // There is one microphone: whoever lets go of it last would silence the next recording.
        NativeCallForStopForRecordAudio();
        _recording.Disposable = new Listener(AwaitedPhrases, (status, volume, text) => AudioRecordStatusCallback(status, "", volume, text));
    }

    protected override void NativeCallForStopForRecordAudio() => _recording.Disposable = null;

    protected override void NativeCallForCheckForCameraAccessPermission() => AskForCamera().Forget();

    protected override void NativeCallForCheckForPhotoWritePermission() => CheckForPhotoWritePermissionCallback(true);

    protected override void NativeCallForSaveImageToPhotoApp(string encodedImageString) => SaveImageToPhotoAppCallback(PhotoAlbum.Save(encodedImageString));

    protected override void NativeCallForCheckForDiskSpaceForInstall()
    {
        // The folder may lie on a disk of its own.
        var drive = new DriveInfo(Directory.Exists(Game.Files.DataFolder) ? Game.Files.DataFolder : Path.GetPathRoot(Game.Files.DataFolder)!);
        CheckForDiskSpaceForInstallCallback(drive.TotalSize, drive.AvailableFreeSpace);
    }

    protected override void NativeCallForAnalysisForFaceImage(int imageOrientation, Texture picture) => FindFace(imageOrientation, picture).Forget();

    protected override void NativeCallForAnalysisForHumanPoseImage(int imageOrientation, Texture picture) => FindBody(imageOrientation, picture).Forget();

    protected override void NativeCallForTextImageRecognition(string language, string encodedImageString) => ReadWriting(language, encodedImageString).Forget();

    /// <summary>
    /// Where the system asks only when a camera is opened, one is, until somebody has answered. Where there is none nobody has refused it: lectures leave out
    /// more when they may not see than when there is nothing to see with.
    /// </summary>
    private async Task AskForCamera()
    {
        var eye = Game.Services.Find<IWebcamInput>();
        if (eye is { Devices.Count: > 0, IsAllowed: null })
        {
            using var camera = new Webcam();
            if (camera.Play())
                await Wait.Until(() => eye.IsAllowed is not null, Lifetime.Token);
        }
        CheckForCameraAccessPermissionCallback(eye is not { IsAllowed: false });
    }

    private async Task FindFace(int imageOrientation, Texture picture)
    {
        // Whoever asked may have left since.
        if (!picture.IsAlive)
            return;
        var (snapshot, now) = (new Snapshot(picture), Game.Clock.RealTime);
        ImageAnalysisCallback(true, imageOrientation, await Game.Work.Run(() => FaceService.Write(_face.See(snapshot, now), snapshot.Width, snapshot.Height)));
    }

    private async Task FindBody(int imageOrientation, Texture picture)
    {
        if (!picture.IsAlive)
            return;
        var (snapshot, now) = (new Snapshot(picture), Game.Clock.RealTime);
        HumanPoseImageAnalysisCallback(imageOrientation, await Game.Work.Run(() => BodyService.Write(_body.See(snapshot, now))));
    }

    private async Task ReadWriting(string language, string encodedImage)
    {
        string? words = null;
        try
        {
            words = await Game.Work.Run(() => HandwritingService.Read(language, encodedImage));
        }
        catch (Exception error)
        {
            // Whoever asked would wait for long.
            Game.Log.Exception(error, "[DesktopHost] ReadWriting");
        }
        TextImageRecognitionCallback(words is null ? BadRequest : Ok, words);
    }
}
