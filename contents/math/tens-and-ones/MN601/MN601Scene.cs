namespace Tovana.Contents.Math.MN601;

/// <summary>Big bells and little notes play the numbers from eleven to twenty.</summary>
public sealed class MN601Scene : NoteScene
{
    private static readonly Picture s_bell = Pictures.Get("bell"), s_note = Pictures.Get("musical-note");

    protected override Color Cover => Color.Rgb(0xBFE3C0);

    protected override IReadOnlyList<Concert> Concerts => field ??=
    [
        new(Backdrops.Stage, 11, Cast.Vezez, s_bell, s_note, [MN601_SoundKey.Stage1_UpObject_Touch1], [MN601_SoundKey.Stage1_DownObject_Touch1]),
        new(Backdrops.Meadow.In(Season.Spring), 13, Cast.Bimo, s_bell, s_note, [MN601_SoundKey.Stage2_5_UpObject_Touch1], MN601_SoundKey.Stage2_5_DownObject_Touch),
        new(Backdrops.Beach, 14, Guests.Get("monkey"), s_bell, s_note, [MN601_SoundKey.Stage3_6_UpObject_Touch1], MN601_SoundKey.Stage3_6_DownObject_Touch),
        new(Backdrops.Castle, 16, Guests.Get("princess"), s_bell, s_note, [MN601_SoundKey.Stage4_7_UpObject_Touch1], MN601_SoundKey.Stage4_7_DownObject_Touch),
        new(Backdrops.SnowField, 17, Guests.Get("snowman"), s_bell, s_note, [MN601_SoundKey.Stage2_5_UpObject_Touch1], MN601_SoundKey.Stage2_5_DownObject_Touch),
        new(Backdrops.Park.In(Season.Autumn), 19, Cast.Dozo, s_bell, s_note, [MN601_SoundKey.Stage3_6_UpObject_Touch1], MN601_SoundKey.Stage3_6_DownObject_Touch),
        new(Backdrops.NightSky, 20, Guests.Get("alien"), s_bell, s_note, [MN601_SoundKey.Stage4_7_UpObject_Touch1], MN601_SoundKey.Stage4_7_DownObject_Touch),
    ];
}
