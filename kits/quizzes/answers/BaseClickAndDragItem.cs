namespace Tovana.Modules.Common.Krunet;

/// <summary>An answer to tap, or to carry to its place.</summary>
public class BaseClickAndDragItem : BaseDragItem
{
    /// <summary>Told of a tap.</summary>
    public event Action<PointerEvent, BaseClickAndDragItem>? OnClick;

    public BaseClickAndDragItem() => Tapped += pointer => OnClick?.Invoke(pointer, this);

    /// <summary>Whether it was answered.</summary>
    public bool clearOn { get; set; }

    /// <summary>It was answered: it goes, and can't be touched any more, unless something of it shall stay.</summary>
    public void ClearOnSet(bool objActiveSet = false, bool strokeActiveSet = false, bool raycastSet = false, float duration = 0.5f)
    {
        clearOn = true;
        ObjActiveOn(objActiveSet, duration);
        StrokeActiveOn(strokeActiveSet, duration);
        RacastOn(raycastSet);
    }
}
