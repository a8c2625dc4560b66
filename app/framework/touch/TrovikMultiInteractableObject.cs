namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>A loose piece that can be tapped, too, or only tapped. It stays where it is dropped unless <see cref="LoosePiece.GoesHome"/> is set.</summary>
public class TrovikMultiInteractableObject : LoosePiece
{
    private Interaction _interactions;

    public TrovikMultiInteractableObject() => (GoesHome, Interactions) = (false, Interaction.Drag);

    /// <summary>What may refuse a tap.</summary>
    public event Func<PointerEvent, TrovikMultiInteractableObject, bool>? TouchPredicate;

    public event Action<PointerEvent, TrovikMultiInteractableObject>? OnClick;

    /// <summary>What a child can do with it.</summary>
    [Flags]
    public enum Interaction
    {
        None = 0,
        Touch = 1,
        Drag = 2,
    }

    public Interaction Interactions
    {
        get => _interactions;
        set
        {
            Tapped -= Click;
            if (value.HasFlag(Interaction.Touch))
                Tapped += Click;
            _interactions = value;
        }
    }

    public override bool CanBeginDrag(PointerEvent pointer) => Interactions.HasFlag(Interaction.Drag) && base.CanBeginDrag(pointer);

    public override bool IsOpenFor(PointerTargetKind kind) => base.IsOpenFor(kind) && (kind != PointerTargetKind.Tap || CanClick(new PointerEvent()));

    private bool CanClick(PointerEvent pointer)
    {
        foreach (var rule in Delegate.EnumerateInvocationList(TouchPredicate))
            if (!rule(pointer, this))
                return false;
        return true;
    }

    private void Click(PointerEvent pointer)
    {
        if (CanClick(pointer))
            OnClick?.Invoke(pointer, this);
    }
}
