namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Something to tap. Every rule must allow a tap before it counts.</summary>
public class ClickableObject : Component, IPointerClick, IOpenFor
{
    /// <summary>The rules: what may refuse a tap.</summary>
    public event Func<PointerEvent, ClickableObject, bool>? ClickPredicate;

    public event Action<PointerEvent, ClickableObject>? OnClick;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (!CanClick(pointer))
            return;
        // Before anybody judges it: what would be right may be another thing afterwards.
        if (Interact.Above(Node) is { CanInteract: true } gate)
            gate.Chosen = Choice.Tap(Node);
        OnClickContents(pointer);
        OnClick?.Invoke(pointer, this);
    }

    public virtual bool CanClick(PointerEvent pointer) => TouchRules.Allow(ClickPredicate, pointer, this);

    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Tap && CanClick(new PointerEvent());

    protected override void OnStart() => SetUpCollider();

    protected virtual void SetUpCollider() => TouchRules.SetUpCollider(Node);

    protected virtual void OnClickContents(PointerEvent pointer) { }
}
