using Tovana.App.Tests;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Logic.Looking;
using Tovana.Stock;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Somebody comes out of hiding again and again, and can be touched only while it is all there.</summary>
public sealed class PopUpTests : RunningApp
{
    private const float Depth = 300, LongestPause = 3;

    private readonly PopUp _popUp;
    private readonly ClickableObject _touch;

    public PopUpTests()
    {
        SceneBasics.Add();
        var figure = new Node("meadow").Figure(Cast.Bimo, default);
        _popUp = PopUp.Add(figure, Depth);
        _touch = figure.Node.Add<ClickableObject>();
        _popUp.Begin(0.5f);
    }

    [Fact]
    public void OnlyWhoIsUpCanBeTouched()
    {
        var (visits, wasUp) = (0, false);
        _popUp.Rises += () => visits++;
        for (var i = 0; i < 300; i++)
        {
            Step(0.1f);
            if (_touch.Enabled)
                Assert.InRange(_popUp.Node.LocalPosition.Y, -20, 20);
            wasUp |= _touch.Enabled;
        }
        Assert.True(wasUp);
        Assert.InRange(visits, 4, 8);
    }

    [Fact]
    public void WhoIsStartledComesAgainAndWhoHidesDoesNot()
    {
        WaitUntilUp();
        _popUp.Startle().Forget();
        Assert.False(_touch.Enabled);
        Step(LongestPause / 2);
        Assert.False(_touch.Enabled);
        WaitUntilUp();
        _popUp.Hide();
        for (var i = 0; i < 100; i++)
        {
            Step(0.1f);
            Assert.False(_touch.Enabled);
        }
        Assert.Equal(-Depth, _popUp.Node.LocalPosition.Y, 1f);
    }

    private void WaitUntilUp()
    {
        for (var i = 0; i < 10 * LongestPause && !_touch.Enabled; i++)
            Step(0.1f);
        Assert.True(_touch.Enabled);
    }
}
