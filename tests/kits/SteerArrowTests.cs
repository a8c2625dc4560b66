using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.BrovanBase;

namespace Tovana.Kits.Tests;

/// <summary>Four arrows that steer something as long as one is held.</summary>
public sealed class SteerArrowTests : PlayedStage
{
    private const float Edge = 300;

    private readonly StageBase _stage;
    private readonly Node _drone;
    private readonly SteerArrows _arrows;

    public SteerArrowTests()
    {
        SceneBasics.Add();
        _stage = Begin<StageBase>(static _ => { });
        _drone = new Node("drone", _stage.Node);
        _arrows = SteerArrows.Add(_stage.Node, default, _drone, Rect.FromEdges(-Edge, -Edge, Edge, Edge));
        _stage.OpenTurn();
    }

    /// <summary>Robot and hand hold an arrow for as long as they are told.</summary>
    [Theory]
    [InlineData(250, 40, 250, 0)]
    [InlineData(-30, -60, 0, -60)]
    [InlineData(900, 0, Edge, 0)]
    public void AHeldArrowLeadsToAPlaceButNeverOutOfTheArea(float x, float y, float seenX, float seenY)
    {
        Hold(_arrows.MoveTo(new(x, y)));
        Assert.InRange(Vector2.Distance(new(seenX, seenY), new(_drone.Position.X, _drone.Position.Y)), 0, 25);
        Assert.False(_arrows.IsMoving);
    }

    /// <summary>Many tap where one has to hold.</summary>
    [Fact]
    public void AnArrowThatIsOnlyTappedLeadsOnSoFarThatOneSeesIt()
    {
        var (right, _) = Assert.IsType<Move.Hold>(_arrows.MoveTo(new(200, 0)));
        Game.Input.Hold(Game.Screen.MainCamera!.WorldToScreen(right.Position), 0.02f).Forget();
        Step(1);
        Assert.InRange(_drone.Position.X, 40, 80);
    }

    /// <summary>Also in a lecture, where otherwise only one finger counts.</summary>
    [Fact]
    public void TwoArrowsLeadBetweenThem()
    {
        Game.Input.IsMultiTouch = false;
        Step(0.1f);
        var (up, right) = (Assert.IsType<Move.Hold>(_arrows.MoveTo(new(0, 200))), Assert.IsType<Move.Hold>(_arrows.MoveTo(new(200, 0))));
        foreach (var (finger, arrow) in new[] { up.Thing, right.Thing }.Index())
            Game.Input.Hold(Game.Screen.MainCamera!.WorldToScreen(arrow.Position), 0.8f, pointer: finger + 1).Forget();
        Step(1.2f);
        Assert.InRange(_drone.Position.X, 60, Edge);
        Assert.InRange(_drone.Position.Y - _drone.Position.X, -20, 20);
    }

    /// <summary>The second arrow leads alone, and all stands still when the first one is let go.</summary>
    [Fact]
    public void WhereItStopsAtOnceOnlyTheLastArrowCounts()
    {
        _arrows.stopsAtOnce = true;
        _arrows.Press(new(0, 1));
        Step(0.3f);
        var high = _drone.Position.Y;
        _arrows.Press(new(1, 0));
        Step(0.3f);
        Assert.InRange(_drone.Position.X, high - 5, high + 5);
        Assert.Equal(high, _drone.Position.Y);
        var far = _drone.Position.X;
        _arrows.Release(new(0, 1));
        Step(0.3f);
        Assert.Equal(far, _drone.Position.X);
    }

    /// <summary>It leans to where it flies, doesn't turn over however long it does, and is upright again afterwards.</summary>
    [Fact]
    public void WhatIsSteeredLeansThereAndNoFurther()
    {
        var (right, _) = Assert.IsType<Move.Hold>(_arrows.MoveTo(new(200, 0)));
        Game.Input.Hold(Game.Screen.MainCamera!.WorldToScreen(right.Position), 1.5f).Forget();
        for (var i = 0; i < 14; i++)
        {
            Step(0.1f);
            Assert.InRange(_drone.LocalAngles.Z, 339, 360);
        }
        Step(1.5f);
        Assert.InRange(MathF.Abs(180 - _drone.LocalAngles.Z), 179, 180);
    }

    [Fact]
    public void NothingMovesWhenItIsNotTheChildsTurn()
    {
        _stage.CloseTurn();
        Hold(_arrows.MoveTo(new(200, 0)));
        Assert.Equal(default, _drone.Position);
    }

    /// <summary>Who still holds an arrow when all of them go has nothing in hand any more, and can touch what comes next.</summary>
    [Fact]
    public void ArrowsThatGoAreLetGo()
    {
        var (arrow, _) = Assert.IsType<Move.Hold>(_arrows.MoveTo(new(200, 0)));
        Game.Input.Hold(Game.Screen.MainCamera!.WorldToScreen(arrow.Position), 1).Forget();
        Step(0.3f);
        Assert.True(Interact.Above(arrow)!.IsInteracting);
        _arrows.Node.IsSwitchedOn = false;
        Step(1);
        Assert.False(Interact.Above(arrow)!.IsInteracting);
    }

    private void Hold(Move move)
    {
        var (arrow, seconds) = Assert.IsType<Move.Hold>(move);
        Game.Input.Hold(Game.Screen.MainCamera!.WorldToScreen(arrow.Position), seconds).Forget();
        Step(seconds + 0.5f);
    }
}
