using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.SchoolDebug.Looks;

/// <summary>The child errs: once, again and again, and it mends that or not.</summary>
internal static class MistakeWays
{
    private const string Mistake = "a mistake";
    private const int MostTries = 3;
    private const float SecondsToNotice = 0.3f;

    private static readonly string[] s_again = ["the same mistake again", "the same mistake a third time"];

    public static void Err(WayChild child)
    {
        if (Make(child) is not { } again)
            return;
        foreach (var time in s_again)
        {
            child.Settle();
            if (!child.IsOpen || Outcome.IsRight(child.Do(time, again)))
                return;
        }
        child.Settle();
        if (child.IsOpen && child.Right() is { } right)
            child.Do(Ways.AfterMistakes, right.Make);
    }

    /// <summary>It knows at once what it wanted, and does that while the mistake is still answered.</summary>
    public static void Mend(WayChild child)
    {
        var right = new Grip(child, child.Sight.Next()[0]);
        if (Make(child, isQuick: true) is null || !child.IsSame)
            return;
        child.Until(() => !child.IsSame, SecondsToNotice);
        if (child.IsSame)
            child.Do(Ways.Mended, right.Make);
    }

    public static void ErrAndTouchAll(WayChild child)
    {
        if (Make(child, isQuick: true) is not null && child.IsSame)
            TouchWays.All(child);
    }

    /// <summary>Makes the first mistake that counts as one, and gives how it is made again.</summary>
    /// <param name="isQuick">Whether something else follows at once, without listening.</param>
    private static Func<Task>? Make(WayChild child, bool isQuick = false)
    {
        var outcome = "";
        foreach (var wrong in All(child).Take(MostTries).ToArray())
        {
            outcome = child.Try(wrong, isQuick);
            if (Outcome.IsWrong(outcome) || !child.IsSame)
            {
                if (!isQuick)
                    child.Note(Mistake, outcome);
                return wrong;
            }
            child.Settle();
            if (!child.IsOpen)
                break;
        }
        if (outcome.Length > 0 && !isQuick)
            child.Note(Mistake, outcome);
        return null;
    }

    /// <summary>What is wrong, the likeliest first.</summary>
    private static IEnumerable<Func<Task>> All(WayChild child)
    {
        var (sight, input) = (child.Sight, child.Game.Input);
        if (sight.KnownMistake() is { } known)
            yield return () => child.Hands.Prepare(known)?.Make() ?? Task.CompletedTask;
        if (sight.Next().FirstOrDefault() is not Move.Drag { Thing: var thing, To: var to })
        {
            foreach (var wrong in sight.WrongThings())
                yield return () => sight.Find(wrong) is { } target ? input.Tap(target.Point) : Task.CompletedTask;
            yield break;
        }
        var piece = thing.Get<LoosePiece>();
        // Another thing to its place, and the right one to other places.
        if (Array.Find(sight.WrongThings(), other => piece is null || other.Get<LoosePiece>() is not null) is { } another)
            yield return () => sight.Find(another, PointerTargetKind.Drag) is { } target ? input.Drag(target.Point, child.Hands.OnScreen(to())) : Task.CompletedTask;
        foreach (var place in sight.Targets(PointerTargetKind.Drop).Where(target => piece is not null && target.Node.Get<DropPlace>() is { IsFree: true } place && !place.Wants(piece)).OrderBy(static target => target.Node.Name, StringComparer.Ordinal).ThenBy(static target => target.Point.X))
            yield return () => sight.Find(thing, PointerTargetKind.Drag) is { } target ? input.Drag(target.Point, place.Area.Center) : Task.CompletedTask;
    }
}
