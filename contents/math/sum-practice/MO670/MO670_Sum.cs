namespace Tovana.Contents.Math.MO670.Scripts;

/// <summary>Three numbers that are added, or taken from each other, in two steps.</summary>
public sealed record MO670_Sum(string Text)
{
    private string[] Parts => field ??= Text.Split(' ');

    public int[] Terms => field ??= [int.Parse(Parts[0]), int.Parse(Parts[2]), int.Parse(Parts[4])];

    public bool IsAddition => Parts[1] == "+";

    /// <summary>What the first two numbers lead to.</summary>
    public int Between => IsAddition ? Terms[0] + Terms[1] : Terms[0] - Terms[1];

    public string Question => Asked(Text);

    public string First => $"{Terms[0]} {Parts[1]} {Terms[1]} = {Between}";

    public string FirstQuestion => Asked(First);

    public string Second => $"{Between} {Parts[1]} {Terms[2]} = {Parts[^1]}";

    public string SecondQuestion => Asked(Second);

    /// <summary>All that is said of it.</summary>
    public IEnumerable<string> Lines => [Text, Question, First, FirstQuestion, Second, SecondQuestion];

    private static string Asked(string sum) => $"{sum[..sum.LastIndexOf(' ')]} ?";
}
