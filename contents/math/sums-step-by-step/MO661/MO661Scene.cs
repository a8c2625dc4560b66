/*
 * Sets up three sums as pairs of stages, the first of a pair with things to count and the second
 * with the written sum. Plan supplies looks, terms and places, and a subclass can replace it
 * together with HasWeight to tell the same lesson elsewhere. Build hands out the plan's parts,
 * Live furnishes a stage, and the methods below it fill one kind of stage or step. The text made
 * by Written is shared by formulas, columns and narration, so a sum is spelled in one place.
 */
using Tovana.Contents.Math.MO661.Scripts;

namespace Tovana.Contents.Math.MO661;

/// <summary>Three sums: first with pearls that fall into a treasure chest, then with numbers alone.</summary>
public class MO661Scene : ArithmeticScene
{
    /// <summary>
    /// Column and digit cards share ColumnSize, so that a dragged card is as large as the place it
    /// goes to.
    /// </summary>
    private const float ColumnSize = 1.25f, LineSize = 1.4f;

    /// <summary>
    /// All three column steps meet at s_columnAt: the first moves its column there, and the next
    /// two build theirs there, so the column seems to stay put.
    /// </summary>
    private static readonly Vector2 s_columnAt = new(400, -20), s_lineAt = new(0, 40);

    /// <summary>
    /// Counts up to the first term of the first sum, 1 to 12 here. That term has to be the largest
    /// one in the plan if this range is to cover the other terms as well.
    /// </summary>
    public sealed override IEnumerable<int> Numbers => Enumerable.Range(1, Plan.First[0]);

    /// <summary>
    /// These are the same texts that the stages use as closing narration, so both sides have to
    /// keep using Written.
    /// </summary>
    public sealed override IEnumerable<string> Sums => [First, Second, Third];

    /// <summary>What is counted and where, and which numbers are added.</summary>
    protected virtual AddingPlan Plan => field ??= new(
        new(Treasures.Pearl, Colors.Orange, Treasures.Shell(Colors.Pink), Treasures.Chest), Treasures.Bubble,
        [12, 5], [6, 4, 3], [8, 5],
        [
            new(Backdrops.UnderWater, Animals.Get("squid"), new(-610, -430), new(-620, -330)),
            new(Backdrops.Beach, Animals.Get("turtle"), new(-610, -360), new(380, -400)),
            new(Backdrops.UnderWater.At(Daytime.Night), Animals.Get("whale"), new(-610, -430), new(560, -400)),
        ]);

    /// <summary>Whether things need something to stand on; under water they don't.</summary>
    protected virtual bool HasWeight => false;

    private string First => Written(Plan.First);
    private string Second => Written(Plan.Second);
    private string Third => Written(Plan.Third);

    /// <summary>Things without a box of their own, as large as the numbers below them.</summary>
    private CounterLook Few => Plan.Look with { Box = Plan.SmallBox, Cell = 42 };

    protected override void Build()
    {
        // Scenery is read by the index of its sum, so a plan needs at least three places, in the
        // order of First, Second and Third.
        var (scene, plan) = (Begin(Color.Rgb(0x2F8CC4)), Plan);
        scene.Stage<TrovikMathOperationAddStageA>(stage => Things(stage, plan.First, plan.Scenery[0]));
        scene.Stage<TrovikMathOperationAddStageB>(stage =>
        {
            // The place is the same as in the stage before; only the friend moves, from
            // BesideThings to BesideNumbers.
            Live(stage, plan.Scenery[0], plan.Scenery[0].BesideNumbers);
            stage.Step<TrovikMathOperationAddSubStageA>(Bring);
            stage.Step<TrovikMathOperationAddSubStageB>(FindDigits);
            stage.Step<TrovikMathOperationAddSubStageC>(TellAll);
        });
        scene.Stage<TrovikMathOperationAddStageA1>(stage =>
        {
            Things(stage, plan.Second, plan.Scenery[1]);
            // The ten is a fixed text, not a computed one. It is right only while the first two
            // terms of Second make ten, as 6 and 4 do.
            stage.branch = stage.numberFormula.Merge(0, "10");
            (stage.branchAppearNarration, stage.interactionCompleteNarration) = (MO661_SoundKey.kr_mo661_na7_08, "");
        });
        scene.Stage<TrovikMathOperationAddStageB>(stage =>
        {
            Live(stage, plan.Scenery[1], plan.Scenery[1].BesideNumbers);
            stage.Step<TrovikMathOperationAddSubStageB1>(FindTen);
        });
        scene.Stage<TrovikMathOperationAddStageA>(stage => Things(stage, plan.Third, plan.Scenery[2]));
        scene.Stage<TrovikMathOperationAddStageB>(stage =>
        {
            Live(stage, plan.Scenery[2], plan.Scenery[2].BesideNumbers);
            stage.Step<TrovikMathOperationAddSubStageB2>(MakeTen);
        });
    }

    /// <summary>
    /// For 12 and 5 this gives "12 + 5 = 17". The spaces and signs are part of the text that is
    /// passed on as narration, so a change here reaches more than the display.
    /// </summary>
    private static string Written(int[] terms) => $"{string.Join(" + ", terms)} = {terms.Sum()}";

    /// <summary>
    /// The backdrop goes in first, and the friend is then dressed to suit it. Order 20 is the
    /// friend's drawing order in all six stages.
    /// </summary>
    private static void Live(TrovikStageBase stage, AddingPlace place, Vector2 at)
    {
        place.Backdrop.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(place.Friend, at, 0.62f, order: 20);
        stage.friend.DressFor(place.Backdrop);
    }

    private void Things(TrovikMathOperationAddStageA stage, int[] terms, AddingPlace place)
    {
        Live(stage, place, place.BesideThings);
        // The formula and the things below it are made from the same terms, so that they tell the
        // same sum.
        stage.numberFormula = stage.Node.SumLine(Written(terms), new(0, 356));
        stage.visualFormula = stage.Node.SumThings(Plan.Look, terms, terms.Sum(), new(0, 76));
        stage.visualFormula.Answer.convertNarration = MO661_SoundKey.kr_mo661_na7_07;
        (stage.introNarration, stage.secondStepNarration, stage.thirdStepNarration) = (MO661_SoundKey.kr_mo661_na7_01, MO661_SoundKey.kr_mo661_na7_02, MO661_SoundKey.kr_mo661_na7_03);
        (stage.introNarration2, stage.nextBoxNarration) = (MO661_SoundKey.kr_mo661_na7_04, MO661_SoundKey.kr_mo661_na7_05);
        (stage.interactionCompleteNarration, stage.outroNarration) = (MO661_SoundKey.kr_mo661_na7_06, Written(terms));
    }

    private void Bring(TrovikMathOperationAddSubStageA step)
    {
        // The column starts empty at x 240, leaving room for the cards on the left, and
        // outroMovePos later takes it to s_columnAt.
        var column = step.Node.SumColumn(First, new(240, -20), ColumnSize, isEmpty: true);
        (step.numberDragBoxes, step.horizontalSymbol) = step.Node.SumCards(First, new(-390, 110), ColumnSize);
        (step.addition, step.outroMovePos) = (column.Node, s_columnAt);
        (step.introNarration2, step.outroNarration) = (MO661_SoundKey.kr_mo661_na7_09, MO661_SoundKey.kr_mo661_na7_10);
    }

    private void FindDigits(TrovikMathOperationAddSubStageB step)
    {
        step.column = step.Node.SumColumn(First, s_columnAt, ColumnSize);
        var look = Plan.Look with { Cell = 70 };
        // One group for each term, the first above the second. Only the first two terms are shown,
        // so First is meant to have two.
        step.things = [Stand(step.Node.SomeThings(look, Plan.First[0], new(-310, 210))), Stand(step.Node.SomeThings(look, Plan.First[1], new(-310, -70)))];
        (step.firstStepNarration, step.firstStepAnswerNarration) = (MO661_SoundKey.kr_mo661_na7_11, MO661_SoundKey.kr_mo661_na7_12);
        (step.secondStepNarration, step.secondStepAnswerNarration) = (MO661_SoundKey.kr_mo661_na7_13, MO661_SoundKey.kr_mo661_na7_14_1);
    }

    private void TellAll(TrovikMathOperationAddSubStageC step)
    {
        var column = step.Node.SumColumn(First, s_columnAt, ColumnSize);
        column.Reveal();
        // All 17 things lie in the box that otherwise holds the answer. With weight the box sits
        // lower, at -170 instead of 80.
        step.Node.SomeThings(Plan.Look with { Cell = 66, Box = Plan.Look.AnswerBox }, Plan.First.Sum(), new(-320, HasWeight ? -170 : 80));
        (step.outroNarration, step.numbers) = (First, column.Rows);
    }

    private void FindTen(TrovikMathOperationAddSubStageB1 step)
    {
        step.formula = step.Node.SumLine(Second, s_lineAt, LineSize);
        ShowThings(step.formula, Plan.Second);
        // Joins the terms at index 0 and 1, here 6 and 4, and leaves the 3 to be added to the ten.
        step.numberBranches = [step.formula.Merge(0, "10")];
        step.numberBranches[0].completeNarration = MO661_SoundKey.kr_mo661_na7_16;
        step.firstStepNarration = MO661_SoundKey.kr_mo661_na7_15;
        (step.answerIntroNarration, step.answerOutroNarration) = (MO661_SoundKey.kr_mo661_na7_17, Second);
    }

    private void MakeTen(TrovikMathOperationAddSubStageB2 step)
    {
        // Either term can be split to fill up the other. For 8 + 5 the rest is 3: 8 falls into 5
        // and 3, as 5 and 5 make ten, or 5 falls into 2 and 3, as 8 and 2 make ten. This holds
        // only for two terms below ten whose sum is above ten.
        var (first, second, rest) = (Plan.Third[0], Plan.Third[1], Plan.Third.Sum() - 10);
        step.formula = step.Node.SumLine(Third, s_lineAt, LineSize, splitsAnswer: true);
        ShowThings(step.formula, Plan.Third);
        // The branch at index 0 belongs to the first term and the one at index 1 to the second;
        // the narrations below rely on that order.
        step.numberBranches = [step.formula.Split(0, $"{10 - second}", $"{rest}"), step.formula.Split(1, $"{10 - first}", $"{rest}")];
        (step.numberBranches[0].showNarration, step.numberBranches[0].interactionNarration) = (MO661_SoundKey.kr_mo661_na7_19, MO661_SoundKey.kr_mo661_na7_20);
        (step.numberBranches[1].showNarration, step.numberBranches[1].interactionNarration) = (MO661_SoundKey.kr_mo661_na7_21, MO661_SoundKey.kr_mo661_na7_22);
        (step.numberSelectNarration, step.firstDigitGuideNarration) = (MO661_SoundKey.kr_mo661_na7_18, MO661_SoundKey.kr_mo661_na7_23);
        (step.outroNarration1, step.outroNarration2) = (MO661_SoundKey.kr_mo661_na7_24, MO661_SoundKey.kr_mo661_na7_25);
    }

    private TrovikVisualQuestionBox Stand(TrovikVisualQuestionBox box)
    {
        // Changes the look of the given box and hands the same box back, so that the call can wrap
        // its creation.
        if (HasWeight)
            box.Look.OnPosts();
        return box;
    }

    /// <summary>Shows as many things above each term as it says. They float, or stand on the board.</summary>
    private void ShowThings(TrovikNumberFormula formula, int[] numbers)
    {
        // The questions of a formula begin with its terms in order, so index i finds the place of
        // numbers[i]. The loop ends with the terms, and nothing is put above the answer.
        for (var i = 0; i < numbers.Length; i++)
            formula.Node.Parent!.SomeThings(Few, numbers[i], new(formula.Questions[i].Node.Position.X, HasWeight ? 233 : 245));
    }
}
