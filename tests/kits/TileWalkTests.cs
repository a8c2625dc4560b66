using Tovana.Common.Script.CommonLecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CodingSlot;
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
            Lay(stage, ArrowOf(letter), stage.codingController.RootBlock.Node.Position.AsVector2() + new Vector2(400, 0));
        Assert.Equal(script.Length, stage.Node.Find<CodingDirectionArrowGuide>()!.Node.FindAll<SpriteRenderer>(Among.Active).Count());
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        Assert.True(Game.StepUntil(() => stage.Result is not null, 30));
        Assert.Equal((fault, missing), stage.Result);
    }

    /// <summary>Around the middle it goes up first, or to the right first. What stays after a failure belongs to the way that the script is more like, and so does the answer in sight.</summary>
    [Theory]
    [InlineData("RUUR", "R.U.", true)]
    [InlineData("RURR", ".URR", false)]
    [InlineData("URUR", ".RU.", true)]
    [InlineData("DRUU", ".RUU", true)]
    public void WhereTwoWaysLeadThereTheOneThatIsMoreLikeItCounts(string script, string rest, bool isOther)
    {
        var (stage, slots) = GoAroundTheMiddle(script);
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        Assert.True(Game.StepUntil(() => stage.Result is not null, 30));
        Step(4);
        Assert.Equal(rest, string.Concat(slots.Select(static slot => slot.Block is { } block ? $"{block.Command}"[..1] : ".")));
        Assert.Equal([!isOther, isOther], stage.codingHintData!.hint.Children.Select(static sheet => sheet.IsSwitchedOn));
    }

    [Fact]
    public void WhoeverHasComeBackToTheStartMayGoTheOtherWay()
    {
        var (stage, _) = GoAroundTheMiddle("UDRR", mayGoBack: true);
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        Assert.True(Game.StepUntil(() => stage.Result is not null, 30));
        Assert.Equal((WalkFault.TooShort, 2), stage.Result);
    }

    /// <summary>Whoever presses it too early hears what the line needs.</summary>
    [Fact]
    public void ThePaleButtonAsksForAScript()
    {
        var stage = Begin(isAwaited: false);
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        Assert.Equal((false, Coding_SoundKey.LineEmpty), (stage.playButton.Interactable, stage.playButton.WhyPale()));
        Assert.Null(stage.Result);
    }

    private static CodingDirectionArrowGuide.DirectionType ArrowOf(char letter) => letter switch { 'L' => Left, 'R' => Right, 'U' => Up, _ => Down };

    private void Lay(Walk stage, CodingDirectionArrowGuide.DirectionType arrow, Vector2 at)
    {
        Game.Input.Drag(Middle + stage.codingController.BlockPanel.SampleOf(arrow).Node.Position.AsVector2(), Middle + at).Forget();
        Step(1);
    }

    /// <summary>Around the middle two ways lead to the same place. Such a script is laid.</summary>
    private (Walk Stage, IReadOnlyList<PlavoCodingSlot> Slots) GoAroundTheMiddle(string script, bool mayGoBack = false)
    {
        var stage = Begin(stage =>
        {
            (stage.keepsRight, stage.mayGoBack) = (true, mayGoBack);
            stage.otherAnswer = [Right, Right, Up, Up];
            stage.AddTiles(static _ => Pictures.Star, Up, Up, Right, Right);
            stage.AddPawn(Pictures.Star);
            stage.AddGoal(Pictures.Star);
            stage.AddSlots(4, [.. TileWalkStage.Arrows(Left, Right, Up, Down)]);
            stage.AddHint();
        });
        var slots = ((PlavoCodingSlotContainer)stage.codingController.RootBlock).slots;
        foreach (var (letter, slot) in script.Zip(slots))
            Lay(stage, ArrowOf(letter), slot.Node.Position.AsVector2());
        return (stage, slots);
    }

    private Walk Begin(bool isAwaited) => Begin(stage =>
    {
        stage.AddTiles(static _ => Pictures.Star, Right, Right, Up);
        stage.AddPawn(Pictures.Star);
        if (isAwaited)
            stage.AddGoal(Cast.Bimo);
        else
            stage.AddGoal(Pictures.Star);
        stage.AddCoding([.. TileWalkStage.Arrows(Left, Right, Up, Down)]);
        stage.showsArrows = true;
    });

    private Walk Begin(Action<Walk> build)
    {
        var share = new Node("lecture").Add<ShareData>();
        var stage = new Node("stage", share.Node, active: false).Add<Walk>();
        build(stage);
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
