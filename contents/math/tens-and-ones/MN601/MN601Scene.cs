namespace Tovana.Contents.Math.MN601;

/// <summary>Big bells and little notes play the numbers from eleven to twenty.</summary>
public sealed class MN601Scene : NoteScene
{
    private static readonly Picture s_bell = Pictures.Get("bell"), s_note = Pictures.Get("musical-note");

    protected override Color Cover => Color.Rgb(0xBFE3C0);

    protected override IReadOnlyList<Concert> Concerts => field ??=
    [
        new(Backdrops.Stage, 11, Cast.Vezez, s_bell, s_note, 1, 1),
        new(Backdrops.Meadow.In(Season.Spring), 13, Cast.Bimo, s_bell, s_note, 1, 6),
        new(Backdrops.Beach, 14, Guests.Get("monkey"), s_bell, s_note, 1, 4),
        new(Backdrops.Castle, 16, Guests.Get("princess"), s_bell, s_note, 1, 6),
        new(Backdrops.SnowField, 17, Guests.Get("snowman"), s_bell, s_note, 1, 6),
        new(Backdrops.Park.In(Season.Autumn), 19, Cast.Dozo, s_bell, s_note, 1, 4),
        new(Backdrops.NightSky, 20, Guests.Get("alien"), s_bell, s_note, 1, 6),
    ];
}
