namespace Tovana.Contents.Math.MO667;

/// <summary>The kinds of sums, all in columns, and how their numbers are drawn.</summary>
internal static class SumKinds
{
    public static IReadOnlyList<TypeData> All { get; } =
    [
        Plus(1, 1, 10, static first => [first, Draw(10 - first, 10)]),                   // 7 + 5
        Minus(2, 1, 10, static second => [10, second]),
        Minus(2, 1, 10, static second => [20, second]),
        Minus(2, 11, 19, static first => [first, Draw(first - 9, 10)]),                  // 13 - 7
        Plus(3, 1, 8, static first => ThreeNumbers(first, Draw(1, 8 - first))),          // 2 + 3 + 1
        Plus(3, 1, 10, static tens => [tens * 10, Draw(1, 10)]),                         // 40 + 6
        Plus(3, 1, 9, static tens => [tens * 10, Draw(1, 9 - tens) * 10]),               // 40 + 30
        Plus(3, 1, 9, static tens => [tens * 10, Draw(1, 9 - tens) * 11]),               // 40 + 33
        Plus(3, 1, 9, static digit => [digit * 11, Draw(1, 10 - digit) * 11]),           // 44 + 33
        Minus(4, 3, 10, static first => TwiceLess(first, Draw(1, first - 1))),           // 9 - 3 - 2
        Minus(4, 2, 10, static ones => [10 + ones, Draw(1, ones)]),                      // 17 - 4
        Minus(4, 1, 10, static ones => [(Draw(1, 10) * 10) + ones, Draw(1, ones)]),      // 57 - 4
        Minus(4, 2, 10, static tens => [tens * 10, Draw(1, tens) * 10]),                 // 70 - 40
        Minus(4, 2, 10, static tens => [(tens * 10) + Draw(1, 10), Draw(1, tens) * 10]), // 76 - 40
    ];

    /// <param name="from">From here on its first draw goes, and stays below the next.</param>
    private static TypeData Plus(int type, int from, int below, Func<int, int[]> numbers) => new(type, isHorizontal: false, isPlus: true, () => numbers(Draw(from, below)));

    private static TypeData Minus(int type, int from, int below, Func<int, int[]> numbers) => new(type, isHorizontal: false, isPlus: false, () => numbers(Draw(from, below)));

    private static int[] ThreeNumbers(int first, int second) => [first, second, Draw(1, 9 - first - second)];

    private static int[] TwiceLess(int first, int second) => [first, second, Draw(1, first - second)];

    private static int Draw(int from, int below) => Game.Current.Random.Range(from, below);
}
