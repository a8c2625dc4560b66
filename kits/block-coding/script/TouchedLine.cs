namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Hears where a script is touched, if that can mean something. Else a finger that comes down beside a block still gets that.</summary>
internal sealed class TouchedLine : Component, IPointerClick
{
    public Action<PointerEvent> touched = null!;

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (pointer.IsTap && Interact.Above(Node) is null or { CanInteractAndNotInteracting: true })
            touched(pointer);
    }
}
