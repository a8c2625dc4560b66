namespace Tovana.Contents.Exp.E0363;

/// <summary>Whoever strokes sideways over a shelf, beside the things on it, comes to the next one, too.</summary>
public sealed class ShelfSwipe : Component
{
    private const float Least = 200;

    private Vector2? _start;

    /// <summary>The upper edge of the shelves, seen from here: what begins above is no swipe.</summary>
    public float top;

    /// <summary>Told where it leads: 1 is the next shelf, -1 the one before.</summary>
    public event Action<int>? Swiped;

    private bool IsOverShelf => Finger.Y < Node.Position.Y + top;

    private Vector2 Finger => Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position).AsVector2();

    protected override void OnUpdate()
    {
        if (Game.Input.WentDown())
            _start = IsOverShelf ? Finger : null;
        // A hand that carries something turns no shelf.
        if (Interact.Above(Node) is not { CanInteractAndNotInteracting: true })
            _start = null;
        if (_start is not { } start || !Game.Input.WentUp())
            return;
        _start = null;
        var way = Finger.X - start.X;
        // Who strokes from a jar to the frosting wants to strew, not to turn.
        if (IsOverShelf && MathF.Abs(way) > Least)
            Swiped?.Invoke(-MathF.Sign(way));
    }
}
