using Tovana.Modules.Assets.Trace;
using Tovana.Modules.Common.Plavo.TracingAndWriting;
using Tovana.Modules.Common.Trovik;
using Tovana.Modules.Ulvi.Contents;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Fingers of five-year-olds on a line: fast, trembling, and not always on it.</summary>
public sealed class TracingTests : RunningApp
{
    private static readonly Vector3[] s_hill = [new(-200, 250, 0), new(200, -250, 0), new(600, 0, 0)];

    public TracingTests() => SceneBasics.Add();

    /// <summary>A wave over the whole screen, from left to right.</summary>
    private static TraceInput Wave() => new Node("stage").Trace(new(-600, 0), Route.Smooth(s_hill), Colors.Orange);

    [Theory]
    // A whole line in a fifth of a second, in eight great jumps.
    [InlineData(8, 0, 1)]
    [InlineData(60, 0, 1)]
    // Up and down by the width of a hand, and all the time beside the line.
    [InlineData(60, 90, 1)]
    [InlineData(60, -90, 1)]
    // Far from it the handle has to be taken anew.
    [InlineData(60, 400, 0)]
    public void TheHandleFollowsAnyFingerThatMeansTheLine(int frames, float beside, float traced)
    {
        var line = Wave();
        line.reach = 200;
        Game.Step();
        Game.Input.Press(0, OnScreen(line.GeometryContainer.At(0)));
        Game.Step();
        for (var i = 1; i <= frames; i++)
        {
            var off = beside > 0 && i % 2 == 0 ? -beside : beside;
            Game.Input.Move(0, OnScreen(line.GeometryContainer.At((float)i / frames)) + new Vector2(0, MathF.Abs(beside) > 200 ? beside : off));
            Game.Step();
            // Never a frame late, and never off the line.
            if (beside == 0)
                Assert.InRange(line.Progress, ((float)i / frames) - 0.02f, 1);
            Assert.Equal(line.Progress, line.TracePainter.Filled, 0.001f);
        }
        Assert.InRange(line.Progress, traced, traced + 0.15f);
        Assert.Equal((traced == 1, false), (line.IsFinished, line.IsHeld));
    }

    [Fact]
    public void OnlyAFingerThatComesDownOnTheHandleTakesIt()
    {
        var line = Wave();
        var wrong = 0;
        line.OnDownWrongArea += () => wrong++;
        Game.Step();
        var start = OnScreen(line.GeometryContainer.At(0));
        Game.Input.Press(0, start - new Vector2(250, 0));
        Game.Step();
        Game.Input.Move(0, start);
        Game.Step();
        Assert.Equal((1, false), (wrong, line.IsHeld));
    }

    [Theory]
    // Lifted on the line, or while it trembles beside it.
    [InlineData(0, 0)]
    [InlineData(90, 0)]
    [InlineData(400, 1)]
    public void OnlyWhoLetsGoFarFromTheLineHasLeftIt(float beside, int told)
    {
        var line = Wave();
        var left = 0;
        line.OnLeftLine += () => left++;
        Game.Step();
        Game.Input.Press(0, OnScreen(line.GeometryContainer.At(0)));
        Game.Step();
        var end = OnScreen(line.GeometryContainer.At(0.3f)) + new Vector2(0, beside);
        Game.Input.Move(0, end);
        Game.Step();
        Game.Input.Release(0, end);
        Game.Step();
        Assert.Equal(told, left);
    }

    [Fact]
    public void WhoTurnsBackOnTheLineHasNotLeftIt()
    {
        var line = Wave();
        var left = 0;
        line.OnLeftLine += () => left++;
        Game.Step();
        Game.Input.Press(0, OnScreen(line.GeometryContainer.At(0)));
        foreach (var progress in new[] { 0.2f, 0.4f, 0.6f, 0.4f, 0.2f })
        {
            Game.Input.Move(0, OnScreen(line.GeometryContainer.At(progress)));
            Game.Step();
        }
        Game.Input.Release(0, OnScreen(line.GeometryContainer.At(0.2f)));
        Game.Step();
        Assert.Equal(0, left);
    }

    [Fact]
    public void ALineThatCrossesItselfIsNotCutShort()
    {
        // A loop whose end lies on its beginning.
        var line = new Node("stage").Trace(new(-300, 0), Route.Straight(new(300, 0, 0), new(300, 300, 0), new(0, 300, 0), new(0, -300, 0)), Colors.Blue);
        Game.Step();
        Game.Input.Press(0, OnScreen(new(-300, 0, 0)));
        Game.Step();
        foreach (var place in new Vector3[] { new(0, 0, 0), new(0, -300, 0) })
        {
            Game.Input.Move(0, OnScreen(place));
            Game.Step();
        }
        Assert.Equal(new Vector3(0, 0, 0), line.TracePainter.BrushObject.Position);
    }

    [Theory]
    [InlineData("as its points lie", "0,0 300,0 300,-300 0,-300 0,0", "clockwise", 1)]
    [InlineData("the other way", "0,0 0,-300 300,-300 300,0 0,0", "counterclockwise", 1)]
    [InlineData("a tremble before it means nothing", "0,0 20,0 0,0 0,-300 300,-300 300,0 0,0", "counterclockwise", 1)]
    [InlineData("what has begun goes on", "0,0 150,0 0,0 0,-300", "clockwise", 0.125f)]
    public void AClosedLineGoesWhereTheFingerSetsOut(string _, string way, string expected, float traced)
    {
        var square = new Node("stage").Trace(default, Route.Straight(new(300, 0, 0), new(300, -300, 0), new(0, -300, 0), default), Colors.Blue);
        square.goesEitherWay = true;
        var told = new List<string>();
        square.OnSetOut += isClockwise => told.Add(isClockwise ? "clockwise" : "counterclockwise");
        Game.Step();
        Draw([.. way.Split(' ').Select(static place => place.Split(',')).Select(static place => new Vector3(int.Parse(place[0]), int.Parse(place[1]), 0))]);
        Assert.Equal([expected], told);
        Assert.Equal(traced, square.Progress, 0.01f);
    }

    [Fact]
    public void WhoeverHasSlippedALittleMayStillGoRoundTheOtherWay()
    {
        var square = new Node("stage").Trace(default, Route.Straight(new(300, 0, 0), new(300, -300, 0), new(0, -300, 0), default), Colors.Blue);
        square.goesEitherWay = true;
        Game.Step();
        Draw(default, new(50, 60, 0));
        Assert.InRange(square.Progress, 0.03f, 0.05f);
        Draw(new(50, 0, 0), new(0, -150, 0), new(0, -300, 0), new(300, -300, 0), new(300, 0, 0), default);
        Assert.True(square.IsFinished);
    }

    [Fact]
    public void EachStrokeIsTakenAnewAndALeverGoesBack()
    {
        var cross = new Node("cross").Trace(new(-300, 0), Route.Straight(new Vector3(300, 0, 0)), Colors.Red).And(new(0, 300), Route.Straight(new Vector3(0, -300, 0)));
        Game.Step();
        Draw(new(-300, 0, 0), new(290, 20, 0));
        Assert.Equal((0.5f, false), (cross.Progress, cross.IsHeld));
        Step(0.5f);
        Assert.Equal(new Vector3(0, 300, 0), cross.TracePainter.BrushObject.Position);
        Draw(new(0, 300, 0), new(0, -300, 0));
        Assert.True(cross.IsFinished);
        cross.Node.Destroy();

        var lever = new Node("lever").Trace(new(-300, 0), Route.Straight(new Vector3(300, 0, 0)), Colors.Red);
        lever.canMoveTwoWays = true;
        Game.Step();
        Draw(new(-300, 0, 0), new(300, 0, 0), new(0, 0, 0));
        Assert.Equal(0.5f, lever.Progress, 0.01f);
    }

    [Theory]
    [InlineData(300, 1, 0)]
    [InlineData(-300, 0, 1)]
    public void AtAForkTheHandleGoesWhereTheFingerTurns(float to, float up, float down)
    {
        var stage = new Node("roads");
        TraceInput Road(Vector2 from, Vector3 end) => stage.Trace(from, Route.Straight(end), Colors.Brown);
        TraceInput[] roads = [Road(new(-400, 0), default), Road(default, new(300, 300, 0)), Road(default, new(300, -300, 0))];
        var container = stage.Add<PlavoTraceInputContainer>(own => own.traceInputs = [.. roads]);
        new Node("fork", stage).Add<PlavoTraceDirCheck>(fork =>
            (fork.traceInputContainer, fork.posObjectPair) = (container, [(new(100, 100, 0), roads[1]), (new(100, -100, 0), roads[2])]));
        container.CurrentInput = roads[0];
        Game.Step();
        Draw(new(-400, 0, 0), default, new(300, to, 0));
        Assert.Equal([1, up, down], roads.Select(static road => road.Progress));
    }

    [Fact]
    public void ALineCanBePaintedFromItsOtherEndAndTellsOfItsSections()
    {
        var trace = new Node("line").Trace(new(-300, 0), Route.Straight(new(0, 0, 0), new(300, 0, 0), new(300, 300, 0)), Colors.Green);
        trace.GeometryContainer.Reverse();
        var line = trace.Node.Add<TrovikPaintLine>();
        var told = new List<string>();
        line.OnReachSection += section => told.Add($"section {section}");
        line.OnFinishUnitPaintEvent += (count, _) => told.Add($"side {count}");
        line.OnFinishPaintEvent += _ => told.Add("end");
        line.DivideSections(4);
        line.DivideSections(2);
        Game.Step();
        Draw(new(300, 300, 0), new(300, 0, 0), new(-300, 0, 0));
        Assert.Equal(["section 0", "side 1", "section 1", "side 2", "side 3", "end"], told);
        Assert.False(line.CanPaint);
    }

    [Fact]
    public void WhoLetsGoKeepsWhatWasPassed()
    {
        var stage = new Node("stage", active: false).Add<PlainStage>();
        var line = stage.traceInput = stage.Node.Trace(new(-500, 0), Route.Straight(new(0, 0, 0), new(500, 0, 0)), Colors.Green);
        stage.Initialize("", null);
        stage.Node.IsSwitchedOn = true;
        var isCompleted = false;
        stage.StartStage(_ => isCompleted = true);
        Step(0.6f);
        Draw(new(-500, 0, 0), new(200, 0, 0));
        Step(2);
        Assert.Equal(0.5f, line.Progress, 0.001f);
        // A mere touch costs nothing.
        Draw(default, default);
        Step(3);
        Assert.Equal(0.5f, line.Progress, 0.001f);
        Draw(default, new(425, 0, 0));
        Step(0.5f);
        Assert.True(isCompleted);
    }

    /// <summary>Whoever only presses the handle, or begins at the other end, does something all the time, and is as far as before.</summary>
    [Theory]
    [InlineData(-500, -500)]
    [InlineData(500, -200)]
    public void WhoeverDoesNotFindTheWayIsShownIt(float from, float to)
    {
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node, active: false).Add<PlainStage>();
        stage.traceInput = stage.Node.Trace(new(-500, 0), Route.Straight(new Vector3(500, 0, 0)), Colors.Green);
        stage.Initialize("", share);
        share.currentStageData = stage;
        stage.Node.IsSwitchedOn = true;
        stage.StartStage(null);
        stage.OpenTurn();
        Step(1);
        for (var tries = 1; tries <= 3; tries++)
        {
            Draw(new(from, 0, 0), new(to, 0, 0));
            Step(0.3f);
            Assert.Equal(tries == 3, share.HandGuide!.Node.IsSwitchedOn);
        }
    }

    private Vector2 OnScreen(Vector3 place) => Game.Screen.MainCamera!.WorldToScreen(place);

    private void Draw(params Vector3[] way) => End(Game.Input.Draw([.. way.Select(OnScreen)]));

    private sealed class PlainStage : ULVITraceStageBase
    {
        protected override float RatioOfFinishAll => 0.9f;

        protected override Task Tell() => Task.CompletedTask;

        protected override Task Result() => Task.CompletedTask;
    }
}
