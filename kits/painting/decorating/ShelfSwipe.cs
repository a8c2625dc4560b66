namespace Tovana.Modules.Painting;

/// <summary>Whoever strokes sideways over a shelf, beside the things on it, comes to the next one, too.</summary>
public sealed class ShelfSwipe : Component
{
    private const float Least = 200, Slack = 40;

    private Vector2? _start;
    private bool _isPulling;

    /// <summary>The upper edge of the shelves, seen from here: what begins above is no swipe.</summary>
    public float top;

    /// <summary>Told where it leads: 1 is the next shelf, -1 the one before.</summary>
    public event Action<int>? Swiped;

    /// <summary>Told how far the finger pulls the shelf, and 0 when it lets go of it.</summary>
    public event Action<float>? Pulled;

    private bool IsOverShelf => Finger.Y < Node.Position.Y + top;

    private Vector2 Finger => Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position).AsVector2();

    protected override void OnUpdate()
    {
        if (Game.Input.WentDown())
            _start = IsOverShelf ? Finger : null;
        // A hand that carries something turns no shelf.
        if (Interact.Above(Node) is not { CanInteractAndNotInteracting: true })
            _start = null;
        // Who strokes from a jar to the frosting wants to strew, not to turn.
        var way = _start is { } start && IsOverShelf ? Finger.X - start.X : 0;
        var isOver = _start is null || Game.Input.WentUp();
        Pull(isOver ? 0 : way);
        if (!isOver)
            return;
        _start = null;
        if (MathF.Abs(way) > Least)
            Swiped?.Invoke(-MathF.Sign(way));
    }

    private void Pull(float way)
    {
        var isPulling = MathF.Abs(way) > Slack;
        if (isPulling || _isPulling)
            Pulled?.Invoke(isPulling ? way : 0);
        _isPulling = isPulling;
    }
}
