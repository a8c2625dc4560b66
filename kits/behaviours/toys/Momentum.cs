namespace Tovana.Modules.Pabbo;

/// <summary>How fast a finger is when it lets go: the last quarter of a second counts, and only as far as it went one way.</summary>
public sealed class Momentum
{
    private const float Moment = 0.25f, Shortest = 0.02f;

    private readonly List<(double Time, Vector2 Place)> _way = [];

    /// <summary>Forgets what was before.</summary>
    public void Begin(double time, Vector3 finger)
    {
        _way.Clear();
        Mark(time, finger);
    }

    /// <summary>Where the finger is now.</summary>
    public void Mark(double time, Vector3 finger) => _way.Add((time, new(finger.X, finger.Y)));

    /// <summary>How fast it is at this time, in units a second.</summary>
    public Vector2 At(double now)
    {
        var last = _way.Count - 1;
        var first = last;
        while (first > 0 && _way[first - 1].Time >= now - Moment && Vector2.Dot(StepTo(first), StepTo(last)) > 0)
            first--;
        return (_way[last].Place - _way[first].Place) / MathF.Max(Shortest, (float)(now - _way[first].Time));
    }

    private Vector2 StepTo(int mark) => _way[mark].Place - _way[mark - 1].Place;
}
