namespace Tovana.Contents.Math.FlatShapes;

/// <summary>The keys of what is heard while shapes get into a vehicle, where each has its own.</summary>
public sealed record RideLines
{
    public required string Arrives { get; init; }
    public required string Task { get; init; }
    public required string Leaves { get; init; }
    public required string Horn { get; init; }
}
