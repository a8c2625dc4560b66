/*
 * Runs the paper folding lecture of MS606Scene with a cone and pyramids instead of a cylinder and
 * prisms. Only the course and the ground are replaced; Build, and with it the order of parade,
 * lessons, nets and closing parade, is inherited.
 */
using Tovana.Contents.Math.MS606;
using Tovana.Contents.Math.MS607;

namespace Tovana.Contents.Math.MS608;

/// <summary>A picnic with paper hats and towers: a cone and pyramids.</summary>
public sealed class MS608Scene : MS606Scene
{
    /// <summary>
    /// The inherited Build makes one folding stage for each net and shows all of them in both
    /// parades, so a net added here appears in three places. Their order is also the order of the
    /// opening parade: first the cone, then pyramids with three to six sides.
    /// </summary>
    protected override PaperCourse Course => new(
        (MS608_SoundKey.kr_ms608_na3_01, MS608_SoundKey.kr_ms608_na3_03),
        [
            new(Backdrops.Beach, Color.Rgb(0xF3C77F), Cast.Vovev, Solids.Pyramid(4, Colors.Yellow), new TurnStep(TurnWays.Up, MS608_SoundKey.kr_ms604_na3_02, MS608_SoundKey.Below)),
            new(Backdrops.Castle, Color.Rgb(0xC9B6E4), Guests.Get("princess"), Solids.Pyramid(6, Colors.Blue), new TurnStep(TurnWays.Across, MS608_SoundKey.kr_ms604_na3_03, MS608_SoundKey.Behind)),
            new(Backdrops.Park.In(Season.Autumn), Color.Rgb(0xD9A679), Cast.Dodu, Solids.Cone(Colors.Red), new TurnStep(TurnWays.Round, MS608_SoundKey.kr_ms604_na3_04)),
        ],
        [
            new(static net => Solids.Cone(Colors.Orange, net), Colors.Blue, "rabbit", PointyThings.IceCream, MS608_SoundKey.kr_ms608_na3_04, MS608_SoundKey.FoldConeAgain, MS608_SoundKey.kr_ms608_na3_08),
            new(static net => Solids.Pyramid(3, Colors.Blue, net), Colors.Red, "chipmunk", Pictures.Get("snow-capped-mountain"), MS608_SoundKey.FoldThree, MS608_SoundKey.FoldThreeAgain, MS608_SoundKey.kr_ms608_na3_09),
            new(static net => Solids.Pyramid(4, Colors.Red, net), Colors.Green, "baby-chick", Pictures.Get("two-hump-camel"), MS608_SoundKey.FoldFour, MS608_SoundKey.FoldFourAgain, MS608_SoundKey.kr_ms608_na3_10),
            new(static net => Solids.Pyramid(5, Colors.Green, net), Colors.Purple, "pig", Pictures.Get("evergreen-tree"), MS608_SoundKey.FoldFive, MS608_SoundKey.FoldFiveAgain, MS608_SoundKey.kr_ms608_na3_11),
            new(static net => Solids.Pyramid(6, Colors.Purple, net), Colors.Orange, "goat", Pictures.Get("circus-tent"), MS608_SoundKey.FoldSix, MS608_SoundKey.FoldSixAgain, MS608_SoundKey.kr_ms608_na3_12),
        ],
        (MS608_SoundKey.kr_ms606_na3_21, MS608_SoundKey.kr_ms608_na3_13));

    /// <summary>
    /// This reaches the two parades and the folding stages. The turning lessons don't pass through
    /// it; they get their colour from their own entries.
    /// </summary>
    protected override void AddPlace(Node stage, Color color) => PicnicBlanket.Add(stage, color);
}
