namespace Tovana.Modules.Assets.Trace;

/// <summary>A figure of one or more strokes, each drawn without lifting the finger. It moves with its node.</summary>
public sealed class GeometryContainer : Component
{
    private const float FingerWidth = 50;

    private readonly List<Track> _strokes = [];

    /// <summary>The strokes in their order, seen from the node.</summary>
    public IReadOnlyList<Track> Strokes => _strokes;

    public float Length => _strokes.Sum(static stroke => stroke.Length);

    /// <summary>Whether it is one stroke that ends where it begins.</summary>
    public bool IsClosed => _strokes is [var stroke] && Vector3.Distance(stroke.At(0).Place, stroke.At(stroke.Length).Place) < 1;

    /// <summary>Which way round a closed line goes.</summary>
    public bool IsClockwise
    {
        get
        {
            var points = _strokes[0].Between(0, _strokes[0].Length);
            return points.Zip(points.Skip(1), static (from, to) => (from.X * to.Y) - (to.X * from.Y)).Sum() < 0;
        }
    }

    /// <summary>Adds a stroke. Where the child slips off, it goes on from the last point of the route that it has passed.</summary>
    public GeometryContainer Add(Vector2 start, Route way)
    {
        _strokes.Add(way.From(new(start, 0)));
        return this;
    }

    public void Clear() => _strokes.Clear();

    /// <summary>The figure begins where it ended.</summary>
    public void Reverse()
    {
        Track[] back = [.. _strokes.Select(static stroke => stroke.Back()).Reverse()];
        _strokes.Clear();
        _strokes.AddRange(back);
    }

    /// <summary>The place in the world where so much of the figure is drawn, from 0 to 1.</summary>
    public Vector3 At(float progress)
    {
        var (stroke, distance) = Find(progress);
        return Node.ToWorld(_strokes[stroke].At(distance).Place);
    }

    /// <summary>What is left of a stroke from a distance on, as places in the world: all its points, and no more than a finger's width without one.</summary>
    public IReadOnlyList<Vector3> Rest(int stroke, float distance = 0)
    {
        var way = _strokes[stroke];
        var steps = (int)MathF.Ceiling((way.Length - distance) / FingerWidth);
        return [.. Enumerable.Range(0, steps).Select(i => distance + (i * FingerWidth)).Concat(way.Points.Where(point => point > distance)).Order().Select(place => Node.ToWorld(way.At(place).Place))];
    }

    internal (int Stroke, float Distance) Find(float progress)
    {
        var (stroke, rest) = (0, Math.Clamp(progress, 0, 1) * Length);
        while (stroke < _strokes.Count - 1 && rest >= _strokes[stroke].Length)
            rest -= _strokes[stroke++].Length;
        return (stroke, MathF.Min(rest, _strokes[stroke].Length));
    }
}
