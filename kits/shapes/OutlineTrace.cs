namespace Tovana.Modules.Shapes;

/// <summary>Lets the outline of a living shape be traced.</summary>
public static class OutlineTrace
{
    private const int RoundPoints = 64;

    /// <summary>How far the finger may stray from the line, as a part of the shape's width.</summary>
    private const float Across = 0.35f;

    /// <summary>Lays a line along its outline that can be traced either way round, from its first corner on, or from the top of what is round.</summary>
    public static TraceInput TraceOutline(this LivingShape shape)
    {
        Vector3[] points = [.. Points(shape.Friend).Select(point => new Vector3(point * shape.Size, 0))];
        var line = shape.Node.Parent!.Trace(new(points[0].X, points[0].Y), Route.Straight([.. points[1..], points[0]]), shape.Friend.Color);
        line.goesEitherWay = true;
        // A finger that cuts across the middle of a small shape doesn't pull the handle around it.
        line.reach = MathF.Min(line.reach, Across * MathF.Min(Extent(points, static point => point.X), Extent(points, static point => point.Y)));
        line.Node.LocalPosition = shape.Node.LocalPosition;
        return line;
    }

    /// <summary>Whoever begins elsewhere sees where the line starts. Whoever cuts across, or only touches the handle, hears to stay on the line.</summary>
    public static void AsksToGoAround(this TraceInput line)
    {
        line.OnDownWrongArea += () => line.Call(line.FromHere);
        line.OnLeftLine += Remind;
        line.OnOnlyTouched += Remind;

        static void Remind() => SoundLoader.PlayFromKeyIfNonePlaying(TraceInput_SoundKey.StayOnLine);
    }

    private static float Extent(Vector3[] points, Func<Vector3, float> axis) => points.Max(axis) - points.Min(axis);

    private static IEnumerable<Vector2> Points(ShapeFriend friend)
    {
        if (friend.Corners.Count > 0)
            return friend.Corners;
        var edge = friend.Outline.Edge(RoundPoints);
        var top = edge.Index().MaxBy(static point => point.Item.Y).Index;
        return edge.Skip(top).Concat(edge.Take(top));
    }
}
