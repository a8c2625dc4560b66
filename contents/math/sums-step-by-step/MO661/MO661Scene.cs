using Tovana.Contents.Math.MO661.Scripts;
using Tovana.Modules.Common.Trovik._7th.MathOperation;
using Tovana.Modules.Common.Trovik._7th.MathOperation.Number;
using Tovana.Modules.Common.Trovik._7th.MathOperation.StageA;
using Tovana.Modules.Common.Trovik._7th.MathOperation.StageB;
using Tovana.Modules.Common.Trovik._7th.MathOperation.StageB.SubStage;
using Tovana.Modules.Common.Trovik._7th.MathOperation.Visual;

namespace Tovana.Contents.Math.MO661;

/// <summary>Three sums: first with pearls that fall into a treasure chest, then with numbers alone.</summary>
public sealed class MO661Scene : ArithmeticScene
{
    private const string First = "12 + 5 = 17", Second = "6 + 4 + 3 = 13", Third = "8 + 5 = 13";
    private const float ColumnSize = 1.25f, LineSize = 1.4f;

    private static readonly Vector2 s_columnAt = new(400, -20), s_lineAt = new(0, 40);

    private static readonly CounterLook s_pearls = new(Treasures.Pearl, Colors.Orange, Treasures.Shell(Colors.Pink), Treasures.Chest);
    private static readonly CounterLook s_fewPearls = s_pearls with { Box = Treasures.Bubble, Cell = 42 };

    private static readonly Backdrop s_day = Backdrops.UnderWater, s_beach = Backdrops.Beach, s_night = Backdrops.UnderWater.At(Daytime.Night);

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 12);

    public override IEnumerable<string> Sums => [First, Second, Third];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x2F8CC4));
        scene.Stage<TrovikMathOperationAddStageA>(static stage => Pearls(stage, First, [12, 5], 17, s_day, "squid"));
        scene.Stage<TrovikMathOperationAddStageB>(static stage =>
        {
            Live(stage, s_day, "squid", new(-620, -330));
            stage.Step<TrovikMathOperationAddSubStageA>(Bring);
            stage.Step<TrovikMathOperationAddSubStageB>(FindDigits);
            stage.Step<TrovikMathOperationAddSubStageC>(TellAll);
        });
        scene.Stage<TrovikMathOperationAddStageA1>(static stage =>
        {
            Pearls(stage, Second, [6, 4, 3], 13, s_beach, "turtle");
            stage.branch = stage.numberFormula.Merge(0, "10");
            stage.branchAppearNarration = MO661_SoundKey.kr_mo661_na7_08;
        });
        scene.Stage<TrovikMathOperationAddStageB>(static stage =>
        {
            Live(stage, s_beach, "turtle", new(380, -400));
            stage.Step<TrovikMathOperationAddSubStageB1>(FindTen);
        });
        scene.Stage<TrovikMathOperationAddStageA>(static stage => Pearls(stage, Third, [8, 5], 13, s_night, "whale"));
        scene.Stage<TrovikMathOperationAddStageB>(static stage =>
        {
            Live(stage, s_night, "whale", new(560, -400));
            stage.Step<TrovikMathOperationAddSubStageB2>(MakeTen);
        });
    }

    private static void Live(TrovikStageBase stage, Backdrop place, string friend, Vector2 at)
    {
        place.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(Animals.Get(friend), at, 0.62f, order: 20);
    }

    private static void Pearls(TrovikMathOperationAddStageA stage, string sum, int[] terms, int answer, Backdrop place, string friend)
    {
        Live(stage, place, friend, new(-610, place == s_beach ? -360 : -430));
        stage.numberFormula = stage.Node.SumLine(sum, new(0, 356));
        stage.visualFormula = stage.Node.SumThings(s_pearls, terms, answer, new(0, 76));
        stage.visualFormula.Answer.convertNarration = MO661_SoundKey.kr_mo661_na7_07;
        (stage.introNarration, stage.secondStepNarration, stage.thirdStepNarration) = (MO661_SoundKey.kr_mo661_na7_01, MO661_SoundKey.kr_mo661_na7_02, MO661_SoundKey.kr_mo661_na7_03);
        (stage.introNarration2, stage.nextBoxNarration) = (MO661_SoundKey.kr_mo661_na7_04, MO661_SoundKey.kr_mo661_na7_05);
        (stage.interactionCompleteNarration, stage.outroNarration) = (MO661_SoundKey.kr_mo661_na7_06, sum);
    }

    private static void Bring(TrovikMathOperationAddSubStageA step)
    {
        var column = step.Node.SumColumn(First, new(240, -20), ColumnSize, isEmpty: true);
        (step.numberDragBoxes, step.horizontalSymbol) = step.Node.SumCards(First, new(-390, 110), ColumnSize);
        (step.addition, step.outroMovePos) = (column.Node, s_columnAt);
        (step.introNarration2, step.outroNarration) = (MO661_SoundKey.kr_mo661_na7_09, MO661_SoundKey.kr_mo661_na7_10);
    }

    private static void FindDigits(TrovikMathOperationAddSubStageB step)
    {
        step.column = step.Node.SumColumn(First, s_columnAt, ColumnSize);
        var pearls = s_pearls with { Cell = 70 };
        step.things = [step.Node.SomeThings(pearls, 12, new(-310, 210)), step.Node.SomeThings(pearls, 5, new(-310, -70))];
        (step.firstStepNarration, step.firstStepAnswerNarration) = (MO661_SoundKey.kr_mo661_na7_11, MO661_SoundKey.kr_mo661_na7_12);
        (step.secondStepNarration, step.secondStepAnswerNarration) = (MO661_SoundKey.kr_mo661_na7_13, MO661_SoundKey.kr_mo661_na7_14_1);
    }

    private static void TellAll(TrovikMathOperationAddSubStageC step)
    {
        var column = step.Node.SumColumn(First, s_columnAt, ColumnSize);
        column.Reveal();
        step.Node.SomeThings(s_pearls with { Cell = 66, Box = Treasures.Chest }, 17, new(-320, 80));
        (step.outroNarration, step.numbers) = (First, column.Rows);
    }

    private static void FindTen(TrovikMathOperationAddSubStageB1 step)
    {
        step.formula = step.Node.SumLine(Second, s_lineAt, LineSize);
        ShowPearls(step.formula, 6, 4, 3);
        step.numberBranches = [step.formula.Merge(0, "10")];
        step.numberBranches[0].completeNarration = MO661_SoundKey.kr_mo661_na7_16;
        step.firstStepNarration = MO661_SoundKey.kr_mo661_na7_15;
        (step.answerIntroNarration, step.answerOutroNarration) = (MO661_SoundKey.kr_mo661_na7_17, Second);
    }

    private static void MakeTen(TrovikMathOperationAddSubStageB2 step)
    {
        step.formula = step.Node.SumLine(Third, s_lineAt, LineSize, splitsAnswer: true);
        ShowPearls(step.formula, 8, 5);
        step.numberBranches = [step.formula.Split(0, "5", "3"), step.formula.Split(1, "2", "3")];
        (step.numberBranches[0].showNarration, step.numberBranches[0].interactionNarration) = (MO661_SoundKey.kr_mo661_na7_19, MO661_SoundKey.kr_mo661_na7_20);
        (step.numberBranches[1].showNarration, step.numberBranches[1].interactionNarration) = (MO661_SoundKey.kr_mo661_na7_21, MO661_SoundKey.kr_mo661_na7_22);
        (step.numberSelectNarration, step.firstDigitGuideNarration) = (MO661_SoundKey.kr_mo661_na7_18, MO661_SoundKey.kr_mo661_na7_23);
        (step.outroNarration1, step.outroNarration2) = (MO661_SoundKey.kr_mo661_na7_24, MO661_SoundKey.kr_mo661_na7_25);
    }

    /// <summary>Lets as many pearls float above each term as it says.</summary>
    private static void ShowPearls(TrovikNumberFormula formula, params int[] numbers)
    {
        for (var i = 0; i < numbers.Length; i++)
            formula.Node.Parent!.SomeThings(s_fewPearls, numbers[i], new(formula.Questions[i].Node.Position.X, 245));
    }
}
