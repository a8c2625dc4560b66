namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// Many children count along a row without lifting their finger. Whatever it slides over is touched, one thing after the other, and no faster than one can count.
/// </summary>
public sealed class CountingFinger : Component
{
    private const float SecondsApart = 0.6f;

    private readonly List<Node> _passed = [];

    private Vector2 _start;
    private Node? _below;
    private bool _slides;
    private double _next;

    /// <summary>Whether the child can know what is asked, and could when the finger came down.</summary>
    private bool _isAsked, _counts;

    /// <summary>What isn't counted yet.</summary>
    public Func<IEnumerable<Node>> left = static () => [];

    /// <summary>Whoever answers has counted, and listens to what is said then.</summary>
    public void Stop() => _passed.Clear();

    protected override void OnUpdate()
    {
        _isAsked |= Interact.Above(Node) is not { CanInteract: false };
        if (Game.Input.WentDown())
            (_start, _below, _slides, _counts) = (Game.Input.Position, Below(), false, _isAsked);
        else if (_counts && Game.Input.IsDown())
            Follow();
        if (_passed.Count > 0 && Game.Clock.Time >= _next)
            TouchNext();
    }

    private void Follow()
    {
        var below = Below();
        // Who stays on one thing taps it.
        if (below == _below || (!_slides && Vector2.Distance(_start, Game.Input.Position) <= Fingertip.Tremble))
            return;
        if (!_slides)
            Pass(_below);
        Pass(below);
        (_below, _slides) = (below, true);
    }

    private Node? Below() => Game.Input.Events?.NodeAt(Game.Input.Position) is { } touched ? left().FirstOrDefault(touched.IsBelow) : null;

    private void Pass(Node? thing)
    {
        if (thing is not null && !_passed.Contains(thing))
            _passed.Add(thing);
    }

    private void TouchNext()
    {
        var thing = _passed[0];
        _passed.RemoveAt(0);
        if (!left().Contains(thing) || Game.Screen.MainCamera is not { } camera)
            return;
        _next = Game.Clock.Time + SecondsApart;
        var touch = new PointerEvent { Position = camera.WorldToScreen(thing.Position), PressCamera = camera, Pressed = thing };
        foreach (var hearer in thing.Components.OfType<IPointerClick>().ToArray())
            hearer.OnPointerClick(touch);
    }
}
