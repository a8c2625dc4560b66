namespace Tovana.Contents.Math.MO669.Scripts;

/// <summary>Two numbers on each side, such as "6 + 5 = 8 + 3", of which one on the right is to be found.</summary>
/// <param name="Unknown">Which of the right numbers that is: 0 or 1.</param>
public sealed record MO669_Sum(string Text, int Unknown)
{
    private int[] Numbers => field ??= [.. Text.Split(' ').Where(static part => char.IsAsciiDigit(part[0])).Select(int.Parse)];

    public int First => Numbers[0];

    public int Second => Numbers[1];

    public int Total => First + Second;

    public int Found => Numbers[2 + Unknown];

    public int Known => Total - Found;

    /// <summary>Whether the left side becomes ten and the known number, and shows so what is missing.</summary>
    public bool GoesByTen => Found == 10;

    /// <summary>What the first number lacks to ten.</summary>
    public int ToTen => 10 - First;

    public string Question => string.Join(' ', Text.Split(' ').Select((part, i) => i == 4 + (2 * Unknown) ? "?" : part));

    /// <summary>What is asked of the left side: "6 + 5 = ?", or "8 + 2 = ?" on the way to ten.</summary>
    public string BranchQuestion => $"{First} + {(GoesByTen ? ToTen : Second)} = ?";

    /// <summary>"5 = 2 + 3"</summary>
    public string Split => $"{Second} = {ToTen} + {Known}";

    /// <summary>"11 = 8 + ?"</summary>
    public string Rest => $"{Total} = {Known} + ?";

    /// <summary>The right side alone: "8 + ? = 11"</summary>
    public string Missing => $"{(Unknown == 0 ? "?" : Known)} + {(Unknown == 0 ? Known : "?")} = {Total}";

    /// <summary>All that is said of it.</summary>
    public IEnumerable<string> Lines => [Text, Question, BranchQuestion, GoesByTen ? Split : Rest];
}
