using static Tovana.Contents.Math.MN613.Scripts.MN613_SoundKey;

namespace Tovana.Contents.Math.MN613;

/// <summary>Three trips past three signs each, which keep their numbers a secret until the car comes.</summary>
public sealed class MN613Scene : TripScene
{
    protected override string Task => kr_m_na_302_1;

    protected override int Drawn => 3;

    protected override bool IsSurprise => true;

    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        new(Cast.Zerodavi, Backdrops.FairyLand.In(Season.Spring), Colors.Purple, 20, 29, Guests.Get("fairy"), ToTheFairy, kr_m_pp_08, RoadThing.Balloon, RoadThing.Coin, RoadThing.Cake, RoadThing.Puddle) { Gift = "tulip" },
        new(Cast.Vezez, Backdrops.DinosaurLand, Colors.Orange, 30, 39, Cast.Dozo, ToDozo, kr_m_pc_23, RoadThing.Mud, RoadThing.RainCloud, RoadThing.Coin, RoadThing.Cake) { Gift = "watermelon" },
        new(Cast.Bimo, Backdrops.Street.In(Season.Winter).At(Daytime.Night), Colors.Green, 40, 49, Guests.Get("girl"), ToTheParty, kr_m_bi_60_1, RoadThing.Snow, RoadThing.Balloon, RoadThing.Coin, RoadThing.Cake) { Gift = "wrapped gift" },
    ];
}
