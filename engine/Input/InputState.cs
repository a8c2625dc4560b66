namespace Tovana.Engine;

/// <summary>What is held, and what changed in this frame. The first finger counts as the mouse's left button, and that button as a finger.</summary>
internal sealed class InputState
{
    private readonly TouchList _touches = new();
    private int? _firstFinger;

    // Fields, because both change in place.
    public Switches Buttons, Keys;

    public Vector2 Position { get; private set; }
    public IReadOnlyList<Touch> Touches => _touches.All;

    public void BeginFrame()
    {
        Buttons.BeginFrame();
        Keys.BeginFrame();
        _touches.BeginFrame();
    }

    public void Take(in InputRecord record)
    {
        var isMouse = record.Pointer == Input.Mouse;
        var isTouch = record.Button == PointerButton.Left;
        var finger = isMouse ? 0 : record.Pointer;
        switch (record.Kind)
        {
            case InputKind.KeyDown:
                Keys.Press((int)record.Key);
                return;
            case InputKind.KeyUp:
                Keys.Release((int)record.Key);
                return;
            case InputKind.Press:
                if (!isMouse)
                    _firstFinger ??= finger;
                if (isMouse || _firstFinger == finger)
                    Buttons.Press((int)record.Button);
                if (isTouch)
                    _touches.Press(finger, record.Position);
                break;
            case InputKind.Move:
                _touches.Move(finger, record.Position);
                break;
            case InputKind.Release:
                if (isMouse || _firstFinger == finger)
                    Buttons.Release((int)record.Button);
                if (isTouch)
                    _touches.Release(finger, record.Position);
                break;
        }
        if (isMouse || _firstFinger == finger)
            Position = record.Position;
        if (record.Kind == InputKind.Release && _firstFinger == finger && !isMouse)
            _firstFinger = null;
    }
}
