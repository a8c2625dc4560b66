namespace Tovana.Engine;

/// <summary>
/// Tells the components of a scene what pointers do to them. Where there are several,
/// the one that was switched on first is at work until it is switched off.
/// </summary>
public sealed class EventSystem : Component
{
    /// <summary>How far a pressed pointer moves, in units of the screen, before it drags.</summary>
    public int DragThreshold { get; set; } = 10;

    /// <summary>The element that was chosen last. A press on anything else clears it.</summary>
    public Node? Selected { get; private set; }

    /// <summary>Chooses an element, or none.</summary>
    public void Select(Node? node) => Selected = node;

    /// <summary>Everything that a pointer touches at a point of the screen, from the front.</summary>
    public IReadOnlyList<PointerHit> HitsAt(Vector2 point) => [];
}
