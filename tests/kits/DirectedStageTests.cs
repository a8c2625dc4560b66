using Tovana.Common.Script.BaseFramework.Lecture.Guide;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Trovik;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>What a directed stage makes of a child's answers.</summary>
public sealed class DirectedStageTests : PlayedStage
{
    public DirectedStageTests() => SceneBasics.Add();

    [Fact]
    public void ItemsStayOnlyWhereTheyBelongAndTheStageWaitsForAllOfThem()
    {
        var stage = Begin(static (stage, play) =>
        {
            stage.Items = [stage.Card(1, -600), stage.Card(2, -300), stage.Card(2, 0)];
            play.Register(stage.Node.Slot(new(300, 0), new(200), 1), stage.Node.Slot(new(600, 0), new(200), 2)).SetCorrectMax(2);
            play.SetOnDragIncorrectDirectingEnd(item => stage.Told.Add("home")).SetOnDragCorrectDirectingEndAsync((item, slot) => stage.Tell($"{item.PairNum} in {slot.PairNum}", seconds: slot.PairNum));
        });
        Assert.Equal([0, 1], Moves().Cast<Move.Drag>().Select(move => Array.FindIndex(stage.Items, item => item.Node == move.Thing)));
        // To the wrong one, beside all, to the right one, to a full one, and the last.
        (int From, int To)[] drags = [(-600, 600), (-600, -900), (-300, 600), (0, 600), (-600, 300)];
        foreach (var (from, to) in drags)
        {
            Drag(from, to);
            Step(2.5f);
        }
        Assert.Equal("home home 2 in 2 home 1 in 1 done", string.Join(' ', stage.Told));
        Assert.Equal([300, 600, 0], stage.Items.Select(static item => MathF.Round(item.Node.Position.X)));
        Assert.Equal((2, 3, false), (stage.StageResult!.correctCount.Value, stage.StageResult.wrongCount.Value, stage.Interact!.CanInteract));
    }

    [Fact]
    public void WhatWasDroppedWronglyStaysThereWhileOneHearsWhy()
    {
        var stage = Begin(static (stage, play) =>
        {
            stage.Items = [stage.Card(1, -300), stage.Card(2, 0)];
            play.Register(stage.Node.Slot(new(300, 0), new(200), 1)).SetOnDragIncorrectDirectingStartAsync(_ => stage.Tell("why", 3));
        });
        Drag(0, 300);
        Step(1);
        Drag(300, 600);
        Assert.Equal(300, stage.Items[1].Node.Position.X, 1f);
        Step(2.5f);
        Assert.Equal(0, stage.Items[1].Node.Position.X, 1f);
        Assert.Equal("why", Assert.Single(stage.Told));
    }

    [Fact]
    public void TapsAreJudgedOneAfterTheOtherAndAScriptThatFailsHoldsNobodyUp()
    {
        var stage = Begin(static (stage, play) =>
        {
            stage.Items = [stage.Card(0, -300, InteractionAttribute.Touch), stage.Card(1, 300, InteractionAttribute.Touch)];
            play.SetInteractionAttribute(InteractionAttribute.Touch).SetCorrectMax(2);
            play.SetOnTouchIncorrectAsync(_ => throw new InvalidOperationException("oops")).SetOnTouchCorrectAsync(_ => stage.Tell("right", 1));
        });
        Assert.Equal(stage.Items[1].Node, Assert.IsType<Move.Tap>(Assert.Single(Moves())).Thing);
        Tap(-300);
        Assert.Contains("oops", Assert.Single(Failures));
        Failures.Clear();
        // Only the first of these counts: its answer is still on.
        Tap(300);
        Tap(300);
        Tap(-300);
        Step(1);
        Assert.Equal(["right"], stage.Told);
        Tap(300);
        Step(1.5f);
        Assert.Equal(["right", "right", "done"], stage.Told);
        Assert.Equal((2, 1), (stage.StageResult!.correctCount.Value, stage.StageResult.wrongCount.Value));
    }

    [Fact]
    public void TheHandComesUntilTheChildTriesAndThenWhatItCanUseSwells()
    {
        var stage = Begin(static (stage, play) =>
        {
            stage.Items = [stage.Card(1, -300), stage.Card(1, 0)];
            play.Register(stage.Node.Slot(new(300, 0), new(200), 1)).RegisterHandGuideAuto().SetOnEndHandGuide(() => stage.Told.Add("knows"));
            play.IntervalCallback(() => stage.Told.Add("idle"), 5);
        });
        Step(Hesitation.Usual + 2);
        Assert.Equal([new(-300, 0, 0), new(300, 0, 0)], Game.Services.Get<HandMemory>().Way);
        Drag(0, -600);
        Step(1);
        var shown = Game.Services.Get<HandMemory>().Gestures;
        Assert.True(Game.StepUntil(() => stage.Items[0].Node.World.M11 > 1, Hesitation.Usual));
        Assert.Equal(shown, Game.Services.Get<HandMemory>().Gestures);
        Step(Hesitation.Usual);
        Assert.Equal(["idle", "knows", "idle"], stage.Told);
    }

    [Fact]
    public void ThingsAreAsBeforeWhenADirectorIsStopped()
    {
        var (first, second) = (new Node("first"), new Node("second"));
        var highlight = DirectorPresets.Social.Speaker.HighlightItem();
        highlight.Direct(first);
        Step(1);
        Assert.InRange(first.World.M11, 1.19f, 1.33f);
        highlight.Direct(second);
        Step(1);
        Assert.Equal((1, true), (first.World.M11, second.World.M11 > 1.1f));
        highlight.Cancel();
        var repeat = DirectorPresets.Common.RepeatScale(2);
        repeat.Direct(first);
        Step(2.5f);
        Assert.True(first.World.M11 > 1);
        repeat.Stop();
        Step(3);
        Assert.Equal((1, 1), (first.World.M11, second.World.M11));
        // What is gone needs no director.
        repeat.Direct(first);
        first.Destroy();
        Step(3);
    }

    [Fact]
    public void ATalkEndsWithTheLastOfThoseWhoPlayInItAndTheyGoOnAfterIt()
    {
        var (bimo, vezo) = (new Node("stage").Figure(Cast.Bimo, default), new Node("stage").Figure(Cast.Vezo, default));
        var stage = Begin((_, play) => play.Register(bimo.Character("bimo"), vezo.Character("vezo")));
        var (hello, jump) = (bimo.Data!.FindNearestAnimation("greeting")!.Length, vezo.Data!.FindNearestAnimation("jump")!.Length);
        var talk = stage.Node.Get<Trovik_StageSequence>()!.PlayTalkAsync(new("", [new("bimo", "greeting", "walk"), new("vezo", "jump")]));
        Step(MathF.Max(hello, jump) - 0.1f);
        Assert.False(talk.IsCompleted);
        Step(0.2f);
        Assert.Equal((true, "walk", "idle"), (talk.IsCompletedSuccessfully, bimo.State.Current()!.Name, vezo.State.Current()!.Name));
    }

    [Fact]
    public void WhatTheChildChoosesComesNextAndTheRoomBehindItStays()
    {
        var share = new Node("lecture").Add<ShareData>();
        var group = new Node("group", share.Node).Add<Trovik_SelectionStageGroup>();
        Room Stage(string name) => new Node(name, group.Node, active: false).Add<Room>();
        var (hall, kitchen, garden) = (Stage("hall"), Stage("kitchen"), Stage("garden"));
        group.stages = [hall];
        group.Initialize("", share);
        group.StartStage(null);
        Step(0.1f);
        foreach (var next in new[] { kitchen, hall, garden })
        {
            group.StageController.StageContainer.AddStage(next);
            group.StageController.StageContainer.CurrentStage!.CompleteStage();
            Step(0.1f);
            Assert.Equal((next, true), (group.StageController.StageContainer.CurrentStage, hall.Node.IsActive));
        }
        Assert.Equal((2, 1, false), (hall.Visits, garden.Visits, group.IsCompleted));
        garden.CompleteStage();
        Step(0.1f);
        Assert.True(group.IsCompleted);
    }

    private static IEnumerable<Move> Moves() => Game.Current.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves());

    private void Tap(int x) => Tap(Middle + new Vector2(x, 0));

    private void Drag(int from, int to)
    {
        Game.Input.Drag(Middle + new Vector2(from, 0), Middle + new Vector2(to, 0)).Forget();
        Step(0.5f);
    }

    private Play Begin(Action<Play, Trovik_StageSequence> direct) => Begin<Play>(stage => stage.Direct = play => direct(stage, play));

    private sealed class Play : Trovik_Stage
    {
        public Trovik_Item[] Items { get; set; } = [];

        public Action<Trovik_StageSequence> Direct { get; set; } = null!;

        public List<string> Told { get; } = [];

        public Trovik_Item Card(int pairNum, int x, InteractionAttribute answers = InteractionAttribute.Drag) =>
            Node.Picture(Things.Card($"{pairNum}"), new(x, 0), 180).Item(pairNum, answers: answers);

        public Task Tell(string what, float seconds)
        {
            Told.Add(what);
            return sequence.Delay(seconds);
        }

        protected override async Task StartStageAsync()
        {
            Direct(sequence);
            await sequence.Register(Items).AwaitInteractionResult();
            Told.Add("done");
        }
    }

    private sealed class Room : StageBase
    {
        public int Visits { get; private set; }

        public override void StartStage(Action<StageBase>? completeCallback)
        {
            base.StartStage(completeCallback);
            Visits++;
        }

        // It may come again.
        public override void DeactivateStage() { }
    }
}
