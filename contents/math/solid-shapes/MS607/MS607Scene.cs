/*
 * Supplies the course for a lecture on a cone and pyramids, while the stages themselves come from
 * MS604Scene. The course begins with three turning lessons, then has a part with cones and a part
 * with pyramids of three to six sides. Many of its pictures come from PointyThings, where they are
 * drawn to match the solids named here. Besides the course, only the refusal sound and the Sound
 * hook differ from the base class.
 */
using Tovana.Contents.Math.MS604;

namespace Tovana.Contents.Math.MS607;

/// <summary>The same with what is pointed: a cone and pyramids.</summary>
public sealed class MS607Scene : MS604Scene
{
    /// <summary>
    /// All four entries in the amusement park that take a colour share s_pink, so a change here
    /// reaches them together.
    /// </summary>
    private static readonly Color s_pink = Color.Rgb(0xF7CFE0), s_wood = Color.Rgb(0xE9B98A);

    /// <summary>
    /// Things in the first list of a part are paired with the solid they look like; those in the
    /// second list have none. The party hat and the ice cream are therefore paired with cones in
    /// the first part, but stand without a solid among the pyramids, since they are pointed but
    /// round. The desert pyramid repeats the radius 112 and height 130 of its picture in
    /// PointyThings, so change both together.
    /// </summary>
    protected override StampCourse Course => new(
        [
            new(Backdrops.AmusementPark, s_pink, Guests.Get("girl"), Solids.Cone(Colors.Orange), new TurnStep(TurnWays.Up, MS607_SoundKey.kr_ms604_na3_02, MS607_SoundKey.Below)),
            new(Backdrops.AmusementPark, s_pink, Guests.Get("girl"), Solids.Pyramid(4, Colors.Red), new TurnStep(TurnWays.Across, MS607_SoundKey.kr_ms604_na3_03, MS607_SoundKey.Behind)),
            new(Backdrops.AmusementPark, s_pink, Guests.Get("girl"), Solids.Cone(Colors.Blue), new TurnStep(TurnWays.Round, MS607_SoundKey.kr_ms604_na3_04, MS607_SoundKey.Lying)),
        ],
        (new(Backdrops.AmusementPark, Guests.Get("girl"), Solids.Cone(Colors.Orange),
            [(PointyThings.PartyHat, Solids.Cone(Colors.Pink)), (PointyThings.TrafficCone, Solids.Cone(Colors.Orange)), (PointyThings.IceCream, Solids.Cone(Colors.Yellow))],
            [Pictures.Get("drum"), Pictures.Get("present"), Pictures.Get("egg")],
            new(MS607_SoundKey.kr_ms607_fch2_01, MS607_SoundKey.kr_ms607_fch2_02, MS607_SoundKey.kr_ms607_fch2_03, MS607_SoundKey.kr_ms607_fch2_04, MS607_SoundKey.kr_ms607_na3_01, MS607_SoundKey.NoPoint, MS607_SoundKey.kr_ms607_fch2_05)),
        [
            new(Backdrops.AmusementPark, s_pink, Guests.Get("girl"), Solids.Cone(Colors.Orange), MS607_SoundKey.kr_ms607_na3_02, MS607_SoundKey.kr_ms604_na3_06, MS607_SoundKey.kr_ms607_na3_04),
        ]),
        (new(Backdrops.Castle, Guests.Get("boy"), Solids.Pyramid(4, Colors.Red),
            [(PointyThings.Tent, Solids.Pyramid(3, Colors.Green)), (PointyThings.DesertPyramid, Solids.Pyramid(4, Colors.Yellow, radius: 112, height: 130)), (PointyThings.Tower(5, Colors.Purple), Solids.Pyramid(5, Colors.Purple)), (PointyThings.Tower(6, Colors.Red), Solids.Pyramid(6, Colors.Red))],
            [PointyThings.PartyHat, PointyThings.IceCream, Pictures.Get("package"), Pictures.Get("canned food")],
            new(MS607_SoundKey.kr_ms607_mch_06, MS607_SoundKey.kr_ms607_mch_02, MS607_SoundKey.kr_ms607_mch_03, MS607_SoundKey.kr_ms607_mch_04, MS607_SoundKey.kr_ms607_na3_06, MS607_SoundKey.NoPyramid, MS607_SoundKey.kr_ms607_mch_05)),
        [
            new(Backdrops.Castle, Color.Rgb(0xC9B6E4), Guests.Get("boy"), Solids.Pyramid(3, Colors.Green), MS607_SoundKey.PrintThree, MS607_SoundKey.kr_ms604_na3_15, MS607_SoundKey.kr_ms607_na3_16),
            new(Backdrops.Park.In(Season.Autumn), s_wood, Cast.Bimo, Solids.Pyramid(4, Colors.Blue), MS607_SoundKey.PrintFour, MS607_SoundKey.kr_ms604_na3_16, MS607_SoundKey.kr_ms607_na3_16),
            new(Backdrops.Beach.At(Daytime.Evening), Color.Rgb(0xF3C77F), Cast.Vovev, Solids.Pyramid(5, Colors.Purple), MS607_SoundKey.PrintFive, MS607_SoundKey.kr_ms604_na3_17, MS607_SoundKey.kr_ms607_na3_16),
            new(Backdrops.Orchard, Color.Rgb(0xF4E3C8), Cast.Dozo, Solids.Pyramid(6, Colors.Red), MS607_SoundKey.PrintSix, MS607_SoundKey.kr_ms604_na3_18, MS607_SoundKey.kr_ms607_na3_16),
        ]),
        MS607_SoundKey.kr_ms607_na3_05);

    protected override string Refusal => MS607_SoundKey.c0261_09_vibration_02;

    /// <summary>
    /// The empty body doesn't call the base, so nothing is done to the solid here. Don't remove it
    /// as dead code: the override itself is what keeps the base class's version from running.
    /// </summary>
    protected override void Sound(TurningSolid solid)
    {
        // Here it sounds as wherever solids are turned.
    }
}
