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
    public string Typed { get; private set; } = "";
    public string Composed { get; private set; } = "";

    public void BeginFrame()
    {
        Buttons.BeginFrame();
        Keys.BeginFrame();
        _touches.BeginFrame();
        Typed = "";
    }

    public void Take(in InputRecord record)
    {
        switch (record.Kind)
        {
            case InputKind.KeyDown:
                Keys.Press((int)record.Key);
                break;
            case InputKind.KeyUp:
                Keys.Release((int)record.Key);
                break;
            case InputKind.Letters:
                Typed += record.Letters;
                break;
            case InputKind.Composition:
                Composed = record.Letters ?? "";
                break;
            case InputKind.Press or InputKind.Move or InputKind.Release or InputKind.Scroll:
                TakePointer(record);
                break;
        }
    }

    private void TakePointer(in InputRecord record)
    {
        var (pointer, button) = (record.Pointer, (int)record.Button);
        if (record.Kind == InputKind.Press && pointer != Input.Mouse)
            _firstFinger ??= pointer;
        var isMouse = pointer == Input.Mouse || pointer == _firstFinger;
        if (isMouse)
            Position = record.Position;

        var finger = Math.Max(0, pointer);
        var isTouch = record.Button == PointerButton.Left;
        if (record.Kind == InputKind.Move)
            _touches.Move(finger, record.Position);
        else if (record.Kind == InputKind.Press)
        {
            if (isMouse)
                Buttons.Press(button);
            if (isTouch)
                _touches.Press(finger, record.Position);
        }
        else if (record.Kind == InputKind.Release)
        {
            if (isMouse)
                Buttons.Release(button);
            if (isTouch)
                _touches.Release(finger, record.Position);
            if (pointer == _firstFinger)
                _firstFinger = null;
        }
    }
}
