namespace Tovana.Contents.Coding.C1064;

/// <summary>A part of the mine, and the rails to its jewels.</summary>
/// <param name="Glitter">The colour that shines everywhere in the rock.</param>
/// <param name="Steps">The script that leads there.</param>
public sealed record JewelSite(Picture Jewel, Color Glitter, Color Rock, params IReadOnlyList<ScriptStep> Steps)
{
    /// <summary>The keys of what the child is asked to do, and of what is said of the jewels.</summary>
    public required string Task { get; init; }
    public required string Clear { get; init; }

    public required IReadOnlyList<SkeletonData> Watchers { get; init; }

    /// <summary>How the dwarf looks when he has dug them out.</summary>
    public string Joy { get; init; } = "talk";
}
