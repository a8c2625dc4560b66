namespace Tovana.Contents.Math.MN653;

/// <summary>The keys of what is said at a train.</summary>
/// <param name="Arrival">Said when it has come.</param>
/// <param name="Task">Asks for a box.</param>
/// <param name="Fail">Said by the friend of the train when a box doesn't fit.</param>
/// <param name="Cheer">His last words.</param>
/// <param name="Steps">What he says after the first, the second and the third box.</param>
public sealed record MN653_Lines(string Arrival, string Task, string Fail, string Cheer, string[] Steps);
