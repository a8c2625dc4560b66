using static Tovana.Contents.Math.MO580.Scripts.MO580_SoundKey;

namespace Tovana.Contents.Math.MO580;

/// <summary>Jars of glass for what animals and fairy-tale friends have earned. Others, who come with jars of their own, buy a cake and a telescope.</summary>
public sealed class MO580Scene : CoinsScene
{
    protected override int Tens => 4;

    public override IEnumerable<int> Numbers => base.Numbers.Append(50);

    /// <summary>On the lid: the coins in the glass stay in sight.</summary>
    protected override float TagAt => 0.39f;

    /// <summary>A jar whose lid is held by a hinge.</summary>
    protected override Vessel Bank(Color color) => Vessels.Jar(color) with
    {
        Hinge = 152,
        FoldedLid = Picture.Draw($"jar lid from below {color}", 340, 460, p =>
        {
            p.Solid(Shape.Ellipse(new(-120, 146, 240, 80)), color, 8);
            p.Fill(Shape.Ellipse(new(-98, 160, 196, 54)), color.Lighter(0.45f));
        }),
    };

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xFFD3DF));
        Divide(scene, Backdrops.Beach.In(Season.Spring), Color.Rgb(0xF6D79B), [Guests.Get("frog"), Guests.Get("monkey"), Guests.Get("pig")], 9, kr_mo580_na7_03, kr_mo580_na7_04, kr_mo580_na7_01);
        Divide(scene, Backdrops.AmusementPark, Color.Rgb(0xF3A9A0), [Guests.Get("lion"), Guests.Get("mouse"), Guests.Get("cow")], 9, Popcorn, kr_mo580_na7_04, kr_mo580_na7_01);
        Merge(scene, Backdrops.Cafe, Color.Rgb(0xD9A877), [Guests.Get("rabbit"), Guests.Get("tiger"), Guests.Get("raccoon")], [21, 12, 4], Cast.Rudov, "unlit birthday cake", kr_mo580_na7_05, kr_mo580_na7_06, kr_mo580_na7_07, Bye);
        Divide(scene, Backdrops.FairyLand, Color.Rgb(0xC7A6E8), [Guests.Get("witch"), Guests.Get("dwarf"), Guests.Get("fairy")], 10, kr_mo580_na7_08, kr_mo580_na7_09, kr_mo580_na7_02);
        Divide(scene, Backdrops.Space, Color.Rgb(0x8F9BC9), [Guests.Get("robot"), Guests.Get("alien"), Guests.Get("cat")], 10, Rockets, kr_mo580_na7_09, kr_mo580_na7_02);
        Merge(scene, Backdrops.Castle.At(Daytime.Evening), Color.Rgb(0xB89AD6), [Guests.Get("dog"), Guests.Get("ghost"), Guests.Get("koala")], [23, 12, 14], Cast.Zerodavi, "telescope", Telescope, kr_mo580_na7_10, kr_mo580_na7_11, ByeStars);
    }
}
