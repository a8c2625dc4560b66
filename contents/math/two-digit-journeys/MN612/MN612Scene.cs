using static Tovana.Contents.Math.MN612.Scripts.MN612_SoundKey;

namespace Tovana.Contents.Math.MN612;

/// <summary>Three trips past all numbers from twenty to forty-nine: to the sea, to Grandma in autumn, and into the snow.</summary>
public class MN612Scene : TripScene
{
    protected override string Task => kr_m_na_302_1;

    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        new(Cast.Zerodavi, Backdrops.Beach, Colors.Yellow, 20, 29, Cast.Veziz, ToTheSea, kr_m_pp_08, RoadThing.Puddle, RoadThing.Coin, RoadThing.Cake) { Gift = "bucket" },
        new(Cast.Vezez, Backdrops.Orchard.In(Season.Autumn), Colors.Green, 30, 39, Guests.Get("grandmother"), ToGrandma, kr_m_pc_23, RoadThing.Leaves, RoadThing.RainCloud, RoadThing.Mud) { Gift = "bouquet" },
        new(Cast.Bimo, Backdrops.SnowField.In(Season.Winter), Colors.Red, 40, 49, Guests.Get("snowman"), ToTheSnow, kr_m_bi_60_1, RoadThing.Snow, RoadThing.Coin, RoadThing.Cake) { Gift = "carrot" },
    ];
}
