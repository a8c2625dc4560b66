namespace Tovana.Contents.Coding.C1265;

/// <summary>A question with two answers, in the order in which it names them.</summary>
/// <param name="Question">The key of its line.</param>
/// <param name="Again">The key of a shorter line for a child who has heard the question before.</param>
public sealed record C1265_Phase2_2_Quiz(string Question, string Again, IReadOnlyList<QuizObject> Answers)
{
    public void Show(bool isShown)
    {
        foreach (var answer in Answers)
        {
            answer.ResetObject();
            answer.Node.IsSwitchedOn = isShown;
            if (isShown)
                answer.Node.PopUp();
        }
    }
}
