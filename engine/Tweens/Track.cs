namespace Tovana.Engine;

/// <summary>A route measured from its start, so that one can walk it at an even speed.</summary>
internal sealed class Track
{
    private const int StepsPerCurve = 24;

    private readonly List<(float Distance, Vector3 Place)> _steps = [];
    private readonly List<float> _points = [];

    public Track(Vector3 start, IEnumerable<Route.Piece> pieces)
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

    public float Length => _steps[^1].Distance;

    /// <summary>How far from the start each point of the route lies.</summary>
    public IReadOnlyList<float> Points => _points;

    /// <summary>The place at a distance from the start, and the direction in which the way leads there.</summary>
    public (Vector3 Place, Vector3 Heading) At(float distance)
    {
        if (_steps.Count == 1)
            return (_steps[0].Place, Vector3.Zero);
        var next = 1;
        for (var last = _steps.Count - 1; next < last;)
        {
            var middle = (next + last) / 2;
            if (_steps[middle].Distance < distance)
                next = middle + 1;
            else
                last = middle;
        }
        var (from, to) = (_steps[next - 1], _steps[next]);
        var share = Math.Clamp((distance - from.Distance) / (to.Distance - from.Distance), 0, 1);
        return (share == 1 ? to.Place : Vector3.Lerp(from.Place, to.Place, share), Vector3.Normalize(to.Place - from.Place));
    }

    private void Add(Vector3 place)
    {
        var step = Vector3.Distance(_steps[^1].Place, place);
        if (step > 0)
            _steps.Add((Length + step, place));
    }
}
