namespace Tovana.Contents.Math.MS609;

/// <summary>A jewel that falls on the table and breaks into three pieces. Somebody small pushes them together again.</summary>
public sealed class ShatteredGem : Component
{
    private const float Size = 230, High = 900, FallSeconds = 2, FlySeconds = 0.5f, Pace = 500, Beside = 110, GripSeconds = 0.25f, RestSeconds = 0.5f;

    private static readonly (Vector2 At, float Turn)[] s_away = [(new(-330, -60), 40), (new(330, -70), -35), (new(40, -150), 20)];

    private Node _whole = null!;
    private Node[] _pieces = [];

    public static ShatteredGem Add(Node parent, Vector2 at, int order)
    {
        var gem = new Node("gem", parent) { LocalPosition = new(at, 0) }.Add<ShatteredGem>();
        gem._pieces = [.. Enumerable.Range(0, s_away.Length).Select(i => gem.Node.Picture(Piece(i), default, Size, order).Node)];
        gem._whole = gem.Node.Picture(Pictures.Get("gem stone"), new(0, High), Size, order + 1).Node;
        foreach (var piece in gem._pieces)
            piece.IsSwitchedOn = false;
        return gem;
    }

    public Task Fall(CancellationToken token) => _whole.MoveLocalTo(Vector2.Zero, FallSeconds).Ease(Ease.Linear).Finished(token);

    public Task Break(CancellationToken token)
    {
        _whole.IsSwitchedOn = false;
        foreach (var piece in _pieces)
            piece.IsSwitchedOn = true;
        return Task.WhenAll(_pieces.Zip(s_away, (piece, away) =>
        {
            piece.TurnLocalTo(away.Turn, FlySeconds);
            return piece.MoveLocalTo(away.At, FlySeconds).Ease(Ease.OutQuad).Finished(token);
        }));
    }

    /// <summary>Brings piece after piece back to the middle.</summary>
    /// <param name="brought">Called with each piece that is back.</param>
    public async Task Mend(SkeletonRenderer helper, Action<Node> brought, CancellationToken token)
    {
        foreach (var piece in _pieces)
        {
            // From outside, so that it pushes.
            var side = new Vector3(piece.LocalPosition.X < 0 ? -Beside : Beside, -40, 0);
            await Walk(helper, piece.Position + side, token);
            await Wait.Seconds(GripSeconds, token);
            var way = Node.Position - piece.Position;
            piece.TurnLocalTo(0, way.Length() / Pace);
            piece.MoveTo(Node.Position, way.Length() / Pace).Ease(Ease.Linear);
            await Walk(helper, Node.Position + side, token);
            brought(piece);
            await Wait.Seconds(RestSeconds, token);
        }
        await Walk(helper, Node.Position + new Vector3(0, -Beside, 0), token);
    }

    /// <summary>The pieces become one stone again.</summary>
    public void Heal(float seconds)
    {
        _whole.ExFadeActive(true, 1.5f * seconds);
        foreach (var piece in _pieces)
            piece.ExFadeActive(false, seconds);
    }

    private static Task Walk(SkeletonRenderer helper, Vector3 to, CancellationToken token) =>
        helper.Go(to, Gait.Walk, token, (to - helper.Node.Position).Length() / Pace, isHeard: false);

    private static Picture Piece(int i) => Picture.Draw($"piece of a gem {i}", Size, Size, p =>
        p.Within(Shape.Polygon([default, .. Enumerable.Range(0, 3).Select(corner => Size * 2 * Angles.Towards(150 + (120 * i) + (60 * corner)))]), static p => p.Draw(Pictures.Get("gem stone"), Rect.Around(default, new(Size)))));
}
