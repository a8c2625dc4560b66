namespace Tovana.Contents.Exp;

/// <summary>A piece of rubbish that rocks on the waves, until the whale ship swallows it. Then it is seen through the window in the ship's belly.</summary>
public sealed class FloatingRubbish : Component
{
    private const float Height = 128, Inside = 62, Lift = 46, MostTilt = 24, MostTurn = 70, RockSeconds = 1.3f;
    private const float HopHeight = 40, HopSeconds = 1, SlideSeconds = 3;

    /// <summary>Places in the ship, seen from its frame: in the open mouth, and in the window.</summary>
    private static readonly Vector2 s_mouth = new(340, 85), s_belly = new(17, 128);

    /// <summary>Orders in the ship: before all of it, and between its walls.</summary>
    private const int BeforeAll = 120, BetweenWalls = 50;

    private SpriteRenderer _look = null!;
    private Node _ripple = null!;
    private Tween[] _rocking = [];

    public bool IsTaken { get; private set; }

    /// <summary>What it is.</summary>
    public Picture Look => _look.Sprite!.Picture!;

    internal static FloatingRubbish Add(Node parent, Picture look, Vector2 at, Color water, int order)
    {
        var node = new Node(look.Name, parent) { LocalPosition = new(at, 0) };
        return node.Add<FloatingRubbish>(piece =>
        {
            piece._look = node.Picture(look, new(0, Lift), Height, order);
            piece._ripple = node.Picture(Ripple(water), new(0, -14), order: order + 1).Node;
        });
    }

    /// <summary>Hops into the mouth, which is where this ends, and slides on into the belly.</summary>
    internal async Task GoInto(Ride ship, CancellationToken token)
    {
        IsTaken = true;
        _ripple.IsSwitchedOn = false;
        var (piece, frame) = (_look.Node, ship.Front.Bone("frame"));
        foreach (var rocking in _rocking)
            rocking.Kill();
        piece.SetParent(frame);
        _look.SortingOrder = BeforeAll;
        SoundLoader.PlaySfxFromKey(Sailing_SoundKey.Swallow);
        piece.ScaleTo(piece.LocalScale * Inside / Height, HopSeconds);
        var spread = Game.Random.Range(-1f, 1f);
        piece.TurnLocalTo(spread * MostTurn, HopSeconds);
        await Hop(piece, s_mouth, token);
        _look.SortingOrder = BetweenWalls;
        piece.MoveLocalTo(new Vector3(s_belly + new Vector2(spread * 100, (MathF.Abs(spread) * 30) - 42 + Game.Random.Range(0, 60f)), 0), SlideSeconds).Ease(Ease.Linear);
    }

    /// <summary>In the belly it moves once more.</summary>
    public void Hop() => Hop(_look.Node, _look.Node.LocalPosition.AsVector2(), Lifetime.Token).Forget();

    protected override void OnStart()
    {
        var piece = _look.Node;
        piece.LocalAngles = new(0, 0, -MostTilt);
        _rocking =
        [
            piece.TurnTo(new Vector3(0, 0, MostTilt), RockSeconds).Ease(Ease.InOutSine).BackAndForth(),
            piece.MoveBy(new(0, 14), RockSeconds * 0.7f).Ease(Ease.InOutSine).BackAndForth(),
        ];
    }

    /// <summary>The ship sails on meanwhile, so that the way is seen from it.</summary>
    private static Task Hop(Node piece, Vector2 to, CancellationToken token)
    {
        var (from, done) = (piece.LocalPosition.AsVector2(), 0f);
        return Tween.Value(() => done, share =>
        {
            done = share;
            piece.LocalPosition = new(Vector2.Lerp(from, to, share) + new Vector2(0, HopHeight * 4 * share * (1 - share)), 0);
        }, 1, HopSeconds).On(piece).Ease(Ease.Linear).Finished(token);
    }

    /// <summary>A little wave hides what is under water.</summary>
    private static Picture Ripple(Color water) => Picture.Draw($"ripple {water}", 210, 76, p =>
    {
        var wave = Shape.Soft(new(-100, -6), new(-62, 14), new(-24, 6), new(18, 18), new(64, 8), new(100, -6), new(60, -32), new(-60, -32));
        p.Fill(wave, water.Lighter(0.5f));
        p.Fill(wave.Move(0, -8), water);
    });
}
