namespace Tovana.Modules.Ulvi.Contents;

/// <summary>What is said at one gap of a road and behind it, as keys. What is empty is silent.</summary>
/// <param name="Hole">The traveller sees the gap.</param>
/// <param name="Task">What to do about it. It is said again to a child who hesitates.</param>
/// <param name="Wrong">Why a block doesn't fit.</param>
/// <param name="Whole">The gap is closed.</param>
/// <param name="Found">The traveller stands beside what it finds.</param>
public sealed record RoadTalk(string Hole, string Task, string Wrong, string Whole, string Found)
{
    /// <summary>Why a block doesn't fit that belongs into another part of the gap.</summary>
    public string Elsewhere { get; init; } = Wrong;
}
