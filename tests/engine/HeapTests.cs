namespace Tovana.Engine.Tests;

/// <summary>Blocks of 100 by 100 on a floor whose top is at 0.</summary>
public sealed class HeapTests : GameTests
{
    private static readonly Vector2 s_down = new(0, -1200);

    private readonly Node _floor;

    public HeapTests()
    {
        _floor = new Node("floor") { LocalPosition = new(0, -100, 0) };
        _floor.Add<BoxCollider>(static box => box.Size = new(4000, 200));
    }

    [Fact]
    public void APileStandsStillUntilItIsTiltedAndFallsEachTimeInTheSameWay()
    {
        Assert.Equal(Tilt(), Tilt());

        Vector3[] Tilt()
        {
            var blocks = Enumerable.Range(0, 6).Select(i => Block(0, 60 + (i * 110))).ToArray();
            Run(3);
            var places = blocks.Select(static block => block.Node.Position).ToArray();
            Assert.All(places.Index(), static place => Assert.True(Vector3.Distance(place.Item, new(0, 50 + (place.Index * 100), 0)) < 6, $"{place}"));
            Run(10);
            Assert.Equal(places, blocks.Select(static block => block.Node.Position));

            foreach (var block in blocks)
                block.Pull = new(900, -800);
            Run(3);
            Assert.True(blocks.Max(static block => block.Node.Position.Y) < 400);
            Assert.Contains(blocks, static block => MathF.Abs(block.Node.WorldAngles.Z - 180) < 170);
            var fallen = blocks.Select(static block => block.Node.Position).ToArray();
            foreach (var block in blocks)
                block.Node.Destroy();
            Run(0.1f);
            return fallen;
        }
    }

    [Fact]
    public void WhatLiesOnSomethingFallsWhenThatIsTakenAway()
    {
        var (below, above) = (Block(0, 50), Block(0, 151));
        Run(3);
        below.IsFree = false;
        below.Node.Position = new(800, 300, 0);
        Run(2);
        Assert.Equal(50, above.Node.Position.Y, 3f);
        Assert.Equal(new(800, 300, 0), below.Node.Position);

        _floor.Position = new(0, -400, 0);
        Run(2);
        Assert.Equal(-250, above.Node.Position.Y, 3f);
    }

    [Fact]
    public void OnASlopeABallRollsAndABlockStays()
    {
        _floor.LocalAngles = new(0, 0, 12);
        var (ball, block) = (Thing(-300, 60, static node => node.Add<CircleCollider>(static circle => circle.Radius = 50)), Block(300, 120));
        Run(1);
        var (ballBefore, blockBefore) = (ball.Node.Position, block.Node.Position);
        Run(1);
        Assert.True(ball.Node.Position.X < ballBefore.X - 100);
        Assert.NotEqual(0, ball.Node.WorldAngles.Z);
        Assert.Equal(blockBefore.X, block.Node.Position.X, 1f);
    }

    [Fact]
    public void WhoeverLandsTellsHowHard()
    {
        var knocks = new List<Knock>();
        var block = Block(0, 350);
        block.Knocked += knocks.Add;
        Run(2);
        // Fallen by 300.
        Assert.Equal(848, knocks[0].Speed, 30f);
        Assert.Equal(_floor, knocks[0].Other.Node);
        Assert.Empty(Failures);
    }

    private static Body Block(float x, float y) => Thing(x, y, static node => node.Add<BoxCollider>(static box => box.Size = new(100)));

    private static Body Thing(float x, float y, Action<Node> shape)
    {
        var node = new Node("thing") { LocalPosition = new(x, y, 0) };
        shape(node);
        return node.Add<Body>(static body => (body.IsFree, body.Pull, body.Bounce) = (true, s_down, 0));
    }
}
