using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.App.Tests.Framework;

/// <summary>A child's turn in a stage that is written like a play.</summary>
public sealed partial class TurnTests : RunningApp
{
    private const string Lines = """
        Cat    narrator  Where is the cat?
        IsDog  narrator  That is the dog.
        Yes    narrator  There it is!
        """;

    private readonly List<string> _heard = [];
    private readonly ShareData _share;
    private readonly Play _stage;

    public TurnTests()
    {
        SceneBasics.Add();
        SoundSheet.Parse(Lines).AddTo(Game, "MT101");
        End(new SoundLoader(SoundUtils.MakeSoundTableAddress("MT101")).Load("MT101"));
        Game.Sound.Started += sound => _heard.Add(sound.Clip.Name);
        _share = new Node("lecture").Add<ShareData>();
        _share.Initialize();
        _stage = Stage();
    }

    [Fact]
    public void ATouchGoesOnAtOnceAndWhatIsAskedNextIsTheNewTask()
    {
        _stage.Begin(async stage =>
        {
            await stage.Speak("Cat");
            await stage.Touch(stage.Cards[0]);
            stage.Cards[0].IsSwitchedOn = false;
            await stage.Speak("Yes");
            await stage.Choose([stage.Cards[1], stage.Cards[2]]);
        });
        Tap(0);
        Assert.Equal((false, 0), (_stage.Interact!.CanInteract, _stage.StageResult!.tryCount.Value));
        Step(3);
        Assert.Equal([_stage.Cards[0]], Right);
        Tap(1);
        Assert.True(_stage.Cards[0].IsSwitchedOn);
        Tap(0);
        Assert.False(_stage.Cards[0].IsSwitchedOn);
        Step(3);
        Assert.Equal([_stage.Cards[1], _stage.Cards[2]], Right);
        _heard.Clear();
        Assert.True(Game.StepUntil(() => _heard.Count > 0, 12));
        Assert.Equal("There it is!", _heard[0]);
        Tap(2);
        Assert.Equal(("over", 2, 0), (_stage.Course, _stage.StageResult.correctCount.Value, _stage.StageResult.wrongCount.Value));
        Assert.DoesNotContain(Game.Input.FindTargets(), target => _stage.Cards.Contains(target.Node));
    }

    [Fact]
    public void WhoCarriesWhatIsOnlyTouchedHearsThatAtOnceAndHasTouchedIt()
    {
        _stage.Begin(static stage => stage.Find(stage.Cards[..2], stage.Cards[0]));
        Drag(1, new(0, 400));
        Assert.NotEmpty(_heard);
        Step(1);
        // What is as large as a card, and answers a touch, is no other choice.
        _stage.Listen(_stage.Cards[2], static () => { });
        Drag(0, new(300, 0));
        Step(0.1f);
        Assert.Equal(("over", 1, 1), (_stage.Course, _stage.StageResult!.correctCount.Value, _stage.StageResult.wrongCount.Value));
    }

    [Fact]
    public void WhoChangesItsMindBeforeTheFingerIsUpHasChosenNothing()
    {
        _stage.Begin(static stage => stage.Find(stage.Cards, stage.Cards[0]));
        Drag(1, new(-300, 0));
        Drag(0, new(300, 0));
        Assert.Equal(0, _stage.StageResult!.tryCount.Value);
        // Of two that belong together the one is carried to the other.
        _stage.ArePairs = true;
        Drag(0, new(300, 0));
        Assert.Equal(1, _stage.StageResult.correctCount.Value);
    }

    [Fact]
    public void WhoCarriesWhatItHasChosenToAnotherHasChosenThatOne()
    {
        _stage.ArePairs = true;
        _stage.Begin(static stage => stage.Find(stage.Cards[1..], stage.Cards[1]));
        _stage.Listen(_stage.Cards[0], static () => { });
        Drag(0, new(0, 0));
        Assert.Equal(("over", 1, 0), (_stage.Course, _stage.StageResult!.correctCount.Value, _stage.StageResult.wrongCount.Value));
    }

    /// <summary>A box may be as large as the pictures of what could be in it.</summary>
    [Fact]
    public void WhatIsCarriedToSomethingThatTheStageDoesNotNameAsAChoiceIsTouched()
    {
        List<int> touched = [];
        _stage.Named = _stage.Cards[..2];
        _stage.Begin(async stage =>
        {
            for (var i = 0; i < stage.Cards.Length; i++)
            {
                var card = i;
                stage.Listen(stage.Cards[card], () => touched.Add(card));
            }
            await stage.Open();
            await stage.Rest(9);
        });
        Drag(0, new(0, 0));
        Assert.Empty(touched);
        Drag(1, new(300, 0));
        Assert.Equal([1], touched);
    }

    [Fact]
    public void AWrongChoiceIsToldWhyAndTheChildGoesOnWithoutListeningToTheEnd()
    {
        _stage.Begin(async stage =>
        {
            await stage.Speak("Cat");
            // A reason may depend on the number of mistakes.
            await stage.Find(stage.Cards, card => card == stage.Cards[0], _ => stage.Misses == 1 ? "IsDog" : "");
        });
        Step(3);
        Tap(1);
        Assert.Contains("That is the dog.", _heard);
        Assert.False(_stage.Interact!.CanInteract);
        Step(0.7f);
        Assert.True(_stage.Interact.CanInteract && SoundManager.Instance.IsPlayingNar);
        Tap(0);
        Assert.Equal(("over", 1, 1, false), (_stage.Course, _stage.StageResult!.correctCount.Value, _stage.StageResult.wrongCount.Value, SoundManager.Instance.IsPlayingNar));
    }

    /// <summary>But whoever only touches all there is has corrected nothing.</summary>
    [Theory]
    [InlineData("over", 1, 1, 2, 0, 0)]
    [InlineData("", 0, 1, 0, 2)]
    public void TheRightOneCountsAlsoWhileAWrongOneStillShakes(string course, int hits, params int[] touches)
    {
        _stage.Begin(stage => stage.Find(stage.Cards, _stage.Cards[0], why: "IsDog"));
        foreach (var card in touches)
            Tap(card);
        Step(0.7f);
        Assert.Equal((course, hits, 1), (_stage.Course, _stage.StageResult!.correctCount.Value, _stage.StageResult.wrongCount.Value));
    }

    [Theory]
    [InlineData(true, 0, 0.5f, 1)]
    [InlineData(false, 0, 0.5f, 0)]
    [InlineData(true, 4, 7, 1)]
    [InlineData(true, 0, 7, 0)]
    public void TheNextRightOneCountsAlsoWhileTheLastIsAnsweredUnlessSomethingNewIsAskedOrThatWasLongAgo(bool goesOn, float touchedAfter, float seconds, int touches)
    {
        var touched = 0;
        _stage.Begin(async stage =>
        {
            await stage.Find(stage.Cards, stage.Cards[0]);
            (stage.Next, var next) = (stage.Cards[1], stage.Cards[1]);
            stage.Listen(next, () => touched++);
            await stage.Rest(seconds);
            if (goesOn)
                stage.ReopenTurn();
            else
                stage.OpenTurn("Dog");
        });
        Tap(0);
        Step(touchedAfter);
        Tap(1);
        Step(seconds + 0.2f - touchedAfter);
        Assert.Equal(touches, touched);
    }

    [Fact]
    public void TheRightAnswerOfARowComesToTheMiddleAndTheOthersGo()
    {
        var row = new Node("row", _stage.Node).Add<AnswerRow>();
        row.Set(_stage.Cards, 300, card => card == _stage.Cards[1]);
        _stage.Begin(async stage =>
        {
            await row.Rise();
            await stage.Find(row);
        });
        Tap(1);
        Assert.False(_stage.Interact!.CanInteract);
        Step(1);
        Assert.Equal([-300, 0, 300], row.Answers.Select(static card => MathF.Round(card.Position.X)));
        foreach (var card in new[] { 0, 1 })
        {
            Tap(card);
            Step(1);
        }
        Assert.Equal(("over", 1), (_stage.Course, _stage.StageResult!.wrongCount.Value));
        Assert.Equal([_stage.Cards[1]], _stage.Cards.Where(static card => card.Position.Length() < 1));
    }

    [Fact]
    public void ThingsThatTellCanBeTouchedInAnyOrderAndEachOnce()
    {
        var told = new List<Node>();
        _stage.Begin(stage => stage.Tell(stage.Cards, async card =>
        {
            told.Add(card);
            await stage.Speak("Yes");
        }));
        foreach (var card in new[] { 2, 2, 0, 1 })
        {
            Tap(card);
            Step(3);
        }
        Assert.Equal([_stage.Cards[2], _stage.Cards[0], _stage.Cards[1]], told);
        Assert.Equal("over", _stage.Course);
    }

    [Fact]
    public void AFriendWhoIsNoAnswerAnswersWithoutARattleAndWhereItStandsBeforeAnAnswerThatOneIsMeant()
    {
        var friend = _stage.Node.Figure(Cast.Bimo, new(-700, -200), height: 400);
        friend.Node.Position += new Vector3(-380 - friend.Bounds.Right, 0, 0);
        _stage.Begin(static stage => stage.Touch(stage.Cards[0]));
        Touch(new(friend.Bounds.Center, 0));
        Assert.True(Game.StepUntil(() => _heard.Count > 0, 1));
        _heard.Clear();
        for (var touches = 0; touches < 10; touches++)
            Touch(new(friend.Bounds.Center, 0));
        Assert.InRange(_heard.Count, 1, 2);
        Assert.Equal(0, _stage.StageResult!.tryCount.Value);
        Touch(new(friend.Bounds.Right - 10, 0, 0));
        Assert.Equal("over", _stage.Course);
    }

    /// <summary>Its rule and what it called end with the stage, and the thing that outlives it answers the next one.</summary>
    [Fact]
    public void WhatOutlivesAStageListensToTheNextOne()
    {
        var car = new Node("car", _share.Node) { LocalPosition = new(0, -300, 0) };
        car.Area(new(200));
        var taps = "";
        _stage.Listen(car, () => taps += "first ");
        _stage.Begin(static stage => stage.Open());
        Touch(car.Position);
        var next = Stage();
        next.Listen(car, () => taps += "second ");
        _stage.Dispose();
        _share.currentStageData = next;
        next.Begin(static stage => stage.Open());
        Touch(car.Position);
        Assert.Equal("first second ", taps);
    }
}
