namespace Tovana.Contents.Coding.C1265;

/// <summary>Which job is tried now, and which were already. None comes twice before all were there.</summary>
public sealed class JobData
{
    /// <summary>The job that fits four answers; each answer is a bit, the first one the highest.</summary>
    private static readonly int[] s_fitting = [1, 0, 1, 5, 0, 5, 1, 5, 3, 2, 3, 2, 4, 4, 3, 4];

    private readonly HashSet<int> _played = [];

    public int Index { get; private set; }

    public bool IsFirst => _played.Count == 0;

    public bool HasPlayedAll => _played.Count == Jobs.All.Count;

    public bool HasPlayed(int job) => _played.Contains(job);

    public void SetIndexRandomly() => Index = Fresh().ToArray().ExPick();

    /// <summary>Takes the job that fits the answers, or the one that fits best of those that are still new. Tells whether it fits.</summary>
    public bool SetIndexWithQuizResult(int quizResult)
    {
        var fresh = Fresh().ToHashSet();
        Index = s_fitting.Index().Where(fit => fresh.Contains(fit.Item)).MinBy(fit => BitOperations.PopCount((uint)(fit.Index ^ quizResult))).Item;
        return Index == s_fitting[quizResult];
    }

    public void Finish() => _played.Add(Index);

    private IEnumerable<int> Fresh() => Enumerable.Range(0, Jobs.All.Count).Where(job => HasPlayedAll || !HasPlayed(job));
}
