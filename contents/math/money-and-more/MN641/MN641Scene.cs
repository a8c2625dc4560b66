using Tovana.Contents.Math.MN616;

namespace Tovana.Contents.Math.MN641;

/// <summary>At Bimo's farm shop eight things are paid, up to fifty-one.</summary>
public sealed class MN641Scene : MN616Scene
{
    protected override IReadOnlyList<Ware> Wares => field ??=
    [
        new("grapes", 14, MN616_SoundKey.mn616_banana_1, MN641_SoundKey.kr_mn641_ppi_01, MN641_SoundKey.kr_mn641_ppi_09),
        new("cheese-wedge", 21, MN616_SoundKey.mn616_banana_1, MN641_SoundKey.kr_mn641_ppi_02, MN641_SoundKey.kr_mn641_ppi_10),
        new("milk bottle", 23, MN616_SoundKey.mn616_banana_1, MN641_SoundKey.kr_mn641_ppi_03, MN641_SoundKey.kr_mn641_ppi_11),
        new("ear-of-corn", 31, MN616_SoundKey.mn616_carrot_5, MN641_SoundKey.kr_mn641_ppi_04, MN641_SoundKey.kr_mn641_ppi_12),
        new("pineapple", 40, MN616_SoundKey.mn616_watermelon_4, MN641_SoundKey.kr_mn641_ppi_05, MN641_SoundKey.kr_mn641_ppi_13),
        new("bread", 42, MN616_SoundKey.mn616_carrot_5, MN641_SoundKey.kr_mn641_ppi_06, MN641_SoundKey.kr_mn641_ppi_14),
        new("honey-pot", 50, MN616_SoundKey.mn616_carrot_5, MN641_SoundKey.kr_mn641_ppi_07, MN641_SoundKey.kr_mn641_ppi_15),
        new("unlit birthday cake", 51, MN616_SoundKey.mn616_carrot_5, MN641_SoundKey.kr_mn641_ppi_08, MN641_SoundKey.kr_mn641_ppi_16),
    ];

    protected override string Opening => MN641_SoundKey.kr_mn641_na_open;

    protected override SkeletonData Seller => Cast.Bimo;

    protected override Backdrop Where => Backdrops.FarmYard.In(Season.Spring);

    protected override Color Counter => Color.Rgb(0xD9A679);

    protected override Color Purse => Colors.Red;
}
