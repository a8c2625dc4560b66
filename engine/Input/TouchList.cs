namespace Tovana.Engine;

/// <summary>The fingers on the screen and their phases, one phase a frame: a quick tap ends in the frame after its beginning.</summary>
internal sealed class TouchList
{
    private readonly List<Touch> _touches = [];
    private readonly List<int> _lifted = [];

    public IReadOnlyList<Touch> All => _touches;

    public void BeginFrame()
    {
        _touches.RemoveAll(static touch => touch.Phase == TouchPhase.Ended);
        for (var i = 0; i < _touches.Count; i++)
            _touches[i] = _touches[i] with
            {
                Phase = _lifted.Contains(_touches[i].Finger) ? TouchPhase.Ended : TouchPhase.Stationary,
                Delta = Vector2.Zero,
            };
        _lifted.Clear();
    }

    public void Press(int finger, Vector2 position)
    {
        // Its last release may have got lost, with a window that was closed over the app.
        if (IndexOf(finger) is var lost and >= 0)
            _touches.RemoveAt(lost);
        _touches.Add(new Touch(finger, TouchPhase.Began, position, Vector2.Zero));
    }

    public void Move(int finger, Vector2 position)
    {
        var i = IndexOf(finger);
        if (i < 0 || _touches[i].Position == position)
            return;
        var touch = _touches[i];
        _touches[i] = touch with
        {
            Phase = touch.Phase == TouchPhase.Began ? TouchPhase.Began : TouchPhase.Moved,
            Position = position,
            Delta = touch.Delta + position - touch.Position,
        };
    }

    public void Release(int finger, Vector2 position)
    {
        Move(finger, position);
        var i = IndexOf(finger);
        if (i < 0)
            return;
        if (_touches[i].Phase == TouchPhase.Began)
            _lifted.Add(finger);
        else
            _touches[i] = _touches[i] with { Phase = TouchPhase.Ended };
    }

    private int IndexOf(int finger) => _touches.FindLastIndex(touch => touch.Finger == finger && touch.Phase != TouchPhase.Ended);
}
