using Tovana.Contents.Math.MO664.Scripts;
using Tovana.Modules.Common.Trovik._7th.MathOperation;
using Tovana.Modules.Common.Trovik._7th.MathOperation.StageA;
using Tovana.Modules.Common.Trovik._7th.MathOperation.StageB;
using Tovana.Modules.Common.Trovik._7th.MathOperation.StageB.SubStage;
using Tovana.Modules.Common.Trovik._7th.MathOperation.Visual;

namespace Tovana.Contents.Math.MO664;

/// <summary>Coins are paid for three treats, and what is left is counted, first as coins and then with numbers alone.</summary>
public sealed class MO664Scene : ArithmeticScene
{
    private const string First = "17 - 5 = 12", Second = "12 - 2 - 3 = 7", Third = "13 - 6 = 7";
    private const float ColumnSize = 1.25f, LineSize = 1.3f;

    private static readonly Vector2 s_columnAt = new(400, -20);

    // A finger takes single coins here, so they are large.
    private static readonly CounterLook s_coins = new(Things.Coin(), Colors.Orange, Purses.Purse(Colors.Blue), Purses.Piggy, Cell: 93, Fill: 0.98f);

    public override IEnumerable<string> Sums => [First, Second, Third];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x3FA796));
        scene.Stage<TrovikMathOperationSubstractionStageA>(static stage =>
        {
            Pay(stage, First, 17, 12, isLoose: false);
            Live(stage, Backdrops.Shop, Cast.Bimo, "soccer ball");
            stage.interractionStartNarrations[0] = MO664_SoundKey.kr_mo664_na7_01;
        });
        scene.Stage<TrovikMathOperationAddStageB>(static stage =>
        {
            Live(stage, Backdrops.Shop, Cast.Bimo, "soccer ball");
            stage.Step<TrovikMathOperationAddSubStageA>(Bring);
            stage.Step<TrovikMathOperationAddSubStageB>(FindDigits);
            stage.Step<TrovikMathOperationAddSubStageC>(TellAll);
        });
        scene.Stage<TrovikMathOperationSubstractionStageA1>(static stage =>
        {
            Pay(stage, Second, 12, 7, isLoose: true);
            Live(stage, Backdrops.Cafe, Cast.Komi, "soft ice cream");
            stage.interractionStartNarrations[0] = MO664_SoundKey.kr_mo664_na7_05;
            (stage.branchAppearNarration, stage.nextNarration) = (MO664_SoundKey.kr_mo664_na7_06, MO664_SoundKey.kr_mo664_na7_07);
            stage.branch = stage.numberFormula.Merge(0, "10");
        });
        scene.Stage<TrovikMathOperationAddStageB>(static stage =>
        {
            Live(stage, Backdrops.Cafe, Cast.Komi, "soft ice cream");
            stage.Step<TrovikMathOperationAddSubStageB1>(TakeTwice);
        });
        scene.Stage<TrovikMathOperationSubstractionStageA2>(static stage =>
        {
            Pay(stage, Third, 13, 7, isLoose: false);
            Live(stage, Backdrops.AmusementPark, Cast.Vezo, "ferris wheel");
            stage.introNarration = MO664_SoundKey.kr_mo664_na7_08;
            stage.interractionStartNarrations[0] = MO664_SoundKey.kr_mo664_na7_09;
        });
        scene.Stage<TrovikMathOperationAddStageB>(static stage =>
        {
            Live(stage, Backdrops.AmusementPark, Cast.Vezo, "ferris wheel");
            stage.Step<TrovikMathOperationSubstractionSubStageB2>(OpenTheTen);
        });
    }

    /// <summary>A friend who wants something, in the corner below.</summary>
    private static void Live(TrovikStageBase stage, Backdrop place, SkeletonData friend, string wish)
    {
        place.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(friend, new(-610, -500), 0.6f, order: 20);
        stage.Node.Picture(Pictures.Get(wish).InBubble(), new(-600, -110), 200, order: 21);
    }

    private static void Pay(TrovikMathOperationSubstractionStageA stage, string sum, int coins, int rest, bool isLoose)
    {
        stage.numberFormula = stage.Node.SumLine(sum, new(0, 356));
        stage.visualFormula = stage.Node.SumThings(s_coins, [coins], rest, new(0, 106), isLoose);
        stage.visualFormula.Answer.convertNarration = MO664_SoundKey.kr_mo664_na7_04;
        stage.interractionStartNarrations[1] = MO664_SoundKey.kr_mo664_na7_02;
        (stage.interactionCompleteNarration, stage.outroNarration) = (MO664_SoundKey.kr_mo664_na7_03, sum);
    }

    private static void Bring(TrovikMathOperationAddSubStageA step)
    {
        var column = step.Node.SumColumn(First, new(240, -20), ColumnSize, isEmpty: true);
        (step.numberDragBoxes, step.horizontalSymbol) = step.Node.SumCards(First, new(-390, 200), ColumnSize);
        (step.addition, step.outroMovePos) = (column.Node, s_columnAt);
        (step.introNarration2, step.outroNarration) = (MO664_SoundKey.kr_mo664_na7_10, MO664_SoundKey.kr_mo664_na7_11);
    }

    private static void FindDigits(TrovikMathOperationAddSubStageB step)
    {
        step.column = step.Node.SumColumn(First, s_columnAt, ColumnSize);
        step.things = [Purse(step.Node, 17)];
        // The five that are paid.
        foreach (var coin in step.things[0].Items.TakeLast(5))
            coin.Picture.ExSetAlpha(0.3f);
        (step.firstStepNarration, step.firstStepAnswerNarration) = (MO664_SoundKey.kr_mo664_na7_12, MO664_SoundKey.kr_mo664_na7_13);
        (step.secondStepNarration, step.secondStepAnswerNarration) = (MO664_SoundKey.kr_mo664_na7_14, MO664_SoundKey.kr_mo664_na7_15);
    }

    private static void TellAll(TrovikMathOperationAddSubStageC step)
    {
        var column = step.Node.SumColumn(First, s_columnAt, ColumnSize);
        column.Reveal();
        Purse(step.Node, 12);
        (step.outroNarration, step.numbers) = (First, column.Rows);
    }

    private static void TakeTwice(TrovikMathOperationAddSubStageB1 step)
    {
        step.formula = step.Node.SumLine(Second, new(0, 230), LineSize);
        Purse(step.Node, 12, new(180, -320));
        step.numberBranches = [step.formula.Merge(0, "10")];
        step.numberBranches[0].completeNarration = MO664_SoundKey.kr_mo664_na7_17;
        step.firstStepNarration = MO664_SoundKey.kr_mo664_na7_16;
        (step.answerIntroNarration, step.answerOutroNarration) = (MO664_SoundKey.kr_mo664_na7_18, Second);
    }

    private static void OpenTheTen(TrovikMathOperationSubstractionSubStageB2 step)
    {
        step.formula = step.Node.SumLine(Third, new(-110, 230), LineSize);
        Purse(step.Node, 13, new(240, -320));
        step.numberCloud = step.formula.Cloud("10", "3");
        step.numberCloud.showNarration = MO664_SoundKey.kr_mo664_na7_21;
        (step.introNarration2, step.substractionFailNarration) = (MO664_SoundKey.kr_mo664_na7_19, MO664_SoundKey.kr_mo664_na7_20);
        (step.firstStepNarration, step.firstStepAnswerNarration) = (MO664_SoundKey.kr_mo664_na7_22, MO664_SoundKey.kr_mo664_na7_23);
        (step.plusNarration, step.secondStepNarration, step.secondStepAnswerNarration) = (MO664_SoundKey.kr_mo664_na7_24, MO664_SoundKey.kr_mo664_na7_25, Third);
    }

    private static TrovikVisualQuestionBox Purse(Node step, int coins, Vector2? at = null) => step.SomeThings(s_coins with { Cell = 68 }, coins, at ?? new(-270, 200));
}
