using Tovana.Contents.Math.MO664.Scripts;

namespace Tovana.Contents.Math.MO664;

/// <summary>Coins are paid for three treats, and what is left is counted, first as coins and then with numbers alone.</summary>
public class MO664Scene : ArithmeticScene
{
    private const float ColumnSize = 1.25f, LineSize = 1.3f;

    private static readonly Vector2 s_columnAt = new(400, -20);

    public sealed override IEnumerable<string> Sums => [First, Second, Third];

    /// <summary>What is taken away and where, and which numbers.</summary>
    protected virtual TakingPlan Plan => field ??= new(
        // A finger takes single coins here, so they are large.
        new(Things.Coin(), Colors.Orange, Purses.Purse(Colors.Blue), Purses.Piggy, Cell: 93, Fill: 0.98f),
        [17, 5], [12, 2, 3], [13, 6],
        [new(Backdrops.Shop, Cast.Bimo, "soccer ball"), new(Backdrops.Cafe, Cast.Komi, "soft ice cream"), new(Backdrops.AmusementPark, Cast.Vezo, "ferris wheel")]);

    private string First => Written(Plan.First);
    private string Second => Written(Plan.Second);
    private string Third => Written(Plan.Third);

    protected override void Build()
    {
        var (scene, plan) = (Begin(Color.Rgb(0x3FA796)), Plan);
        var (first, second, third) = (plan.Wishes[0], plan.Wishes[1], plan.Wishes[2]);
        scene.Stage<TrovikMathOperationSubstractionStageA>(stage =>
        {
            Live(stage, first);
            Take(stage, plan.First, isLoose: false);
            stage.interractionStartNarrations[0] = MO664_SoundKey.kr_mo664_na7_01;
        });
        scene.Stage<TrovikMathOperationAddStageB>(stage =>
        {
            Live(stage, first);
            stage.Step<TrovikMathOperationAddSubStageA>(Bring);
            stage.Step<TrovikMathOperationAddSubStageB>(FindDigits);
            stage.Step<TrovikMathOperationAddSubStageC>(TellAll);
        });
        scene.Stage<TrovikMathOperationSubstractionStageA1>(stage =>
        {
            Live(stage, second);
            Take(stage, plan.Second, isLoose: true);
            stage.interractionStartNarrations[0] = MO664_SoundKey.kr_mo664_na7_05;
            (stage.branchAppearNarration, stage.nextNarration) = (MO664_SoundKey.kr_mo664_na7_06, MO664_SoundKey.kr_mo664_na7_07);
            stage.branch = stage.numberFormula.Merge(0, "10");
        });
        scene.Stage<TrovikMathOperationAddStageB>(stage =>
        {
            Live(stage, second);
            stage.Step<TrovikMathOperationAddSubStageB1>(TakeTwice);
        });
        scene.Stage<TrovikMathOperationSubstractionStageA2>(stage =>
        {
            Live(stage, third);
            Take(stage, plan.Third, isLoose: false);
            stage.introNarration = MO664_SoundKey.kr_mo664_na7_08;
            stage.interractionStartNarrations[0] = MO664_SoundKey.kr_mo664_na7_09;
        });
        scene.Stage<TrovikMathOperationAddStageB>(stage =>
        {
            Live(stage, third);
            stage.Step<TrovikMathOperationSubstractionSubStageB2>(OpenTheTen);
        });
    }

    private static int Rest(int[] terms) => terms[0] - terms.Skip(1).Sum();

    private static string Written(int[] terms) => $"{string.Join(" - ", terms)} = {Rest(terms)}";

    /// <summary>A friend who wants something, in the corner below.</summary>
    private static void Live(TrovikStageBase stage, TakingWish wish)
    {
        wish.Backdrop.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(wish.Friend, new(-610, -500), 0.6f, order: 20);
        stage.Node.Picture(Pictures.Get(wish.Thing).InBubble(), new(-600, -110), 200, order: 21);
    }

    private void Take(TrovikMathOperationSubstractionStageA stage, int[] terms, bool isLoose)
    {
        stage.numberFormula = stage.Node.SumLine(Written(terms), new(0, 356));
        stage.visualFormula = stage.Node.SumThings(Plan.Look, [terms[0]], Rest(terms), new(0, 80), isLoose);
        stage.visualFormula.Answer.convertNarration = MO664_SoundKey.kr_mo664_na7_04;
        stage.interractionStartNarrations[1] = MO664_SoundKey.kr_mo664_na7_02;
        (stage.interactionCompleteNarration, stage.outroNarration) = (MO664_SoundKey.kr_mo664_na7_03, Written(terms));
    }

    private void Bring(TrovikMathOperationAddSubStageA step)
    {
        var column = step.Node.SumColumn(First, new(240, -20), ColumnSize, isEmpty: true);
        (step.numberDragBoxes, step.horizontalSymbol) = step.Node.SumCards(First, new(-390, 200), ColumnSize);
        (step.addition, step.outroMovePos) = (column.Node, s_columnAt);
        (step.introNarration2, step.outroNarration) = (MO664_SoundKey.kr_mo664_na7_10, MO664_SoundKey.kr_mo664_na7_11);
    }

    private void FindDigits(TrovikMathOperationAddSubStageB step)
    {
        step.column = step.Node.SumColumn(First, s_columnAt, ColumnSize);
        step.things = [TakenFrom(Box(step.Node, Plan.First[0]), Plan.First[1])];
        step.things[0].Look.OnPosts();
        (step.firstStepNarration, step.firstStepAnswerNarration) = (MO664_SoundKey.kr_mo664_na7_12, MO664_SoundKey.kr_mo664_na7_13);
        (step.secondStepNarration, step.secondStepAnswerNarration) = (MO664_SoundKey.kr_mo664_na7_14, MO664_SoundKey.kr_mo664_na7_15);
    }

    private void TellAll(TrovikMathOperationAddSubStageC step)
    {
        var column = step.Node.SumColumn(First, s_columnAt, ColumnSize);
        column.Reveal();
        Box(step.Node, Rest(Plan.First)).Look.OnPosts();
        (step.outroNarration, step.numbers) = (First, column.Rows);
    }

    private void TakeTwice(TrovikMathOperationAddSubStageB1 step)
    {
        step.formula = step.Node.SumLine(Second, new(0, 230), LineSize);
        TakenFrom(Box(step.Node, Plan.Second[0], new(180, -320)), Plan.Second[1]);
        step.numberBranches = [step.formula.Merge(0, "10")];
        step.numberBranches[0].completeNarration = MO664_SoundKey.kr_mo664_na7_17;
        step.firstStepNarration = MO664_SoundKey.kr_mo664_na7_16;
        (step.answerIntroNarration, step.answerOutroNarration) = (MO664_SoundKey.kr_mo664_na7_18, Second);
    }

    private void OpenTheTen(TrovikMathOperationSubstractionSubStageB2 step)
    {
        step.formula = step.Node.SumLine(Third, new(-110, 230), LineSize);
        step.things = Box(step.Node, Plan.Third[0], new(240, -320));
        step.numberCloud = step.formula.Cloud("10", $"{Plan.Third[0] - 10}");
        step.numberCloud.showNarration = MO664_SoundKey.kr_mo664_na7_21;
        (step.introNarration2, step.substractionFailNarration) = (MO664_SoundKey.kr_mo664_na7_19, MO664_SoundKey.kr_mo664_na7_20);
        (step.firstStepNarration, step.firstStepAnswerNarration) = (MO664_SoundKey.kr_mo664_na7_22, MO664_SoundKey.kr_mo664_na7_23);
        (step.plusNarration, step.secondStepNarration, step.secondStepAnswerNarration) = (MO664_SoundKey.kr_mo664_na7_24, MO664_SoundKey.kr_mo664_na7_25, Third);
    }

    private static TrovikVisualQuestionBox TakenFrom(TrovikVisualQuestionBox box, int taken)
    {
        TrovikVisualItem.Pale(box.Items, taken);
        return box;
    }

    private TrovikVisualQuestionBox Box(Node step, int things, Vector2? at = null) => step.SomeThings(Plan.Look with { Cell = 68 }, things, at ?? new(-270, 200));
}
