namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>A number taken apart into its digits.</summary>
internal static class Digits
{
    /// <summary>Each digit from the left, what it counts, and where its tile lies, seen from the middle of the number.</summary>
    public static IEnumerable<(string Text, int Value, float X)> Of(string number)
    {
        for (var i = 0; i < number.Length; i++)
            yield return (number[i..(i + 1)], (int)System.Math.Pow(10, number.Length - 1 - i), (i - ((number.Length - 1) / 2f)) * TrovikNumber.Step);
    }
}
