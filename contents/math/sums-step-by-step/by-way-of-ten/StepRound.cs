namespace Tovana.Contents.Math.Steps;

/// <summary>Some of more than ten things are taken away: first those beside the tens, and then the others.</summary>
/// <param name="Answers">The numbers to choose from.</param>
/// <param name="Story">The key of what is told first.</param>
/// <param name="Taking">What the friend does when it gets one.</param>
public sealed record StepRound(int Whole, int Taken, int[] Answers, Picture Thing, SkeletonData Friend, Backdrop Where, string Story, string Taking = "eat")
{
    private const int InTen = 10;

    /// <summary>How many lie beside the tens, and go first.</summary>
    public int First => Whole % InTen;

    /// <summary>How many come from a ten after that.</summary>
    public int Rest => Taken - First;

    /// <summary>What is left in between.</summary>
    public int Tens => Whole - First;

    public int Left => Whole - Taken;

    public string Sum => $"{Whole} - {Taken} = {Left}";

    public string SplitSum => $"{Taken} = {First} + {Rest}";

    public string FirstSum => $"{Whole} - {First} = {Tens}";

    public string RestSum => $"{Tens} - {Rest} = {Left}";

    public string Question => $"{Tens} - {Rest} = ?";

    /// <summary>All that is said of it.</summary>
    public IEnumerable<string> Sums => [Sum, SplitSum, FirstSum, RestSum, Question];
}
