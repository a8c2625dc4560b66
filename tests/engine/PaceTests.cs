namespace Tovana.Engine.Tests;

/// <summary>How many frames a second the computer works for: as few as nobody sees.</summary>
public sealed class PaceTests : PictureTests
{
    private readonly BitmapSurface _surface = new(1280, 720);
    private readonly Pace _pace;

    public PaceTests()
    {
        Game.Screen.Surface = _surface;
        _pace = new Pace(Game);
    }

    /// <summary>Ways in units a second; a picture is 1080 units high.</summary>
    [Theory]
    [InlineData(0, 8, 8), InlineData(6, 8, 8), InlineData(24, 10, 12), InlineData(300, 30, 30)]
    public void TheQuickerSomethingMovesTheMoreFramesItGets(float speed, float least, float most)
    {
        var box = Box(Red).Node;
        box.LocalPosition = new(-600, 0, 0);
        Assert.InRange(Rest(4, seconds => box.LocalPosition += new Vector3(speed * seconds, 0, 0)), least, most);
    }

    [Fact]
    public void WhatAFingerMovesAndWhatSetsOutIsSmoothFromTheFirstFrameOn()
    {
        var box = Box(Red).Node;
        box.TurnLocalTo(1, 3).BackAndForth(2);
        box.ScaleTo(1.1f, 1).Delay = 20;
        Assert.Equal(8, Rest(4));

        var move = box.MoveBy(new Vector2(100, 0), 1);
        Game.Step(1 / 8f);
        Assert.Equal(30, _pace.Follow());
        move.Kill();

        Rest(4);
        Game.Input.Press(Input.Mouse, new(10, 10));
        Game.Step(1 / 8f);
        Assert.Equal((60, true), (_pace.Follow(), _pace.IsTouched));
    }

    [Fact]
    public void AFilmIsSmoothThoughItNeverMoves()
    {
        var film = Box(Red);
        Assert.Equal(30, Rest(4, _ => film.Color = film.Color == Red ? Green : Red));
    }

    protected override void OnEnd() => _surface.Dispose();

    /// <summary>Goes on for some seconds at the pace that is asked for.</summary>
    private float Rest(float seconds, Action<float>? move = null)
    {
        var rate = 30f;
        for (var end = Game.Clock.RealTime + seconds; Game.Clock.RealTime < end;)
        {
            move?.Invoke(1 / rate);
            Game.Step(1 / rate);
            rate = _pace.Follow();
        }
        return rate;
    }
}
