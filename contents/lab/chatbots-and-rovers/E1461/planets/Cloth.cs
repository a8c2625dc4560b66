namespace Tovana.Contents.Exp.E1461;

/// <summary>A finger that came down between the planets, and rubs whatever it comes to. The hand that holds the screen may rest there.</summary>
public sealed class Cloth : Component, IPointerDown, IDrag, IPointerUp, IOpenFor, IMakesWay
{
    private const float Behind = 5;

    /// <summary>Each finger rubs on its own.</summary>
    private readonly Dictionary<PointerEvent, Vector3> _fingers = [];

    /// <summary>Told of each step of the finger.</summary>
    public event Action<Vector3, Vector3>? Moved;

    public event Action? Left;

    internal static Cloth Add(Node stage)
    {
        var node = new Node("cloth", stage) { LocalPosition = new(0, 0, Behind) };
        node.Area(new(Backdrop.Width, Backdrop.Height));
        return node.Add<Cloth>();
    }

    /// <summary>Nobody has to touch it.</summary>
    public bool IsOpenFor(PointerTargetKind kind) => false;

    public void OnPointerDown(PointerEvent pointer) => _fingers[pointer] = pointer.WorldPosition;

    public void OnDrag(PointerEvent pointer)
    {
        if (!_fingers.TryGetValue(pointer, out var from))
            return;
        _fingers[pointer] = pointer.WorldPosition;
        Moved?.Invoke(from, pointer.WorldPosition);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        _fingers.Remove(pointer);
        Left?.Invoke();
    }
}
