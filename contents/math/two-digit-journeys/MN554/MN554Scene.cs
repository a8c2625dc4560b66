using static Tovana.Contents.Math.MN554.Scripts.MN554_SoundKey;

namespace Tovana.Contents.Math.MN554;

/// <summary>Four trips past all numbers from ten to forty-nine: to a farm, a fair, a park and a garden full of snow.</summary>
public sealed class MN554Scene : TripScene
{
    protected override string Task => kr_m_na_302_1;

    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        new(Cast.Vezo, Backdrops.FarmYard.In(Season.Spring), Colors.Orange, 10, 19, Guests.Get("pig"), ToTheFarm, kr_m_mn_14_1, RoadThing.Mud, RoadThing.Coin, RoadThing.Puddle) { Gift = "red apple" },
        new(Cast.Zerodavi, Backdrops.AmusementPark.At(Daytime.Evening), Colors.Pink, 20, 29, Cast.Komi, ToTheFair, kr_m_pp_08, RoadThing.Balloon, RoadThing.Cake, RoadThing.Coin) { Gift = "balloon" },
        new(Cast.Vezez, Backdrops.Park.In(Season.Autumn), Colors.Blue, 30, 39, Guests.Get("dog"), ToThePark, kr_m_pc_23, RoadThing.Leaves, RoadThing.Coin, RoadThing.RainCloud) { Gift = "bone" },
        new(Cast.Bimo, Backdrops.Garden.In(Season.Winter), Colors.Yellow, 40, 49, Cast.Rudov, ToTheGarden, kr_m_bi_60_1, RoadThing.Snow, RoadThing.Coin, RoadThing.Balloon) { Gift = "scarf" },
    ];
}
