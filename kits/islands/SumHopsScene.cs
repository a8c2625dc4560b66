namespace Tovana.Modules.Islands;

/// <summary>A lecture in which sums are hopped along number lines. What is heard in all of them is heard without being listed.</summary>
public abstract class SumHopsScene : Lecture
{
    private const int Last = 20;

    /// <summary>The numbers that count the hops, and those that are reached.</summary>
    public override IEnumerable<int> Numbers => Enumerable.Range(0, Last + 1);

    /// <summary>Each sum as it is solved, and as it is asked.</summary>
    public override IEnumerable<string> Sums => Solved.SelectMany(static sum => new[] { sum, SumHopPieces.Asked(sum) });

    /// <summary>The sums with their answers: "9 - 3 = 6".</summary>
    protected abstract IEnumerable<string> Solved { get; }
}
