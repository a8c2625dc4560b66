using Tovana.Contents.Math.MN618;

namespace Tovana.Contents.Math.MN506;

/// <summary>The same game with numbers up to thirty, and other vehicles.</summary>
public sealed class MN506Scene : MN618Scene
{
    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        new("car", "yellow", Cast.Vezo, 1, Backdrops.Street.WithRoad, MN506_SoundKey.CarReady, MN618_SoundKey.mn618_carstart_1, MN506_SoundKey.mn607_13_touch_car),
        new("rocket", "purple", Guests.Get("robot"), 10, Backdrops.Space, MN506_SoundKey.RocketReady, MN506_SoundKey.mn618_carstart_1_rocket, MN506_SoundKey.mn607_13_touch_rocket, Flies: true),
        new("bus", "orange", Guests.Get("girl"), 19, Backdrops.BusStop.WithRoad, MN506_SoundKey.BusReady, MN618_SoundKey.mn618_carstart_1, MN506_SoundKey.mn607_13_touch_bus),
    ];

    protected override Backdrop Playground => Backdrops.Meadow;

    /// <summary>Whoever waits for a car or a bus stands on the pavement.</summary>
    protected override float FriendY => -285;
}
