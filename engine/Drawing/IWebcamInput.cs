namespace Tovana.Engine;

/// <summary>What a <see cref="Webcam"/> sees with: the cameras of this computer, or pictures in their place. The app sets it as a service.</summary>
public interface IWebcamInput
{
    IReadOnlyList<WebcamDevice> Devices { get; }

    /// <summary>Whether the system lets the app see. Null as long as somebody has yet to say so: some systems ask only when a camera is opened.</summary>
    bool? IsAllowed => true;

    /// <summary>Opens a camera that gives pictures of about this size; false when there is none.</summary>
    bool Start(string device, int width, int height, int picturesPerSecond);

    /// <summary>The newest picture since the last call, or null. Whoever takes it disposes it.</summary>
    Texture? Read();

    void Stop();
}
