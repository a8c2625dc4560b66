namespace Tovana.Engine;

/// <summary>What the window and the system let the app know. The window, or a test, says it; the app hears of it in the next frame.</summary>
public sealed class Notices : IDisposable
{
    private readonly GameThread _thread;
    private readonly ObservableValue<bool> _hasFocus = new(true), _isHidden = new(false);
    private readonly Subject<Unit> _lowMemory = new(), _quitting = new();

    internal Notices(GameThread thread) => _thread = thread;

    /// <summary>Whether keys and pointers go to the app's window.</summary>
    public ReadOnlyReactiveProperty<bool> HasFocus => _hasFocus;

    /// <summary>Whether nobody sees the app, because its window is minimised.</summary>
    public ReadOnlyReactiveProperty<bool> IsHidden => _isHidden;

    /// <summary>The system runs short of memory.</summary>
    public Observable<Unit> LowMemory => _lowMemory;

    /// <summary>The app ends, with everything still in its place.</summary>
    public Observable<Unit> Quitting => _quitting;

    public void SetFocus(bool hasFocus) => _thread.Post(() => _hasFocus.Value = hasFocus);

    public void SetHidden(bool isHidden) => _thread.Post(() => _isHidden.Value = isHidden);

    public void TellLowMemory() => _thread.Post(() => _lowMemory.OnNext(Unit.Default));

    public void Dispose()
    {
        _hasFocus.Dispose();
        _isHidden.Dispose();
        _lowMemory.Dispose();
        _quitting.Dispose();
    }

    internal void TellQuitting() => _quitting.OnNext(Unit.Default);
}
