/*
 * Asks box, circle and polygon colliders whether they hold a point or touch each other, and sends
 * point, ray and circle queries through Game.Physics. Add builds the three shapes with fixed
 * sizes, on which the numbers in the test data rest. Picture builds a node whose collider has no
 * size of its own and so takes that of its sprite. No test steps the game, so the answers must
 * come from the nodes as they stand at that moment.
 */
namespace Tovana.Engine.Tests;

public sealed class ColliderTests : GameTests
{
    /// <summary>
    /// A U that is open at the top, with walls 20 thick. The hollow runs from -30 to 30 and has its
    /// floor at -30, so the origin is within the bounds but outside the shape.
    /// </summary>
    private static readonly Vector2[] s_horseshoe = [new(-50, -50), new(50, -50), new(50, 50), new(30, 50), new(30, -30), new(-30, -30), new(-30, 50), new(-50, 50)];

    /// <summary>
    /// The box reaches to 50 and 20, and its very corner counts as inside. The circle has a radius
    /// of 50: (35, 35) is 49.5 away from the middle, (36, 36) is 50.9.
    /// </summary>
    public static TheoryData<string, float, float, bool> Points => new()
    {
        { "box", 49, 19, true }, { "box", 49, 21, false }, { "box", 50, 20, true },
        { "circle", 35, 35, true }, { "circle", 36, 36, false },
        { "polygon", 40, 40, true }, { "polygon", 0, 0, false }, { "polygon", 0, -40, true },
    };

    [Theory, MemberData(nameof(Points))]
    public void APointLiesInTheShapeAsItIsDrawnScaledAndTurned(string shape, float x, float y, bool isInside)
    {
        var node = new Node("shape");
        var collider = Add(node, shape);
        Assert.Equal(isInside, collider.Contains(new(x, y)));

        node.LocalPosition = new(1000, 200, 5);
        node.LocalAngles = new(0, 0, 90);
        // A depth of zero must not spoil the way back from the world into the shape, though a full
        // inverse of such a scale does not exist.
        node.LocalScale = new(2, 2, 0);
        // Doubling and a quarter turn take (x, y) to (-2y, 2x) before the node's place is added:
        // (49, 19) lands at (962, 298).
        Assert.Equal(isInside, collider.Contains(new(1000 - (2 * y), 200 + (2 * x))));
        node.IsSwitchedOn = false;
        Assert.False(collider.Contains(new(1000 - (2 * y), 200 + (2 * x))));
        Assert.Equal(default, collider.Bounds);
    }

    [Theory]
    [InlineData("box", "circle", 99, true), InlineData("box", "circle", 101, false)]
    [InlineData("circle", "polygon", 0, true)]
    public void ShapesTouchWhereTheirOutlinesMeet(string one, string other, float distance, bool isTouching)
    {
        // Box and circle each reach 50 towards the other, so they part at 100. Both are asked,
        // since the answer may not depend on the order.
        var (a, b) = (Add(new Node("a"), one), Add(new Node("b") { LocalPosition = new(distance, 0, 0) }, other));
        Assert.Equal((isTouching, isTouching), (a.Touches(b), b.Touches(a)));
    }

    [Fact]
    public void ASmallBallInTheHollowOfAHorseshoeTouchesNothing()
    {
        var horseshoe = Add(new Node("horseshoe"), "polygon");
        // A radius of 25 leaves 5 free to each wall and to the floor. Moved down by 10, the ball
        // reaches -35 and cuts into the floor.
        var ball = new Node("ball").Add<CircleCollider>(circle => circle.Radius = 25);
        Assert.False(ball.Touches(horseshoe));
        ball.Node.LocalPosition = new(0, -10, 0);
        Assert.True(ball.Touches(horseshoe));
    }

    [Fact]
    public void WhatIsNotSetFollowsThePictureOnTheNodeOrBelowIt()
    {
        var node = new Node("card");
        var box = node.Add<BoxCollider>();
        Assert.False(box.Contains(new(0.1f, 0.1f)));

        var picture = new Node("picture", node) { LocalPosition = new(0, 100, 0), LocalScale = new(2, 2, 1) }.Add<SpriteRenderer>();
        picture.Sprite = Sprite(100, 60);
        Assert.Equal((new Vector2(200, 120), new Vector2(0, 100)), (box.Size, box.Offset));

        // A picture on the node itself goes before one below it. Doubling reads the 80 found there
        // and sets 160 as a fixed size, while the offset still follows the picture, now at zero.
        node.Add<SpriteRenderer>(renderer => renderer.Sprite = Sprite(80, 80));
        box.Size *= 2;
        Assert.Equal(Rect.Around(Vector2.Zero, new(160, 160)), box.Bounds);
    }

    [Fact]
    public void QueriesAnswerFromTheFrontForTheMomentAndTheLayersAsked()
    {
        var back = Picture("back", 0);
        var front = Picture("front", 5);
        var other = Picture("other", 3);
        other.Layer = Layers.Interface;
        Assert.Equal([front, other, back], Game.Physics.AllAt(Vector2.Zero).Select(collider => collider.Node));
        Assert.Equal(other, Game.Physics.At(Vector2.Zero, Layers.Mask(Layers.Interface))?.Node);

        front.LocalPosition = new(300, 0, 0);
        other.IsSwitchedOn = false;
        Assert.Equal([back], Game.Physics.AllAt(Vector2.Zero).Select(collider => collider.Node));

        // The right edge of the front box is at 300 + 50, which is 250 from the start, so a reach
        // of 200 ends before it.
        var hit = Game.Physics.Ray(new(600, 10), -Vector2.UnitX)!.Value;
        Assert.Equal((front, new Vector2(350, 10), Vector2.UnitX, 250), (hit.Collider.Node, hit.Point, hit.Normal, hit.Distance));
        Assert.Null(Game.Physics.Ray(new(600, 10), -Vector2.UnitX, 200));

        // From 61 the circle reaches down to 51, just above the edge at 50. At 55 its middle is
        // outside the box and at 45 inside, yet point and normal must be the same.
        Assert.Null(Game.Physics.Circle(new(0, 61), 10));
        foreach (var height in new[] { 55, 45 })
            Assert.Equal((new Vector2(0, 50), Vector2.UnitY), Game.Physics.Circle(new(0, height), 10) is { } touched ? (touched.Point, touched.Normal) : default);
    }

    private static Collider Add(Node node, string shape) => shape switch
    {
        "box" => node.Add<BoxCollider>(box => box.Size = new(100, 40)),
        "circle" => node.Add<CircleCollider>(circle => circle.Radius = 50),
        _ => node.Add<PolygonCollider>(polygon => polygon.Points = s_horseshoe),
    };

    private static Node Picture(string name, int order)
    {
        var node = new Node(name);
        node.Add<SpriteRenderer>(renderer => (renderer.Sprite, renderer.SortingOrder) = (Sprite(100, 100), order));
        node.Add<BoxCollider>();
        return node;
    }

    /// <summary>
    /// The type needs its namespace here, because the method Picture above hides its name.
    /// </summary>
    private static Sprite Sprite(float width, float height) => new(Engine.Picture.Draw("plain", width, height, static _ => { }));
}
