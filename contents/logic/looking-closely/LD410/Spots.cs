namespace Tovana.Contents.Logic.LD410;

/// <summary>What has to come off somebody: mud, sand, or only water.</summary>
/// <param name="Look">One of the spots.</param>
/// <param name="Places">The bones on which they are, how far from them, and how large.</param>
internal sealed record Spots(Picture Look, params (string Bone, Vector2 At, float Size)[] Places)
{
    /// <summary>They move along with the friend.</summary>
    public Node[] Put(SkeletonRenderer friend) => [.. Places.Select(place => friend.Bone(place.Bone).Picture(Look, place.At, place.Size, friend.SortingOrder + 1).Node)];
}
