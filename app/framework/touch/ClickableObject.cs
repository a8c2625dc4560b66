namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Something to tap. Every rule must allow a tap before it counts.</summary>
public class ClickableObject : Component, IPointerClick, IOpenFor
{
    private List<Listener>? _listeners;

    /// <summary>The rules: what may refuse a tap.</summary>
    public event Func<PointerEvent, ClickableObject, bool>? ClickPredicate;

    public event Action<PointerEvent, ClickableObject>? OnClick;

    /// <summary>
    /// Calls this at each tap while its own rule holds, whatever others who listen want of the same thing. Disposing ends it; a thing to which nobody
    /// listens any more is closed.
    /// </summary>
    public IDisposable Listen(Func<bool> isOpen, Action<PointerEvent> call)
    {
        var listener = new Listener(isOpen, call);
        (_listeners ??= []).Add(listener);
        return Disposable.Create(() => _listeners.Remove(listener));
    }

    /// <summary>Lets something be touched of which nothing comes: it only hops.</summary>
    public static void OnlyHops(Node thing) => thing.Add<ClickableObject>().Listen(static () => false, static _ => { });

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (!CanClick(pointer))
            return;
        // Before anybody judges it: what would be right may be another thing afterwards.
        if (Interact.Above(Node) is { CanInteract: true } gate)
            (gate.Chosen, gate.TouchedAt) = (Choice.Tap(Node), pointer.WorldPosition);
        var open = _listeners?.FindAll(static listener => listener.IsOpen());
        OnClickContents(pointer);
        OnClick?.Invoke(pointer, this);
        open?.ForEach(listener => listener.Call(pointer));
    }

    public virtual bool CanClick(PointerEvent pointer) => TouchRules.Allow(ClickPredicate, pointer, this) && IsHeard;

    private bool IsHeard => _listeners switch
    {
        null => true,
        [] => OnClick is not null,
        _ => _listeners.Exists(static listener => listener.IsOpen()),
    };

    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Tap && CanClick(new PointerEvent());

    protected override void OnStart() => SetUpCollider();

    protected virtual void SetUpCollider() => TouchRules.SetUpCollider(Node);

    protected virtual void OnClickContents(PointerEvent pointer) { }

    private sealed record Listener(Func<bool> IsOpen, Action<PointerEvent> Call);
}
