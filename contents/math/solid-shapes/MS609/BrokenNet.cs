namespace Tovana.Contents.Math.MS609;

/// <summary>A flat net in which some faces are missing. All of them are equal, so each fits wherever one is missing.</summary>
public sealed class BrokenNet : Component
{
    private const float FlySeconds = 0.5f, TouchSize = 130;

    private readonly List<(LoosePiece Piece, Vector2 Out)> _loose = [];

    /// <summary>How the face lay that is missing in a gap.</summary>
    private readonly Dictionary<Node, float> _angles = [];

    /// <summary>What the child puts back.</summary>
    public IEnumerable<LoosePiece> Loose => _loose.Select(static face => face.Piece);

    /// <param name="parent">Where it lies; its size is the parent's.</param>
    /// <param name="outside">Where the missing faces fly, seen from the parent.</param>
    public static BrokenNet Add(Node parent, Solid solid, IReadOnlyList<Vector2> outside, int order)
    {
        var net = new Node("broken net", parent).Add<BrokenNet>();
        // The outermost ones come off most easily.
        var faces = solid.NetOf().OrderBy(static face => Middle(face).Length()).ToArray();
        var kept = faces[..^outside.Count];
        Node[] rest = [.. kept.Select(face => net.Show(Draw(solid, face), face, order).Node)];
        foreach (var (face, place) in faces[^outside.Count..].Zip(outside.OrderBy(static place => place.X).ToArray()))
            net.AddLoose(solid, face, place, order);
        // Whoever lets go of one anywhere on the net has brought it.
        foreach (var gap in net._angles.Keys)
            gap.Get<DropPlace>()!.BelongsTo([.. rest, .. net._angles.Keys]);
        return net;
    }

    /// <summary>The loose faces fly out of the net.</summary>
    public async Task Break(CancellationToken token)
    {
        await Task.WhenAll(_loose.Select(face => face.Piece.Node.MoveLocalTo(face.Out, FlySeconds).Ease(Ease.OutBack).Finished(token)));
        foreach (var piece in Loose)
            piece.KeepHome();
    }

    private static Vector2 Middle(Vector2[] face) => face.Aggregate(static (sum, corner) => sum + corner) / face.Length;

    private static float Angle(Vector2[] face) => float.RadiansToDegrees(MathF.Atan2((face[0] - Middle(face)).Y, (face[0] - Middle(face)).X));

    private static Picture Draw(Solid solid, Vector2[] face) => Draw($"face of {solid} {Angle(face):0}", face, solid.Color, solid.Color.Darker(0.38f));

    private static Picture Draw(string name, Vector2[] face, Color color, Color edge)
    {
        var middle = Middle(face);
        var shape = Shape.Polygon([.. face.Select(corner => corner - middle)]);
        var reach = 2 * (face.Max(corner => Vector2.Distance(corner, middle)) + 4);
        return Picture.Draw(name, reach, reach, p =>
        {
            p.Fill(shape, color);
            p.Stroke(shape, edge, 4);
        });
    }

    private SpriteRenderer Show(Picture picture, Vector2[] face, int order) => Node.Picture(picture, Middle(face), order: order);

    private void AddLoose(Solid solid, Vector2[] face, Vector2 outside, int order)
    {
        var gap = Show(Draw($"gap in {solid} {Angle(face):0}", face, Color.White.WithAlpha(0.75f), solid.Color.Lighter(0.35f)), face, order - 1).Node;
        gap.Area(new(TouchSize));
        gap.Add<DropPlace>(place => place.Takes = piece => Loose.Contains(piece));
        var node = Show(Draw(solid, face), face, order + 10).Node;
        node.Area(new(TouchSize));
        var piece = node.Add<LoosePiece>();
        var (angle, sides) = (Angle(face), face.Length);
        piece.Dropped += drop =>
        {
            if (drop is { IsRight: true, Place: { } place })
                node.TurnLocalTo(Turn(angle, place.Node, sides), 0.2f);
        };
        _loose.Add((piece, outside));
        _angles[gap] = angle;
    }

    /// <summary>The smallest turn after which it fills the gap: it looks the same after each side.</summary>
    private float Turn(float own, Node gap, int sides)
    {
        var step = 360f / sides;
        var turn = (_angles[gap] - own) % step;
        return turn > step / 2 ? turn - step : turn < -step / 2 ? turn + step : turn;
    }
}
