namespace Tovana.Engine;

/// <summary>Something to press.</summary>
public sealed class Button : Control, IDisposable, IPointerClick
{
    private readonly Subject<Unit> _clicks = new();

    /// <summary>What the scene has bound to it.</summary>
    public SceneEvent Clicked { get; } = new();

    /// <summary>Tells of each click.</summary>
    public Observable<Unit> Clicks => _clicks;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsOpen)
            Click();
    }

    /// <summary>Does what a click does.</summary>
    public void Click()
    {
        _clicks.OnNext(Unit.Default);
        Clicked.Raise();
    }

    public void Dispose() => _clicks.Dispose();
}
