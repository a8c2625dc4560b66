namespace Tovana.Contents.Math.MN611;

/// <summary>Birds sing all around the world: big ones count ten, chicks count one.</summary>
public sealed class MN611Scene : NoteScene
{
    protected override Color Cover => Color.Rgb(0xFFDFA0);

    protected override IReadOnlyList<Concert> Concerts => field ??=
    [
        Choir(Backdrops.FarmYard, 23, Guests.Get("pig"), "rooster", 2, 3),
        Choir(Backdrops.Orchard, 25, Cast.Ziri, "parrot", 3, 6),
        Choir(Backdrops.Garden, 33, Cast.Zerodavi, "swan", 4, 4),
        Choir(Backdrops.FairyLand, 34, Guests.Get("fairy"), "flamingo", 4, 7),
        Choir(Backdrops.SnowField, 36, Cast.Veziz, "penguin", 3, 6),
        Choir(Backdrops.Castle, 42, Guests.Get("witch"), "peacock", 4, 4),
        Choir(Backdrops.Meadow.At(Daytime.Night), 47, Guests.Get("wolf"), "owl", 4, 7),
    ];

    private static Concert Choir(Backdrop place, int number, SkeletonData conductor, string bird, int tenTones, int oneTones) =>
        new(place, number, conductor, Pictures.Get(bird), Pictures.Get("front-facing-baby-chick"), tenTones, oneTones);
}
