namespace Tovana.Engine;

/// <summary>
/// One finger, or the mouse with one of its buttons, on its way over the scene. It tells at the press: press, prepare;
/// on the way: begin, release when the drag belongs to another node than the press, drag; at the end: release, click, drop, end.
/// </summary>
internal sealed class PointerTrack(EventSystem system, int pointer, PointerButton button)
{
    private PointerEvent _event = new() { Pointer = pointer, Button = button };
    private Vector2 _frameStart;
    private Node? _hovered, _clickable;
    private bool _isDown;

    /// <summary>How far it moves before it drags.</summary>
    private float _slack;

    public int Pointer => pointer;
    public PointerButton Button => button;

    public bool IsDown => _isDown;

    /// <summary>Whether it has pressed nothing that answers, or only what makes way.</summary>
    public bool IsResting => MakesWay(_event.Pressed) && MakesWay(_event.Dragged) && !_event.IsDragging;

    /// <summary>Whether it is down on this, which makes way, or on a part of it.</summary>
    public bool Presses(object whole) => _isDown && IMakesWay.WholeOf(_event.Pressed) == whole;

    private bool IsMouse => pointer == Input.Mouse;

    /// <summary>There are several buttons but only one mouse that enters and leaves.</summary>
    private bool Hovers => button == PointerButton.Left && (IsMouse || _isDown);

    private bool IsWatching => _isDown || Hovers;

    private float Tremble => MathF.Max(system.TapReach, system.DragThreshold);

    public void BeginFrame()
    {
        _frameStart = _event.Position;
        _event.Delta = Vector2.Zero;
    }

    public void Press(Vector2 position)
    {
        // Its release was lost, perhaps to another window.
        if (_isDown)
            Release(_event.Position);
        _event = new PointerEvent { Pointer = pointer, Button = button, PressPosition = position };
        _frameStart = position;
        _isDown = true;
        var hit = Aim(Reach(position), position);
        var node = hit?.Node;
        _event.PressCamera = hit?.Camera;
        if (Hearers.FindUpwards<ISelect>(node) != system.Selected)
            system.Select(null);
        _event.Pressed = Hearers.FindUpwards<IPointerDown>(node);
        Tell<IPointerDown>(_event.Pressed, static (hearer, e) => hearer.OnPointerDown(e));
        _clickable = Hearers.FindUpwards<IPointerClick>(node);
        _event.Pressed ??= _clickable;
        _event.Dragged = Hearers.FindUpwards<IDrag>(node);
        _slack = MeansTap() ? Tremble : system.DragThreshold;
        Tell<IDragPrepare>(_event.Dragged, static (hearer, e) => hearer.OnDragPrepare(e));
    }

    public void Move(Vector2 position, IReadOnlyList<Vector2>? passed = null)
    {
        if (!IsWatching || (position == _event.Position && passed is null))
            return;
        _event.Passed = passed ?? [];
        _event.IsTap &= Vector2.Distance(position, _event.PressPosition) < Tremble;
        Reach(position);
        if (_isDown && HasDrag())
            Drag();
    }

    public void Release(Vector2 position)
    {
        if (!_isDown)
            return;
        Move(position);
        var hit = Reach(position);
        var node = hit?.Node;
        var clicked = Hearers.FindUpwards<IPointerClick>(Aim(hit, position)?.Node) == _clickable || HasGlidedAway(position) ? _clickable : null;
        Tell<IPointerUp>(_event.Pressed, static (hearer, e) => hearer.OnPointerUp(e));
        Tell<IPointerClick>(clicked, static (hearer, e) => hearer.OnPointerClick(e));
        if (_event.IsDragging && HasDrag())
            Tell<IDrop>(Hearers.FindUpwards<IDrop>(node), static (hearer, e) => hearer.OnDrop(e));
        if (_event.IsDragging && HasDrag())
            Tell<IDragEnd>(_event.Dragged, static (hearer, e) => hearer.OnDragEnd(e));
        _isDown = _event.IsDragging = false;
        _event.Pressed = _event.Dragged = _clickable = null;
        if (!IsMouse)
            Hover(null);
    }

    public void Scroll(Vector2 position, Vector2 amount)
    {
        var node = Reach(position)?.Node;
        _event.Scroll = amount;
        Tell<IScroll>(Hearers.FindUpwards<IScroll>(node), static (hearer, e) => hearer.OnScroll(e));
        _event.Scroll = Vector2.Zero;
    }

    /// <summary>A pointer that rests notices, too, when something comes or goes below it.</summary>
    public void Refresh()
    {
        if (IsWatching)
            Reach(_event.Position);
    }

    /// <summary>Whether the finger has stayed where it was, but not what it has pressed: that was meant all the same.</summary>
    private bool HasGlidedAway(Vector2 position) => _event.IsTap
        && !system.Game.Input.Hits.All(position).Any(hit => Hearers.FindUpwards<IPointerClick>(hit.Node) == _clickable);

    /// <summary>Whether something waits here for a tap. Who hears of drags as well tells them apart by itself.</summary>
    private bool MeansTap() => _clickable?.Components.Any(static component =>
        component is IPointerClick and not IDrag && component.IsRunning && (component is not IOpenFor choosy || choosy.IsOpenFor(PointerTargetKind.Tap))) == true;

    /// <summary>What a finger means that touches here: what it hits, or where nothing there hears of it, what lies beside it.</summary>
    private PointerHit? Aim(PointerHit? hit, Vector2 position) =>
        system.Reach > 0 && !HearsTouch(hit?.Node) && system.Game.Input.Hits.Beside(position, system.Reach, static hit => hit.Target is Collider && HearsTouch(hit.Node)) is { } meant ? meant : hit;

    private static bool MakesWay(Node? node) => !node.Alive() || Hearers.Any<IMakesWay>(node);

    private static bool HearsTouch(Node? node) => Hearers.FindUpwards<IPointerClick>(node) is not null || Hearers.FindUpwards<IPointerDown>(node) is not null
        || Hearers.FindUpwards<IDrag>(node) is not null || Hearers.FindUpwards<IColliderPress>(node) is not null;

    private PointerHit? Reach(Vector2 position)
    {
        _event.Position = position;
        _event.Delta = position - _frameStart;
        var hit = system.Game.Input.Hits.First(position);
        _event.Hit = hit?.Node;
        if (Hovers)
            Hover(_event.Hit);
        return hit;
    }

    private void Hover(Node? node)
    {
        while (node is not null && !Hearers.Any<IPointerEnter>(node) && !Hearers.Any<IPointerExit>(node))
            node = node.Parent;
        if (node == _hovered)
            return;
        var left = _hovered;
        _hovered = node;
        Tell<IPointerExit>(left, static (hearer, e) => hearer.OnPointerExit(e));
        Tell<IPointerEnter>(node, static (hearer, e) => hearer.OnPointerEnter(e));
    }

    private void Drag()
    {
        if (!_event.IsDragging)
        {
            if (Vector2.Distance(_event.Position, _event.PressPosition) < _slack)
                return;
            _event.IsDragging = true;
            Tell<IDragBegin>(_event.Dragged, static (hearer, e) => hearer.OnDragBegin(e));
            if (_event.Pressed != _event.Dragged)
            {
                Tell<IPointerUp>(_event.Pressed, static (hearer, e) => hearer.OnPointerUp(e));
                _event.Pressed = _clickable = null;
            }
        }
        Tell<IDrag>(_event.Dragged, static (hearer, e) => hearer.OnDrag(e));
    }

    /// <summary>Whether there is something to drag. Whoever was switched off on the way has lost the drag for good.</summary>
    private bool HasDrag()
    {
        if (Hearers.Any<IDrag>(_event.Dragged))
            return true;
        _event.Dragged = null;
        _event.IsDragging = false;
        return false;
    }

    private void Tell<T>(Node? node, Action<T, PointerEvent> tell) where T : class => Hearers.Tell(node, _event, tell);
}
