using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Tovana.Stock;

/// <summary>
/// Something open in which friends sit: its back is drawn behind them and its front before them. All places are seen from the ground below its middle.
/// </summary>
public sealed class OpenVehicle
{
    /// <summary>A friend that sits in it is so high.</summary>
    public const float FriendHeight = 300;

    /// <summary>From one seat to the next, before the vehicle is drawn as large as friends need it.</summary>
    internal const float SeatStep = 112;

    private const float BackWidth = 2400, BackHeight = 1300;

    private static readonly ConcurrentDictionary<string, OpenVehicle> s_made = new();

    private OpenVehicle(string name, Vehicle front, IReadOnlyList<Vector2> seats, float rim, Action<Painter, Color> back)
    {
        Rim = rim * Vehicle.Scale;
        Front = front.Make(name);
        Seats = [.. seats.Select(static seat => seat * Vehicle.Scale)];
        Back = Picture.Draw($"{name} back", BackWidth, BackHeight, p => p.At(Matrix3x2.CreateScale(Vehicle.Scale) * Matrix3x2.CreateTranslation(0, -BackHeight / 2), p => back(p, front.Paint)));
    }

    /// <summary>What hides the friends' laps, with its wheels.</summary>
    public SkeletonData Front { get; }

    /// <summary>It stands on the ground with the middle of its lower edge.</summary>
    public Picture Back { get; }

    /// <summary>Where the feet of those who sit in it are, from the left.</summary>
    public IReadOnlyList<Vector2> Seats { get; }

    /// <summary>What of a friend is below this height can't be seen.</summary>
    public float Rim { get; }

    /// <summary>Whether it is so small a boat that everybody in it wears a life jacket.</summary>
    public bool NeedsLifeJackets { get; private init; }

    /// <summary>Whether it has a belt at each seat.</summary>
    public bool HasBelts { get; private init; }

    /// <param name="seats">How many friends it takes.</param>
    /// <param name="paint">Its colour.</param>
    /// <param name="front">What stands before them.</param>
    /// <param name="floor">The height of their feet.</param>
    /// <param name="rim">The height up to which the front surely hides them.</param>
    /// <param name="back">Draws what stands behind them.</param>
    /// <param name="needsLifeJackets">Whether it is a small boat.</param>
    /// <param name="hasBelts">Whether it is a car.</param>
    /// <param name="name">What it is called.</param>
    internal static OpenVehicle Of(int seats, Color paint, Func<Vehicle> front, float floor, float rim, Action<Painter, Color> back, bool needsLifeJackets = false, bool hasBelts = false, [CallerMemberName] string name = "") =>
        s_made.GetOrAdd($"{name} {seats} {paint}", full => new(full, front(), Row(seats, floor), rim, back) { NeedsLifeJackets = needsLifeJackets, HasBelts = hasBelts });

    /// <summary>Places beside each other.</summary>
    internal static Vector2[] Row(int count, float y) =>
        [.. Enumerable.Range(0, count).Select(i => new Vector2((i - ((count - 1) / 2f)) * SeatStep, y))];
}
