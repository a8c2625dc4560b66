namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageB.SubStage;

/// <summary>The child finds what two numbers make, which takes their place, and then the answer. It is the same for adding and for taking away.</summary>
public sealed class TrovikMathOperationAddSubStageB1 : TrovikSubStage
{
    /// <summary>Asks what the two make.</summary>
    public string firstStepNarration = "";

    /// <summary>Asks for the answer, and tells the whole sum at last.</summary>
    public string answerIntroNarration = "", answerOutroNarration = "";

    public TrovikNumberFormula formula = null!;
    public List<TrovikNumberMergeBranch> numberBranches = [];

    protected override void OnCreate() => formula.HideAnswers();

    protected internal override async Task Play()
    {
        foreach (var branch in numberBranches)
        {
            await branch.PlayFirstStep();
            await (await Stage.AskAbout([branch.firstTerm.Node, branch.mergedTerm.Node], firstStepNarration, branch)).Complete();
        }
        var answer = formula.Answers[^1];
        answer.Show(TileLook.Asked);
        formula.ShowAnswers();
        formula.Questions[^1].Show(TileLook.Marked);
        await (await Stage.AskAbout([numberBranches[^1].Node, formula.Questions[^1].Node], answerIntroNarration, answer)).Complete();
        numberBranches.ForEach(static branch => branch.Restore());
        formula.Questions[^1].Show(TileLook.Plain);
        await Stage.Tell(answerOutroNarration, formula.Parts);
    }
}
