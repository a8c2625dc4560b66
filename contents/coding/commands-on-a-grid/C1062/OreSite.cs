using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C1062;

/// <summary>A part of the hot mine, and the stones that lead to its ore.</summary>
/// <param name="Glitter">The colour that shines in the walls.</param>
/// <param name="Product">What the dwarf makes of the metal.</param>
public sealed record OreSite(Color Metal, Color Rock, Color Glitter, Picture Product, params IReadOnlyList<Direction> Steps)
{
    /// <summary>The keys of what the child is asked to do, and of what the dwarf will make.</summary>
    public required string Task { get; init; }
    public required string Clear { get; init; }
}
