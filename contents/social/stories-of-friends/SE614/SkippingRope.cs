namespace Tovana.Contents.Social.SE614.Scripts.Animation;

/// <summary>A rope in somebody's hands: it goes round over the head and below the feet, or lies on the ground before them.</summary>
internal sealed class SkippingRope : Component
{
    private const int Points = 24, Order = 2;
    private const float TurnSeconds = 0.75f, Hop = 70, Above = 420, Bulge = 90;

    private SkeletonRenderer _child = null!;
    private LineRenderer _line = null!;

    /// <summary>Turns since the rope was overhead.</summary>
    private float _turn = 0.5f;

    public static SkippingRope Add(SkeletonRenderer child)
    {
        var node = new Node("rope", child.Node.Parent!);
        var line = node.Add<LineRenderer>(static line => (line.Color, line.StartWidth, line.EndWidth, line.Count, line.SortingLayer) = (Colors.Blue, 14, 14, Points, SortingLayers.Object));
        return node.Add<SkippingRope>(rope => (rope._child, rope._line) = (child, line));
    }

    /// <summary>Lets the rope go round so often, with a hop each time.</summary>
    public async Task Skip(int times, CancellationToken visit)
    {
        var ground = _child.Node.Position;
        // From the ground it swings up behind the child first.
        await Tween.Between(_turn, 1, (1 - _turn) * TurnSeconds, share => _turn = share).On(Node).Ease(Ease.Linear).Finished(visit);
        for (var i = 0; i < times; i++)
        {
            SoundLoader.PlaySfxFromKey(SE614_SoundKey.jump);
            _child.Node.JumpTo(ground, Hop, TurnSeconds);
            await Tween.Between(0, 1, TurnSeconds, share => _turn = share).On(Node).Ease(Ease.Linear).Finished(visit);
        }
    }

    /// <summary>Lets it hang down to the ground.</summary>
    public void Drop() => _turn = 0.5f;

    protected override void OnLateUpdate()
    {
        var (left, right, ground) = (_child.Bone("handL").Position, _child.Bone("hand").Position, _child.Node.Position.Y);
        var angle = _turn * MathF.Tau;
        var height = MathF.Cos(angle) * (MathF.Cos(angle) > 0 ? Above : ((left.Y + right.Y) / 2) - ground);
        for (var i = 0; i < Points; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / (Points - 1));
            _line.SetPoint(i, Vector3.Lerp(left, right, (1 - cos) / 2) + new Vector3(MathF.Sign(left.X - right.X) * cos * sin * Bulge, height * sin, 0));
        }
        // It comes down before the child, and goes up behind it.
        _line.SortingOrder = _child.SortingOrder + (_turn <= 0.5f ? Order : -Order);
    }
}
