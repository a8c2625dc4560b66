/*
 * Plays the device: permissions, disk space, microphone, camera, recognition and logging.
 * Recording and face recognition are timers, each held in a SerialDisposable, so a new start ends
 * the former run and setting null stops it. For speech, faces, poses and handwriting a function in
 * Script goes first; without one, speech is left to chance and pictures go to the reading
 * services. Events and log lines are only collected in Script, where they can be looked up
 * afterwards.
 */
using Tovana.Stock;

namespace TovanaExamples.Dummy.API;

/// <content>What a device can do.</content>
public sealed partial class DummyNativeAPI
{
    private const float RecordingTick = 0.1f, FaceTick = 0.3f;
    private const int LongestRecording = 1000, Ok = 200, BadRequest = 400;
    private const string RecordingCode = "9100";

    private readonly SerialDisposable _recording = new(), _faces = new();
    private readonly BodyFollower _body = new();
    private List<byte[]>? _imageByteList;
    /// <summary>
    /// Empty means that no face has been given yet, so handing in an empty text doesn't use up the
    /// one chance. It is sent as it is until a sample comes.
    /// </summary>
    private string _dummyFacePoint = "";

    /// <summary>Takes sample pictures of a camera, a JSON list; only the first ones count.</summary>
    public void CreateImageByteList(string jsonData) => _imageByteList ??= Json.Read<List<byte[]>>(jsonData);

    /// <summary>Takes a sample face, a JSON text; only the first one counts.</summary>
    public void SetDummyFacePoint(string jsonData) => _dummyFacePoint = _dummyFacePoint.Length > 0 ? _dummyFacePoint : jsonData;

    public bool IsImageByteListNull() => _imageByteList is null;

    protected override void OnDestroy()
    {
        // Both timers call back into this object, so they have to end with it; otherwise their
        // ticks would go on after it is destroyed.
        _recording.Dispose();
        _faces.Dispose();
        base.OnDestroy();
    }

    protected override void NativeCallForCheckForDiskSpaceForInstall() =>
        Later(() => CheckForDiskSpaceForInstallCallback(Script.DiskSpace.totalSpaceBytes, Script.DiskSpace.freeSpaceBytes));
    /// <summary>
    /// Permissions are answered without Later: the callback runs before this method returns, so a
    /// caller must be ready for it beforehand.
    /// </summary>
    protected override void NativeCallForCheckForAudioRecordPermission() => CheckForAudioRecordPermissionCallback(Script.MayListen);
    protected override void NativeCallForCheckForCameraAccessPermission() => CheckForCameraAccessPermissionCallback(Script.MaySee);
    protected override void NativeCallForCheckForPhotoWritePermission() => CheckForPhotoWritePermissionCallback(Script.MaySave);

    protected override void NativeCallForSaveImageToPhotoApp(string encodedImageString) => SaveImageToPhotoAppCallback(PhotoAlbum.Save(encodedImageString));

    /// <summary>A voice that now and then is understood, and sometimes breaks off.</summary>
    protected override void NativeCallForStartForRecordAudio() => _recording.Disposable = Observable.Interval(TimeSpan.FromSeconds(RecordingTick)).Index().Subscribe(tick =>
    {
        if (Script.NextWords is { } next)
        {
            // Ticks count from 0, so tick 10 is the first with 10 * 0.1 >= 1 and ends the
            // recording. Stopping comes before the callback, because a new recording started in
            // there would otherwise be stopped at once. A mute microphone completes with no text,
            // and the scripted words aren't asked for.
            var isOver = tick * RecordingTick >= 1;
            if (isOver)
                NativeCallForStopForRecordAudio();
            AudioRecordStatusCallback(isOver ? RecordStatusType.Complete : RecordStatusType.Recording, "", Script.IsMute ? 0 : tick, isOver && !Script.IsMute ? next(AwaitedPhrases) : "");
            return;
        }
        var volume = RandomUtil.RandomInt(100);
        var luck = RandomUtil.RandomInt(100);
        // A luck of 1 cancels, 19 completes with a text, and 20 goes on recording; from tick 1001
        // on, after some 100 seconds, it cancels whatever the luck. Only Cancel stops the timer
        // here: after Complete the ticks go on until the app stops them.
        var (status, text) = tick > LongestRecording || luck < 2 ? (RecordStatusType.Cancel, "")
            : luck < 20 ? (RecordStatusType.Complete, $"{nameof(NativeCallForStartForRecordAudio)} {volume}")
            : (RecordStatusType.Recording, "");
        if (status == RecordStatusType.Cancel)
            NativeCallForStopForRecordAudio();
        AudioRecordStatusCallback(status, RecordingCode, volume, text);
    });

    protected override void NativeCallForStopForRecordAudio() => _recording.Disposable = null;

    /// <summary>
    /// A null from the scripted function is passed on as it is; FaceService is only asked when
    /// there is no function.
    /// </summary>
    protected override void NativeCallForAnalysisForFaceImage(int imageOrientation, Texture picture) =>
        ImageAnalysisCallback(true, imageOrientation, Script.NextFace is { } next ? next() : FaceService.Read(picture));

    protected override void NativeCallForAnalysisForHumanPoseImage(int imageOrientation, Texture picture) =>
        HumanPoseImageAnalysisCallback(imageOrientation, Script.NextPose is { } next ? next() : BodyService.Write(_body.See(new(picture), Game.Clock.RealTime)));

    /// <summary>
    /// The orientation and both samples are read anew at each tick, so a sample that is set during
    /// the run counts from the next tick.
    /// </summary>
    protected override void NativeCallForStartForFaceRecognition() => _faces.Disposable = Observable.Interval(TimeSpan.FromSeconds(FaceTick))
        .Subscribe(_ => StartForFaceRecognitionCallback(_imageByteList is not null, UIOrientation.Value, _dummyFacePoint));

    protected override void NativeCallForStopForFaceRecognition() => _faces.Disposable = null;

    /// <summary>No picture of a child leaves the computer to be read.</summary>
    protected override void NativeCallForTextImageRecognition(string language, string encodedImageString)
    {
        // Only null is a failure: an empty text still goes out with 200.
        var words = Script.NextWriting is { } next ? next() : HandwritingService.Read(language, encodedImageString);
        TextImageRecognitionCallback(words is null ? BadRequest : Ok, words);
    }

    protected override void NativeCallSendFirebaseAnalyticsEvent(string eventName, string serializedEventParam) => Script.Events.Add((eventName, serializedEventParam));

    /// <summary>
    /// The category serves as the event's name and also stands last in the array; a missing value
    /// becomes "", so the places stay fixed.
    /// </summary>
    protected override void NativeCallForSendEventLog(string sceneName, string eventAction, string? eventValue, string eventCategory) =>
        Script.Events.Add((eventCategory, Json.Write(new[] { sceneName, eventAction, eventValue ?? "", eventCategory })));

    /// <summary>
    /// The location isn't kept, here or in the other levels.
    /// </summary>
    protected override void NativeCallForSendDebugLog(string errorCode, string errorMessage, string location) => Script.Lines.Add(("Debug", errorCode, errorMessage));
    protected override void NativeCallForSendInfoLog(string errorCode, string errorMessage, string location) => Script.Lines.Add(("Info", errorCode, errorMessage));
    protected override void NativeCallForSendWarnLog(string errorCode, string errorMessage, string location) => Script.Lines.Add(("Warn", errorCode, errorMessage));
    protected override void NativeCallForSendErrorLog(string errorCode, string errorMessage, string location) => Script.Lines.Add(("Error", errorCode, errorMessage));
    protected override void NativeCallForSendFatalLog(string errorCode, string errorMessage, string location) => Script.Lines.Add(("Fatal", errorCode, errorMessage));
}
