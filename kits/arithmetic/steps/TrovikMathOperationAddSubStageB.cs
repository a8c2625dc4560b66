namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageB.SubStage;

/// <summary>The child finds the answer digit by digit: first the ones, then the tens. It is the same for adding and for taking away.</summary>
public sealed class TrovikMathOperationAddSubStageB : TrovikSubStage
{
    /// <summary>Said of the ones, then of the tens, before the child is asked.</summary>
    public string firstStepNarration = "", secondStepNarration = "";

    /// <summary>Said when the digit is found.</summary>
    public string firstStepAnswerNarration = "", secondStepAnswerNarration = "";

    public ColumnFormula column = null!;

    /// <summary>The same numbers as things to count, if they are shown beside the column.</summary>
    public IReadOnlyList<TrovikVisualQuestionBox> things = [];

    protected internal override async Task Play()
    {
        await Answer(1, firstStepNarration, firstStepAnswerNarration);
        await Answer(10, secondStepNarration, secondStepAnswerNarration);
        foreach (var number in (NumberBox[])[.. column.Questions, .. column.Answers])
            number.SetPale(false);
        await Stage.Rest(1);
    }

    private async Task Answer(int digit, string question, string result)
    {
        if (column.Answers.FirstOrDefault(box => box.Digit == digit) is not { } answer)
            return;
        foreach (var number in column.Questions)
        {
            number.SetPale(number.Digit != digit);
            number.Show(number.Digit == digit ? TileLook.Marked : TileLook.Plain);
        }
        foreach (var other in column.Answers)
            other.SetPale(other != answer);
        answer.Show(TileLook.Asked);
        foreach (var thing in things.SelectMany(static box => box.Items).Where(thing => thing.digit == digit))
            thing.Node.Pulse(1.2f, 0.8f, 2);
        Node[] meant = [.. column.Questions.Where(number => number.Digit == digit).Select(static number => number.Node)];
        if (answer.showAnswerAuto)
            await Stage.Tell(question, meant);
        else
            await Stage.AskAbout(meant, question, answer);
        await answer.Complete();
        await Say(result);
        answer.Show(TileLook.Plain);
        foreach (var number in column.Questions)
            number.Show(TileLook.Plain);
    }
}
