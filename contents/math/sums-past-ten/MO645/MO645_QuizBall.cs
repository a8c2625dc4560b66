namespace Tovana.Contents.Math.MO645;

/// <summary>A ball with a number. It has the colour of its box when it is in it, and is seen in its old place then, too.</summary>
public sealed class MO645_QuizBall : LoosePiece
{
    private const float ColorSeconds = 0.7f, HopHeight = 150, HopSeconds = 0.6f;

    private SpriteRenderer _colorBall = null!;

    public int Number { get; private set; }

    /// <summary>Where it is read from: its place in the sum.</summary>
    public Node Sign => _colorBall.Node;

    public static MO645_QuizBall Add(Node stage, int number, Vector2 at, float size, Color color)
    {
        var node = new Node($"ball {number}", stage) { LocalPosition = new(at, 0) };
        node.Picture(Things.NumberBall($"{number}", Colors.Yellow), default, size, order: 30);
        node.Area(new(size));
        BrightEdge.Add(node, isSeenInHand: false);
        return node.Add<MO645_QuizBall>(ball =>
        {
            ball.Number = number;
            stage.Picture(Things.NumberBall($"{number}", Colors.Steel), at, size, order: 7).Color = Color.White.WithAlpha(0.4f);
            ball._colorBall = stage.Picture(Things.NumberBall($"{number}", color), at, size, order: 9);
        });
    }

    /// <param name="delay">The seconds until then.</param>
    public void ShowColorBall(float delay)
    {
        _colorBall.Node.IsSwitchedOn = true;
        _colorBall.FadeTo(1, ColorSeconds).From(0).After(delay);
    }

    /// <summary>It hops over the rim of the box.</summary>
    protected override Tween Enter(DropPlace place, Vector3 spot) => Node.JumpTo(place.Node.ToWorld(spot), HopHeight, HopSeconds);

    /// <summary>It flies back in an arc: first to the side, and then up.</summary>
    protected override Tween Homeward(float seconds)
    {
        var start = Node.LocalPosition;
        return Tween.Between(0, 1, seconds, done => Node.LocalPosition = new(float.Lerp(start.X, Home.X, done * (2 - done)), float.Lerp(start.Y, Home.Y, done * done), Home.Z)).On(Node);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _colorBall.Node.IsSwitchedOn = false;
    }
}
