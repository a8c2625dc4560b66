/*
 * Supplies only the table of prizes, and leaves building and running the lesson to MO440Scene,
 * which it extends.
 */
using Tovana.Contents.Math.MO440;

namespace Tovana.Contents.Math.MO423;

/// <summary>The machine with capsules travels around, with up to five things.</summary>
public sealed class MO423Scene : MO440Scene
{
    /// <summary>
    /// In every row the two counts add up to one of the three numbers in brackets, as 2 + 3 = 5 in
    /// [5, 4, 3]; keep that when changing a row. The list is made anew at each read.
    /// </summary>
    protected override IReadOnlyList<Prize> Prizes =>
    [
        new(Backdrops.Street, "graduation-cap", 1, "crayon", 1, [2, 3, 1], Colors.Blue, MO423_SoundKey.kr_mo423_na2_01),
        new(Backdrops.SnowField, "top-hat", 1, "snowflake", 2, [4, 3, 2], Colors.Purple, MO423_SoundKey.kr_mo422_na2_02),
        new(Backdrops.Garden.In(Season.Summer), "womans-hat", 2, "sunflower", 2, [3, 5, 4], Colors.Green, MO423_SoundKey.kr_mo502_na2_21),
        new(Backdrops.ConstructionSite, "rescue-workers-helmet", 2, "hammer", 3, [5, 4, 3], Colors.Orange, MO423_SoundKey.kr_mo428_na2_01),
        new(Backdrops.Stage, "crown", 3, "magic-wand", 1, [5, 3, 4], Colors.Red, MO423_SoundKey.kr_mo422_na2_03),
        new(Backdrops.FairyLand, "ribbon", 1, "candy", 4, [4, 5, 3], Colors.Pink, MO423_SoundKey.kr_mo415_na_12_02),
        new(Backdrops.RailwayStation, "billed-cap", 1, "ticket", 3, [4, 2, 5], Colors.Yellow, MO423_SoundKey.kr_mo415_na_04_02),
    ];
}
