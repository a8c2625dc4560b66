namespace Tovana.Modules.Assets.Trace;

/// <summary>A figure of one or more strokes, each drawn without lifting the finger. It moves with its node.</summary>
public sealed class GeometryContainer : Component
{
    private readonly List<Track> _strokes = [];

    /// <summary>The strokes in their order, seen from the node.</summary>
    public IReadOnlyList<Track> Strokes => _strokes;

    public float Length => _strokes.Sum(static stroke => stroke.Length);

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

    /// <summary>A part of a stroke, as places in the world.</summary>
    public IReadOnlyList<Vector3> Between(int stroke, float start, float end) =>
        [.. _strokes[stroke].Between(start, end).Select(Node.ToWorld)];

    internal (int Stroke, float Distance) Find(float progress)
    {
        var (stroke, rest) = (0, Math.Clamp(progress, 0, 1) * Length);
        while (stroke < _strokes.Count - 1 && rest >= _strokes[stroke].Length)
            rest -= _strokes[stroke++].Length;
        return (stroke, MathF.Min(rest, _strokes[stroke].Length));
    }
}
