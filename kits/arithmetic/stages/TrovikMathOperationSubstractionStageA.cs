namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageA;

/// <summary>Taking away with things that can be counted: the child takes out of the box what the sum says, and pours out what is left.</summary>
public class TrovikMathOperationSubstractionStageA : TrovikStageBase
{
    /// <summary>Asks to take things away; asks to pour out the rest.</summary>
    public string[] interractionStartNarrations = ["", ""];

    /// <summary>Said when the rest lies there, and at last with the answer.</summary>
    public string interactionCompleteNarration = "", outroNarration = "";

    public TrovikVisualFormula visualFormula = null!;
    public TrovikNumberFormula numberFormula = null!;

    protected TrovikVisualQuestionBox Box => visualFormula.Questions[0];

    protected override async Task StartStageAsync()
    {
        await Prepare();
        for (var i = 1; i < numberFormula.Questions.Count; i++)
        {
            await TakeAway(numberFormula.Questions[i], i == 1 ? interractionStartNarrations[0] : NextNarration);
            await Taken(i);
        }
        await Ask<Askable>(interractionStartNarrations[1], isShown: true, [Box, .. Box.Loosen()]);
        await Box.Pour(visualFormula.Answer);
        await Say(interactionCompleteNarration);
        await visualFormula.Answer.BlinkOneByOne();
        await numberFormula.Solve();
        await Explain(outroNarration, numberFormula.Parts);
    }

    protected override void OnCreate() => numberFormula.HideAnswers();

    /// <summary>Asks to take away what a further term says.</summary>
    protected virtual string NextNarration => "";

    /// <summary>What happens before the child's first turn.</summary>
    protected virtual Task Prepare() => Task.CompletedTask;

    /// <summary>So many terms are taken away.</summary>
    protected virtual Task Taken(int terms) => Task.CompletedTask;

    private async Task TakeAway(TrovikNumberQuestionBox term, string task)
    {
        term.Show(TileLook.Marked);
        Box.Take(int.Parse(term.Text));
        for (var isFirst = true; Box.ToTake.Count > 0; isFirst = false)
        {
            Box.Remove(await (isFirst ? Ask(task, isShown: true, Box.ToTake) : AskNext("", Box.ToTake)));
            SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mn618_cutobject_1);
        }
        term.Show(TileLook.Plain);
    }
}
