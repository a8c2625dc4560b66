namespace Tovana.Contents.Coding.C1265;

/// <summary>A question with two answers, in the order in which it names them.</summary>
/// <param name="Question">The key of its line.</param>
public sealed record C1265_Phase2_2_Quiz(string Question, IReadOnlyList<QuizObject> Answers)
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
