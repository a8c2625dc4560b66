namespace Tovana.Contents.Math.Fennik;

/// <summary>A sum whose answer is typed at once.</summary>
public abstract class SingleQuestion(string sign) : LineQuestion(sign, splitsAnswer: false)
{
    protected override async Task Solve()
    {
        await MakeRoom();
        await Ask(Formula.Answers[0], Question, isResult: true, Formula.Questions);
    }
}
