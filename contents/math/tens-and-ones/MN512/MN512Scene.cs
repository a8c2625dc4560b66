using static Tovana.Contents.Math.MN512.Scripts.MN512_SoundKey;

namespace Tovana.Contents.Math.MN512;

/// <summary>Three trips past the numbers from eleven to twenty: to a race, to a digger, and over the moon. After each sign the hand shows how to go on.</summary>
public sealed class MN512Scene : TripScene
{
    protected override string Task => HowToDrive;

    protected override bool ShowsHand => true;

    protected override bool TellsOfTopSpeed => true;

    protected override bool EndsWithTune => true;

    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        new(Cast.Dozo, Backdrops.RaceTrack, Colors.Blue, 11, 13, Guests.Get("tiger"), ToTheRace, AtTheRace, RoadThing.Coin, RoadThing.Puddle) { Beside = [RoadThing.Dandelion, RoadThing.BirdHouse] },
        new(Cast.Vezo, Backdrops.ConstructionSite, Colors.Orange, 14, 16, Guests.Get("robot"), ToTheDigger, AtTheDigger, RoadThing.Mud, RoadThing.Coin) { Beside = [RoadThing.BirdHouse, RoadThing.Dandelion], Hills = [110, 80], Vehicle = "excavator" },
        new(Cast.Bimo, Backdrops.Space, Colors.Purple, 17, 20, Guests.Get("alien"), ToTheMoon, OnTheMoon, RoadThing.Balloon, RoadThing.Coin) { Hills = [120] },
    ];
}
