using Tovana.Common.Script.BaseFramework.Lecture.Guide;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Krunet;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>What follows when a child taps answers, or carries them to their places.</summary>
public sealed class QuizTests : PlayedStage
{
    public QuizTests() => SceneBasics.Add();

    [Theory]
    [InlineData("in their order", "2 1", "right right clear")]
    [InlineData("only the order was wrong", "1 2 1", "wrong right right clear")]
    [InlineData("the second mistake asks all anew", "2 3 3 1 2 1", "right wrong wrong again wrong right right clear")]
    public void AnswersAreJudgedInTheirOrder(string _, string taps, string expected)
    {
        var quiz = Begin<TapQuiz>(static quiz =>
        {
            quiz.quizItemObjList = quiz.Node.NumberCards<BaseClickItem>([1, 2, 3], default, apart: 300, isInOrder: true);
            quiz.answerIndexList = [2, 1];
        });
        foreach (var number in taps.Split(' '))
        {
            var card = Middle + new Vector2((int.Parse(number) - 2) * 300, 0);
            // Only the first of two quick touches counts.
            Game.Input.Tap(card).Forget();
            Game.Step();
            Tap(card);
            Step(0.6f);
        }
        Assert.Equal(expected, string.Join(' ', quiz.Told));
        Assert.Equal((1, expected.Split("wrong").Length - 1), (quiz.StageResult!.correctCount.Value, quiz.StageResult.wrongCount.Value));
    }

    [Fact]
    public void StrongerHelpComesWithTheSixthMistakeAndEveryThirdAfterIt()
    {
        var quiz = Begin<TapQuiz>(static quiz => quiz.answerIndexList = [1]);
        var helped = Enumerable.Range(1, 12).Where(_ => quiz.MissAndAskForHelp()).Count();
        Assert.Equal((3, true), (helped, quiz.WasHelped));
    }

    [Fact]
    public void WhoDoesNothingHearsTheQuestionAgainAndNobodyIsInterrupted()
    {
        var quiz = Begin<TapQuiz>(static quiz => quiz.answerIndexList = [1]);
        Step(Hesitation.Usual - 0.5f);
        Assert.Empty(quiz.Told);
        Step(1);
        Assert.Equal(["asked again"], quiz.Told);
    }

    [Theory]
    [InlineData(0, "right", 0)]
    [InlineData(400, "wrong", 400)]
    [InlineData(-400, "", -200)]
    public void WhatIsCarriedIsJudgedOnlyOnAPlace(float dropped, string expected, float lies)
    {
        var quiz = Begin<DragQuiz>(static quiz =>
        {
            quiz.quizDragItemList = [quiz.Node.Answer<BaseDragItem>(7, Things.Card("7"), new(-200, -300), 200)];
            quiz.dropItemList = [quiz.Node.PlaceFor(7, default, new(200)), quiz.Node.PlaceFor(8, new(400, 0), new(200))];
        });
        Assert.IsType<Move.Drag>(Assert.Single(Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves())));
        Game.Input.Drag(new(760, 240), Middle + new Vector2(dropped, 0)).Forget();
        Step(2);
        Assert.Equal(expected, string.Join(' ', quiz.Told));
        Assert.Equal((lies, dropped < 0), (quiz.quizDragItemList[0].Node.Position.X, quiz.Interact!.CanInteract));
    }

    [Fact]
    public void PicturesAreShownToFriendsWhoLiveOnAndTheRightOneGrowsInTheMiddle()
    {
        var quiz = Begin<PictureQuiz>(static quiz =>
        {
            quiz.quizItemObjList = [.. new[] { 5, 6, 7 }.Select((index, i) => quiz.Node.Answer<BaseClickItem>(index, Things.Card(), new((i - 1) * 400, 0), 200))];
            (quiz.answerIndex, quiz.targetScale) = (7, 1.5f);
            quiz.spineObjList = [quiz.Node.Figure(Cast.Bimo, new(0, -500)).Node.Add<KrunetSpine>()];
            quiz.blackBG = quiz.Node.Picture(Things.Card(), new(0, 400), 50);
        });
        Step(1);
        Assert.Equal((1, 1), (quiz.spineObjList[0].GetTimeScale(), quiz.blackBG!.Color.A));
        Tap(Middle);
        Step(1);
        Tap(Middle + new Vector2(400, 0));
        Step(1.6f);
        var right = quiz.quizItemObjList[2].Node;
        Assert.Equal([false, false, true], quiz.quizItemObjList.Select(static picture => picture.Node.IsSwitchedOn));
        // Around it the scene stays dim as long as one looks at it.
        Assert.Equal((0, new Vector3(1.5f), 1), (right.Position.X, right.LocalScale, quiz.blackBG.Color.A));
        Step(1);
        Assert.True(quiz.IsCompleted);
    }

    [Fact]
    public void WhatCanBeCarriedCanBeTappedToo()
    {
        var quiz = Begin<EitherQuiz>(static quiz =>
        {
            quiz.quizItemObjList = quiz.Node.NumberCards<BaseClickAndDragItem>([1, 2], default, apart: 400, isInOrder: true);
            quiz.answerIndexList = [2];
        });
        Assert.Equal(quiz.quizItemObjList[1].Node, Assert.IsType<Move.Tap>(Assert.Single(((IKnowsNextMoves)quiz).NextMoves())).Thing);
        Tap(Middle + new Vector2(200, 0));
        Assert.True(quiz.IsCompleted);
    }

    [Fact]
    public void OnlyThePicturesAnswer()
    {
        var quiz = Begin<DoorQuiz>(static quiz =>
        {
            quiz.Meet(Backdrops.Meadow, Cast.Bimo);
            quiz.shuffles = false;
            quiz.notYet = [(quiz.Node.Picture(Things.Card(), new(300, 200), 200, order: 50).Node, "")];
            quiz.OfferBelow((Things.Card(), "", ""), (Things.Card(), "", "reply"));
        });
        Step(4);
        Tap(Middle + new Vector2(300, 200));
        Step(4);
        Assert.Equal(("", 0, 0), (quiz.Told, quiz.StageResult!.wrongCount.Value, quiz.StageResult.correctCount.Value));
        Tap(Game.Screen.MainCamera!.WorldToScreen(quiz.quizItemObjList[0].Node.Position));
        Step(4);
        Assert.Equal("done", quiz.Told);
    }

    private sealed class TapQuiz : KrunetChoiceStage<BaseClickItem>
    {
        public List<string> Told { get; } = [];

        public bool WasHelped => failGuidOn;

        public bool MissAndAskForHelp()
        {
            Miss();
            return FailGuidOnCheck();
        }

        protected override Task Run()
        {
            QuizItemObjAllActive(true, 0);
            GiveTurn();
            return Task.CompletedTask;
        }

        protected override Task NoActionNarrPlay(CancellationToken token)
        {
            Told.Add("asked again");
            return Task.CompletedTask;
        }

        protected override Task SuccessOnCoroution()
        {
            Told.Add("right");
            if (StageClearCheck())
            {
                Told.Add("clear");
                StageClear();
            }
            else
            {
                DelayCall(0.5f, GiveTurn);
            }
            return Task.CompletedTask;
        }

        protected override async Task FailOnCoroution()
        {
            await base.FailOnCoroution();
            Told.Add("wrong");
            if (FailRestartCheck())
                Told.Add("again");
            DelayCall(0.5f, GiveTurn);
        }
    }

    private sealed class DragQuiz : KrunetBaseDragStage
    {
        public List<string> Told { get; } = [];

        protected override Task Run()
        {
            GiveTurn();
            return Task.CompletedTask;
        }

        protected override Task SuccessOnCoroution()
        {
            Told.Add("right");
            return base.SuccessOnCoroution();
        }

        protected override Task FailOnCoroution()
        {
            Told.Add("wrong");
            return base.FailOnCoroution();
        }
    }

    private sealed class PictureQuiz : KrunetBaseSocialClickStage
    {
        protected override Task Run() => QuizPlay("", "");

        protected override async Task FailOnCoroution()
        {
            await base.FailOnCoroution();
            DelayCall(0.5f, GiveTurn);
        }

        protected override async Task SuccessOnCoroution()
        {
            await base.SuccessOnCoroution();
            HideOthers();
            BringToMiddle(currentClickItem!.Node);
            await Pause(2);
            StageClear();
        }
    }

    private sealed class DoorQuiz : DeedQuiz
    {
        public string Told { get; private set; } = "";

        protected override bool ComeTogether => true;

        protected override Task Tell() => Pause(1);

        protected override async Task AskQuestion()
        {
            await base.AskQuestion();
            await Pause(1);
        }

        protected override Task Act()
        {
            Told = "done";
            return Task.CompletedTask;
        }
    }

    private sealed class EitherQuiz : KrunetChoiceStage<BaseClickAndDragItem>
    {
        protected override Task Run()
        {
            QuizItemObjAllActive(true, 0);
            GiveTurn();
            return Task.CompletedTask;
        }

        protected override Task SuccessOnCoroution()
        {
            StageClear();
            return Task.CompletedTask;
        }
    }
}
