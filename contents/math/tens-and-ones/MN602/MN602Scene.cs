namespace Tovana.Contents.Math.MN602;

/// <summary>A band moves through the town: each drum counts ten, and each other instrument one.</summary>
public sealed class MN602Scene : NoteScene
{
    protected override Color Cover => Color.Rgb(0xF9C8A8);

    protected override IReadOnlyList<Concert> Concerts => field ??=
    [
        Band(Backdrops.PlayStreet, 11, Cast.Vovev, "maracas", [MN602_SoundKey.Stage1_UpObject_Touch1], [MN602_SoundKey.Stage1_DownObject_Touch1]),
        Band(Backdrops.Cafe, 13, Guests.Get("shopkeeper"), "trumpet", [MN602_SoundKey.Stage2_5_UpObject_Touch1], MN602_SoundKey.Stage2_5_DownObject_Touch),
        Band(Backdrops.Playground, 14, Cast.Komi, "guitar", MN602_SoundKey.Stage3_UpObject_Touch, MN602_SoundKey.Stage3_DownObject_Touch),
        Band(Backdrops.Park, 15, Guests.Get("grandfather"), "bell", [MN602_SoundKey.Stage4_7_UpObject_Touch1], MN602_SoundKey.Stage4_7_DownObject_Touch),
        Band(Backdrops.RailwayStation.In(Season.Winter), 16, Cast.Rudov, "trumpet", [MN602_SoundKey.Stage2_5_UpObject_Touch1], MN602_SoundKey.Stage2_5_DownObject_Touch),
        Band(Backdrops.Garden.In(Season.Autumn), 17, Guests.Get("rabbit"), "long-drum", [MN602_SoundKey.Stage6_Object_Touch1], [MN602_SoundKey.Stage6_Object_Touch1]),
        Band(Backdrops.AmusementPark.At(Daytime.Night), 19, Guests.Get("dancer"), "bell", [MN602_SoundKey.Stage4_7_UpObject_Touch1], MN602_SoundKey.Stage4_7_DownObject_Touch),
    ];

    /// <summary>The last tone is heard once more, and then they take turns.</summary>
    protected override int ToneOf(int note, int tones) => note < tones ? note : (note + 1) % tones;

    private static Concert Band(Backdrop place, int number, SkeletonData conductor, string instrument, IReadOnlyList<string> tenTones, IReadOnlyList<string> oneTones) =>
        new(place, number, conductor, Pictures.Get("drum"), Pictures.Get(instrument), tenTones, oneTones);
}
