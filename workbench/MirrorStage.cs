using System.Globalization;
using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.SchoolDebug;

/// <summary>A mirror that shows what is recognised in it. The answers can be kept; the host's double gives them back, also to lectures.</summary>
public abstract class MirrorStage<TAnswer, T> : ToolStage where T : class
{
    private const float Smallest = 100, Largest = 1280;

    private static readonly Vector2 s_size = new(960, 540);
    private static readonly Picture s_window = Picture.Draw("window of the mirror", s_size.X, s_size.Y, static p => p.Fill(Shape.Box(Rect.Around(default, s_size)), Color.White));

    /// <summary>Who is seen where there is no camera.</summary>
    private static readonly Picture s_person = Picture.Draw("somebody before a wall", s_size.X, s_size.Y, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, s_size)), Color.Rgb(0x7090A0));
        p.Draw(Pictures.Get("woman"), Rect.Around(default, new(420)));
    });

    /// <summary>How a tester can let the pictures be turned that are looked through; null for how the device is held.</summary>
    private static readonly TextureUtils.EFlipAxis?[] s_flips = [null, .. Enum.GetValues<TextureUtils.EFlipAxis>()];

    private Recording _recording = null!;
    private bool _isRecording, _isReplaying, _keepsPictures;
    private int _answers, _flip, _pictures;
    private double _nextCount = double.PositiveInfinity;

    private string PictureFolder => $"recordings/{ResourceCode}";

    protected static Vector2 MirrorAt { get; } = new(-160, 10);

    protected LiveCameraManager Mirror { get; private set; } = null!;

    /// <summary>What is recognised now, in words.</summary>
    protected abstract string Seen { get; }

    /// <summary>Begins to recognise something, and to draw it.</summary>
    protected abstract ImageRecognizer<TAnswer, T> Follow();

    protected abstract string? TextOf(TAnswer answer);

    /// <summary>Lets the double see this from now on; null is what is really there.</summary>
    protected abstract void See(HostScript host, Func<string?>? next);

    protected override async Task Run()
    {
        Mirror = Node.Mirror(s_window, MirrorAt, order: 10);
        _recording = new(ResourceCode);
        disposer.Add(Disposable.Create(() =>
        {
            if (_isRecording)
                _recording.Save();
        }));
        Button("record", Record);
        if (Game.Services.Find<HostBinding>() is null)
        {
            Button("play the recording", Replay);
            Button("pause", () => _recording.IsPaused = !_recording.IsPaused);
            Button("one back", () => _recording.Place--);
            Button("one on", () => _recording.Place++);
            Slide("place in the recording", 0, 1, 0, share => _recording.Place = (int)(share * _recording.Count));
        }
        Button("other camera", () => Mirror.Switch().Forget());
        // Each picture is used up by whoever shows it.
        if (Webcam.Devices.Count == 0)
            StandIn();
        await Mirror.InitializeAsync(new CameraPermissionChecker());
        await Mirror.Play();
        Visit.ThrowIfCancellationRequested();
        if (!Mirror.IsPlaying)
        {
            Text = "The camera is dark, or may not be used.";
            return;
        }
        var recognizer = Follow();
        disposer.Add(recognizer);
        recognizer.Answered += Take;
        recognizer.Asked += Keep;
        recognizer.StartRecognition();
        Button("camera off or on", SwitchCamera);
        var isLooking = true;
        Button("look away, or again", () =>
        {
            isLooking = !isLooking;
            if (isLooking)
                recognizer.StartRecognition();
            else
                recognizer.StopRecognition();
        });
        Button("keep the pictures", KeepPictures);
        Button("mirror by hand", () => recognizer.FlipAxis = s_flips[_flip = (_flip + 1) % s_flips.Length]);
        _nextCount = Game.Clock.RealTime + 1;
        Slide("seconds between two questions", 0, 1, recognizer.Interval, seconds => recognizer.Interval = seconds);
        Slide("pixels that are looked through", Smallest, Largest, recognizer.SizeToSend, pixels => recognizer.SizeToSend = pixels);
    }

    protected override void OnUpdate()
    {
        if (Game.Clock.RealTime < _nextCount)
            return;
        Text = string.Create(CultureInfo.InvariantCulture, $"{_answers} answers in a second: {Seen}{(s_flips[_flip] is { } flip ? $", mirrored by hand: {flip}" : "")}{(_isRecording ? ", recorded" : "")}{(_keepsPictures ? $", {_pictures} pictures kept" : "")}{(_isReplaying ? $", {_recording.Place + 1} of {_recording.Count} recorded" : "")}");
        (_answers, _nextCount) = (0, Game.Clock.RealTime + 1);
    }

    private void SwitchCamera()
    {
        if (Mirror.IsPlaying)
            Mirror.Stop();
        else
            Mirror.Play().Forget();
    }

    /// <summary>Only here somebody drawn is before the camera.</summary>
    private void StandIn()
    {
        var services = Game.Services;
        var camera = services.Find<IWebcamInput>();
        services.Set<IWebcamInput>(new SeenPicture(static _ => s_person.ToTexture()));
        disposer.Add(Disposable.Create(() =>
        {
            if (camera is null)
                services.Remove<IWebcamInput>();
            else
                services.Set(camera);
        }));
    }

    private void Take(TAnswer answer)
    {
        _answers++;
        if (_isRecording)
            _recording.Add(TextOf(answer));
    }

    /// <summary>Whoever wonders about an answer can look at what was seen, from now on until it is pressed again.</summary>
    private void KeepPictures()
    {
        (_keepsPictures, _pictures) = (!_keepsPictures, 0);
        if (_keepsPictures)
            Game.Files.DeleteFolder(PictureFolder);
    }

    private void Keep(Texture picture)
    {
        if (_keepsPictures)
            Game.Files.Write($"{PictureFolder}/{++_pictures}.png", picture.ToPng());
    }

    /// <summary>Pressed again it keeps what was recorded. What was recorded before isn't played any more.</summary>
    private void Record()
    {
        if (_isReplaying)
            Replay();
        _isRecording = !_isRecording;
        if (_isRecording)
            _recording.Clear();
        else
            _recording.Save();
    }

    /// <summary>Pressed again it sees what is there. What is being recorded is kept first.</summary>
    private void Replay()
    {
        if (_isRecording)
            Record();
        _isReplaying = !_isReplaying;
        See(Game.Services.Get<HostScript>(), _isReplaying ? _recording.Next : null);
    }
}
