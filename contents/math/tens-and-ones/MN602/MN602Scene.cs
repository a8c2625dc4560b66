namespace Tovana.Contents.Math.MN602;

/// <summary>A band moves through the town: each drum counts ten, and each other instrument one.</summary>
public sealed class MN602Scene : NoteScene
{
    protected override Color Cover => Color.Rgb(0xF9C8A8);

    protected override IReadOnlyList<Concert> Concerts => field ??=
    [
        Band(Backdrops.Street, 11, Cast.Vovev, "maracas", 1, 1),
        Band(Backdrops.Cafe, 13, Guests.Get("shopkeeper"), "accordion", 1, 6),
        Band(Backdrops.Playground, 14, Cast.Komi, "flute", 3, 2),
        Band(Backdrops.BusStop, 15, Guests.Get("grandfather"), "violin", 1, 2),
        Band(Backdrops.RailwayStation.In(Season.Winter), 16, Cast.Rudov, "trumpet", 1, 6),
        Band(Backdrops.Garden.In(Season.Autumn), 17, Guests.Get("rabbit"), "guitar", 3, 2),
        Band(Backdrops.AmusementPark.At(Daytime.Night), 19, Guests.Get("dancer"), "saxophone", 1, 2),
    ];

    private static Concert Band(Backdrop place, int number, SkeletonData conductor, string instrument, int tenTones, int oneTones) =>
        new(place, number, conductor, Pictures.Get("drum"), Pictures.Get(instrument), tenTones, oneTones);
}
