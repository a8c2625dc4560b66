namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageB.SubStage;

/// <summary>
/// There are too few ones to take away. The child finds that out, takes from the ten in the cloud instead, and adds what was there besides.
/// </summary>
public sealed class TrovikMathOperationSubstractionSubStageB2 : TrovikSubStage
{
    private const float FadeSeconds = 0.5f;

    /// <summary>Asks for the answer; tells that there are too few ones.</summary>
    public string introNarration2 = "", substractionFailNarration = "";

    /// <summary>Asks what is left of the ten; says it.</summary>
    public string firstStepNarration = "", firstStepAnswerNarration = "";

    /// <summary>Tells of the rest; puts both together; tells the whole sum.</summary>
    public string plusNarration = "", secondStepNarration = "", secondStepAnswerNarration = "";

    /// <summary>Its answer stands in one box.</summary>
    public TrovikNumberFormula formula = null!;
    public TrovikNumberCloud numberCloud = null!;

    /// <summary>What is counted below it, with the ten in a pack.</summary>
    public TrovikVisualQuestionBox things = null!;

    protected internal override async Task Play()
    {
        var (answer, taken) = (formula.Answers.Single(), formula.Questions[1]);
        var result = answer.Text;
        answer.Show(TileLook.Asked);
        await Stage.AskAbout([formula.Questions[0].Node, taken.Node], introNarration2, answer, isRight: false);
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.c0162_13_spring);
        TrovikTweenPresets.Shake(answer.Node);
        await Say(substractionFailNarration);
        answer.Node.ExFadeActive(false, FadeSeconds);

        await Task.WhenAll(numberCloud.Show(), things.OpenTens());
        TrovikVisualItem.Pale(things.Items.Take(CounterLook.Ten), int.Parse(taken.Text));
        numberCloud.Number1.Show(TileLook.Marked);
        taken.Show(TileLook.Marked);
        answer.Write($"{int.Parse(numberCloud.Number1.Text) - int.Parse(taken.Text)}");
        answer.Node.ExFadeActive(true, FadeSeconds);
        await (await Stage.AskAbout([numberCloud.Number1.Node, formula.Signs[0], taken.Node], firstStepNarration, answer)).Complete();
        await Say(firstStepAnswerNarration);

        taken.Show(TileLook.Plain);
        await Task.WhenAll(numberCloud.CopyAndMoveSecond(), Say(plusNarration));
        await Say(secondStepNarration);
        await numberCloud.MergeBottomNumber(answer);
        answer.Write(result);
        Stage.Celebrate(answer.Node);
        await answer.Complete();
        await Task.WhenAll(numberCloud.Hide(), numberCloud.BlinkBlank());
        await Stage.Tell(secondStepAnswerNarration, formula.Parts);
    }
}
