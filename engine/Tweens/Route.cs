namespace Tovana.Engine;

/// <summary>A way through points, for <see cref="NodeTweens.MoveAlong"/>. It begins wherever the one who follows it stands.</summary>
public sealed class Route
{
    private readonly Func<Vector3, IEnumerable<Piece>> _pieces;

    private Route(Func<Vector3, IEnumerable<Piece>> pieces) => _pieces = pieces;

    public static Route Straight(params IReadOnlyList<Vector3> points) => new(start =>
        points.Select((point, i) => new Piece(i == 0 ? start : points[i - 1], point)));

    /// <summary>One soft curve through all points.</summary>
    public static Route Smooth(params IReadOnlyList<Vector3> points) => new(start =>
    {
        Vector3[] all = [start, .. points];
        return points.Select((to, i) =>
        {
            // The curve passes each point in the direction from its predecessor to its successor.
            var from = all[i];
            var before = all[Math.Max(0, i - 1)];
            var after = all[Math.Min(all.Length - 1, i + 2)];
            return new Piece(from, from + ((to - before) / 6), to - ((after - from) / 6), to);
        });
    });

    /// <summary>Curves that are bent by hand: after each point come the two control points of the way to it.</summary>
    public static Route Bent(params IReadOnlyList<Vector3> points) => new(start =>
        points.Chunk(3).Select((piece, i) => new Piece(i == 0 ? start : points[(3 * i) - 3], piece[1], piece[2], piece[0])));

    /// <summary>The same way, measured, for who begins here.</summary>
    public Track From(Vector3 start) => new(start, _pieces(start));

    /// <summary>A part of the way from one point to the next, bent by two control points.</summary>
    internal readonly record struct Piece(Vector3 From, Vector3 Control1, Vector3 Control2, Vector3 To)
    {
        public Piece(Vector3 from, Vector3 to) : this(from, from, to, to) { }

        public bool IsStraight => Control1 == From && Control2 == To;

        public Vector3 At(float t)
        {
            var rest = 1 - t;
            return (rest * rest * rest * From) + (3 * rest * rest * t * Control1) + (3 * rest * t * t * Control2) + (t * t * t * To);
        }
    }
}
