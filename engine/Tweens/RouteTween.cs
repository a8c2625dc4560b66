namespace Tovana.Engine;

/// <summary>Follows a route at an even pace, eased over its whole length.</summary>
public sealed class RouteTween : Tween
{
    private readonly Func<Vector3> _get;
    private readonly Action<Vector3> _set;
    private readonly Route _route;
    private Track? _track;
    private int _passed;

    internal RouteTween(Node node, Func<Vector3> get, Action<Vector3> set, Route route, float length) : base(node, length) =>
        (_get, _set, _route) = (get, set, route);

    private event Action<int>? Passed;

    /// <summary>The direction in which it moves now.</summary>
    public Vector3 Heading { get; private set; }

    protected override float Distance => _route.From(_get()).Length;

    /// <summary>Calls this at each point of the route, with its number from 0 on.</summary>
    public RouteTween OnPoint(Action<int> call)
    {
        Passed += call;
        return this;
    }

    protected override void Begin() => _track = _route.From(_get());

    protected override void StartOver() => _passed = 0;

    protected override void Play(float position)
    {
        Show(position);
        for (var points = _track!.Points; _passed < points.Count && IsActive && points[_passed] <= position * _track.Length;)
        {
            var point = _passed++;
            foreach (var call in Delegate.EnumerateInvocationList(Passed))
                Call(() => call(point));
        }
    }

    protected override void Show(float position)
    {
        (var place, Heading) = _track!.At(position * _track.Length);
        _set(place);
    }
}
