using Tovana.Contents.Math.MO656.Scripts;

namespace Tovana.Contents.Math.MO656;

/// <summary>Friends cross out what they don't have any more: first so many that only tens are left.</summary>
public sealed class MO656Scene : StepsScene
{
    protected override IReadOnlyList<StepRound> Rounds => field ??=
    [
        new(23, 5, [17, 18, 19], Pictures.Get("cupcake"), Guests.Get("shopkeeper"), Backdrops.Shop, MO656_SoundKey.kr_mo656_na3_01),
        new(25, 8, [17, 16, 18], Pictures.Get("package"), Cast.Komi, Backdrops.HouseFront, MO656_SoundKey.kr_mo656_na3_09),
        new(32, 7, [26, 24, 25], Pictures.Get("balloon"), Cast.Zerodavi, Backdrops.AmusementPark, MO656_SoundKey.kr_mo656_na3_16),
        new(44, 6, [37, 38, 39], Pictures.Get("tulip"), Guests.Get("grandmother"), Backdrops.Garden, MO656_SoundKey.kr_mo656_na3_25),
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x4DBFB3));
        foreach (var round in Rounds)
            scene.Stage<MO656_Stage>(stage => stage.Lay(round, Colors.Blue));
    }
}
