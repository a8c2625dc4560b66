/*
 * Accepts a click only on the thing whose index is next, then moves on, and begins again after the
 * last.
 */
namespace Tovana.SchoolDebug.Pieces;

/// <summary>Lets things be touched in their order only.</summary>
public sealed class OrderController : ClickController<FennikClickAbleObject>
{
    public Action<string> tell = static _ => { };

    private int _next;

    protected override bool CanClick(PointerEvent pointer, FennikClickAbleObject clickable) => clickable.index == _next;

    protected override void OnClick(PointerEvent pointer, FennikClickAbleObject clickable)
    {
        _next = (_next + 1) % clickableObjects.Count;
        clickable.Node.Pulse();
        // Indexes count from 0 but are told from 1: after the last of three it says "3, and now
        // 1."
        tell($"{clickable.index + 1}, and now {_next + 1}.");
    }
}
