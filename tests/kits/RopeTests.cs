using Tovana.Modules.Common.Trovik;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>A rope hangs, follows its ends, and lies on what is solid.</summary>
public sealed class RopeTests : GameTests
{
    private readonly Node _head, _tail;

    public RopeTests() => (_head, _tail) = (new("head") { LocalPosition = new(-150, 0, 0) }, new("tail") { LocalPosition = new(150, 0, 0) });

    [Fact]
    public void ItIsTautBetweenItsEndsAndFollowsThem()
    {
        var rope = new Node("scene").Rope(_head, _tail, Colors.Red);
        Run(3);
        Assert.Equal(15, rope.segments.Count);
        Assert.Equal(20, rope.segmentLength);
        Assert.InRange(rope.centerSegPos.Y, -60, 1);
        _tail.Position += new Vector3(0, 400, 0);
        Run(3);
        Assert.Equal((_head.Position, _tail.Position), (rope.lineRenderer.Points[0], rope.lineRenderer.Points[^1]));
        Assert.InRange(rope.centerSegPos.Y, 100, 260);

        rope.minDistToShow = 1000;
        Run(0.1f);
        Assert.False(rope.lineRenderer.Enabled);
    }

    [Fact]
    public void LinksThatKeepTheirLengthGetMoreOneByOne()
    {
        var rope = new Node("scene").Rope(_head, _tail, Colors.Red);
        (rope.flexibleSegments, rope.segmentLength) = (true, 10);
        Run(1);
        Assert.Equal(30, rope.segments.Count);
        _tail.Position += new Vector3(100, 0, 0);
        Game.Step();
        Assert.Equal(31, rope.segments.Count);
        Run(1);
        Assert.Equal(40, rope.segments.Count);
        // Ends that meet leave a rope that can still grow.
        _tail.Position = _head.Position;
        Run(1);
        Assert.Equal(2, rope.segments.Count);
    }

    [Fact]
    public void ItLiesOnWhatIsSolid()
    {
        var log = new Node("log") { LocalPosition = new(0, -60, 0) };
        log.Add<CircleCollider>(static solid => solid.Radius = 90);
        var rope = new Node("scene").Rope(_head, _tail, Colors.Red);
        rope.isCollidable = true;
        Run(2);
        Assert.All(rope.segments, segment => Assert.True(Vector2.Distance(segment.position, new(0, -60)) > 85));
    }
}
