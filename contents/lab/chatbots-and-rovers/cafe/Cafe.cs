namespace Tovana.Contents.Exp;

/// <summary>Vezez's café: the room, and who comes to it.</summary>
internal static class Cafe
{
    /// <summary>The half with the counter, where things stand.</summary>
    public static Backdrop Counter => Backdrops.CafeCounter;

    /// <summary>The half with the tables.</summary>
    public static Backdrop Tables => Backdrops.Cafe;

    /// <summary>How high the counter is.</summary>
    public static float Top => Counter.Where(Place.Table).Bottom;

    /// <summary>Where the telephone stands, and what else is on the counter while stories are told there.</summary>
    public static Vector2 TelephoneAt => new(500, Top + 75);

    public static IReadOnlyList<(Picture Thing, Vector2 At, float Height)> OnCounter => field ??=
    [
        .. new[] { (CafeThings.CoffeeMachine, -560f, 290f), (CafeCakes.Strawberry, -290, 190), (CafeCakes.Chocolate, -50, 190), (Things.Till(), 230, 170) }
            .Select(static thing => (thing.Item1, new Vector2(thing.Item2, Top + (thing.Item3 / 2)), thing.Item3)),
    ];

    /// <summary>They come in every story.</summary>
    public static SkeletonData FirstGuest => Cast.Komi;

    public static SkeletonData SecondGuest => Cast.Ziri;

    /// <summary>Waits for a seat behind them.</summary>
    public static SkeletonData ThirdGuest => Cast.Veziz;

    /// <summary>Learns to take the orders.</summary>
    public static SkeletonData Robot => Guests.Get("robot");
}
