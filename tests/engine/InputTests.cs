using R3;

namespace Tovana.Engine.Tests;

public sealed class InputTests : GameTests
{
    private static readonly Vector2 s_place = new(300, 200);

    private Input Input => Game.Input;

    [Fact]
    public void APressAndAReleaseInOneFrameBothShow()
    {
        Input.Press(Input.Mouse, s_place, PointerButton.Right);
        Input.Release(Input.Mouse, s_place, PointerButton.Right);
        Input.Press(Key.F1);
        Input.Release(Key.F1);
        Game.Step();
        Assert.Equal((true, false, true), (Input.WentDown(PointerButton.Right), Input.IsDown(PointerButton.Right), Input.WentUp(PointerButton.Right)));
        Assert.Equal((true, false, true), (Input.WentDown(Key.F1), Input.IsDown(Key.F1), Input.WentUp(Key.F1)));
        Assert.False(Input.WentDown());
        Game.Step();
        Assert.False(Input.WentDown(PointerButton.Right) || Input.WentUp(PointerButton.Right) || Input.WentDown(Key.F1) || Input.WentUp(Key.F1));
    }

    [Theory]
    [InlineData(Input.Mouse), InlineData(0), InlineData(3)]
    public void TheMouseAndTheFirstFingerBothShowAsButtonAndAsTouch(int pointer)
    {
        var phases = new List<TouchPhase>();
        Input.Press(pointer, s_place);
        Step();
        Assert.Equal((true, true, s_place), (Input.WentDown(), Input.IsDown(), Input.Position));
        Input.Move(pointer, s_place + Vector2.UnitX);
        Input.Move(pointer, s_place + new Vector2(5, 0));
        Step();
        Assert.Equal(new Vector2(5, 0), Input.Touches[0].Delta);
        Step();
        Input.Release(pointer, s_place);
        Step();
        Assert.Equal((false, true), (Input.IsDown(), Input.WentUp()));
        Step();
        Assert.Equal([TouchPhase.Began, TouchPhase.Moved, TouchPhase.Stationary, TouchPhase.Ended], phases);

        void Step()
        {
            Game.Step();
            phases.AddRange(Input.Touches.Select(touch => touch.Phase));
        }
    }

    [Fact]
    public void AQuickTouchEndsInTheFrameAfterItsBeginning()
    {
        Input.Press(0, s_place);
        Input.Release(0, s_place);
        Game.Step();
        Assert.Equal(TouchPhase.Began, Assert.Single(Input.Touches).Phase);
        Game.Step();
        Assert.Equal(TouchPhase.Ended, Assert.Single(Input.Touches).Phase);
        Game.Step();
        Assert.Empty(Input.Touches);
    }

    [Fact]
    public void TheSecondFingerDoesNotMoveTheMouse()
    {
        Input.Press(0, s_place);
        Input.Press(1, Vector2.Zero);
        Game.Step();
        Input.Release(1, Vector2.One);
        Input.SetTilt(Vector3.UnitX);
        Game.Step();
        Assert.Equal((true, s_place), (Input.IsDown(), Input.Position));
    }

    [Fact]
    public void ArrowKeysTiltADeviceThatHasNoSense()
    {
        Game.Step();
        Assert.Equal(-Vector3.UnitY, Input.Tilt.CurrentValue);
        Input.Press(Key.Left);
        Run(1);
        Assert.Equal(-Vector3.UnitX, Input.Tilt.CurrentValue);
        Input.Release(Key.Left);
        Run(1);
        Assert.Equal(-Vector3.UnitY, Input.Tilt.CurrentValue);
    }

    [Fact]
    public void NoticesOfTheWindowAreHeardInTheNextFrame()
    {
        var heard = new List<bool>();
        Game.Notices.HasFocus.Subscribe(hasFocus => heard.Add(hasFocus));
        Game.Notices.SetFocus(false);
        Assert.Single(heard);
        Game.Step();
        Assert.Equal([true, false], heard);
    }
}
