namespace Tovana.Contents.Math.MO668.Scripts;

/// <summary>A sum such as "3 + 5 = 8", of which one number is to be found.</summary>
/// <param name="Unknown">Which of its numbers that is, from 0.</param>
public sealed record MO668_Sum(string Text, int Unknown)
{
    private int[] Numbers => field ??= [.. Text.Split(' ').Where(static part => char.IsAsciiDigit(part[0])).Select(int.Parse)];

    /// <summary>The biggest number: the two others are its parts.</summary>
    public int Whole => Numbers.Max();

    /// <summary>Which of the numbers is the whole.</summary>
    public int WholeAt => Numbers.IndexOf(Whole);

    /// <summary>Which of them is the part that is known: the places 0, 1 and 2 make three.</summary>
    public int KnownAt => Numbers.Length - WholeAt - Unknown;

    public int Found => Numbers[Unknown];

    public int Known => Whole - Found;

    /// <summary>"3 + ? = 8"</summary>
    public string Question => Replace((_, i) => i == Unknown ? "?" : null);

    /// <summary>"8 = 3 + ?"</summary>
    public string Split => $"{Whole} = {Known} + ?";

    /// <summary>"8 = 3 + 5"</summary>
    public string Parts => $"{Whole} = {Known} + {Found}";

    /// <summary>"3 &lt; 8"</summary>
    public string Comparison => $"{Known} < {Whole}";

    /// <summary>All that is said of it.</summary>
    public IEnumerable<string> Lines => [Text, Question, Split, Parts, Comparison];

    /// <summary>The same with its ones or its tens only.</summary>
    public MO668_Sum Of(int digit) => new(Replace((number, _) => $"{number / digit % 10}"), Unknown);

    private string Replace(Func<int, int, string?> write)
    {
        var at = 0;
        return string.Join(' ', Text.Split(' ').Select(part => char.IsAsciiDigit(part[0]) ? write(int.Parse(part), at++) ?? part : part));
    }
}
