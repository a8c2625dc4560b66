namespace Tovana.Modules.Charts;

/// <summary>A lecture in which things are found and counted in a chart. What is heard then comes along.</summary>
public abstract class ChartScene : Lecture;
