/*
 * Feeds toys, prices from 13 to 42 and the look of the stall into the game inherited from
 * MN608Scene. It holds no flow of its own: the base class reads these overrides, so a change here
 * alters what is sold and said, and not how a round runs.
 */
using Tovana.Contents.Math.MN608;

namespace Tovana.Contents.Math.MN518;

/// <summary>Zerodavi sells toys at the fair, and they cost more.</summary>
public sealed class MN518Scene : MN608Scene
{
    /// <summary>
    /// Built at the first read and then kept in the property's backing field, so later reads get
    /// the same Ware objects.
    /// </summary>
    protected override IReadOnlyList<Ware> Wares => field ??=
    [
        new("kite", 13, MN518_SoundKey.mn608_06_robot, MN518_SoundKey.kr_mn518_ppi_01, MN518_SoundKey.kr_mn518_ppi_09),
        new("soccer-ball", 20, MN608_SoundKey.mn608_07_boingpop, MN518_SoundKey.kr_mn518_ppi_02, MN518_SoundKey.kr_mn518_ppi_10),
        new("police-car", 24, MN608_SoundKey.mn608_08_siren, MN518_SoundKey.kr_mn518_ppi_03, MN518_SoundKey.kr_mn518_ppi_11),
        new("drum", 31, MN608_SoundKey.mn608_09_woodtoy, MN518_SoundKey.kr_mn518_ppi_04, MN518_SoundKey.kr_mn518_ppi_12),
        new("dragon", 33, MN608_SoundKey.mn608_10_monster_02, MN518_SoundKey.kr_mn518_ppi_05, MN518_SoundKey.kr_mn518_ppi_13),
        new("rocket", 42, MN608_SoundKey.mn608_07_boingpop, MN518_SoundKey.kr_mn518_ppi_06, MN518_SoundKey.kr_mn518_ppi_14),
    ];

    protected override string Opening => MN518_SoundKey.kr_mn518_na_01;

    protected override SkeletonData Seller => Cast.Zerodavi;

    protected override Backdrop Where => Backdrops.AmusementPark;

    protected override Color Counter => Color.Rgb(0xA9D8CF);
}
