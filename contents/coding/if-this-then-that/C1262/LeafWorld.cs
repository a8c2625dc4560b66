namespace Tovana.Contents.Coding.C1262;

/// <summary>Leaves sail to where the device is tilted, and swing in the wind. A touch scatters those around it.</summary>
public sealed class LeafWorld : ColorWorld, IKnowsNextMoves
{
    private const int Count = 34;
    private const float PlaySeconds = 10, FadeSeconds = 1, Size = 105, Power = 100, LeastTilt = 0.1f;
    private const float Reach = 150, Push = 600, Drag = 0.7f, SwingPace = 2.2f, SwingSpeed = 70, TurnPace = 1.5f;

    private static readonly Color[] s_greens = [Colors.Green, Colors.Green.Lighter(0.25f), Colors.Green.Darker(0.2f), Color.Rgb(0x9BCB3C)];

    private readonly List<Leaf> _leaves = [];
    private Node _air = null!;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact.Above(Node) is { CanInteractAndNotInteracting: true }
        ? [new Move.Tap(_air)] : [];

    protected override float Lasts => PlaySeconds;

    protected override void OnCreate()
    {
        _air = new("air", Node);
        _air.Area(new(Backdrop.Width, Backdrop.Height));
        WhenTapped(_air, pointer => Scatter(pointer.WorldPosition.AsVector2()));
        base.OnCreate();
    }

    protected override async Task Happen(CancellationToken token)
    {
        _air.IsSwitchedOn = true;
        for (var i = 0; i < Count; i++)
        {
            var at = new Vector2(Game.Random.Range(-HalfWidth, HalfWidth), Game.Random.Range(-HalfHeight, HalfHeight));
            var node = Node.Picture(Draw(s_greens[i % s_greens.Length]), at, Size, ThingOrder + (i % 5)).Node;
            node.PopUp();
            _leaves.Add(new(node) { Time = i });
        }
        await Wait.Seconds(PlaySeconds, token);
        await Task.WhenAll(_leaves.Select(leaf => leaf.Node.ExFadeActive(false, FadeSeconds).Finished(token)));
        _air.IsSwitchedOn = false;
        foreach (var leaf in _leaves)
            leaf.Node.Destroy();
        _leaves.Clear();
    }

    protected override void OnUpdate()
    {
        var (seconds, tilt) = (Game.Clock.Step, Game.Input.Tilt.CurrentValue.AsVector2());
        var pull = tilt.Length() > LeastTilt ? tilt : -Vector2.UnitY;
        foreach (var leaf in _leaves)
        {
            leaf.Time += seconds * SwingPace;
            leaf.Speed += ((pull * Power) - (leaf.Speed * Drag)) * seconds;
            var swing = MathF.Cos(leaf.Time);
            var place = leaf.Node.LocalPosition.AsVector2() + ((leaf.Speed + (new Vector2(-pull.Y, pull.X) * swing * SwingSpeed)) * seconds);
            leaf.Node.LocalPosition = new(Around(place.X, HalfWidth * 1.4f), Around(place.Y, HalfHeight + Size), 0);
            var wanted = (swing * 40) + float.RadiansToDegrees(MathF.Atan2(pull.X, -pull.Y));
            leaf.Angle = float.Lerp(leaf.Angle, wanted, 1 - MathF.Exp(-TurnPace * seconds));
            leaf.Node.LocalAngles = new(0, 0, leaf.Angle);
        }

        // Whatever sails out at one edge comes in again at the other.
        static float Around(float at, float half) => at > half ? at - (2 * half) : at < -half ? at + (2 * half) : at;
    }

    private static Picture Draw(Color green) => Picture.Draw($"leaf {green}", 90, 130, p =>
    {
        var half = Shape.Draw(static o => o.Move(0, 60).Curve(44, 26, 38, -26, 0, -44).Close());
        p.Fill(half, green);
        p.Fill(half.Transform(Matrix3x2.CreateScale(-1, 1)), green.Darker(0.1f));
        p.Stroke(Shape.Draw(static o => o.Move(0, 40).Line(0, -62)), green.Darker(0.3f), 5);
    });

    private void Scatter(Vector2 at)
    {
        SoundLoader.PlaySfxFromKey(C1262_SoundKey.ld409_01_explode_01);
        foreach (var leaf in _leaves)
        {
            var away = leaf.Node.Position.AsVector2() - at;
            if (away.Length() is > 0 and < Reach)
                leaf.Speed = Vector2.Normalize(away) * Push;
        }
    }

    private sealed class Leaf(Node node)
    {
        public Node Node { get; } = node;
        public Vector2 Speed { get; set; }
        public float Angle { get; set; }

        /// <summary>Where it is in its swing.</summary>
        public float Time { get; set; }
    }
}
