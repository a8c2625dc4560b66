namespace Tovana.Contents.Math.Filling;

/// <summary>A lecture in which numbers are filled up to ten. Its effects are heard without being listed.</summary>
public abstract class FillTenScene : Lecture
{
    public override IEnumerable<int> Numbers => Enumerable.Range(1, Rounds.Max(static round => int.Max(round.First, round.Second)));

    public override IEnumerable<string> Sums => Rounds.SelectMany(static round => round.Sums);

    protected abstract IReadOnlyList<FillTenRound> Rounds { get; }
}
