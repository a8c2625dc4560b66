namespace Tovana.Modules.Ulvi.Contents;

/// <summary>What is said at one gap of a road and behind it, as keys. What is empty is silent.</summary>
/// <param name="Hole">The traveller sees the gap.</param>
/// <param name="Task">What to do about it. It is said again to a child who hesitates.</param>
/// <param name="Wrong">Why a block doesn't fit.</param>
/// <param name="Whole">The gap is closed.</param>
/// <param name="Found">The traveller stands beside what it finds.</param>
public sealed record RoadTalk(string Hole, string Task, string Wrong, string Whole, string Found)
{
    /// <summary>
    /// Why this block doesn't fit into this hole, where one reason isn't true of all. Both are counted as the road was laid, strays last.
    /// </summary>
    public Func<int, int, string> Why { get; init; } = (_, _) => Wrong;
}
