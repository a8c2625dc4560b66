namespace Tovana.Contents.Math.Fennik;

/// <summary>How a sum that crosses the ten is solved in two steps, said in words; null where it doesn't cross it.</summary>
internal static class WayByTen
{
    /// <summary>8 + 5: "Eight and two make ten. With three more, that's thirteen!"</summary>
    public static string? Up(int first, int second)
    {
        var (larger, sum) = (System.Math.Max(first, second), first + second);
        return larger < 10 && sum > 10 ? Say($"{larger} + {10 - larger} = 10", sum - 10, sum) : null;
    }

    /// <summary>13 - 5: "Ten take away five leaves five. With three more, that's eight!"</summary>
    public static string? Down(int first, int second) =>
        first > 10 && first % 10 < second ? Say($"10 - {second} = {10 - second}", first - 10, first - second) : null;

    private static string Say(string step, int more, int result) => $"{Formula.Sentence(step)} With {NumberWords.Of(more)} more, that's {NumberWords.Of(result)}!";
}
