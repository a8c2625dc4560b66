namespace Tovana.Engine.Tests;

/// <summary>Balls in a box of 800 by 600.</summary>
public sealed class FreeBodyTests : GameTests
{
    private const float Radius = 40;

    public FreeBodyTests()
    {
        foreach (var (x, y, width, height) in new[] { (-450f, 0f, 100f, 800f), (450, 0, 100, 800), (0, -350, 1000, 100), (0, 350, 1000, 100) })
            new Node("wall") { LocalPosition = new(x, y, 0) }.Add<BoxCollider>(box => box.Size = new(width, height));
    }

    [Fact]
    public void BallsStayInTheirBoxWithoutLyingInEachOtherAndComeToRest()
    {
        var balls = Enumerable.Range(0, 12).Select(i => Ball(((i % 4) * 100) - 150, ((i / 4) * 100) - 100, new(1900 - (i * 300), 700 - (i * 170)))).ToArray();
        for (var i = 0; i < 600; i++)
        {
            Game.Step();
            Assert.All(balls, static ball => Assert.True(MathF.Abs(ball.Node.Position.X) <= 400 && MathF.Abs(ball.Node.Position.Y) <= 300, $"{ball.Node.Position}"));
        }
        Assert.All(balls, static ball => Assert.Equal(Vector2.Zero, ball.Velocity));
        foreach (var (i, ball) in balls.Index())
            Assert.All(balls[(i + 1)..], other => Assert.True(Vector3.Distance(ball.Node.Position, other.Node.Position) > (2 * Radius) - 2));
    }

    [Fact]
    public void ABallPassesItsSpeedOnAndAHandPushesWhatLiesInItsWay()
    {
        var (first, second) = (Ball(-200, 0, new(400, 0), bounce: 1), Ball(0, 0, Vector2.Zero, bounce: 1));
        first.Damping = second.Damping = 0;
        Run(0.4f);
        Assert.Equal((0, 400), (first.Velocity.X, second.Velocity.X));

        (first.Velocity, second.Velocity, second.Damping) = (Vector2.Zero, Vector2.Zero, 0.9f);
        var hand = new Node("hand") { LocalPosition = second.Node.Position - new Vector3(0, 100, 0) };
        hand.Add<CircleCollider>(static circle => circle.Radius = 30);
        hand.Add<Body>();
        var before = second.Node.Position.Y;
        for (var i = 0; i < 20; i++)
        {
            hand.LocalPosition += new Vector3(0, 5, 0);
            Game.Step();
        }
        Run(0.5f);
        Assert.True(second.Node.Position.Y > before + 80);
        Assert.Equal(second.Node.Position.X, hand.Position.X, 1f);
    }

    private static Body Ball(float x, float y, Vector2 velocity, float bounce = 0.6f)
    {
        var node = new Node("ball") { LocalPosition = new(x, y, 0) };
        node.Add<CircleCollider>(static circle => circle.Radius = Radius);
        return node.Add<Body>(body => (body.IsFree, body.Velocity, body.Damping, body.Bounce) = (true, velocity, 0.7f, bounce));
    }
}
