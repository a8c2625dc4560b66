namespace Tovana.SchoolDebug.Looks;

/// <content>What the child does.</content>
internal sealed partial class WayPlay
{
    private void AtOnce() => Do("right at once", DoRight);

    private void Slide()
    {
        foreach (var wrong in WrongThings().Take(1))
            if (Find(RightThing) is { } right && Find(wrong) is { } other && Do("slid from a wrong thing to the right one", () => Game.Input.Drag(other.Point, right.Point)) == Right)
                return;
    }

    private void TouchTwice() => Do("touched twice", async () =>
    {
        if (Find(RightThing) is not { } right)
            return;
        await Game.Input.Tap(right.Point);
        await Wait.Seconds(SecondsBetweenTaps);
        await Game.Input.Tap(right.Point);
    });

    private void Hold() => On(RightThing, "held", right => Game.Input.Hold(right.Point, SecondsToHold));

    private void PullALittle() => On(RightThing, "pulled a little", right => Game.Input.Drag(right.Point, Inside(right.Point, new(Little, 0)), 20));

    private void PullOntoWrong()
    {
        foreach (var wrong in WrongThings().Take(1))
            if (Find(wrong) is { } other)
                On(RightThing, "pulled onto a wrong thing", right => Game.Input.Drag(right.Point, other.Point));
    }

    private void OnlyTouch()
    {
        if (On(RightThing, "only touched", right => Game.Input.Tap(right.Point)) == Right)
            return;
        Settle();
        if (On(RightThing, "only held", right => Game.Input.Hold(right.Point, SecondsToHold)) == Right)
            return;
        Settle();
        foreach (var wrong in WrongThings().Take(1))
            if (Find(wrong) is { } other)
                On(RightThing, "a wrong thing carried to the right one", right => Game.Input.Drag(other.Point, right.Point));
    }

    /// <summary>Each time from another side, until one is near enough.</summary>
    private void Beside(int first)
    {
        (string Name, Vector2 Way)[] sides = [("left of", -Vector2.UnitX), ("above", Vector2.UnitY), ("right of", Vector2.UnitX), ("below", -Vector2.UnitY)];
        for (var i = 0; i < sides.Length && IsOpen && Next().FirstOrDefault() is Move.Drag { Thing: var thing, To: var to }; i++)
        {
            var (name, way) = sides[(first + _stage + i) % sides.Length];
            var goal = _hands.OnScreen(to());
            var size = Targets(PointerTargetKind.Drop).Where(place => place.Area.Contains(goal)).Select(static place => place.Whole.Size).DefaultIfEmpty(new(200)).MinBy(static size => size.X * size.Y);
            if (On(thing, $"half {name} its place", right => Game.Input.Drag(right.Point, Inside(goal, way * Vector2.Min(size, new(400)) / 2))) is Right or Taken)
                return;
            Settle();
        }
    }

    private void CarryALittle()
    {
        if (On(RightThing, "carried a little", right => Game.Input.Drag(right.Point, Inside(right.Point, new(0, Little)), 20)) == Right)
            return;
        Settle();
        OntoOthers("carried onto another thing");
    }

    /// <summary>Onto each other kind of thing that lies there, until something comes of it.</summary>
    private void OntoOthers(string way)
    {
        var outcome = "";
        foreach (var other in WrongThings().DistinctBy(static other => other.Name).Take(MostTries + 1).ToArray())
        {
            if (!IsOpen || Find(other) is not { } onto || Find(RightThing) is not { } right)
                break;
            outcome = Judge(() => Game.Input.Drag(right.Point, onto.Point));
            if (outcome is not (Nothing or Silence))
                break;
            Settle();
        }
        if (outcome.Length > 0)
            Note(way, outcome);
    }

    private void TakeOut()
    {
        if (Next().FirstOrDefault() is not Move.Drag { Thing: var thing, To: var to } || Find(thing) is not { } home)
            return;
        var (outside, goal) = (Signs(), _hands.OnScreen(to()));
        var known = Targets(PointerTargetKind.Drag).Select(static target => target.Node).ToHashSet();
        if (Do("brought to its place", () => Game.Input.Drag(home.Point, goal)) == Right && !IsSame)
            return;
        Settle();
        var placed = Signs();
        if (!IsOpen || placed == outside || Lying(thing, goal, known) is not { } lies)
            return;
        if (Leave(lies, home.Point) is var outcome && outcome != Out)
        {
            Note("taken out again", outcome);
            return;
        }
        Note("taken out again", Out);
        // Once more, and then onto each other thing that lies there.
        foreach (var other in WrongThings().DistinctBy(static other => other.Name).Take(MostTries + 1).ToArray())
        {
            if (!IsOpen || Next().FirstOrDefault() is not Move.Drag { Thing: var again } || Find(again) is not { } next)
                break;
            Judge(() => Game.Input.Drag(next.Point, goal));
            Settle();
            if (!IsOpen || Find(other) is not { } onto || Lying(again, goal, known) is not { } there || (outcome = Leave(there, onto.Point)) != Out)
                break;
        }
        Note("taken out, and let go on another thing", outcome);

        string Leave(PointerTarget from, Vector2 to)
        {
            var outcome = Judge(() => Game.Input.Drag(from.Point, to));
            Settle();
            return outcome is Taken or Nothing or Silence ? Signs() is var now && now == outside ? Out : now == placed ? "is in its place again" : "lies elsewhere" : outcome;
        }
    }

    private void Err()
    {
        if (Mistake("a mistake") is not { } again)
            return;
        foreach (var time in (string[])["the same mistake again", "the same mistake a third time"])
        {
            Settle();
            if (!IsOpen || Do(time, again) == Right)
                return;
        }
        Settle();
        if (IsOpen)
            Do("the right thing after three mistakes", DoRight);
    }

    /// <summary>As long as the mistake is answered nobody says what would be right.</summary>
    private void ErrAndMend()
    {
        if (_hands.Prepare(Next()[0]) is not { } right || Mistake("a mistake", isQuick: true) is null || !IsSame)
            return;
        Until(() => !IsSame, SecondsToNotice);
        if (IsSame)
            Do("a mistake, and at once the right thing", right.Make);
    }

    private void ErrAndMash()
    {
        if (Mistake("a mistake", isQuick: true) is not null && IsSame)
            Mash();
    }

    private void Mash()
    {
        var points = Targets(PointerTargetKind.Tap).OrderBy(static target => target.Node.Name, StringComparer.Ordinal).Take(MostTouches).Select(static target => target.Point).ToArray();
        Do("everything touched", async () =>
        {
            foreach (var point in points)
                await Game.Input.Tap(point);
        });
    }

    /// <summary>Each time something else: several answers, or the digits of one.</summary>
    private void TouchWrongs()
    {
        foreach (var (wrong, time) in WrongThings().ToArray().Zip((string[])["something wrong touched", "a second wrong thing touched", "a third wrong thing touched"]))
        {
            if (!IsOpen || On(wrong, time, other => Game.Input.Tap(other.Point)) == Right)
                return;
            Settle();
        }
    }

    /// <summary>A part of the way, and its rest; then from its end.</summary>
    private void Partly()
    {
        if (Next().FirstOrDefault() is not Move.Trace { Way: { Count: > 1 } way })
        {
            On(RightThing, "stroked once", right => Game.Input.Drag(new(right.Area.Left + (right.Area.Width * 0.2f), right.Area.Center.Y), new(right.Area.Right - (right.Area.Width * 0.2f), right.Area.Center.Y)));
            return;
        }
        Vector2[] points = [.. way.Select(_hands.OnScreen)];
        var half = Math.Max(1, points.Length / 2);
        if (Do("drawn from its end", () => Game.Input.Draw([.. points.Reverse()], 25)) == Right)
            return;
        Settle();
        if (!IsOpen || Do("drawn half", () => Game.Input.Draw(points.Length == 2 ? [points[0], (points[0] + points[1]) / 2] : points[..(half + 1)], 25)) == Right)
            return;
        Settle();
        if (IsOpen)
            Do("drawn half, and then the rest", () => Game.Input.Draw(points.Length == 2 ? [(points[0] + points[1]) / 2, points[1]] : points[half..], 25));
    }

    /// <summary>From the moment in which the task is asked.</summary>
    private void WaitForHelp()
    {
        var hand = Game.Services.Get<HandMemory>();
        hand.Forget();
        _lines.Clear();
        Until(() => !IsOpen, SecondsToWait);
        Note("waiting: is told", _lines.Count == 0 ? Nothing : $"\"{_lines[^1]}\"");
        Until(() => !IsOpen || hand.Way.Count > 0, SecondsToWait);
        if (!IsOpen || hand.Way.Count == 0)
        {
            Note("waiting: the hand", IsOpen ? "doesn't come" : "isn't needed");
            return;
        }
        Until(() => !IsSame, SecondsOfAGesture);
        Vector2[] way = [.. hand.Way.Select(_hands.OnScreen)];
        if (way.Length == 0 || !IsSame)
            return;
        Note("waiting: the hand ends on", Under(way[^1]));
        Do("what the hand shows", () => way.Length == 1 ? Game.Input.Tap(way[0]) : Game.Input.Draw(way));
    }
}
