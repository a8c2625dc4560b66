using static Tovana.Contents.Math.MO579.Scripts.MO579_SoundKey;

namespace Tovana.Contents.Math.MO579;

/// <summary>Friends earn money in every season, and share it out into their wallets. Others, who come with wallets of their own, buy a kite and a drum together.</summary>
public sealed class MO579Scene : CoinsScene
{
    protected override int Tens => 3;

    protected override Vessel Bank(Color color) => Wallets.Make(color);

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xBFE8C4));
        Divide(scene, Backdrops.Room, Color.Rgb(0xE9B97E), [Cast.Bimo, Cast.Vezo, Cast.Komi], 9, kr_mo579_na7_03, kr_mo579_na7_04, kr_mo579_na7_02);
        Divide(scene, Backdrops.Garden.In(Season.Autumn), Color.Rgb(0xC98F5A), [Cast.Ziri, Cast.Dodu, Cast.Veziz], 9, Leaves, kr_mo579_na7_04, kr_mo579_na7_02);
        Merge(scene, Backdrops.ToyRoom, Color.Rgb(0xF3C98B), [Guests.Get("frog"), Guests.Get("pig"), Guests.Get("mouse")], [12, 11, 5], Cast.Dozo, "kite", kr_mo579_na7_05, kr_mo579_na7_06, kr_mo579_na7_07, Bye);
        Divide(scene, Backdrops.SnowField, Color.Rgb(0xD9E6F2), [Cast.Vovev, Guests.Get("polar bear"), Cast.Zerodavi], 9, kr_mo579_na7_08, kr_mo579_na7_09, kr_mo579_na7_02);
        Divide(scene, Backdrops.HouseFront.In(Season.Spring), Color.Rgb(0xF2D6A2), [Cast.Vezez, Cast.Zoder, Cast.Vuda], 9, Flowers, kr_mo579_na7_09, kr_mo579_na7_02);
        Merge(scene, Backdrops.Shop, Color.Rgb(0xB9C8DA), [Guests.Get("bear"), Guests.Get("cat"), Guests.Get("koala")], [14, 13, 2], Cast.Dozo, "drum", Drum, kr_mo579_na7_06, kr_mo579_na7_10, ByeDrum);
    }
}
