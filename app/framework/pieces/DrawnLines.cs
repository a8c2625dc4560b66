namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Lines that are out of sight until they are drawn before one's eyes.</summary>
public sealed class DrawnLines : Component
{
    private readonly List<(LineRenderer Line, Vector2[] Points, float Length)> _lines = [];

    internal static DrawnLines Add(Node parent, IEnumerable<IReadOnlyList<Vector2>> lines, Vector2 at, float width, Color color, int order)
    {
        var drawn = new Node("lines", parent) { LocalPosition = new(at, 0) }.Add<DrawnLines>();
        foreach (var points in lines)
            drawn._lines.Add((new Node("line", drawn.Node).Add<LineRenderer>(line =>
                (line.FollowsNode, line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (true, width, width, color, SortingLayers.Object, order)),
                [.. points], points.Zip(points.Skip(1), Vector2.Distance).Sum()));
        return drawn;
    }

    /// <summary>All of them grow at the same time, each from its first point.</summary>
    public Task Grow(float seconds) => Draw(seconds, share =>
    {
        foreach (var (line, points, length) in _lines)
            Show(line, points, share * length);
    });

    /// <summary>A pen draws one after the other.</summary>
    public Task Write(float seconds) => Draw(seconds, share =>
    {
        var way = share * _lines.Sum(static line => line.Length);
        foreach (var (line, points, length) in _lines)
        {
            Show(line, points, way);
            way -= length;
        }
    });

    private Task Draw(float seconds, Action<float> show) => Tween.Between(0, 1, seconds, show).On(this).Finished(Lifetime.Token);

    /// <summary>As much of a line as its way is long.</summary>
    private static void Show(LineRenderer line, Vector2[] points, float way)
    {
        var shown = new List<Vector3>();
        for (var i = 0; i < points.Length && way > 0; i++)
        {
            var step = i == 0 ? 0 : Vector2.Distance(points[i - 1], points[i]);
            shown.Add(new(step > way ? Vector2.Lerp(points[i - 1], points[i], way / step) : points[i], 0));
            way -= step;
        }
        line.SetPoints([.. shown]);
    }
}
