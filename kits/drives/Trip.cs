namespace Tovana.Modules.Drives;

/// <summary>A way along a road with numbers.</summary>
/// <param name="Driver">Who sits in the car.</param>
/// <param name="Where">The landscape.</param>
/// <param name="Paint">The colour of the car and the signs.</param>
/// <param name="First">The smallest number that a sign may have.</param>
/// <param name="Last">The largest one.</param>
/// <param name="Host">Who waits at the end.</param>
/// <param name="Wish">The key of what the driver says at first.</param>
/// <param name="Arrival">The key of what is said at the end.</param>
/// <param name="Things">What lies on the road, in turn.</param>
public sealed record Trip(SkeletonData Driver, Backdrop Where, Color Paint, int First, int Last, SkeletonData Host, string Wish, string Arrival, params RoadThing[] Things)
{
    /// <summary>What stands beside the road half-way between two signs, in turn.</summary>
    public RoadThing[] Beside { get; init; } = [];

    /// <summary>The picture of what the driver brings along for the host.</summary>
    public string? Gift { get; init; }

    /// <summary>The vehicle that stands behind the host.</summary>
    public string? Vehicle { get; init; }

    /// <summary>How high the road rises on the free way to the goal, bump after bump; two fit in.</summary>
    public float[] Hills { get; init; } = [];
}
