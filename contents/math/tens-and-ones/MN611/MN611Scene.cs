namespace Tovana.Contents.Math.MN611;

/// <summary>Birds sing all around the world: big ones count ten, chicks count one.</summary>
public sealed class MN611Scene : NoteScene
{
    protected override Color Cover => Color.Rgb(0xFFDFA0);

    protected override IReadOnlyList<Concert> Concerts => field ??=
    [
        Choir(Backdrops.FarmYard, 23, Guests.Get("pig"), "rooster", MN611_SoundKey.Stage1_UpObject_Touch, MN611_SoundKey.Stage1_DownObject_Touch),
        Choir(Backdrops.Orchard, 25, Cast.Ziri, "parrot", MN611_SoundKey.Stage2_5_UpObject_Touch, MN611_SoundKey.Stage2_5_DownObject_Touch),
        Choir(Backdrops.Garden, 33, Cast.Zerodavi, "swan", MN611_SoundKey.Stage3_6_UpObject_Touch, MN611_SoundKey.Stage3_6_DownObject_Touch),
        Choir(Backdrops.FairyLand, 34, Guests.Get("fairy"), "flamingo", MN611_SoundKey.Stage4_7_UpObject_Touch, MN611_SoundKey.Stage4_7_DownObject_Touch),
        Choir(Backdrops.SnowField, 36, Cast.Veziz, "penguin", MN611_SoundKey.Stage2_5_UpObject_Touch, MN611_SoundKey.Stage2_5_DownObject_Touch),
        Choir(Backdrops.Castle, 42, Guests.Get("witch"), "peacock", MN611_SoundKey.Stage3_6_UpObject_Touch, MN611_SoundKey.Stage3_6_DownObject_Touch),
        Choir(Backdrops.Meadow.At(Daytime.Night), 47, Guests.Get("wolf"), "owl", MN611_SoundKey.Stage4_7_UpObject_Touch, MN611_SoundKey.Stage4_7_DownObject_Touch),
    ];

    private static Concert Choir(Backdrop place, int number, SkeletonData conductor, string bird, IReadOnlyList<string> tenTones, IReadOnlyList<string> oneTones) =>
        new(place, number, conductor, Pictures.Get(bird), Pictures.Get("front-facing-baby-chick"), tenTones, oneTones);
}
