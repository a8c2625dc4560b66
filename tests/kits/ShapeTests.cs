using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.Shapes;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Whatever form a living shape has, its marks lie on it, and it stands on the ground.</summary>
public sealed class ShapeTests : RunningApp
{
    public ShapeTests() => SceneBasics.Add();

    [Theory]
    [InlineData("even", 0, 160, -185, -150, 185, -150)]
    [InlineData("leaning", -190, 165, -100, -150, 185, -150)]
    [InlineData("on its tip", 0, -155, -175, 150, 175, 150)]
    public void LightsLieOnCornersAndSides(string name, float x1, float y1, float x2, float y2, float x3, float y3)
    {
        Vector2[] corners = [new(x1, y1), new(x2, y2), new(x3, y3)];
        var shape = LivingShape.Add(new Node("stage"), ShapeFriend.WithCorners(name, Colors.Pink, corners), new(300, 100), 0.5f);
        var lights = ShapeLights.Add(shape);
        foreach (var (light, corner) in lights.Corners.Zip(corners))
            Assert.Equal(0, Vector2.Distance(new Vector2(300, 100) + (corner / 2), new(light.Position.X, light.Position.Y)), 0.5f);
        Assert.Equal(100 + ((y1 + y2) / 4), lights.Sides[0].Position.Y, 0.5f);

        var ground = shape.Node.Position.Y + shape.Area.Bottom;
        shape.StandUp(0);
        Game.Step();
        Assert.Equal(ground, shape.Figure.Node.Position.Y, 0.5f);
    }

    [Theory]
    [InlineData(CutEdge.Straight)]
    [InlineData(CutEdge.Wave)]
    [InlineData(CutEdge.Zigzag)]
    public void OnlyItsOwnHalfMakesAShapeWhole(CutEdge edge)
    {
        var (stage, circle) = (new Node("stage"), new ShapeFriend("circle", Colors.Blue, Shape.Circle(150)));
        var (pair, other) = (Halves.Add(stage, circle, edge, default, new(0, -400), 1, 0), Halves.Add(stage, circle, edge, new(400, 0), new(400, -400), 1, 0));
        Assert.Equal((true, false), (pair.Place.Takes(pair.Right), pair.Place.Takes(other.Right)));
        var below = pair.Right.Node.Get<DropPlace>()!;
        Assert.Equal((true, false), (below.Takes(pair.Left), below.Takes(other.Left)));
        Assert.Equal(new(0, -400), pair.Right.Node.Get<LivingShape>()!.Area.Center + new Vector2(pair.Right.Node.Position.X, pair.Right.Node.Position.Y));
        pair.Right.Settle(pair.Place);
        for (var i = 0; i < 30; i++)
            Game.Step();
        Assert.Equal(pair.Left.Node.Position, pair.Right.Node.Position);
    }

    /// <summary>Where a tap answers, a small pull at something that clings must not.</summary>
    [Theory]
    [InlineData(4, 4, true, false)]
    [InlineData(-200, 20, false, false)]
    [InlineData(0, 90, false, false)]
    [InlineData(0, 300, false, true)]
    public void OnlyWhatIsPulledUpFarEnoughComesLoose(float x, float y, bool isTap, bool isLifted)
    {
        var (taps, slips) = (0, 0);
        var node = new Node("piece");
        node.Area(new(100));
        var piece = node.Add<ClingingPiece>();
        piece.Tapped += _ => taps++;
        piece.Slipped += _ => slips++;
        Game.Step();
        var from = Game.Screen.Size / 2;
        Game.Input.Press(0, from);
        for (var i = 1; i <= 5; i++)
        {
            Game.Step();
            Game.Input.Move(0, from + (new Vector2(x, y) * i / 5));
        }
        Game.Step();
        Assert.Equal(isLifted, piece.IsInHand);
        Game.Input.Release(0, from + new Vector2(x, y));
        Game.Step();
        Assert.Equal((isTap ? 1 : 0, isLifted ? 1 : 0), (taps, slips));
    }
}
