using Tovana.Contents.Math.MO653.Scripts;

namespace Tovana.Contents.Math.MO653;

/// <summary>Friends tidy up all over the house: each takes some blocks away.</summary>
public sealed class MO653Scene : TakeAwayScene
{
    protected override IReadOnlyList<TakeAwayRound> Rounds => field ??=
    [
        new(13, 4, Backdrops.ToyRoom, Cast.Bimo,
            MO653_SoundKey.kr_mo653_na3_02, MO653_SoundKey.kr_mo653_na3_03, MO653_SoundKey.kr_mo653_na3_04, MO653_SoundKey.kr_mo653_na3_05, MO653_SoundKey.kr_mo653_na3_07),
        new(12, 5, Backdrops.Kitchen, Cast.Dodu,
            MO653_SoundKey.kr_mo653_na3_09, MO653_SoundKey.kr_mo653_na3_10, MO653_SoundKey.kr_mo653_na3_11, MO653_SoundKey.kr_mo653_na3_12, MO653_SoundKey.kr_mo653_na3_13),
        new(14, 6, Backdrops.Bathroom, Cast.Vezez,
            MO653_SoundKey.kr_mo653_na3_15, MO653_SoundKey.kr_mo653_na3_16, MO653_SoundKey.kr_mo653_na3_17, MO653_SoundKey.kr_mo653_na3_18, MO653_SoundKey.kr_mo653_na3_19),
        new(15, 7, Backdrops.Room.At(Daytime.Evening), Cast.Dozo,
            MO653_SoundKey.kr_mo653_na3_21, MO653_SoundKey.kr_mo653_na3_22, MO653_SoundKey.kr_mo653_na3_23, MO653_SoundKey.kr_mo653_na3_24, MO653_SoundKey.kr_mo653_na3_25),
    ];

    protected override void Build() => Build<MO653_Stage>(cover: Color.Rgb(0xF7D9B8), wood: Colors.Wood, boxColor: Colors.Red);
}
