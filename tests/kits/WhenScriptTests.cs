using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.When;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Two buttons and a bell, each with a script of two blocks.</summary>
public sealed class WhenScriptTests : PlayedStage
{
    private readonly BellStage _stage;

    public WhenScriptTests()
    {
        SceneBasics.Add();
        _stage = Begin<BellStage>(static stage => stage.AddScripts(
            [ScriptStart.Button(When.Green, Colors.Green), ScriptStart.Button(When.Orange, Colors.Orange), new(When.Bell, Pictures.Get("bell"))],
            room: 2,
            new(Do.A, Pictures.Star, Colors.Red),
            new(Do.B, Pictures.Star, Colors.Blue)));
        _stage.codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, 0);
        _stage.OpenTurn();
        Step(0.3f);
    }

    private enum When
    {
        Green,
        Orange,
        Bell,
    }

    private enum Do
    {
        A,
        B,
    }

    [Fact]
    public void ScriptsRunSideBySideAndOthersCanBeChangedMeanwhile()
    {
        Lay(Do.A, When.Green, 0);
        Lay(Do.B, When.Green, 1);
        Lay(Do.B, When.Orange, 0);
        _stage.secondsEach = 2;
        Touch(When.Green);
        Touch(When.Orange);
        Assert.Equal("AB", _stage.Log);
        Assert.All([When.Green, When.Orange], when => Assert.True(_stage.On(when)!.Runs));

        // What runs keeps its blocks, and takes no others; the bell's script is free.
        var first = _stage.On(When.Green)!.Line.Blocks[0];
        Drag(first.Node, new(0, 300));
        Lay(Do.A, When.Bell, 0);
        Assert.Equal((2, 1), (_stage.On(When.Green)!.Line.Blocks.Count, _stage.On(When.Bell)!.Line.Blocks.Count));
        Step(3);
        Assert.Equal("ABB..", _stage.Log);

        _stage.Ring();
        Step(0.1f);
        _stage.Ring();
        Step(3);
        Assert.Equal("ABB..A.", _stage.Log);
    }

    /// <summary>It does already what the child wants of it: neither does it say no, nor is the task said once more.</summary>
    [Fact]
    public void AButtonAtWorkStaysSilent()
    {
        Lay(Do.A, When.Green, 0);
        _stage.secondsEach = 3;
        Touch(When.Green);
        Touch(When.Green);
        Step(0.3f);
        Assert.Equal(("A", false), (_stage.Log, _stage.NoReactionGuide!.IsPlaying));
    }

    [Fact]
    public void ABlockMakesRoomForAnotherAndAThirdFindsNone()
    {
        Lay(Do.A, When.Green, 0);
        Lay(Do.B, When.Green, 0);
        Assert.Equal([Do.B, Do.A], _stage.On(When.Green)!.Line.Blocks.Select(static block => (Do)block.Command));
        Lay(Do.A, When.Green, 0);
        Assert.Equal([Do.B, Do.A], _stage.On(When.Green)!.Line.Blocks.Select(static block => (Do)block.Command));
    }

    [Fact]
    public void WhereOneBlockFitsInANewOneTakesItsPlace()
    {
        var line = _stage.On(When.Bell)!.Line;
        line.room = 1;
        Lay(Do.A, When.Bell, 0);
        Lay(Do.B, When.Bell, 0);
        Drag(_stage.codingController.BlockPanel.SampleOf(Do.A).Node, line.Node.Position.AsVector2() + new Vector2(0, 300));
        Assert.Equal([Do.B], line.Blocks.Select(static block => (Do)block.Command));
    }

    [Fact]
    public void WhoeverWaitsIsShownTheScriptsAndThenTheButton()
    {
        _stage.On(When.Bell)!.Answer = [Do.B];
        var move = Assert.IsType<Move.Drag>(_stage.NextMoves().Single());
        Assert.Equal(_stage.codingController.BlockPanel.SampleOf(Do.B).Node, move.Thing);
        Lay(Do.B, When.Bell, 0);
        Assert.Equal(new Move.Tap(_stage.On(When.Green)!.Head), _stage.NextMoves().Single());
    }

    private void Lay(Do command, When when, int place)
    {
        var (sample, line) = (_stage.codingController.BlockPanel.SampleOf(command), _stage.On(when)!.Line);
        Drag(sample.Node, line.Node.Position.AsVector2() + new Vector2((place * 140) - 70, 0));
    }

    private void Drag(Node piece, Vector2 to)
    {
        Game.Input.Drag(Middle + piece.Position.AsVector2(), Middle + to).Forget();
        Step(0.8f);
    }

    private void Touch(When when) => Tap(Middle + _stage.On(when)!.Head.Position.AsVector2());

    private sealed class BellStage : WhenStage
    {
        public string Log { get; private set; } = "";

        public void Ring() => Happen(When.Bell);

        protected override void Work(WhenScript script) => Log += script.AtWork is { } block ? $"{block.Command}" : ".";
    }
}
