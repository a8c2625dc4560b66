namespace Tovana.Engine;

/// <summary>Lets a webcam see what is drawn for each moment, given in seconds.</summary>
public sealed class SeenPicture(Func<double, Texture> picture) : IWebcamInput
{
    private double _next;
    private float _length = 1;

    public IReadOnlyList<WebcamDevice> Devices { get; } = [new("Picture")];

    public bool Start(string device, int width, int height, int picturesPerSecond)
    {
        (_next, _length) = (Game.Current.Clock.RealTime, 1f / picturesPerSecond);
        return true;
    }

    public Texture? Read()
    {
        var now = Game.Current.Clock.RealTime;
        if (now < _next)
            return null;
        _next = now + _length;
        return picture(now);
    }

    public void Stop() { }
}
