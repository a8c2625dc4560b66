using Tovana.Common.Script.CommonLecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;
using Tovana.Stock;
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Kits.Tests;

/// <summary>Somebody goes over four tiles: two steps to the right, one up.</summary>
public sealed class TileWalkTests : RunningApp
{
    public TileWalkTests() => SceneBasics.Add();

    [Theory]
    [InlineData("RRU", WalkFault.None, 0)]
    [InlineData("URR", WalkFault.WrongStart, 0)]
    [InlineData("RUR", WalkFault.TurnedTooEarly, 0)]
    [InlineData("RRR", WalkFault.MissedTurn, 0)]
    [InlineData("RRD", WalkFault.WrongTurn, 0)]
    [InlineData("RL", WalkFault.WentBack, 1)]
    [InlineData("RRUUU", WalkFault.TooFar, -2)]
    [InlineData("RR", WalkFault.TooShort, 1)]
    [InlineData("RRUR", WalkFault.TooFar, -1)]
    // Whoever waits behind the last tile is no further step.
    [InlineData("RRUR", WalkFault.TooFar, -1, true)]
    // Where somebody may go back, only the end counts.
    [InlineData("RLRRU", WalkFault.None, -2, false, true)]
    [InlineData("RLR", WalkFault.TooShort, 2, false, true)]
    public void TheScriptHasToLeadToTheLastTileAndEndThere(string script, WalkFault fault, int missing, bool isAwaited = false, bool mayGoBack = false)
    {
        var stage = Begin(isAwaited);
        stage.mayGoBack = mayGoBack;
        foreach (var letter in script)
            Lay(stage, letter switch { 'L' => Left, 'R' => Right, 'U' => Up, _ => Down }, stage.codingController.RootBlock.Node.Position.AsVector2() + new Vector2(400, 0));
        Assert.Equal(script.Length, stage.Node.Find<CodingDirectionArrowGuide>()!.Node.FindAll<SpriteRenderer>(Among.Active).Count());
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        Assert.True(Game.StepUntil(() => stage.Result is not null, 30));
        Assert.Equal((fault, missing), stage.Result);
    }

    /// <summary>Some children lay the arrows where somebody is to go.</summary>
    [Fact]
    public void AnArrowMayBeLaidOnThePath()
    {
        var stage = Begin(isAwaited: false);
        foreach (var (tile, arrow) in stage.tiles.Zip([Right, Right, Up]))
            Lay(stage, arrow, tile.Node.Position.AsVector2());
        Assert.Equal([Right, Right, Up], stage.codingController.RootBlock.AllBlocks.Select(static block => block.Command));
    }

    /// <summary>Whoever presses it too early isn't left in silence.</summary>
    [Fact]
    public void ThePaleButtonAsksForAScript()
    {
        var stage = Begin(isAwaited: false);
        Assert.False(stage.playButton.Interactable || stage.NoReactionGuide!.IsPlaying);
        Game.Input.Tap(Middle + stage.playButton.Node.Position.AsVector2()).Forget();
        Assert.True(Game.StepUntil(() => stage.NoReactionGuide!.IsPlaying, 1));
        Assert.Null(stage.Result);
    }

    private void Lay(Walk stage, CodingDirectionArrowGuide.DirectionType arrow, Vector2 at)
    {
        Game.Input.Drag(Middle + stage.codingController.BlockPanel.SampleOf(arrow).Node.Position.AsVector2(), Middle + at).Forget();
        Step(1);
    }

    private Walk Begin(bool isAwaited)
    {
        var share = new Node("lecture").Add<ShareData>();
        var stage = new Node("stage", share.Node, active: false).Add<Walk>();
        stage.AddTiles(static _ => Pictures.Star, Right, Right, Up);
        stage.AddPawn(Pictures.Star);
        if (isAwaited)
            stage.AddGoal(Cast.Bimo);
        else
            stage.AddGoal(Pictures.Star);
        stage.AddCoding([.. TileWalkStage.Arrows(Left, Right, Up, Down)]);
        stage.showsArrows = true;
        share.Initialize();
        stage.Initialize("", share);
        share.currentStageData = stage;
        stage.ActivateStage();
        stage.StartStage(null);
        Step(2);
        return stage;
    }

    private sealed class Walk : TileWalkStage
    {
        public (WalkFault Fault, int Missing)? Result { get; private set; }

        protected override Task Fail() => Arrive();

        protected override Task Arrive()
        {
            Result = (Fault, Missing);
            return Task.CompletedTask;
        }
    }
}
