namespace Tovana.Contents.Math.MS610.Scripts;

/// <summary>Tells that somebody pulls at a solid that can't be carried any more.</summary>
public sealed class MS610_StayingSolid : Component, IDragBegin
{
    public event Action? Pulled;

    void IDragBegin.OnDragBegin(PointerEvent pointer) => Pulled?.Invoke();
}
