namespace Tovana.Engine.Tests;

/// <summary>What answers a touch with a swing is seen to move, and stays where it is.</summary>
public sealed class SwingTests : GameTests
{
    private readonly Node _node;

    public SwingTests() => _node = new Node("box");

    [Theory]
    [InlineData("punch"), InlineData("shake"), InlineData("pulse")]
    public void SwingsAreSeenAndChangeNothingHoweverOftenTheyAreCalled(string kind)
    {
        (_node.Position, _node.LocalScale) = (new Vector3(0.1f, 33.3f, 0), new Vector3(0.7f));
        var (start, seen) = ((_node.Position, _node.LocalRotation, _node.LocalScale), _node.World);
        for (var i = 0; i < 5; i++)
        {
            _ = kind == "pulse" ? (_node.PunchPlace(new Vector2(20, 5)), _node.PunchTurn(), _node.Pulse()) : kind == "punch"
                ? (_node.PunchPlace(new Vector2(20, 5)), _node.PunchTurn(), _node.PunchScale())
                : (_node.ShakePlace(new Vector2(20, 5)), _node.ShakeTurn(), _node.ShakeScale(new Vector2(0.2f)));
            Run(0.1f);
            Assert.NotEqual(seen, _node.World);
            Assert.Equal(start, (_node.Position, _node.LocalRotation, _node.LocalScale));
        }
        Run(1);
        Assert.Equal(seen, _node.World);
        _node.Pulse(2);
        Run(0.2f);
        Assert.Equal(1.4f, _node.World.M11, 0.05f);
        // A child who reacts cuts it short.
        Game.Tweens.Kill(_node);
        Assert.Equal(seen, _node.World);
    }

    [Fact]
    public void WhatIsTouchedWhileItComesStillComesToItsPlaceAndSize()
    {
        var inside = new Node("inside", _node) { LocalPosition = new(10, 0, 0) };
        _node.ScaleTo(1, 0.4f).From(default(Vector3));
        _node.MoveTo(new Vector2(100, 50), 0.4f);
        Run(0.2f);
        _ = (_node.Pulse(), _node.PunchTurn(), _node.ShakePlace(new(40, 0)));
        for (var i = 0; i < 12; i++)
        {
            Run(0.05f);
            // What steps on by itself isn't led astray either.
            _node.Position += new Vector3(0, 0, 1);
            Assert.Equal(0, Vector3.Distance(new(10, 0, 0), _node.ToLocal(inside.Position)), 0.01f);
        }
        Assert.Equal((new Vector3(100, 50, 12), Quaternion.Identity, Vector3.One), (_node.Position, _node.LocalRotation, _node.LocalScale));
        Assert.Equal(Matrix4x4.CreateTranslation(100, 50, 12), _node.World);
    }

    [Fact]
    public void WhatPopsUpIsAsLargeAsItShallBeAlsoWhenItIsTouchedOrStopped()
    {
        _node.LocalScale = default;
        _node.PopUp(0.4f).After(0.1f);
        Assert.Equal((0, Vector3.One), (_node.World.M11, _node.LocalScale));
        Run(0.2f);
        Assert.InRange(_node.World.M11, 0.1f, 0.9f);
        _node.Pulse();
        _node.PopUp();
        _node.SayNo();
        Run(1);
        Assert.Equal(Matrix4x4.Identity, _node.World);
        _node.PopUp().After(1);
        Game.Tweens.Kill(_node);
        Assert.Equal(Matrix4x4.Identity, _node.World);
    }
}
