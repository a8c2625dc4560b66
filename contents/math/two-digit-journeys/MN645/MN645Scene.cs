using static Tovana.Contents.Math.MN645.Scripts.MN645_SoundKey;

namespace Tovana.Contents.Math.MN645;

/// <summary>Four trips past five numbers each, which grow up to ninety-nine. Their tens and ones stand out as they are read.</summary>
public sealed class MN645Scene : TripScene
{
    protected override string Task => kr_m_na_302_1;

    protected override int Drawn => 5;

    protected override bool ShowsPlaces => true;

    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        new(Cast.Vezo, Backdrops.Meadow.In(Season.Spring), Colors.Red, 10, 29, Guests.Get("rabbit"), ToTheRabbit, kr_m_mn_14_1, RoadThing.Puddle, RoadThing.Coin, RoadThing.Mud) { Gift = "carrot" },
        new(Cast.Zerodavi, Backdrops.CropField, Colors.Green, 30, 49, Guests.Get("cow"), ToTheField, kr_m_pp_08, RoadThing.Mud, RoadThing.RainCloud, RoadThing.Coin) { Gift = "sunflower" },
        new(Cast.Vezez, Backdrops.Mountainside.In(Season.Autumn), Colors.Purple, 50, 69, Guests.Get("bear"), ToTheMountain, kr_m_pc_23, RoadThing.Leaves, RoadThing.Cake, RoadThing.Coin) { Gift = "honey pot" },
        new(Cast.Bimo, Backdrops.Castle.In(Season.Winter), Colors.Pink, 70, 99, Guests.Get("princess"), ToTheCastle, kr_m_bi_60_1, RoadThing.Snow, RoadThing.Coin, RoadThing.Balloon) { Gift = "rose" },
    ];
}
