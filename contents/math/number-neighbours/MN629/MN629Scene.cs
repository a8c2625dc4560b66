namespace Tovana.Contents.Math.MN629;

/// <summary>Four pictures on an easel, with numbers up to a hundred.</summary>
public sealed class MN629Scene : EaselScene
{
    protected override Color Cover => Color.Rgb(0xCFE3C4);

    protected override IReadOnlyList<Easel> Easels => field ??=
    [
        new(Paintings.House, Backdrops.Meadow.In(Season.Autumn), Guests.Get("grandfather"), [11, 18, 14, 20, 16]),
        new(Paintings.Fish, Backdrops.SnowField, Guests.Get("polar bear"), [21, 47, 35, 29, 50]),
        new(Paintings.Flower, Backdrops.Park.In(Season.Spring), Cast.Ziri, [51, 78, 99, 64, 86]),
        new(Paintings.Car, Backdrops.RaceTrack, Guests.Get("raccoon"), [11, 100, 45, 73, 62]),
    ];
}
