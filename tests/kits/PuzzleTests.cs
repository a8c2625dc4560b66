using Tovana.Modules.Ulvi.Contents;
using Tovana.Modules.ULVI.Common.SimpleState;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Pictures that break, and children who put them together again.</summary>
public sealed class PuzzleTests : RunningApp
{
    private static readonly Picture s_red = Picture.Draw("red", 400, 400, static p => p.Fill(Shape.Circle(200), Color.Rgb(0xFF0000)));

    public PuzzleTests() => SceneBasics.Add();

    [Theory]
    [InlineData(2, 2)]
    [InlineData(5, 3)]
    [InlineData(1, 4)]
    public void PiecesFillThePictureAndNoneCoversAnother(int columns, int rows)
    {
        var cuts = Jigsaw.Cut(new Vector2(700, 500), columns, rows);
        Assert.Equal(columns * rows, cuts.Count);
        // Never on a straight edge between two of them.
        for (var x = -344.3f; x < 350; x += 11)
            for (var y = -244.7f; y < 250; y += 11)
                Assert.Single(cuts, cut => cut.Contains(new(x, y)));
    }

    [Fact]
    public void APieceStaysOnlyInItsOwnGap()
    {
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node, active: false).Add<Play>();
        stage.Puzzle(s_red, new(0, 250), Jigsaw.Cut(s_red.Size, 2, 2), [0, 3], new(0, -300));
        var (first, last) = (stage.interactionObjects[0].Node, stage.interactionObjects[1].Node);
        stage.Initialize("", share);
        share.currentStageData = stage;
        stage.ActivateStage();
        stage.StartStage(null);
        Step(1);
        Assert.False(first.IsActive);
        Step(2);
        Vector2 upperLeft = new(-100, 350), lowerRight = new(100, 150);
        // Not before its turn: the task is still to be said.
        Drag(first, upperLeft);
        Assert.Equal(["broken"], stage.Told);
        Step(1.5f);
        // Who has only touched it, with a trembling finger, leaves it as it was.
        Drag(first, first.Position.AsVector2() + new Vector2(30, 0));
        Assert.Equal(1, first.LocalScale.X, 0.01f);
        // To the wrong gap, to none, and home.
        Drag(first, lowerRight);
        Drag(first, new(-700, 0));
        Drag(first, upperLeft);
        Assert.False(first.IsActive);
        Drag(last, lowerRight);
        Assert.Equal(["broken", "told", "wrong", "wrong", "one", "whole"], stage.Told);
        // The picture is seen for a while.
        Step(2);
        Assert.Equal((2, 2, true), (stage.StageResult!.correctCount.Value, stage.StageResult.wrongCount.Value, stage.IsCompleted));
    }

    [Fact]
    public void BlocksOfARoadTurnAboveTheirHoles()
    {
        var ball = Shape.Circle(95);
        Shape[] halves = [ball.Common(Shape.Box(new(-100, -100, 100, 200))), ball.Common(Shape.Box(new(0, -100, 100, 200)))];
        var (share, stage) = BeginWalk(halves, [0, 2, 1], [Shape.Circle(60)], turns: [90, 0, 0]);
        Assert.Equal(["start", "hole"], share.Told);
        // It stands before the hole, whatever it is.
        Assert.InRange(share.mainCharacter.Bounds.Right, -125, -95);
        var (first, stray, last) = (stage.interactionObjects[0].Node, stage.interactionObjects[1].Node, stage.interactionObjects[2].Node);
        Vector2 left = new(-50, RoadPieces.Top - 95), right = new(50, RoadPieces.Top - 95);
        Drag(stray, left);
        // Its hole calls as long as the child has it in the hand.
        var call = stage.road.gaps[0].Node.Get<Ulvi_SSM_Highlight>()!;
        Take(first, left);
        Assert.Equal(E_SS_Highlight.PlayLoop, call.GetStateEnum());
        Step(3);
        Assert.Equal(E_SS_Highlight.Default, call.GetStateEnum());
        Assert.Equal(1, Vector3.Transform(Vector3.UnitX, first.LocalRotation).X, 0.01f);
        Drag(last, right);
        Step(3);
        Assert.Equal(["start", "hole", "wrong 2 0", "right", "whole", "reward", "end"], share.Told);
    }

    /// <summary>All pieces rest for a moment after each one.</summary>
    [Fact]
    public void WhoeverTakesTheNextPieceAtOnceBringsItToItsPlace()
    {
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node, active: false).Add<Play>();
        stage.Puzzle(s_red, new(0, 250), Jigsaw.Cut(s_red.Size, 2, 2), [0, 3], new(0, -300));
        stage.Initialize("", share);
        share.currentStageData = stage;
        stage.ActivateStage();
        stage.StartStage(null);
        Step(9);
        foreach (var piece in stage.interactionObjects)
        {
            var (from, to) = (Game.Screen.MainCamera!.WorldToScreen(piece.Node.Position), Game.Screen.MainCamera.WorldToScreen(piece.dropCouple!.Node.Position));
            End(Game.Input.Draw([from, from + new Vector2(300, 0), from, to], 30));
        }
        Step(2);
        Assert.Equal("whole", stage.Told[^1]);
    }

    /// <summary>Somebody comes to a hole in the road.</summary>
    private (Walk Share, FillTheBrokenRoadWithBlocksStage Stage) BeginWalk(Shape[] blocks, int[] loose, Shape[]? strays = null, float[]? turns = null)
    {
        var share = new Node("lecture").Add<Walk>();
        share.mainCharacter = share.Node.Figure(Guests.Get("pig"), new(-1400, RoadPieces.Top));
        share.Initialize();
        var stage = new Node("stage", share.Node, active: false).Add<FillTheBrokenRoadWithBlocksStage>();
        stage.BrokenRoad(RoadLook.Country, blocks, loose, strays, turns);
        stage.Reward(s_red, 100);
        stage.Initialize("", share);
        stage.SetUpIndex(0, isFirstStage: true, isLastStage: true);
        share.currentStageData = stage;
        stage.ActivateStage();
        stage.StartStage(null);
        Step(8);
        return (share, stage);
    }

    private void Drag(Node piece, Vector2 to)
    {
        Take(piece, to);
        Step(3);
    }

    private void Take(Node piece, Vector2 to)
    {
        var from = new Vector2(piece.Position.X, piece.Position.Y);
        Game.Input.Drag(Game.Screen.MainCamera!.WorldToScreen(new(from, 0)), Game.Screen.MainCamera.WorldToScreen(new(to, 0))).Forget();
        Step(0.1f);
    }

    private sealed class Play : UlviPuzzleQnAStage
    {
        public List<string> Told { get; } = [];

        protected override Task PostProcessBegin() => Task.CompletedTask;

        protected override void OnSmokeAnimation() => Told.Add("broken");

        protected override async Task Tell()
        {
            await Pause(5);
            Told.Add("told");
        }

        protected override void OnWrong(Node go) => Told.Add("wrong");

        protected override void OnCompleteBlockMoved() => Told.Add("one");

        protected override Task OnCompleteAllBlockMoved()
        {
            Told.Add("whole");
            return Task.CompletedTask;
        }
    }

    private sealed class Walk : UlviShapeFillToRoadCanvasBase
    {
        protected internal override bool CallsHoles => true;

        public List<string> Told { get; } = [];

        public override Task ArrivedStageStart() => Tell("start");

        public override Task ArrivedBrokenRoad() => Tell("hole");

        public override Task ArrivedReward(Node reward) => Tell("reward");

        public override Task ArrivedStageEndPos() => Tell("end");

        public override void OnSelectedComplete(bool all) => Tell(all ? "whole" : "right");

        public override void OnSelectedWrong(int block, int? hole) => Tell($"wrong {block} {hole}");

        private Task Tell(string what)
        {
            Told.Add(what);
            return Task.CompletedTask;
        }
    }
}
