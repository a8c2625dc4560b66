namespace Tovana.Common.Script.Manager.CameraControl;

/// <summary>
/// Where on the screen lectures are drawn. They look right from 4:3 to 20:9; on other screens, and beside a cut-out, bars stay free.
/// </summary>
public sealed class CameraControlManager
{
    private const float Narrowest = 4 / 3f, Widest = 20 / 9f;

    private Rect _currentViewPort;

    public static CameraControlManager Instance => Game.Current.Services.Get<CameraControlManager>();

    /// <summary>Tells each new area, as a share of the screen.</summary>
    public Subject<Rect> changeViewPort { get; } = new();

    /// <summary>The area as the screen is now.</summary>
    public static Rect GetViewPort()
    {
        var screen = Game.Current.Screen;
        // What one side must leave free stays free on both, so that the middle is the middle.
        var inset = Math.Max(screen.SafeArea.Left, screen.Width - screen.SafeArea.Right);
        var (width, height) = (screen.Width - (2 * inset), Screen.Height);
        if (width / height > Widest)
            width = height * Widest;
        else if (width / height < Narrowest)
            height = width / Narrowest;
        return Rect.Around(new(0.5f), new(width / screen.Width, height / Screen.Height));
    }

    public Rect GetCurrentViewPort() => _currentViewPort == default ? _currentViewPort = GetViewPort() : _currentViewPort;

    /// <summary>Looks whether the screen has changed.</summary>
    public void OnUpdate()
    {
        if (GetViewPort() is var now && now == _currentViewPort)
            return;
        _currentViewPort = now;
        changeViewPort.OnNext(now);
    }
}
