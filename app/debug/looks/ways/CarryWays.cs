/*
 * Tries faulty ways of carrying the right thing, one group of ways to each public method. A way is
 * a gesture made through the child that the caller hands in, and its outcome decides what follows:
 * a right answer ends the method, and after a gesture that leads on to another the child settles
 * first. Nothing is kept between calls, so what comes next and where it lies is asked of the
 * child's sight again.
 */
namespace Tovana.SchoolDebug.Looks;

/// <summary>What is to be carried is only touched, or let go on its way, beside its place, or on something else.</summary>
internal static class CarryWays
{
    private const int MostOthers = 4;
    private const float SecondsToHold = 1.5f, Little = 110, Step = 20;

    /// <summary>What lies so near to another place was meant for that.</summary>
    private const float Near = 50;

    private static readonly (string Name, Vector2 Way)[] s_sides = [("left of", -Vector2.UnitX), ("above", Vector2.UnitY), ("right of", Vector2.UnitX), ("below", -Vector2.UnitY)];

    public static void OnlyTouch(WayChild child)
    {
        // The order counts: each gesture is made only if those before it weren't taken as right.
        // The last one also needs a wrong thing that can be found.
        if (GoesOn("only touched", right => child.Game.Input.Tap(right.Point)) && GoesOn("touched, and then its place", TouchBoth) && GoesOn("only held", right => child.Game.Input.Hold(right.Point, SecondsToHold))
            && child.Sight.Find(child.Sight.WrongThings().FirstOrDefault()) is { } wrong)
            child.On(child.Sight.RightThing(), "a wrong thing carried to the right one", right => child.Game.Input.Drag(wrong.Point, right.Point));

        async Task TouchBoth(PointerTarget right)
        {
            // Asked before the tap, which may change what comes next. It stays null where no drag
            // is due, and then the thing alone is tapped.
            var to = child.Sight.Next().OfType<Move.Drag>().Select(static move => move.To).FirstOrDefault();
            await child.Game.Input.Tap(right.Point);
            await Wait.Seconds(SecondsToHold);
            if (to is not null)
                await child.Game.Input.Tap(child.Hands.OnScreen(to()));
        }

        bool GoesOn(string way, Func<PointerTarget, Task> touch)
        {
            if (Outcome.IsRight(child.On(child.Sight.RightThing(), way, touch)))
                return false;
            child.Settle();
            return true;
        }
    }

    public static void LeftOrAbove(WayChild child) => LetGoBeside(child, s_sides);

    /// <summary>
    /// Begins with the last two sides, since the other order stops at the first side that is taken
    /// and may never reach them.
    /// </summary>
    public static void RightOrBelow(WayChild child) => LetGoBeside(child, [.. s_sides[2..], .. s_sides[..2]]);

    public static void CarryALittle(WayChild child)
    {
        if (Outcome.IsRight(child.On(child.Sight.RightThing(), "carried a little", right => child.Game.Input.Drag(right.Point, child.Inside(right.Point + new Vector2(0, Little)), Step))))
            return;
        child.Settle();
        // Onto each other kind of thing that lies there, until something comes of it.
        var outcome = "";
        foreach (var other in child.Sight.WrongThings().DistinctBy(static other => other.Name).Take(MostOthers))
        {
            if (!child.IsOpen || child.Sight.Find(other) is not { } onto || child.Sight.Find(child.Sight.RightThing()) is not { } right)
                break;
            outcome = child.Try(() => child.Game.Input.Drag(right.Point, onto.Point));
            // The first outcome that isn't nothing ends the tries, so one note covers them all.
            // Without any try the outcome stays empty, and nothing is noted.
            if (!Outcome.IsNothing(outcome))
                break;
            child.Settle();
        }
        if (outcome.Length > 0)
            child.Note("carried onto another thing", outcome);
    }

    /// <summary>On the edge of its place, where no other place is near: from one side after the other, until it is taken.</summary>
    private static void LetGoBeside(WayChild child, (string Name, Vector2 Way)[] sides)
    {
        foreach (var (name, way) in sides)
        {
            if (!child.IsOpen || child.Sight.Next().FirstOrDefault() is not Move.Drag { Thing: var thing, To: var to } || child.Sight.Find(thing) is not { } right)
                return;
            var goal = child.Hands.OnScreen(to());
            // Smallest first, so that of nested places the innermost around the goal is found.
            var places = child.Sight.Targets(PointerTargetKind.Drop).Select(static place => place.Whole).OrderBy(static place => place.Width * place.Height).ToArray();
            // How far something else reaches that takes it, nobody knows.
            if (Array.Find(places, place => place.Contains(goal)) is not { Width: > 0 } place)
                return;
            // Only one coordinate leaves the goal: with a place from x 100 to 200 and the goal at
            // (150, 80), "left of" aims at (100, 80).
            var edge = child.Inside(new(way.X < 0 ? place.Left : way.X > 0 ? place.Right : goal.X, way.Y < 0 ? place.Bottom : way.Y > 0 ? place.Top : goal.Y));
            // Also passed over when the edge is nearer to the thing than to the goal: from x 60 it
            // is 40 to the edge, but 50 from there to the goal.
            if (Array.Exists(places, other => other != place && other.DistanceTo(edge) < Near) || Vector2.Distance(edge, right.Point) < Vector2.Distance(edge, goal))
                continue;
            if (child.Do($"{Ways.Half}{name} its place", () => child.Game.Input.Drag(right.Point, edge)) is var outcome && (Outcome.IsRight(outcome) || outcome == Outcome.Taken))
                return;
            child.Settle();
        }
    }
}
