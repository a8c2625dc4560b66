namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageB.SubStage;

/// <summary>The child chooses the number that shall fall apart, so that the other one becomes a ten, and finds the tens and then the ones.</summary>
public sealed class TrovikMathOperationAddSubStageB2 : TrovikSubStage
{
    private const float LookSeconds = 0.5f;

    /// <summary>Asks to choose; asks for what is left over.</summary>
    public string numberSelectNarration = "", firstDigitGuideNarration = "";

    /// <summary>Tells the tens and the ones of the answer at last.</summary>
    public string outroNarration1 = "", outroNarration2 = "";

    public TrovikNumberFormula formula = null!;

    /// <summary>One for each term.</summary>
    public List<TrovikNumberSplitBranch> numberBranches = [];

    protected override void OnCreate() => formula.HideAnswers();

    protected internal override async Task Play()
    {
        var chosen = await Stage.Ask(numberSelectNarration, isShown: false, isRight: false, formula.Questions);
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mn452_insectsuccess_01);
        var at = formula.Questions.ToList().IndexOf(chosen);
        var (branch, other) = (numberBranches[at], formula.Questions[1 - at]);
        chosen.SetPale(true);
        await branch.Show();
        formula.ShowAnswers();
        await Stage.Rest(LookSeconds);

        var (tens, ones) = (formula.Answers[0], formula.Answers[^1]);
        branch.First.Show(TileLook.Marked);
        other.Show(TileLook.Marked);
        tens.Show(TileLook.Asked);
        var plus = formula.Signs[0];
        Node[] meant = branch.isReversedNarration ? [branch.First.Node, plus, other.Node] : [other.Node, plus, branch.First.Node];
        await (await Stage.AskAbout(meant, branch.interactionNarration, tens)).Complete();

        other.SetPale(true);
        branch.SwitchToOpposite();
        ones.Show(TileLook.Asked);
        await (await Stage.Ask(firstDigitGuideNarration, isShown: true, ones)).Complete();

        chosen.SetPale(false);
        other.SetPale(false);
        other.Show(TileLook.Plain);
        await branch.Hide();
        await Stage.Tell(outroNarration1, [tens.Node]);
        await Stage.Tell(outroNarration2, [ones.Node]);
    }
}
