namespace Tovana.Contents.Math.MS401;

/// <summary>A line that is small on its board. On the ground its dots fall like rain, and become a white line, which takes their colour.</summary>
public sealed class MS401_Line : Component
{
    private const float SegmentLength = 420, GrowSeconds = 1.1f, WaitSeconds = 0.35f, FallSeconds = 1, HardenSeconds = 0.8f, ColorSeconds = 0.8f;

    private Node _icon = null!;
    private DotLine _line = null!;

    public LineKind Kind => _line.Kind;

    /// <param name="piece">What the child carries.</param>
    /// <param name="kind">How many ends it has.</param>
    /// <param name="color">Of the line.</param>
    /// <param name="slope">How much it rises to the right, in degrees.</param>
    public static MS401_Line Add(Node piece, LineKind kind, Color color, float slope) => piece.Add<MS401_Line>(own =>
    {
        var icon = LineIcon.Of(kind, color);
        own._icon = piece.Picture(icon, default, order: 30).Node;
        own._line = new Node("line", piece) { LocalAngles = new(0, 0, slope), IsSwitchedOn = false }.Add<DotLine>(line =>
            (line.Kind, line.Length, line.Color, line.SortingOrder, line.HasHeads, line.Fallen, line.Paleness) = (kind, SegmentLength, color, 12, true, 0, 1));
    });

    public async Task Grow()
    {
        var line = _line.Node;
        if (Kind == LineKind.Segment)
            line.LocalPosition = Vector3.Transform(new(-SegmentLength / 2, 0, 0), line.LocalRotation);
        (_icon.IsSwitchedOn, line.IsSwitchedOn) = (false, true);
        Tween.Value(() => _line.Fallen, fallen => _line.Fallen = fallen, FallSeconds, FallSeconds).On(line).Ease(Ease.Linear).After(WaitSeconds);
        await Wait.Seconds(GrowSeconds, Lifetime.Token);
        _line.Harden(HardenSeconds);
        await Wait.Seconds(HardenSeconds, Lifetime.Token);
        Tween.Value(() => _line.Paleness, paleness => _line.Paleness = paleness, 0, ColorSeconds).On(line);
    }
}
