namespace Tovana.Contents.Math.Filling;

/// <summary>Two numbers, one of which gives the other what it lacks to ten.</summary>
/// <param name="SplitsFirst">Whether the first number falls apart; else the second one does.</param>
/// <param name="Color">That of the blocks.</param>
/// <param name="Hello">The key of what the friend says.</param>
/// <param name="Missing">Asks how many places are empty.</param>
/// <param name="Touch">Asks for a touch on the number that falls apart.</param>
/// <param name="Carry">Tells what to do with the part that fits.</param>
public sealed record FillTenRound(int First, int Second, bool SplitsFirst, Backdrop Where, Color Color, SkeletonData Friend, string Hello, string Missing, string Touch, string Carry)
{
    private const int Ten = 10;

    /// <summary>The number that becomes ten, and the one that helps it.</summary>
    public int Filled => SplitsFirst ? Second : First;

    public int Split => SplitsFirst ? First : Second;

    public int Lacks => Ten - Filled;

    public int Rest => Split - Lacks;

    public string Sum => Formula.Sum(First, Second);

    public string SplitSum => $"{Split} = {InOrder(Lacks, Rest)}";

    public string TenSum => $"{InOrder(Filled, Lacks)} = {Ten}";

    public string RestSum => $"{InOrder(Ten, Rest)} = {First + Second}";

    /// <summary>All that is said of it.</summary>
    public IEnumerable<string> Sums => [Sum, SplitSum, TenSum, RestSum];

    /// <summary>As the numbers stand beside each other.</summary>
    private string InOrder(int filled, int split) => SplitsFirst ? $"{split} + {filled}" : $"{filled} + {split}";
}
