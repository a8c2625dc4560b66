namespace Tovana.Engine;

/// <summary>
/// Pointers, keys and tilt. The window, a test or a robot puts them in here, between two frames;
/// the next frame shows them to those who ask and tells the scene of them, in the order of their arrival.
/// </summary>
public sealed class Input : IDisposable
{
    /// <summary>The number of the mouse among the pointers; fingers count from 0.</summary>
    public const int Mouse = -1;

    private static readonly Vector3 s_atRest = new(0, -1, 0);

    private readonly List<InputRecord> _arrived = [];
    private readonly ReactiveProperty<Vector3> _tilt = new(s_atRest);

    /// <summary>Whether there is a touch screen. Without one a held mouse still shows among the touches.</summary>
    public bool HasTouchScreen { get; set; }

    /// <summary>Whether several pointers count at a time; otherwise only the first one that is down.</summary>
    public bool IsMultiTouch { get; set; } = true;

    /// <summary>Where the mouse or the first finger is on the screen.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>The fingers that are down, or came up in this frame.</summary>
    public IReadOnlyList<Touch> Touches { get; } = [];

    /// <summary>How the device is held: the direction of gravity, with (0, -1, 0) when it stands upright.</summary>
    public ReadOnlyReactiveProperty<Vector3> Tilt => _tilt;

    /// <summary>The event system that tells the scene of pointers now.</summary>
    public EventSystem? Events => null;

    /// <summary>A button or finger goes down at a point of the screen.</summary>
    public void Press(int pointer, Vector2 position, PointerButton button = PointerButton.Left) =>
        _arrived.Add(new InputRecord(InputKind.Press, pointer, position, button));

    /// <summary>A pointer is somewhere else now, pressed or not.</summary>
    public void Move(int pointer, Vector2 position) => _arrived.Add(new InputRecord(InputKind.Move, pointer, position));

    /// <summary>A button or finger comes up.</summary>
    public void Release(int pointer, Vector2 position, PointerButton button = PointerButton.Left) =>
        _arrived.Add(new InputRecord(InputKind.Release, pointer, position, button));

    /// <summary>The wheel turns: one unit a notch, upwards and to the right.</summary>
    public void Scroll(Vector2 position, Vector2 amount) =>
        _arrived.Add(new InputRecord(InputKind.Scroll, Mouse, position) { Amount = amount });

    public void Press(Key key) => _arrived.Add(new InputRecord(InputKind.KeyDown, 0, default) { Key = key });

    public void Release(Key key) => _arrived.Add(new InputRecord(InputKind.KeyUp, 0, default) { Key = key });

    /// <summary>The device is held like this now.</summary>
    public void SetTilt(Vector3 gravity) => _tilt.Value = gravity;

    /// <summary>Whether the button, or a finger for the left one, went down in this frame.</summary>
    public bool WentDown(PointerButton button = PointerButton.Left) => false;

    /// <summary>Whether the button or a finger is held.</summary>
    public bool IsDown(PointerButton button = PointerButton.Left) => false;

    /// <summary>Whether the button or the finger came up in this frame.</summary>
    public bool WentUp(PointerButton button = PointerButton.Left) => false;

    public bool WentDown(Key key) => false;
    public bool IsDown(Key key) => false;
    public bool WentUp(Key key) => false;

    /// <summary>Everything on the screen that a pointer can tap, drag or drop on, from the front.</summary>
    public IReadOnlyList<PointerTarget> FindTargets() => [];

    public void Dispose() => _tilt.Dispose();

    /// <summary>Takes over what came in since the last frame.</summary>
    internal void Begin() { }

    /// <summary>Tells the scene of it, in the order of arrival.</summary>
    internal void Dispatch() => _arrived.Clear();
}
