namespace Tovana.Contents.Math.MN509;

/// <summary>A ride of the fair.</summary>
/// <param name="Seats">Where one sits.</param>
/// <param name="Take">Lets somebody sit down who has come there.</param>
/// <param name="Go">The ride.</param>
/// <param name="Sound">The key of how it sounds.</param>
public sealed record Attraction(IReadOnlyList<Node> Seats, Action<Node, int> Take, Func<Task> Go, string Sound)
{
    public static Attraction Of(FairRide ride, float turns, string sound, float seconds = 4) => new(ride.Seats, ride.Take, () => ride.Go(turns, seconds), sound);

    /// <summary>A balloon that rises out of sight.</summary>
    public static Attraction Balloon(Node parent, int seats, Vector2 at, Color color, string sound)
    {
        const float HighestSize = 900, Way = 1300;
        var balloon = OpenVehicles.Balloon(seats, color);
        var ride = parent.Ride(balloon, at, MathF.Min(1, HighestSize / balloon.Back.Size.Y), order: 20);
        return new(ride.Seats, ride.Take, () => ride.Node.MoveBy(new(0, Way), 3).Ease(Ease.InQuad).Finished(ride.Lifetime.Token), sound);
    }
}
