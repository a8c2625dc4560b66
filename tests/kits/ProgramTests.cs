using R3;
using Tovana.Common.Extensions;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;
using Tovana.Modules.Common.Plavo.Phase;
using Tovana.Modules.Programming;
using Tovana.Modules.Programming.CodingAction;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>A character that does what it is told, and can be picked up meanwhile.</summary>
public sealed class ProgramTests : RunningApp
{
    public ProgramTests() => SceneBasics.Add();

    private enum Command
    {
        Right,
    }

    [Fact]
    public void AScriptWaitsWhileTheChildHoldsTheCharacterAndRetryBringsEverythingBack()
    {
        var (share, stage) = BeginWalk(blocks: 3);
        Assert.Equal(2, stage.codingController.RootBlock.Blocks.Count);
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        Step(1.3f);
        stage.TogglePause();
        var half = stage.pawn.Node.Position.X;
        Assert.InRange(half, -290, -110);
        Step(5);
        Assert.Equal(half, stage.pawn.Node.Position.X);
        stage.TogglePause();
        Step(5);
        Assert.Equal(100, stage.pawn.Node.Position.X, 0.5f);
        share.Retry();
        Step(1);
        Assert.Equal((-300, 0), (stage.pawn.Node.Position.X, stage.codingController.RootBlock.Blocks.Count));
    }

    [Fact]
    public void TheButtonStopsARunningScriptAndTheCharacterCanBeCarriedOnItsWay()
    {
        var (_, stage) = BeginWalk(blocks: 2);
        var play = Middle + stage.playButton.Node.Position.AsVector2();
        Tap(play);
        Step(1.5f);
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        var place = stage.pawn.Node.Position;
        Step(3);
        Assert.Equal((true, place), (stage.IsPause, stage.pawn.Node.Position));
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        Game.Input.Drag(Middle + place.AsVector2() + new Vector2(0, 100), Middle + place.AsVector2() + new Vector2(-100, 100)).Forget();
        Step(6);
        Assert.False(stage.IsPause);
        Assert.Equal(0, stage.pawn.Node.Position.X, 12f);
    }

    [Fact]
    public void WhoWalksOutAtOneEdgeComesInAtTheOther()
    {
        var (_, stage) = BeginWalk(blocks: 0);
        stage.pawn.Go(EDirection.Left, 800, 2);
        Step(2.2f);
        Assert.Equal((-300 - 800) + Game.Screen.Width, stage.pawn.Node.Position.X, 1f);
    }

    /// <summary>A meadow, a ledge, and a roof on which not everybody may stand.</summary>
    [Theory]
    [InlineData(0, 300, 100)]
    [InlineData(0, 60, -100)]
    [InlineData(0, -300, 100)]
    [InlineData(200, 60, -100)]
    [InlineData(400, 300, 300)]
    [InlineData(400, -300, -100)]
    public void AFriendComesDownToTheNearestGroundOrUpToTheHighestOrStaysInTheAir(float x, float y, float height)
    {
        Foothold[] grounds = [new(-900, 900, -100, -100), new(-100, 100, 100, 100) { Level = 1 }, new(300, 500, 250, 250) { Level = 2 }];
        var (friend, other) = (Carried(-400, grounds), Carried(-700, grounds));
        Drag(friend, new(x, y));
        Assert.Equal(height, friend.Node.Position.Y, 1f);
        Assert.Equal(x, friend.Node.Position.X, 1f);
        Drag(friend, new(-400, 0));
        Assert.True(friend.figure.SortingOrder > other.figure.SortingOrder);
    }

    [Fact]
    public void WhoeverFliesStaysWhereItWasPutAndIsInFrontThen()
    {
        Foothold[] air = [new(-900, 900, -100, 300) { IsAir = true }];
        var (friend, other) = (Carried(-400, air), Carried(400, air));
        Drag(friend, new(-300, 250));
        Assert.Equal(250, friend.Node.Position.Y, 1f);
        Assert.True(friend.figure.SortingOrder > other.figure.SortingOrder);
    }

    [Fact]
    public void TheTickEndsARunAndTheBlocksHaveGoneBeforeThePhotoIsTaken()
    {
        var (share, stage) = BeginWalk(blocks: 2);
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        Step(1.3f);
        share.Confirm();
        var half = stage.pawn.Node.Position.X;
        Assert.True(Game.StepUntil(() => stage.IsCompleted, 5));
        Assert.Equal((half, PlavoCodingUIPanel.EShowState.Hide, true), (stage.pawn.Node.Position.X, stage.PanelBeforePhoto, share.captureTexture is not null));
    }

    [Fact]
    public void WhoHasSeenEnoughOfThePhotoNeedNotListen()
    {
        var share = new Node("lecture").Add<PlavoCodingPrograming_ShareData>();
        var stage = new Node("stage", share.Node, active: false).Add<PhotoStage>();
        Start(share, stage);
        Assert.True(Game.StepUntil(() => stage.CanComplete.CurrentValue, 3));
        Step(1.5f);
        share.Confirm();
        Step(0.5f);
        Assert.Equal((true, "comes, waves"), (stage.IsCompleted, string.Join(", ", stage.Told)));
    }

    [Fact]
    public void OfAllPhasesOneIsSeenAndItKnowsWhetherItWasBefore()
    {
        var stage = new Node("stage", active: false).Add<PlavoPhaseChanger>();
        var told = new List<int>();
        PlavoPhase[] phases = [.. Enumerable.Range(0, 3).Select(i => new Node($"{i}", stage.Node).Add<PlavoPhase>())];
        stage.phases = phases;
        stage.Node.IsSwitchedOn = true;
        stage.Phase.Subscribe(phase => told.Add(phase)).AddTo(stage);
        foreach (var next in new[] { 0, 0, 2, PlavoPhaseChanger.None, 0, 3 })
        {
            stage.ChangePhase(next);
            Assert.Equal(next is >= 0 and < 3 ? [phases[next]] : [], phases.Where(static phase => phase.Node.IsSwitchedOn));
        }
        Assert.Equal([-1, 0, 2, -1, 0, 3], told);
        Assert.Equal([true, false, true], phases.Select(static phase => phase.IsFirstEnter));
    }

    /// <summary>Somebody who goes to the right, and a script of so many steps.</summary>
    private (PlavoCodingPrograming_ShareData Share, WalkStage Stage) BeginWalk(int blocks)
    {
        var share = new Node("lecture").Add<PlavoCodingPrograming_ShareData>();
        share.AddPhotoLight();
        var stage = new Node("stage", share.Node, active: false).Add<WalkStage>();
        var figure = stage.Node.Figure(Cast.Bimo, new(-300, 100));
        figure.Node.Area(new(200, 300), new(0, 150));
        stage.pawn = figure.Node.Add<ProgrammingPawnController>(pawn => pawn.figure = figure);
        stage.AddProgram(2, new BlockKind(Command.Right, Pictures.Star, Colors.Red));
        Start(share, stage);
        Step(1);
        for (var i = 0; i < blocks; i++)
        {
            var sample = stage.codingController.BlockPanel.SampleOf(Command.Right);
            Game.Input.Drag(Middle + sample.Node.Position.AsVector2(), Middle + stage.codingController.RootBlock.Node.Position.AsVector2() + new Vector2(80, 0)).Forget();
            Step(1);
        }
        return (share, stage);
    }

    private static void Start(PlavoCodingPrograming_ShareData share, StageBase stage)
    {
        share.Initialize();
        stage.Initialize("", share);
        share.currentStageData = stage;
        stage.ActivateStage();
        stage.StartStage(null);
    }

    private sealed class PhotoStage : PlavoCodingPrograming_OutroStage
    {
        public List<string> Told { get; } = [];

        protected override async Task Admire(CancellationToken looking)
        {
            Told.Add("comes");
            await Wait.Seconds(3, looking);
            Told.Add("talks on");
        }

        protected override Task SayGoodbye()
        {
            Told.Add("waves");
            return Task.CompletedTask;
        }
    }

    private sealed class WalkStage : ProgrammingPlayStage
    {
        public PlavoCodingUIPanel.EShowState? PanelBeforePhoto { get; private set; }

        public WalkStage() => photoSoundKey = "";

        protected override Task Run() => BeginCoding();

        protected override Task BeforePhoto()
        {
            PanelBeforePhoto = codingUIPanel.CurShowState;
            return Task.CompletedTask;
        }

        protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
        {
            pawn.Go(EDirection.Right, 200, 2);
            await EnterCommandBlock(block, 2, run);
            return true;
        }
    }

    private static CarriedFriend Carried(float at, Foothold[] grounds)
    {
        var figure = new Node("friend").Figure(Cast.Bimo, new(at, -100));
        figure.Node.Area(new(200, 300), new(0, 150));
        return figure.Node.Add<CarriedFriend>(own => (own.figure, own.grounds, own.highestLevel) = (figure, grounds, 1));
    }

    private void Drag(CarriedFriend who, Vector2 to)
    {
        var held = Middle + new Vector2(0, 100);
        Step(0.1f);
        Game.Input.Drag(held + who.Node.Position.AsVector2(), held + to).Forget();
        Step(2);
    }
}
