using Tovana.Common.Extensions;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>
/// The child does what is no answer: it touches and leads whoever stands there, carries things to them, strokes, and goes on with what is done. Nobody should be
/// silent then.
/// </summary>
internal static class MeddleWays
{
    private const float SmallestThing = 90, LargestThing = 700, Edge = 0.2f, Ground = 0.06f;

    private static readonly Vector2 s_away = new(30, 260);

    public static void WithFriend(WayChild child)
    {
        if (FindFriend(child) is { } friend && Meddle(child, "a friend touched", () => PointOf(child, friend), point => child.Game.Input.Tap(point))
            && Meddle(child, "a friend led to the right thing", () => PointOf(child, friend), point => child.Game.Input.Drag(point, Goal(child) ?? point)))
            Meddle(child, "the right thing carried to a friend", () => child.Sight.Find(child.Sight.RightThing())?.Point, point => child.Game.Input.Drag(point, PointOf(child, friend) ?? point));
    }

    /// <summary>With what is only there to be seen.</summary>
    public static void WithPicture(WayChild child)
    {
        if (FindPicture(child) is { } picture && Meddle(child, "a picture touched", () => PointOf(child, picture), point => child.Game.Input.Tap(point)))
            Meddle(child, "a picture carried to the right thing", () => PointOf(child, picture), point => child.Game.Input.Drag(point, Goal(child) ?? point));
    }

    public static void Stroke(WayChild child)
    {
        var size = child.Game.Screen.Size;
        if (Meddle(child, "the ground stroked", () => size * new Vector2(Edge, Ground), point => child.Game.Input.Drag(point, size * new Vector2(1 - Edge, Ground))))
            Meddle(child, "the right thing thrown up", () => child.Sight.Find(child.Sight.RightThing())?.Point, point => child.Game.Input.Drag(point, child.Inside(point + s_away)));
    }

    public static void GoOnWithDone(WayChild child)
    {
        if (child.Sight.RightThing() is not { } thing || child.Right() is not { } right)
            return;
        child.Try(right.Make);
        child.Settle();
        if (thing.IsAlive && child.Sight.RightThing() is { } next && !TaskSight.IsPart(thing, next) && Meddle(child, "what is done touched", () => PointOf(child, thing), point => child.Game.Input.Tap(point)))
            Meddle(child, "what is done thrown up", () => PointOf(child, thing), point => child.Game.Input.Drag(point, child.Inside(point + s_away)));
    }

    /// <summary>Whether the task goes on.</summary>
    private static bool Meddle(WayChild child, string way, Func<Vector2?> find, Func<Vector2, Task> gesture)
    {
        if (!child.IsOpen || find() is not { } point)
            return child.IsOpen;
        var outcome = child.TryPatiently(() => gesture(point));
        child.Note(way, outcome);
        child.Settle();
        return child.IsOpen && !Outcome.IsRight(outcome);
    }

    private static Vector2? Goal(WayChild child) => child.Sight.Next().FirstOrDefault() is Move.Drag drag ? child.Hands.OnScreen(drag.To()) : child.Sight.Find(child.Sight.RightThing())?.Point;

    /// <summary>Where one sees it, if that is on the screen.</summary>
    private static Vector2? PointOf(WayChild child, Node thing) =>
        thing.IsAlive && thing.ExGetSeenArea() is { Height: > 0 } area && child.Hands.OnScreen(area.Center.AsVector3()) is var point && child.Inside(point) == point ? point : null;

    private static Node? FindFriend(WayChild child)
    {
        var right = child.Sight.RightThing();
        return child.Sight.Figures().Where(figure => (right is null || !TaskSight.IsPart(right, figure)) && PointOf(child, figure) is not null).MaxBy(static figure => figure.ExGetSeenArea()?.Height);
    }

    private static Node? FindPicture(WayChild child)
    {
        var targets = child.Game.Input.FindTargets().Where(static target => target.Kind != PointerTargetKind.Drop).Select(static target => target.Node).ToArray();
        return child.Game.Scenes.FindAll<SpriteRenderer>(Among.Active).Select(static part => part.Node)
            .Where(node => node.FindAbove<BaseMonoSingleton>() is null && node.FindAbove<SkeletonRenderer>() is null && !Array.Exists(targets, target => TaskSight.IsPart(target, node))
                && node.ExGetSeenArea() is { Height: > SmallestThing and < LargestThing, Width: > SmallestThing and < LargestThing } && PointOf(child, node) is not null)
            .MinBy(static node => node.Name, StringComparer.Ordinal);
    }
}
