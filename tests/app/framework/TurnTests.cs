using Tovana.Common.Script.BaseFramework.Touch;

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
