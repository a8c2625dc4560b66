namespace Tovana.Modules.Shapes;

/// <summary>A shape in two halves: one lies in its place, and the child brings the other; or the first to the other, and both come back. Then it is whole, and alive.</summary>
public sealed class Halves
{
    private const float Depth = 26, WaveLength = 124, Far = 1000, PlaceMargin = 10;
    private const int CutPoints = 60;

    public required LivingShape Whole { get; init; }

    public required LoosePiece Left { get; init; }

    public required LoosePiece Right { get; init; }

    /// <summary>Shows where the other half is missing.</summary>
    public required Node Gap { get; init; }

    public required DropPlace Place { get; init; }

    /// <param name="stage">Holds all of it.</param>
    /// <param name="friend">Who they become.</param>
    /// <param name="edge">How it is cut, from top to bottom.</param>
    /// <param name="at">The place of the origin of its outline.</param>
    /// <param name="rightAt">The place of the middle of the half that is brought.</param>
    /// <param name="size">Of all.</param>
    /// <param name="order">From back to front.</param>
    public static Halves Add(Node stage, ShapeFriend friend, CutEdge edge, Vector2 at, Vector2 rightAt, float size, int order)
    {
        var side = LeftOf(edge, friend.Outline.Bounds);
        var (left, right) = (friend.Outline.Common(side), friend.Outline.Cut(side));
        var gap = stage.Picture(DrawGap(friend, right, edge), at, 2 * Far, order).Node;
        gap.LocalScale = new(size);
        var piece = LivingShape.Add(stage, new($"right half, {edge}", friend.Color, right), rightAt - (right.Bounds.Center * size), size, order + 20);
        piece.Touchable(PlaceMargin);
        piece.AddBrightEdge();
        var whole = LivingShape.Add(stage, friend, at, size, order + 10);
        var place = new Node($"place of {edge}", stage) { LocalPosition = new(at, 0) };
        place.Area(whole.Area.Size, whole.Area.Center);
        var own = piece.Node.Add<LoosePiece>();
        var first = LivingShape.Add(stage, new($"left half, {edge}", friend.Color, left), at, size, order + 5);
        first.Touchable(PlaceMargin);
        var partner = first.Node.Add<LoosePiece>();
        // The hand only shows the way up.
        piece.Node.Add<DropPlace>(there => (there.Takes, there.Wants) = (half => half == partner, static _ => false));
        return new()
        {
            Whole = whole,
            Left = partner,
            Right = own,
            Gap = gap,
            // Both halves have the origin of the whole.
            Place = place.Add<DropPlace>(there => there.Takes = half => half == own),
        };
    }

    private static Picture DrawGap(ShapeFriend friend, Shape right, CutEdge edge) => Picture.Draw($"gap of {friend.Name} {edge}", 2 * Far, 2 * Far, p =>
    {
        p.Fill(right, Color.White.WithAlpha(0.6f));
        p.Stroke(right, friend.Color.WithAlpha(0.35f), 5);
    });

    /// <summary>All that lies left of the cut.</summary>
    private static Shape LeftOf(CutEdge edge, Rect area) => Shape.Polygon(
    [
        new(-Far, area.Top + 10),
        .. Enumerable.Range(0, CutPoints + 1).Select(i => new Vector2(area.Center.X + (Depth * Swing(edge, area.Height / WaveLength * i / CutPoints)), area.Top + 10 - ((area.Height + 20) * i / CutPoints))),
        new(-Far, area.Bottom - 10),
    ]);

    private static float Swing(CutEdge edge, float turns) => edge switch
    {
        CutEdge.Wave => MathF.Sin(turns * MathF.Tau),
        CutEdge.Zigzag => (4 * MathF.Abs((turns * 1.6f % 1) - 0.5f)) - 1,
        _ => 0,
    };
}
