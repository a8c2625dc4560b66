namespace Tovana.Engine;

/// <summary>A route measured from its start, so that one can walk it at an even speed, or find a place on it.</summary>
public sealed class Track
{
    private const int StepsPerCurve = 24;

    private readonly List<(float Distance, Vector3 Place)> _steps = [];
    private readonly List<float> _points = [];

    internal Track(Vector3 start, IEnumerable<Route.Piece> pieces)
    {
        _steps.Add((0, start));
        foreach (var piece in pieces)
        {
            // Two equal points lie at the same place of the way, whatever its curve would make between them.
            var steps = piece.From == piece.To ? 0 : piece.IsStraight ? 1 : StepsPerCurve;
            for (var i = 1; i <= steps; i++)
                Add(i == steps ? piece.To : piece.At((float)i / steps));
            _points.Add(Length);
        }
    }

    private Track(Track other)
    {
        _steps.AddRange(Enumerable.Reverse(other._steps).Select(step => (other.Length - step.Distance, step.Place)));
        _points.AddRange(Enumerable.Reverse(other._points).Skip(1).Select(point => other.Length - point));
        _points.Add(other.Length);
    }

    public float Length => _steps[^1].Distance;

    /// <summary>How far from the start each point of the route lies.</summary>
    public IReadOnlyList<float> Points => _points;

    /// <summary>The place at a distance from the start, and the direction in which the way leads there.</summary>
    public (Vector3 Place, Vector3 Heading) At(float distance)
    {
        if (_steps.Count == 1)
            return (_steps[0].Place, Vector3.Zero);
        var next = StepTo(distance);
        var (from, to) = (_steps[next - 1], _steps[next]);
        var share = Math.Clamp((distance - from.Distance) / (to.Distance - from.Distance), 0, 1);
        return (share == 1 ? to.Place : Vector3.Lerp(from.Place, to.Place, share), Vector3.Normalize(to.Place - from.Place));
    }

    /// <summary>The same way from its end to its start.</summary>
    public Track Back() => new(this);

    /// <summary>The places that make up the way from one distance on to another, both included.</summary>
    public IReadOnlyList<Vector3> Between(float start, float end) =>
        [At(start).Place, .. _steps.Where(step => step.Distance > start && step.Distance < end).Select(static step => step.Place), At(end).Place];

    /// <summary>
    /// How far one gets who slides from a distance on as long as that leads nearer to a point. Other parts of the way that also lie near there
    /// don't count, unless they begin within the slack.
    /// </summary>
    public float SlideTo(Vector3 point, float from, float slack = 0)
    {
        var (best, nearest) = (from, Vector3.DistanceSquared(At(from).Place, point));
        for (var i = _steps.Count > 1 ? StepTo(from) : _steps.Count; i < _steps.Count && _steps[i - 1].Distance <= best + slack; i++)
        {
            var (start, end) = (_steps[i - 1], _steps[i]);
            var length = end.Distance - start.Distance;
            var along = Vector3.Dot(point - start.Place, end.Place - start.Place) / length;
            var distance = start.Distance + Math.Clamp(along, MathF.Max(0, from - start.Distance), length);
            if (Vector3.DistanceSquared(At(distance).Place, point) is var rest && rest < nearest)
                (best, nearest) = (distance, rest);
        }
        return best;
    }

    /// <summary>The first step that reaches a distance.</summary>
    private int StepTo(float distance)
    {
        var next = 1;
        for (var last = _steps.Count - 1; next < last;)
        {
            var middle = (next + last) / 2;
            if (_steps[middle].Distance < distance)
                next = middle + 1;
            else
                last = middle;
        }
        return next;
    }

    private void Add(Vector3 place)
    {
        var step = Vector3.Distance(_steps[^1].Place, place);
        if (step > 0)
            _steps.Add((Length + step, place));
    }
}
