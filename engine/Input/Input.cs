namespace Tovana.Engine;

/// <summary>
/// Pointers, keys and tilt. The window, a test or a robot puts them in here, between two frames;
/// the next frame shows them to those who ask and tells the scene of them, in the order of their arrival.
/// </summary>
public sealed class Input : IDisposable
{
    /// <summary>The number of the mouse among the pointers; fingers count from 0.</summary>
    public const int Mouse = -1;

    private readonly Game _game;
    private readonly List<InputRecord> _arrived = [];
    private readonly List<InputRecord> _told = [];
    private readonly List<EventSystem> _systems = [];
    private readonly PointerGate _gate;
    private readonly InputState _state = new();
    private readonly ColliderPresses _presses;
    private readonly TiltState _tilt = new();
    private DateTime _lastTime;
    private bool _isLooking;

    internal Input(Game game)
    {
        (_game, _lastTime) = (game, game.Clock.Now);
        _presses = new ColliderPresses(game);
        _gate = new PointerGate(pointer => Events?.IsResting(pointer) != false, (pointer, place) => Events?.IsJoined(pointer, place) == true);
        Hits = new HitFinder(game);
    }

    /// <summary>Whether there is a touch screen. Without one a held mouse still shows among the touches.</summary>
    public bool HasTouchScreen { get; set; }

    /// <summary>Whether several pointers count at a time; otherwise only the first one that has pressed something.</summary>
    public bool IsMultiTouch { get; set; } = true;

    /// <summary>Where the mouse or the first finger is on the screen.</summary>
    public Vector2 Position => _state.Position;

    /// <summary>The fingers that are down, or came up in this frame.</summary>
    public IReadOnlyList<Touch> Touches => _state.Touches;

    /// <summary>How the device is held: the direction of gravity, (0, -1, 0) when it stands upright.</summary>
    public ReadOnlyReactiveProperty<Vector3> Tilt => _tilt.Gravity;

    /// <summary>The event system that tells the scene of pointers now.</summary>
    public EventSystem? Events => _systems.Count > 0 ? _systems[0] : null;

    internal HitFinder Hits { get; }

    /// <summary>A button or finger goes down at a point of the screen.</summary>
    public void Press(int pointer, Vector2 position, PointerButton button = PointerButton.Left) =>
        _arrived.Add(new InputRecord(InputKind.Press, pointer, position, button));

    /// <summary>A pointer is somewhere else now, pressed or not.</summary>
    public void Move(int pointer, Vector2 position)
    {
        var record = new InputRecord(InputKind.Move, pointer, position);
        // A fast mouse reports many places in a frame: the last one counts, and only who paints asks for the others.
        var last = _arrived.FindLastIndex(known => known.Kind != InputKind.Move || known.Pointer == pointer);
        if (last >= 0 && _arrived[last].Kind == InputKind.Move)
        {
            var passed = _arrived[last].Passed ?? [];
            passed.Add(_arrived[last].Position);
            _arrived[last] = record with { Passed = passed };
        }
        else
            _arrived.Add(record);
    }

    /// <summary>A button or finger comes up.</summary>
    public void Release(int pointer, Vector2 position, PointerButton button = PointerButton.Left) =>
        _arrived.Add(new InputRecord(InputKind.Release, pointer, position, button));

    /// <summary>The wheel turns: one unit a notch, upwards and to the right.</summary>
    public void Scroll(Vector2 position, Vector2 amount) =>
        _arrived.Add(new InputRecord(InputKind.Scroll, Mouse, position) { Amount = amount });

    public void Press(Key key) => _arrived.Add(new InputRecord(InputKind.KeyDown) { Key = key });

    public void Release(Key key) => _arrived.Add(new InputRecord(InputKind.KeyUp) { Key = key });

    /// <summary>The device is held like this now.</summary>
    public void SetTilt(Vector3 gravity) => _arrived.Add(new InputRecord(InputKind.Tilt) { Gravity = gravity });

    /// <summary>Whether the button, or a finger for the left one, went down in this frame.</summary>
    public bool WentDown(PointerButton button = PointerButton.Left) => _state.Buttons.WentDown((int)button);

    /// <summary>Whether the button or a finger is held.</summary>
    public bool IsDown(PointerButton button = PointerButton.Left) => _state.Buttons.IsHeld((int)button);

    /// <summary>Whether the button or the finger came up in this frame.</summary>
    public bool WentUp(PointerButton button = PointerButton.Left) => _state.Buttons.WentUp((int)button);

    public bool WentDown(Key key) => _state.Keys.WentDown((int)key);
    public bool IsDown(Key key) => _state.Keys.IsHeld((int)key);
    public bool WentUp(Key key) => _state.Keys.WentUp((int)key);

    /// <summary>Letters come from a keyboard; a '\b' takes back the one before it.</summary>
    public void Type(string letters) => _arrived.Add(new InputRecord(InputKind.Letters) { Letters = letters });

    /// <summary>These letters are still being put together, as those of Korean are; they count when they are typed.</summary>
    public void Compose(string letters) => _arrived.Add(new InputRecord(InputKind.Composition) { Letters = letters });

    /// <summary>What was typed in this frame.</summary>
    public string Typed => _state.Typed;

    /// <summary>What is being put together now.</summary>
    public string Composed => _state.Composed;

    /// <summary>Whether somebody waits for letters; then the window offers its keyboard.</summary>
    public bool IsTypingAwaited => Events?.Selected?.Get<ITakesLetters>() is not null;

    /// <summary>Everything on the screen that a pointer can tap, drag or drop on, from the front.</summary>
    public IReadOnlyList<PointerTarget> FindTargets()
    {
        IReadOnlyList<PointerTarget> found = [];
        Look(() => found = new TargetFinder(_game).Find());
        return found;
    }

    /// <summary>
    /// True before, and false after somebody looks for what lies under a pointer. Who draws a thing elsewhere than it stands puts it there meanwhile.
    /// </summary>
    public event Action<bool>? Looks;

    /// <summary>For how long nothing has come in. That the computer slept counts, too.</summary>
    public TimeSpan Silence => _game.Clock.Now - _lastTime;

    public void Dispose() => _tilt.Dispose();

    /// <summary>Looks for something where it is seen.</summary>
    internal void Look(Action find)
    {
        if (_isLooking)
        {
            find();
            return;
        }
        _isLooking = true;
        Looks?.Invoke(true);
        try
        {
            find();
        }
        finally
        {
            _isLooking = false;
            Looks?.Invoke(false);
        }
    }

    internal void Set(EventSystem system, bool isRunning)
    {
        if (isRunning)
            _systems.Add(system);
        else
            _systems.Remove(system);
    }

    /// <summary>Takes over what came in since the last frame.</summary>
    internal void Begin()
    {
        _state.BeginFrame();
        _told.Clear();
        if (_arrived.Count > 0)
            _lastTime = _game.Clock.Now;
        foreach (var record in _arrived)
            _gate.Take(record, IsMultiTouch, _told);
        foreach (var record in _told)
            _state.Take(record);
        _arrived.Clear();
    }

    /// <summary>Tells the scene of it, in the order of arrival.</summary>
    internal void Dispatch()
    {
        Events?.BeginFrame();
        foreach (var record in _told)
        {
            // What a quick hand drops must know what it lies on.
            if (record.Kind == InputKind.Release && _game.Clock.TimeScale > 0)
                _game.Physics.FindContacts();
            if (record.Kind == InputKind.Tilt)
                _tilt.Set(record.Gravity);
            else
                Events?.Hear(record);
        }
        Events?.EndFrame();
        _tilt.Lean(_state.Keys, _game.Clock.RealStep);
        _presses.Run();
    }
}
