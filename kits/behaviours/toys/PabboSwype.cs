namespace Tovana.Modules.Pabbo;

/// <summary>Tells when the child flicks a thing that can be dragged, and how fast; not while the stage takes no touches.</summary>
public sealed class PabboSwype : Component
{
    /// <summary>The slowest flick, in units a second; to the side it is a smaller movement.</summary>
    private const float Upright = 1600, Sideways = 900;

    /// <summary>How straight it has to be: 1 is exactly in that direction.</summary>
    private const float Up = 0.5f, Down = 0.95f, Right = 0.9f;

    private readonly Momentum _finger = new();

    public event Action<Vector2>? onUp;
    public event Action<Vector2>? onDown;
    public event Action<Vector2>? onRight;

    protected override void OnCreate()
    {
        var drag = Node.Get<DragEventObject>()!;
        drag.OnBeginDragEvent += (pointer, _) => _finger.Begin(Game.Clock.Time, pointer.WorldPosition);
        drag.OnDragEvent += (pointer, _) => _finger.Mark(Game.Clock.Time, pointer.WorldPosition);
        drag.OnEndDragEvent += (_, _) => Judge(_finger.At(Game.Clock.Time));
    }

    private void Judge(Vector2 flick)
    {
        var speed = flick.Length();
        if (!IsRunning || speed < Sideways || Interact.Above(Node) is { CanInteract: false })
            return;
        var way = flick / speed;
        if (way.Y > Up && speed > Upright)
            onUp?.Invoke(flick);
        else if (way.Y < -Down && speed > Upright)
            onDown?.Invoke(flick);
        else if (way.X > Right)
            onRight?.Invoke(flick);
    }
}
