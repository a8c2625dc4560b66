namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>What a child's last game means for the next one: how many questions of each kind it gets, and how many games it has won in a row.</summary>
public sealed record KeptRun(int[] Counts, int Wins = 0)
{
    /// <summary>Whether it was kept by a game with as many questions.</summary>
    public bool Fits(int[] usual) => Counts.Length == usual.Length && Counts.Sum() == usual.Sum() && Counts.All(static count => count > 0);

    /// <summary>
    /// A lost game brings one more question of the kind that was hardest, in place of one that was easy. The second game won in a row
    /// brings back the usual ones.
    /// </summary>
    /// <param name="shares">The share of each kind that was solved.</param>
    public KeptRun After(bool isSuccess, IReadOnlyList<float> shares, int[] usual)
    {
        if (isSuccess)
            return Wins > 0 ? new(usual) : this with { Wins = 1 };
        var counts = Counts.ToArray();
        var hardest = counts.Index().MinBy(kind => shares[kind.Index]).Index;
        var easy = counts.Index().Where(kind => kind.Item > 1 && shares[kind.Index] > shares[hardest]).ToArray();
        if (easy.Length > 0)
        {
            counts[easy.MaxBy(kind => shares[kind.Index]).Index]--;
            counts[hardest]++;
        }
        return new(counts);
    }
}
