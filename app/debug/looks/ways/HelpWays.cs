namespace Tovana.SchoolDebug.Looks;

/// <summary>The child waits, from the moment in which the task is asked, and does what it is shown.</summary>
internal static class HelpWays
{
    private const int MostGestures = 8;
    private const float SecondsToWait = 40, SecondsOfAGesture = 0.5f;

    public static void Wait(WayChild child)
    {
        var hand = child.Game.Services.Get<HandMemory>();
        hand.Forget();
        child.Forget();
        var isShown = IsShown(child, hand);
        child.Note("waiting: is told", child.Lines.Count == 0 ? Outcome.Nothing : $"\"{child.Lines[^1]}\"");
        if (!isShown)
        {
            child.Note("waiting: the hand", child.IsOpen ? "doesn't come" : "isn't needed");
            return;
        }
        child.Note("waiting: the hand ends on", child.Sight.Under(OnScreen(child, hand.Way[^1])) is { } thing ? ThingNames.Of(thing) : "free ground");
        // It may show the first of several steps.
        var outcome = "";
        for (var gestures = 0; gestures < MostGestures && IsShown(child, hand); gestures++)
        {
            outcome = child.Try(Follow(child, hand));
            if (!Outcome.IsNothing(outcome))
                break;
            hand.Forget();
        }
        if (outcome.Length > 0)
            child.Note(Ways.Shown, Outcome.IsNothing(outcome) && !child.IsOpen ? Outcome.Taken : outcome);
    }

    private static bool IsShown(WayChild child, HandMemory hand)
    {
        child.Until(() => !child.IsOpen || hand.Way.Count > 0, SecondsToWait);
        return child.IsOpen && hand.Way.Count > 0;
    }

    /// <summary>Takes the same thing as the hand, wherever that is by now.</summary>
    private static Func<Task> Follow(WayChild child, HandMemory hand)
    {
        var start = OnScreen(child, hand.Way[0]);
        var thing = child.Sight.Under(start);
        var before = thing is null ? default : child.Hands.OnScreen(thing.Position);
        child.Until(() => !child.IsOpen, SecondsOfAGesture);
        if (thing is { IsAlive: true })
            start += child.Hands.OnScreen(thing.Position) - before;
        Vector2[] way = [start, .. hand.Way.Skip(1).Select(place => OnScreen(child, place))];
        return way.Length > 1 ? () => child.Game.Input.Draw(way)
            : child.Sight.Next().FirstOrDefault() is Move.Hold hold ? () => child.Game.Input.Hold(start, hold.Seconds)
            : () => child.Game.Input.Tap(start);
    }

    /// <summary>Buttons of the app have their places on the screen itself.</summary>
    private static Vector2 OnScreen(WayChild child, Vector3 place) =>
        child.Hands.OnScreen(place) is var point && child.Inside(point) == point ? point : new(place.X, place.Y);
}
