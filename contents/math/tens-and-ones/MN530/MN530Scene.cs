namespace Tovana.Contents.Math.MN530;

/// <summary>Four pictures on an easel. The numbers grow from picture to picture.</summary>
public sealed class MN530Scene : EaselScene
{
    protected override Color Cover => Color.Rgb(0xF7D9C4);

    protected override IReadOnlyList<Easel> Easels => field ??=
    [
        new(Paintings.Butterfly, Backdrops.Garden, Cast.Vovev, [2, 5, 1, 4, 3]),
        new(Paintings.IceCream, Backdrops.AmusementPark, Guests.Get("monkey"), [6, 10, 7, 9, 8]),
        new(Paintings.Rocket, Backdrops.Space, Guests.Get("alien"), [14, 11, 20, 17, 15]),
        new(Paintings.Boat, Backdrops.Beach, Cast.Dozo, [24, 42, 38, 31, 50]),
    ];
}
