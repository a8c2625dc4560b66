namespace Tovana.Contents.Coding.C1265;

/// <summary>Which job is tried now, and which were already.</summary>
public sealed class JobData
{
    /// <summary>The job that fits four answers; each answer is a bit, the first one the highest.</summary>
    private static readonly int[] s_fitting = [1, 0, 1, 5, 0, 5, 1, 5, 3, 2, 3, 2, 4, 4, 3, 4];

    private readonly HashSet<int> _played = [];

    public int Index { get; private set; }

    /// <summary>How many games have ended.</summary>
    public int Games { get; private set; }

    public bool HasPlayed(int job) => _played.Contains(job);

    public void SetIndexRandomly() => Index = Enumerable.Range(0, Jobs.All.Count).ToArray().ExPick();

    public void SetIndexWithQuizResult(int quizResult) => Index = s_fitting[quizResult];

    public void Finish()
    {
        Games++;
        _played.Add(Index);
    }
}
