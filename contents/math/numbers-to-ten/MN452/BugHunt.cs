namespace Tovana.Contents.Math.MN452;

/// <summary>How bugs are counted in one of the lectures that play on the meadow.</summary>
/// <param name="Bugs">How many there are.</param>
/// <param name="Each">For how much each counts: a ten is written on it.</param>
/// <param name="Numbers">The keys of what is said when the first, the second ... is in the jar.</param>
/// <param name="Hello">The key of what is said before the task, if anything.</param>
public sealed record BugHunt(int Bugs, int Each, IReadOnlyList<string> Numbers, string Hello = "");
