namespace Tovana.Engine;

/// <summary>
/// Pointers, keys and tilt: what the window, a test or a robot puts in, and who hears of it.
/// What comes in between two frames is told in the next one, in the order of its arrival.
/// </summary>
public sealed class Input
{
    /// <summary>The number of the mouse among the pointers; fingers count from 0.</summary>
    public const int Mouse = -1;

    private readonly List<Action> _arrived = [];

    /// <summary>A button or finger goes down at a point of the screen.</summary>
    public void Press(int pointer, Vector2 position, PointerButton button = PointerButton.Left) => _arrived.Add(() => { });

    /// <summary>A pointer is somewhere else now, pressed or not.</summary>
    public void Move(int pointer, Vector2 position) => _arrived.Add(() => { });

    /// <summary>A button or finger comes up.</summary>
    public void Release(int pointer, Vector2 position, PointerButton button = PointerButton.Left) => _arrived.Add(() => { });

    /// <summary>The wheel turns: one unit a notch, upwards and to the right.</summary>
    public void Scroll(Vector2 position, Vector2 amount) => _arrived.Add(() => { });

    public void Press(Key key) => _arrived.Add(() => { });

    public void Release(Key key) => _arrived.Add(() => { });

    /// <summary>Takes over what came in since the last frame.</summary>
    internal void Begin() { }

    /// <summary>Tells the scene of it, in the order of arrival.</summary>
    internal void Dispatch() => _arrived.Clear();
}
