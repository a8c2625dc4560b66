namespace Tovana.Contents.Math.FlatShapes;

/// <summary>The keys of what is heard while shapes get into a vehicle.</summary>
public sealed record RideLines
{
    public required string Arrives { get; init; }
    public required string Stops { get; init; }
    public required string Task { get; init; }
    public required string Seated { get; init; }
    public required string Fails { get; init; }

    /// <summary>The sound when somebody is let go beside it.</summary>
    public required string Slips { get; init; }
    public required string Clear { get; init; }
    public required string Leaves { get; init; }
    public required string Horn { get; init; }
}
