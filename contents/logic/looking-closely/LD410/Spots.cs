namespace Tovana.Contents.Logic.LD410;

/// <summary>What has to come off somebody: mud, sand, or only water.</summary>
/// <param name="Look">One of the spots.</param>
/// <param name="Places">The bones on which they are, how far from them, and how large.</param>
internal sealed record Spots(Picture Look, params (string Bone, Vector2 At, float Size)[] Places)
{
    /// <summary>Some small ones and some larger ones.</summary>
    public static Picture Of(Color color) => Picture.Draw($"spots {color}", 100, 100, p =>
    {
        foreach (var (x, y, size) in new[] { (-18, 20, 17), (-4, 27, 11), (-31, 7, 9), (20, -14, 18), (5, -25, 11), (33, 1, 9), (25, 27, 7), (-24, -20, 8), (-8, -41, 6) })
            p.Fill(Shape.Circle(new(x, y), size), color);
    });

    /// <summary>They move along with the friend.</summary>
    public Node[] Put(SkeletonRenderer friend) => [.. Places.Select(place => friend.Bone(place.Bone).Picture(Look, place.At, place.Size, friend.SortingOrder + 1).Node)];
}
