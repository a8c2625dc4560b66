namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageA;

/// <summary>Taking away with things that can be counted: the child takes some out of the box, and pours out what is left.</summary>
public class TrovikMathOperationSubstractionStageA : TrovikStageBase
{
    /// <summary>Asks to take things away, then to pour out the rest.</summary>
    public string[] interractionStartNarrations = ["", ""];

    /// <summary>Said when the rest is counted, and at last with the answer.</summary>
    public string interactionCompleteNarration = "", outroNarration = "";

    /// <summary>How many the child takes away.</summary>
    public int count;

    public TrovikVisualFormula visualFormula = null!;
    public TrovikNumberFormula numberFormula = null!;

    protected TrovikVisualQuestionBox Box => visualFormula.Questions[0];

    protected override async Task StartStageAsync()
    {
        await Prepare();
        Box.Take(count);
        numberFormula.Questions[^1].Show(TileLook.Marked);
        for (var taken = 0; taken < count;)
        {
            Box.Remove(await Ask(taken == 0 ? interractionStartNarrations[0] : "", isShown: taken == 0, Box.ToTake));
            SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mn618_cutobject_1);
            await Taken(++taken);
        }
        await Ask(interractionStartNarrations[1], isShown: true, Box);
        await Box.Pour(visualFormula.Answer);
        await Say(interactionCompleteNarration);
        numberFormula.Questions[^1].Show(TileLook.Plain);
        await visualFormula.Answer.Blink();
        foreach (var answer in numberFormula.Answers)
            await answer.Complete();
        await Explain(outroNarration, numberFormula.Parts);
    }

    /// <summary>What happens before the child's first turn.</summary>
    protected virtual Task Prepare() => Task.CompletedTask;

    /// <summary>The child has taken one more away.</summary>
    protected virtual Task Taken(int taken) => Task.CompletedTask;
}
