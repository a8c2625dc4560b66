using System.Net.Mail;

namespace Tovana.Engine;

/// <summary>What the window and the system let the app know, and the other way round. The window, or a test, says it; the app hears of it in the next frame.</summary>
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

    /// <summary>A web page, or a letter that is begun, is to be shown outside of the app.</summary>
    public event Action<Uri>? PageOpened;

    /// <summary>The screen is to lie (true) or to stand upright, where the window can.</summary>
    public event Action<bool>? Turned;

    /// <summary>Lets the screen lie or stand upright.</summary>
    public void Turn(bool lies) => Turned?.Invoke(lies);

    /// <summary>Shows a web page in the system's browser. Anything else that an address may name is not opened.</summary>
    public bool OpenPage(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || (page.Scheme != Uri.UriSchemeHttps && page.Scheme != Uri.UriSchemeHttp))
            return false;
        PageOpened?.Invoke(page);
        return true;
    }

    /// <summary>Begins a letter in the system's mail program, where somebody can read it and send it. False when the address is none.</summary>
    public bool WriteLetter(string address, string subject, string text)
    {
        if (!MailAddress.TryCreate(address, out var to))
            return false;
        PageOpened?.Invoke(new($"mailto:{Uri.EscapeDataString(to.User)}@{to.Host}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(text)}"));
        return true;
    }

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
