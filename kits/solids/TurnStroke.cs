namespace Tovana.Modules.Solids;

/// <summary>One stroke of a finger over a solid: its way, and how far the solid turns, to the right, upwards or against the clock.</summary>
internal readonly record struct TurnStroke(TurnWays Kind, float Angle)
{
    private const int MostStrokes = 3, PointsOnRing = 12;

    /// <summary>So near to the middle a finger goes round nothing.</summary>
    private const float Still = 60;

    /// <summary>From face to face of all solids; the nearest rest does what is missing.</summary>
    private static readonly TurnStroke[] s_all =
    [
        .. from angle in new[] { 90, -90, 60, -60, 120, -120 }
           from way in new[] { TurnWays.Up, TurnWays.Across, TurnWays.Round }
           select new TurnStroke(way, float.DegreesToRadians(angle)),
    ];

    /// <summary>What a step of the finger does, seen from the middle of the solid.</summary>
    public static TurnStroke Between(TurnWays way, Vector3 from, Vector3 to, float radiansAUnit) => new(way, way switch
    {
        TurnWays.Across => (to.X - from.X) * radiansAUnit,
        TurnWays.Up => (to.Y - from.Y) * radiansAUnit,
        _ => MathF.Min(from.Length(), to.Length()) < Still ? 0 : MathF.Atan2((from.X * to.Y) - (from.Y * to.X), (from.X * to.X) + (from.Y * to.Y)),
    });

    /// <summary>The first of the fewest strokes after which it lies so.</summary>
    public static TurnStroke? Find(Solid solid, Quaternion from, TurnWays ways, Func<Quaternion, bool> isWanted)
    {
        if (isWanted(from))
            return null;
        var strokes = s_all.Where(stroke => ways.HasFlag(stroke.Kind)).ToArray();
        var reached = strokes.Select(stroke => (First: stroke, Turn: solid.Rest(stroke.Turn(from)))).ToArray();
        for (var i = 0; i < MostStrokes; i++)
        {
            foreach (var (first, turn) in reached)
                if (isWanted(turn))
                    return first;
            reached = [.. reached
                .SelectMany(_ => strokes, (before, stroke) => (before.First, Turn: solid.Rest(stroke.Turn(before.Turn))))
                .DistinctBy(next => (solid.FaceTowards(-Vector3.UnitY, next.Turn), solid.FaceTowards(Vector3.UnitZ, next.Turn)))];
        }
        return null;
    }

    public Quaternion Turn(Quaternion before) => Quaternion.Normalize(Quaternion.Concatenate(before, Kind switch
    {
        TurnWays.Across => Quaternion.CreateFromAxisAngle(Vector3.UnitY, Angle),
        TurnWays.Up => Quaternion.CreateFromAxisAngle(Vector3.UnitX, -Angle),
        _ => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Angle),
    }));

    /// <summary>Where the finger goes, seen from the middle of the solid.</summary>
    public IEnumerable<Vector2> Way(float radiansAUnit, float ring)
    {
        var (angle, half) = (Angle, Angle / radiansAUnit / 2);
        return Kind switch
        {
            TurnWays.Across => [new(-half, 0), new(half, 0)],
            TurnWays.Up => [new(0, -half), new(0, half)],
            _ => Enumerable.Range(0, PointsOnRing + 1)
                .Select(i => (MathF.PI / 2) + (angle * (((float)i / PointsOnRing) - 0.5f)))
                .Select(at => new Vector2(MathF.Cos(at), MathF.Sin(at)) * ring),
        };
    }
}
