namespace Tovana.Contents.Math.MO657.Scripts;

/// <summary>So many blocks are there, and so many go into the bin.</summary>
/// <param name="Wish">The key of what the bin says.</param>
/// <param name="Task">Tells the child what to do.</param>
/// <param name="IsWritten">Whether the child writes how many are left.</param>
public sealed record MO657_Round(int Whole, int Taken, Backdrop Where, string Wish, string Task, bool IsWritten = false)
{
    private const int Ten = 10;

    public int Left => Whole - Taken;

    public string Sum => $"{Whole} - {Taken} = {Left}";

    /// <summary>All numbers that the bin may count to: rods and ones come in any order.</summary>
    public IEnumerable<int> Counts => Enumerable.Range(0, (Taken / Ten) + 1).SelectMany(tens => Enumerable.Range(0, (Taken % Ten) + 1).Select(ones => (tens * Ten) + ones)).Skip(1);
}
