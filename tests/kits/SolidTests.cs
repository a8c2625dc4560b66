using Tovana.Modules.Solids;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>A solid follows the finger that turns it, and always comes to lie on a face.</summary>
public sealed class SolidTests : RunningApp
{
    private static readonly Vector2 s_middle = new(960, 540);

    public SolidTests() => SceneBasics.Add();

    [Theory]
    [InlineData(TurnWays.All, 0, 0, 200, 12, TurnWays.Across, true)]
    [InlineData(TurnWays.All, 0, 0, 9, -170, TurnWays.Up, false)]
    [InlineData(TurnWays.All, 0, 190, 190, 0, TurnWays.Round, false)]
    [InlineData(TurnWays.Up, 0, 0, 120, -170, TurnWays.Up, false)]
    [InlineData(TurnWays.Up, 0, 190, 10, 0, TurnWays.Up, false)]
    public void TheFingerTurnsItOneWayAndItComesToRestOnAFace(TurnWays ways, float fromX, float fromY, float toX, float toY, TurnWays way, bool isUpright)
    {
        var solid = TurningSolid.Add(new Node("stage"), Solids.Prism(5, Colors.Green), default, 10);
        solid.Ways = ways;
        var rests = 0;
        solid.Rested += () => rests++;
        Game.Step();
        Stroke([new(fromX, fromY, 0), new(toX, toY, 0)]);
        Assert.Equal(way, solid.Way);
        Assert.Equal((1, isUpright), (rests, MathF.Abs(solid.Below.Normal.Y) > 0.9f));
        Assert.Equal(-1, Vector3.Transform(solid.Below.Normal, solid.Look.Turn).Y, 0.001f);
    }

    /// <summary>A nudge shows no other side.</summary>
    [Theory]
    [InlineData(TurnWays.Up, 0, 0, 0, 40)]
    [InlineData(TurnWays.Up, 0, 0, 0, -40)]
    [InlineData(TurnWays.Across, 0, 0, 40, 0)]
    [InlineData(TurnWays.Round, 0, 190, 50, 185)]
    public void WhatWasOnlyNudgedTurnsOnByItselfWhereOneIsToSeeMore(TurnWays way, float fromX, float fromY, float toX, float toY)
    {
        foreach (var turnsOn in new[] { false, true })
        {
            var solid = TurningSolid.Add(new Node("stage"), Solids.Pyramid(4, Colors.Green), default, 10);
            (solid.Ways, solid.turnsOn) = (way, turnsOn);
            Game.Step();
            Stroke([new(fromX, fromY, 0), new(toX, toY, 0)], rest: 1.5f);
            var degrees = float.RadiansToDegrees(2 * MathF.Acos(MathF.Min(1, MathF.Abs(solid.Look.Turn.W))));
            Assert.Equal(turnsOn, degrees > 60);
            solid.Node.Destroy();
        }
    }

    /// <summary>Its next side is farther away than a cube's, but a child's push is as short.</summary>
    [Theory]
    [InlineData(60, true)]
    [InlineData(120, false)]
    public void AShortPushTipsATriangularBlockOver(float way, bool isUpright)
    {
        var solid = TurningSolid.Add(new Node("stage"), Solids.Prism(3, Colors.Green), default, 10);
        solid.facesAhead = true;
        Game.Step();
        Stroke([new(0, 0, 0), new(0, way, 0)], rest: 1.5f);
        Assert.Equal(isUpright, MathF.Abs(solid.Below.Normal.Y) > 0.9f);
    }

    /// <summary>What lies below a pyramid is seen, whichever arrow the finger follows.</summary>
    [Fact]
    public void PushedDownItShowsTheSameAsPushedUp()
    {
        var turns = new[] { 130, -130 }.Select(way =>
        {
            var solid = TurningSolid.Add(new Node("stage"), Solids.Pyramid(4, Colors.Green), default, 10);
            (solid.Ways, solid.turnsOn) = (TurnWays.Up, true);
            Game.Step();
            Stroke([new(0, -way / 2, 0), new(0, way / 2, 0)], rest: 1.5f);
            return solid.Look.Turn;
        }).ToArray();
        Assert.Equal(1, MathF.Abs(Quaternion.Dot(turns[0], turns[1])), 0.001f);
    }

    [Theory]
    [InlineData(TurnWays.All)]
    [InlineData(TurnWays.Up)]
    [InlineData(TurnWays.Round)]
    public void ItNamesTheStrokesThatBringItToAnyFace(TurnWays ways)
    {
        foreach (var shape in new[] { Solids.Cylinder(Colors.Red), Solids.Prism(3, Colors.Green), Solids.Pyramid(5, Colors.Blue) })
        {
            var solid = TurningSolid.Add(new Node("stage"), shape, default, 10);
            solid.Ways = ways;
            Game.Step();
            var end = shape.Faces.Max(static face => face.Sides);
            foreach (var isOnEnd in new[] { false, true })
            {
                for (var i = 0; i < 3 && solid.StrokeTowards(turn => shape.FaceTowards(-Vector3.UnitY, turn).Sides == end == isOnEnd) is { } stroke; i++)
                    Stroke(stroke.Way);
                Assert.Equal(isOnEnd, solid.Below.Sides == end);
            }
            solid.Node.Destroy();
        }
    }

    [Theory]
    [InlineData(290, -200, 0.155f)]
    [InlineData(290, -240, 0.086f)]
    [InlineData(290, -290, 0)]
    [InlineData(-290, -250, 0.069f)]
    [InlineData(-290, 0, 0.5f)]
    public void OnlyAPaperThatIsFoldedToItsEndIsClosed(float from, float to, float open)
    {
        var stage = new Node("stage");
        var slider = NetSlider.Add(stage, Things.Card(), default, 10);
        slider.Model = TurningSolid.Add(stage, Solids.Cylinder(Colors.Red), new(0, 300), 10, hasRing: false).Look;
        slider.Open = from > 0 ? 1 : 0;
        var folds = 0;
        slider.Folded += () => folds++;
        Game.Step();
        Stroke([new(from, 0, 0), new(to, 0, 0)]);
        Assert.Equal(open, slider.Model.Open, 0.005f);
        Assert.Equal(open == 0 ? 1 : 0, folds);
    }

    [Fact]
    public void AlsoWhoTouchesItOnItsLastWayFoldsIt()
    {
        var stage = new Node("stage");
        var slider = NetSlider.Add(stage, Things.Card(), default, 10);
        slider.Model = TurningSolid.Add(stage, Solids.Cylinder(Colors.Red), new(0, 300), 10, hasRing: false).Look;
        var folds = 0;
        slider.Folded += () => folds++;
        slider.Open = 1;
        Game.Step();
        Stroke([new(290, 0, 0), new(-283, 0, 0)], rest: 0.05f);
        Assert.Equal(0, folds);
        Stroke([new(-283, 0, 0), new(-287, 0, 0)]);
        Assert.Equal((0, 1), (slider.Open, folds));
    }

    private void Stroke(IReadOnlyList<Vector3> way, float rest = 0.7f)
    {
        var points = way.Select(static point => s_middle + new Vector2(point.X, point.Y)).ToArray();
        Game.Input.Press(0, points[0]);
        Game.Step();
        for (var i = 1; i < points.Length; i++)
            for (var share = 0.1f; share < 1.05f; share += 0.1f)
            {
                Game.Input.Move(0, Vector2.Lerp(points[i - 1], points[i], share));
                Game.Step();
            }
        Game.Input.Release(0, points[^1]);
        Step(rest);
    }
}
