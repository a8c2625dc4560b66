namespace Tovana.Contents.Math.MO659.Scripts;

/// <summary>Two numbers that are more than ten together. The smaller one falls apart, and makes the bigger one ten.</summary>
public sealed record MO659_Sum(int First, int Second)
{
    private const int Ten = 10;

    /// <summary>Whether the first number is the one that falls apart.</summary>
    public bool SplitsFirst => First < Second;

    public int Big => System.Math.Max(First, Second);

    public int Small => System.Math.Min(First, Second);

    /// <summary>What the bigger number lacks.</summary>
    public int ToTen => Ten - Big;

    /// <summary>What is left of the smaller one.</summary>
    public int Rest => Small - ToTen;

    public string Text => Formula.Sum(First, Second);

    public string Question => $"{First} + {Second} = ?";

    public string TenQuestion => $"{Big} + ? = {Ten}";

    public string TenSum => $"{Big} + {ToTen} = {Ten}";

    public string RestQuestion => $"{Small} = {ToTen} + ?";

    public string Split => $"{Small} = {ToTen} + {Rest}";

    public string Last => $"{Ten} + {Rest} = {First + Second}";

    /// <summary>All that is said of it.</summary>
    public IEnumerable<string> Lines => [Text, Question, TenQuestion, TenSum, RestQuestion, Split, Last];
}
