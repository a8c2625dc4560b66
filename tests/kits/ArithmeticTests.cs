using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Trovik._7th.MathOperation;
using Tovana.Modules.Common.Trovik._7th.MathOperation.Number;
using Tovana.Modules.Common.Trovik._7th.MathOperation.StageA;
using Tovana.Modules.Common.Trovik._7th.MathOperation.StageB;
using Tovana.Modules.Common.Trovik._7th.MathOperation.StageB.SubStage;
using Tovana.Modules.Common.Trovik._7th.MathOperation.Visual;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Sums with things, tiles and columns.</summary>
public sealed class ArithmeticTests : PlayedStage
{
    private static readonly CounterLook s_coins = new(Things.Coin(), Colors.Orange, static size => Things.Slot(size.X, size.Y), static size => Things.Slot(size.X, size.Y), Cell: 92);

    public ArithmeticTests() => SceneBasics.Add();

    [Theory]
    [InlineData("8 + 5 = 13", 1, 3)]
    [InlineData("12 + 5 = 17", 1, 7)]
    [InlineData("5 + 12 = 17", 1, 7)]
    [InlineData("6 + 4 + 3 = 13", 1, 3)]
    [InlineData("9 + 8 + 7 = 24", 2, 4)]
    public void WhatIsPouredTogetherLiesThereAsTensAndOnes(string sum, int tens, int ones)
    {
        var stage = BeginSum<TrovikMathOperationAddStageA>(stage => Lay(stage, sum));
        PlayOn(stage);
        var items = stage.visualFormula.Answer.Items;
        Assert.Equal((tens, ones), (items.Count(static item => item.digit == 10), items.Count(static item => item.digit == 1)));
        var areas = items.Select(static item => item.Picture.Bounds).ToArray();
        Assert.DoesNotContain(areas, area => areas.Any(other => other != area && other.Grow(-4).Overlaps(area)));
        Assert.Equal(2 * stage.numberFormula.Questions.Count, stage.StageResult!.correctCount.Value);
    }

    [Fact]
    public void OnlyWhatIsAskedForTakesATouchAndOnlyOne()
    {
        var stage = BeginSum<TrovikMathOperationAddStageA>(static stage => Lay(stage, "3 + 2 = 5"));
        Touch(stage.numberFormula.Questions[1].Node);
        Touch(stage.visualFormula.Questions[1].Node);
        Assert.Equal(0, stage.StageResult!.correctCount.Value);
        Touch(stage.numberFormula.Questions[0].Node);
        Touch(stage.numberFormula.Questions[0].Node);
        Assert.Equal(1, stage.StageResult.correctCount.Value);
    }

    [Fact]
    public void WhoMissesACoinTakesOneAwayAllTheSameAndNoMoreThanTheSumSays()
    {
        var stage = BeginSum<TrovikMathOperationSubstractionStageA>(static stage =>
        {
            stage.numberFormula = stage.Node.SumLine("7 - 3 = 4", new(0, 400));
            stage.visualFormula = stage.Node.SumThings(s_coins, [7], 4, new(0, 100));
        });
        var box = stage.visualFormula.Questions[0];
        // Three touches at the rim of the box take three away, the fourth pours out the rest.
        for (var left = 6; left >= 4; left--)
        {
            Touch(box.Node, new((s_coins.SizeOfBox(7).X / 2) - 25, 0));
            Step(0.2f);
            Assert.Equal((left, 0), (box.Items.Count, stage.visualFormula.Answer.Items.Count));
        }
        Touch(box.Node);
        Step(6);
        Assert.Equal((0, 4), (box.Items.Count, stage.visualFormula.Answer.Items.Count));
    }

    [Theory]
    [InlineData("12 + 5 = 17")]
    [InlineData("98 + 7 = 105")]
    [InlineData("17 - 5 = 12")]
    public void OnesStandBelowOnesAndTensBelowTens(string sum)
    {
        var column = new Node("board").SumColumn(sum, default);
        foreach (var place in column.Questions.Concat<NumberBox>(column.Answers).GroupBy(static box => box.Digit))
            Assert.Single(place.Select(static box => MathF.Round(box.Node.Position.X)).Distinct());
    }

    [Fact]
    public void ANumberInTheWrongRowGoesHomeAndCountsAsAMistake()
    {
        var stage = BeginSum<TrovikMathOperationAddStageB>(static stage => stage.Step<TrovikMathOperationAddSubStageA>(static step =>
        {
            step.addition = step.Node.SumColumn("12 + 5 = 17", new(400, 0), isEmpty: true).Node;
            (step.numberDragBoxes, step.horizontalSymbol) = step.Node.SumCards("12 + 5 = 17", new(-400, 0));
        }));
        var cards = ((TrovikMathOperationAddSubStageA)stage.subStages[0]).numberDragBoxes;
        var slots = stage.Node.FindAll<TrovikNumberDragSlot>().ToArray();
        var home = cards[0].Node.Position;
        Carry(cards[0].Node, slots[1].Node);
        Assert.Equal((home, 1, 0), (cards[0].Node.Position, stage.StageResult!.wrongCount.Value, stage.StageResult.correctCount.Value));
        Carry(cards[0].Node, slots[0].Node);
        Carry(cards[1].Node, slots[1].Node);
        Step(4);
        Assert.Equal((1, 2, true), (stage.StageResult.wrongCount.Value, stage.StageResult.correctCount.Value, stage.IsCompleted));
    }

    [Fact]
    public void WhoeverBringsANumberToTheQuestionMarkHasNotErred()
    {
        var stage = BeginSum<MissingNumberStage>(static stage => stage.formula = stage.Node.SumLine("3 + 5 = 8", new(0, 100)));
        Carry(stage.formula.Answers[0].Node, stage.formula.Questions[1].Node);
        Assert.Equal(0, stage.StageResult!.tryCount.Value);
    }

    private static void Lay(TrovikMathOperationAddStageA stage, string sum)
    {
        var numbers = sum.Split(' ').Where(static part => char.IsAsciiDigit(part[0])).Select(int.Parse).ToArray();
        stage.numberFormula = stage.Node.SumLine(sum, new(0, 400));
        stage.visualFormula = stage.Node.SumThings(s_coins with { Cell = 60 }, numbers[..^1], numbers[^1], new(0, 100));
    }

    private T BeginSum<T>(Action<T> build) where T : TrovikStageBase, new() => Begin<T, TrovikMathOperationShareData>(build);

    /// <summary>Does what is right until the stage has ended.</summary>
    private void PlayOn(TrovikStageBase stage)
    {
        for (var i = 0; i < 400 && !stage.IsCompleted; i++)
        {
            if (Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).OfType<Move.Tap>().FirstOrDefault() is { } next)
                Touch(next.Thing);
            Step(0.25f);
        }
        Assert.True(stage.IsCompleted);
    }

    private void Touch(Node thing, Vector2 beside = default) => Tap(OnScreen(thing) + beside);

    private void Carry(Node thing, Node to)
    {
        Game.Input.Drag(OnScreen(thing), OnScreen(to)).Forget();
        Step(2);
    }

    private static Vector2 OnScreen(Node thing) => Middle + new Vector2(thing.Position.X, thing.Position.Y);

    /// <summary>Asks for the second number.</summary>
    private sealed class MissingNumberStage : TrovikStageBase
    {
        public TrovikNumberFormula formula = null!;

        protected override async Task StartStageAsync()
        {
            HearBrought("3 + ? = 8", [formula.Questions[1]], formula.Answers);
            await Find("", formula.Questions[1]);
        }
    }
}
