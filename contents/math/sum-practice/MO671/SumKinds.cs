namespace Tovana.Contents.Math.MO671;

/// <summary>The kinds of sums, and how their numbers are drawn.</summary>
internal static class SumKinds
{
    /// <summary>Each drawing, in a row and in columns.</summary>
    public static IReadOnlyList<TypeData> All { get; } =
    [
        new(1, true, true, LargeFirst), new(1, true, true, SmallFirst), new(1, false, true, LargeFirst), new(1, false, true, SmallFirst),
        new(2, true, true, TwoDigits), new(2, false, true, TwoDigits),
        new(3, true, true, ThreeNumbers), new(3, false, true, ThreeNumbers),
        new(4, true, false, OverTen), new(4, true, false, OverTen), new(4, false, false, OverTen), new(4, false, false, OverTen),
        new(5, true, false, FromTwoDigits), new(5, false, false, FromTwoDigits),
        new(6, true, false, TwiceLess), new(6, false, false, TwiceLess),
    ];

    /// <summary>9 + 4: past ten, or just there.</summary>
    private static int[] LargeFirst()
    {
        var first = Draw(6, 10);
        return [first, Draw(10 - first, first)];
    }

    /// <summary>3 + 8.</summary>
    private static int[] SmallFirst()
    {
        var first = Draw(1, 5);
        return [first, Draw(10 - first, 10)];
    }

    /// <summary>42 + 35: neither tens nor ones make more than eight.</summary>
    private static int[] TwoDigits()
    {
        var (tens, ones) = (Draw(1, 8), Draw(1, 8));
        return [(tens * 10) + ones, (Draw(1, 9 - tens) * 10) + Draw(1, 9 - ones)];
    }

    /// <summary>2 + 3 + 1.</summary>
    private static int[] ThreeNumbers()
    {
        var first = Draw(1, 8);
        var second = Draw(1, 8 - first);
        return [first, second, Draw(1, 9 - first - second)];
    }

    /// <summary>13 - 7: down over the ten.</summary>
    private static int[] OverTen()
    {
        var ones = Draw(1, 9);
        return [10 + ones, Draw(ones + 1, 10)];
    }

    /// <summary>78 - 35: nothing is borrowed.</summary>
    private static int[] FromTwoDigits()
    {
        var (tens, ones) = (Draw(2, 10), Draw(1, 10));
        return [(tens * 10) + ones, (Draw(1, tens) * 10) + Draw(1, ones)];
    }

    /// <summary>9 - 3 - 2.</summary>
    private static int[] TwiceLess()
    {
        var first = Draw(6, 10);
        var second = Draw(1, first - 2);
        return [first, second, Draw(1, first - second)];
    }

    /// <summary>From the first number on, and below the second.</summary>
    private static int Draw(int from, int below) => Game.Current.Random.Range(from, below);
}
