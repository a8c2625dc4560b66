/*
 * Holds a collider's corners and radius in world coordinates and answers questions about them by
 * handing one piece after another to Convex. Place fills the state that all queries read, so it
 * has to run again whenever shape or node changes. Until then there are no points, and nothing is
 * contained, touched or hit. SimulatedThing watches Version to learn that it should compare the
 * points again.
 */
namespace Tovana.Engine;

/// <summary>A collider's shape where it is in the world.</summary>
internal sealed class PlacedShape
{
    /// <summary>
    /// How far beyond an edge Border looks for a neighbouring piece.
    /// </summary>
    private const float Hair = 0.01f;

    private Vector2[] _points = [];
    /// <summary>
    /// Loops advance by this length, so it must not be 0 while there are points, and it must divide
    /// their number.
    /// </summary>
    private int _pieceLength = 1;
    private float _radius;

    public Rect Bounds { get; private set; }

    /// <summary>Counts how often it was placed anew.</summary>
    public int Version { get; private set; }

    /// <summary>The corners of all pieces, one piece after the other.</summary>
    public ReadOnlySpan<Vector2> Points => _points;

    public int PieceLength => _pieceLength;

    /// <summary>By how much each piece is grown.</summary>
    public float Radius => _radius;

    public void Place(in ColliderShape shape, in Matrix4x4 world)
    {
        if (_points.Length != shape.Points.Length)
            _points = new Vector2[shape.Points.Length];
        _pieceLength = shape.PieceLength;
        // Rises even when the points come out the same; whoever compares versions must still check
        // for a real change.
        Version++;
        // A circle stays a circle under uneven scaling and takes the larger scale: radius 10
        // scaled by 2 and 1 becomes 20.
        _radius = shape.Radius * MathF.Max(new Vector2(world.M11, world.M12).Length(), new Vector2(world.M21, world.M22).Length());
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (var i = 0; i < _points.Length; i++)
        {
            var point = _points[i] = Vector2.Transform(shape.Points[i], world);
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }
        Bounds = _points.Length == 0 ? default : Rect.FromEdges(min.X, min.Y, max.X, max.Y).Grow(_radius);
    }

    public bool Contains(Vector2 point)
    {
        // The bounds include the radius, so this quick refusal loses no hit.
        if (point.X < Bounds.Left || point.X > Bounds.Right || point.Y < Bounds.Bottom || point.Y > Bounds.Top)
            return false;
        for (var i = 0; i < _points.Length; i += _pieceLength)
            if (Convex.Contains(Piece(i), _radius, point))
                return true;
        return false;
    }

    public bool Touches(PlacedShape other)
    {
        if (!Bounds.Overlaps(other.Bounds))
            return false;
        for (var i = 0; i < _points.Length; i += _pieceLength)
            for (var j = 0; j < other._points.Length; j += other._pieceLength)
                if (Convex.Touch(Piece(i), _radius, other.Piece(j), other._radius))
                    return true;
        return false;
    }

    /// <summary>The nearest point of the border, and the direction away from the collider there.</summary>
    public (Vector2 Point, Vector2 Normal) Border(Vector2 point)
    {
        var isInside = Contains(point);
        (Vector2 Point, Vector2 Normal) nearest = (point, Vector2.UnitY);
        var least = float.MaxValue;
        for (var i = 0; i < _points.Length; i++)
        {
            // The last corner of a piece leads back to its own first, not into the next piece:
            // with length 3, corner 5 is followed by 3.
            var next = i % _pieceLength == _pieceLength - 1 ? i - _pieceLength + 1 : i + 1;
            var line = Convex.NearestOnLine(_points[i], _points[next], point);
            // Inside a piece without radius the way out leads from the point to the edge; from
            // outside it leads from the edge to the point.
            var away = isInside && _radius == 0 ? line - point : point - line;
            // A point exactly on the line has no direction, and normalizing zero would give NaN,
            // so up is taken.
            away = away == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(away);
            var border = line + (away * _radius);
            var distance = Vector2.DistanceSquared(border, point);
            // Where two pieces meet there is no border.
            if (distance >= least || (isInside && Contains(border + (away * Hair))))
                continue;
            (least, nearest) = (distance, (border, away));
        }
        // Without points, or when every edge was passed over, this is still the given point with
        // up as its normal.
        return nearest;
    }

    /// <summary>The first point of the way, and the outward direction of the edge there.</summary>
    public (float Distance, Vector2 Normal)? Ray(Vector2 from, Vector2 direction)
    {
        (float Distance, Vector2 Normal)? first = null;
        for (var i = 0; i < _points.Length; i += _pieceLength)
            if (Convex.Ray(Piece(i), _radius, from, direction) is { } hit && (first is not { } known || hit.Distance < known.Distance))
                first = hit;
        return first;
    }

    private ReadOnlySpan<Vector2> Piece(int start) => _points.AsSpan(start, _pieceLength);
}
