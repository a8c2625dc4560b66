namespace Tovana.Contents.Exp;

/// <summary>Vezez's café: the room, and who comes to it.</summary>
internal static class Cafe
{
    private static readonly (Picture Thing, float X, float Height)[] s_onCounter =
        [(CafeThings.CoffeeMachine, -560, 290), (CafeCakes.Strawberry, -200, 140), (CafeCakes.Chocolate, -20, 140), (Things.Till(), 310, 170)];

    /// <summary>The half with the counter, where things can stand.</summary>
    public static Backdrop Counter => Backdrops.CafeCounter;

    /// <summary>The same with all that stands there while the café is open.</summary>
    public static Backdrop OpenCounter => Counter.With(static place =>
    {
        foreach (var (thing, x, height) in s_onCounter)
            place.Picture(thing, new(x, Top + (height / 2)), height);
    });

    /// <summary>The half with the tables.</summary>
    public static Backdrop Tables => Backdrops.Cafe;

    /// <summary>How high the counter is.</summary>
    public static float Top => Counter.Where(Place.Table).Bottom;

    /// <summary>Where the telephone stands.</summary>
    public static Vector2 TelephoneAt => new(500, Top + 75);

    /// <summary>They come in every story.</summary>
    public static SkeletonData FirstGuest => Cast.Komi;

    public static SkeletonData SecondGuest => Cast.Ziri;

    /// <summary>Waits for a seat behind them.</summary>
    public static SkeletonData ThirdGuest => Cast.Veziz;

    /// <summary>Learns to take the orders.</summary>
    public static SkeletonData Robot => Guests.Get("robot");
}
