namespace Tovana.Engine;

/// <summary>Shows what a camera of this computer sees: its texture always holds the newest picture.</summary>
public sealed class Webcam(string device = "", int width = 1280, int height = 720, int picturesPerSecond = 30) : IDisposable
{
    private IDisposable? _frames;
    private long _lastFrame;

    public static IReadOnlyList<WebcamDevice> Devices => Input?.Devices ?? [];

    /// <summary>The newest picture; transparent until the first has come. It goes with the webcam.</summary>
    public Texture Texture { get; } = new(width, height, new Pixel[width * height]);

    public bool IsPlaying => _frames is not null;

    /// <summary>Whether a new picture came in this frame.</summary>
    public bool DidUpdateThisFrame => _lastFrame == Game.Current.Clock.Frame;

    private static IWebcamInput? Input => Game.Current.Services.Find<IWebcamInput>();

    /// <summary>Begins to look; false when there is no camera.</summary>
    public bool Play()
    {
        if (IsPlaying || Input is not { } input || !input.Start(device, width, height, picturesPerSecond))
            return IsPlaying;
        _frames = Observable.EveryUpdate().Subscribe(_ => Look(input));
        return true;
    }

    /// <summary>Looks no more; the last picture stays.</summary>
    public void Stop()
    {
        if (!IsPlaying)
            return;
        _frames!.Dispose();
        _frames = null;
        Input?.Stop();
    }

    public void Dispose()
    {
        Stop();
        Texture.Dispose();
    }

    private void Look(IWebcamInput input)
    {
        if (input.Read() is not { } picture)
            return;
        Texture.Take(picture);
        _lastFrame = Game.Current.Clock.Frame;
    }
}
