namespace Tovana.Contents.Math.Fennik;

/// <summary>7 + 3 + 5: the first two are ten, and the third are the ones.</summary>
public sealed class FennikMathType_3() : LineQuestion("+")
{
    protected override async Task Solve()
    {
        await Task.WhenAll(MakeRoom(), Pause(1));
        await AskTensAndOnes(Question, [Formula.Questions[0], Formula.Questions[1]], [Formula.Questions[2]]);
    }
}
