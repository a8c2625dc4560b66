namespace Tovana.Modules.Charts;

/// <summary>A lecture in which things are found and counted in a chart. What is heard then comes along.</summary>
public abstract class ChartScene : Lecture
{
    private const int Most = 8;

    /// <summary>As many things as are found of one kind.</summary>
    public override IEnumerable<int> Numbers => Enumerable.Range(1, Most);
}
