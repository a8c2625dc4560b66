namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>The number on a frame. In the palette there is nothing to choose yet: there a touch means the whole frame.</summary>
internal sealed class NumberArea : ClickableObject
{
    public PlavoRepeatCommandBlock frame = null!;

    /// <summary>Told of a tap in the palette.</summary>
    public event Action? TouchedInPalette;

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (frame.ParentBlock is not null)
        {
            base.OnPointerClick(pointer);
            return;
        }
        ((IPointerClick)frame).OnPointerClick(pointer);
        if (pointer.IsTap)
            TouchedInPalette?.Invoke();
    }
}
