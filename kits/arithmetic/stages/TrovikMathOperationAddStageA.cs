namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageA;

/// <summary>
/// Adding with things that can be counted. The child finds the terms of the sum, then pours the box of each into the answer, and
/// sees how many there are.
/// </summary>
public class TrovikMathOperationAddStageA : TrovikStageBase
{
    /// <summary>Ask for the first, the second and the third term.</summary>
    public string introNarration = "", secondStepNarration = "", thirdStepNarration = "";

    /// <summary>Asks for the first box, and for each other one.</summary>
    public string introNarration2 = "", nextBoxNarration = "";

    /// <summary>Said when all has come together, and at last with the answer.</summary>
    public string interactionCompleteNarration = "", outroNarration = "";

    public TrovikVisualFormula visualFormula = null!;
    public TrovikNumberFormula numberFormula = null!;

    protected override async Task StartStageAsync()
    {
        await InteractNumbers();
        await InteractVisuals();
        await Outro();
    }

    /// <summary>A box has been poured out.</summary>
    protected virtual Task Poured(int boxes) => Task.CompletedTask;

    protected override void OnCreate()
    {
        foreach (var term in numberFormula.Questions)
            term.Show(TileLook.Empty);
        numberFormula.HideAnswers();
    }

    private async Task InteractNumbers()
    {
        string[] tasks = [introNarration, secondStepNarration, thirdStepNarration];
        for (var i = 0; i < numberFormula.Questions.Count; i++)
        {
            var (term, box) = (numberFormula.Questions[i], visualFormula.Questions[i]);
            term.Show(TileLook.Asked);
            await (i == 0 ? Ask(tasks[i], isShown: true, term) : AskNext(tasks[i], term));
            await term.Complete();
            await box.Count();
            term.Show(TileLook.Plain);
        }
    }

    private async Task InteractVisuals()
    {
        for (var i = 0; i < visualFormula.Questions.Count; i++)
        {
            var next = visualFormula.Questions[i];
            var box = await (i == 0 ? Ask(introNarration2, isShown: true, next) : AskNext(nextBoxNarration, next));
            await box.Pour(visualFormula.Answer);
            await Poured(i + 1);
        }
        await Say(interactionCompleteNarration);
    }

    private async Task Outro()
    {
        await numberFormula.Solve();
        await Explain(outroNarration, numberFormula.Parts);
    }
}
