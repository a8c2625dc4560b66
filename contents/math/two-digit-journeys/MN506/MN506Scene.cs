using Tovana.Contents.Math.MN618;

namespace Tovana.Contents.Math.MN506;

/// <summary>The same game with numbers up to thirty, and other vehicles.</summary>
public sealed class MN506Scene : MN618Scene
{
    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        new("car", "yellow", Cast.Vezo, 1, Backdrops.Street, MN506_SoundKey.CarReady),
        new("rocket", "purple", Guests.Get("robot"), 10, Backdrops.Space, MN506_SoundKey.RocketReady, Flies: true),
        new("bus", "orange", Guests.Get("girl"), 19, Backdrops.BusStop, MN506_SoundKey.BusReady),
    ];

    protected override Backdrop Playground => Backdrops.Meadow;
}
