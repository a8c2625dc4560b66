namespace Tovana.Contents.Math.MO645;

/// <summary>A box that says how many it wants. It comes in, opens, takes its balls, and closes.</summary>
public sealed class MO645_Box : Component
{
    /// <summary>So long a ball fades away in it.</summary>
    public const float FadeSeconds = 0.4f;

    private const float BoxHeight = 315, BallSize = 124, JumpSeconds = 0.6f, JumpHeight = 200;
    private const int FrontOrder = 510;

    private static readonly Vector2 s_outside = new(1400, -238);

    private Container _box = null!;

    public IReadOnlyList<MO645_QuizBall> PairBalls { get; private set; } = [];

    /// <summary>Where it stands in the end.</summary>
    public Vector2 OriginPosition { get; private set; }

    public bool IsFull => _box.Things.Count == PairBalls.Count;

    public static MO645_Box Add(Node stage, IReadOnlyList<MO645_QuizBall> balls, Vector2 at, Color color)
    {
        var box = stage.Container(Vessels.Box(color), at, BoxHeight, isOpen: false, order: 12);
        var number = balls.Sum(static ball => ball.Number);
        box.Node.Picture(s_sign, new(0, -60), order: FrontOrder);
        box.Node.Words($"{number}", new(0, -56), 92, Colors.Ink, FrontOrder + 1);
        box.Node.Area(new(430, 400), new(0, 30));
        return box.Node.Add<MO645_Box>(own =>
        {
            (own._box, own.PairBalls, own.OriginPosition) = (box, balls, at);
            box.Node.Add<DropPlace>(place => (place.Room, place.Spot, place.Takes) =
                (balls.Count, i => box.Spot(i, BallSize) + new Vector2(0, 70), piece => box.IsOpen && piece is MO645_QuizBall ball && balls.Contains(ball)));
        });
    }

    public async Task Appear(Vector2 goal, CancellationToken token)
    {
        Node.IsSwitchedOn = true;
        await Node.JumpTo(goal, JumpHeight, JumpSeconds).Finished(token);
        SoundLoader.PlaySfxFromKey(Script.MO645_SoundKey.MM413_pluck_3);
        await _box.Open();
    }

    /// <summary>What the child has dropped falls into it, and is seen in the sum again when it is gone.</summary>
    public void Push(MO645_QuizBall ball)
    {
        _box.Lay(ball.Node);
        ball.Node.ExFadeActive(false, FadeSeconds);
        ball.ShowColorBall(FadeSeconds);
    }

    public Task CloseBox() => _box.Close();

    public Task MoveToOrigin(CancellationToken token) => Node.MoveTo(OriginPosition, 1).Ease(Ease.InOutQuad).Finished(token);

    protected override void OnCreate()
    {
        Node.LocalPosition = new(s_outside, 0);
        Node.IsSwitchedOn = false;
    }

    private static readonly Picture s_sign = Picture.Draw("sign of a box", 190, 120, static p => p.Fill(Craft.Box(0, 0, 186, 116, 34), Color.White));
}
