namespace Tovana.SchoolDebug.Looks;

/// <summary>What is to be touched is also held, pulled, or touched once too often, and so are other things.</summary>
internal static class TouchWays
{
    private const int MostTouches = 12;
    private const float SecondsBetween = 0.15f, SecondsToHold = 1.5f, Little = 110, Step = 20;

    private static readonly string[] s_others = ["something wrong touched", "a second wrong thing touched", "a third wrong thing touched"];

    public static void Right(WayChild child) => child.Do(Ways.AtOnce, () => child.Right()?.Make() ?? Task.CompletedTask);

    public static void Slide(WayChild child)
    {
        if (child.Sight.Find(FirstWrong(child)) is { } wrong)
            child.On(child.Sight.RightThing(), "slid from a wrong thing to the right one", right => child.Game.Input.Drag(wrong.Point, right.Point));
    }

    public static void Twice(WayChild child) => child.On(child.Sight.RightThing(), Ways.Twice, async right =>
    {
        var (tries, signs) = (child.Tries, child.Sight.Signs());
        await child.Game.Input.Tap(right.Point);
        await Wait.Seconds(SecondsBetween);
        // A digit that is typed twice is another number.
        if (child.Tries > tries || child.Sight.Signs() == signs)
            await child.Game.Input.Tap(right.Point);
    });

    public static void Hold(WayChild child) => child.On(child.Sight.RightThing(), Ways.Held, right => child.Game.Input.Hold(right.Point, SecondsToHold));

    public static void PullALittle(WayChild child) =>
        child.On(child.Sight.RightThing(), Ways.Pulled, right => child.Game.Input.Drag(right.Point, child.Inside(right.Point + new Vector2(Little, 0)), Step));

    public static void PullOntoWrong(WayChild child)
    {
        if (child.Sight.Find(FirstWrong(child)) is { } wrong)
            child.On(child.Sight.RightThing(), "pulled onto a wrong thing", right => child.Game.Input.Drag(right.Point, wrong.Point));
    }

    /// <summary>Each time something else: several answers, or the digits of one.</summary>
    public static void Others(WayChild child)
    {
        foreach (var (wrong, time) in child.Sight.WrongThings().Zip(s_others))
        {
            if (!child.IsOpen || Outcome.IsRight(child.On(wrong, time, other => child.Game.Input.Tap(other.Point))))
                return;
            child.Settle();
        }
    }

    /// <summary>As fast as one can.</summary>
    public static void All(WayChild child)
    {
        var points = child.Sight.Targets(PointerTargetKind.Tap).OrderBy(static target => target.Node.Name, StringComparer.Ordinal).Take(MostTouches).Select(static target => target.Point).ToArray();
        child.Do(Ways.All, async () =>
        {
            foreach (var point in points)
                await child.Game.Input.Tap(point);
        });
    }

    private static Node? FirstWrong(WayChild child) => child.Sight.WrongThings().FirstOrDefault();
}
