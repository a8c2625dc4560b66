using static Tovana.Contents.Math.MO571.Scripts.MO571_SoundKey;

namespace Tovana.Contents.Math.MO571;

/// <summary>A magic show with rabbits and doves.</summary>
public sealed class MO571Scene : TwoKindsScene
{
    protected override (Picture Before, Picture After) Place(Picture kind, int count, Color color) => (MagicHat.Open(color), MagicHat.TurnedOver(kind, count, color));

    protected override Picture? Front(Color color) => MagicHat.Front(color);

    protected override string Brought => Joining_SoundKey.mo523_02_back_02_01;

    protected override float LookSeconds => 1.5f;

    protected override (float[] Gather, float[] Split, float[] Whole, float[] Part) Beats => ([0.7f, 1.1f], [1.4f, 0.7f], [0.7f, 1], [1.4f, 0.47f]);

    protected override void Build()
    {
        var (five, seven) = (new Kinds(("rabbit-face", 2), ("dove", 3)), new Kinds(("rabbit-face", 3), ("dove", 4)));
        var (witch, fairy) = (Guests.Get("witch"), Guests.Get("fairy"));
        var scene = Begin(Color.Rgb(0xCDB9F0));
        Gather(scene, Backdrops.Stage, Color.Rgb(0xB98AD9), Cast.Zerodavi, five, kr_mo571_na3_01, kr_mo571_na3_03, kr_mo571_na3_04);
        Sort(scene, Backdrops.Stage, Color.Rgb(0xB98AD9), Cast.Zerodavi, five, kr_mo571_na3_06, kr_mo571_na3_08, kr_mo571_na3_09, Rabbits, Doves);
        Bond(scene, Backdrops.FairyLand, fairy, five, asksWhole: true, [4, 6], kr_mo571_na3_11, kr_mo571_na3_12, kr_mo571_na3_14);
        Bond(scene, Backdrops.Castle, witch, five, asksWhole: false, [2, 4], kr_mo571_na3_16, kr_mo571_na3_17, kr_mo571_na3_18);
        Gather(scene, Backdrops.AmusementPark, Color.Rgb(0xF0B27A), Cast.Vovev, seven, kr_mo571_na3_02, kr_mo571_na3_03, kr_mo571_na3_05);
        Sort(scene, Backdrops.AmusementPark, Color.Rgb(0xF0B27A), Cast.Vovev, seven, kr_mo571_na3_07, kr_mo571_na3_08, kr_mo571_na3_10, Rabbits, Doves);
        Bond(scene, Backdrops.FairyLand.At(Daytime.Evening), witch, seven, asksWhole: true, [6, 8], MoreAnimals, kr_mo571_na3_12, kr_mo571_na3_15);
        Bond(scene, Backdrops.Castle.In(Season.Winter), fairy, seven, asksWhole: false, [3, 5], SevenAnimals, kr_mo571_na3_17, kr_mo571_na3_19);
    }
}
