namespace Tovana.Contents.Math.Steps;

/// <summary>A lecture in which something is taken away by way of ten. What is heard there is heard without being listed.</summary>
public abstract class StepsScene : ArithmeticScene
{
    public override IEnumerable<int> Numbers => Enumerable.Range(1, 10).Concat(Rounds.Select(static round => round.Tens));

    public override IEnumerable<string> Sums => Rounds.SelectMany(static round => round.Sums);

    protected abstract IReadOnlyList<StepRound> Rounds { get; }
}
