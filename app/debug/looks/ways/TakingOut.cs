using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.SchoolDebug.Looks;

/// <summary>What was brought to its place, but isn't judged there yet, is taken out again: to where it came from, and then onto whatever else lies there.</summary>
internal sealed class TakingOut
{
    private const int MostOthers = 4;

    /// <summary>So near to where it was let go lies what was brought there.</summary>
    private const float Near = 200;

    private readonly WayChild _child;
    private readonly Node _thing;
    private readonly Vector2 _home, _goal;
    private readonly HashSet<Node> _known;
    private readonly string _outside;

    private TakingOut(WayChild child, Move.Drag bring, PointerTarget home)
    {
        (_child, _thing, _home, _goal) = (child, bring.Thing, home.Point, child.Hands.OnScreen(bring.To()));
        (_known, _outside) = ([.. child.Sight.Targets(PointerTargetKind.Drag).Select(static target => target.Node)], Signs(child));
    }

    public static void Try(WayChild child)
    {
        if (child.Sight.Next().FirstOrDefault() is Move.Drag bring && child.Sight.Find(bring.Thing) is { } home)
            new TakingOut(child, bring, home).Try();
    }

    private void Try()
    {
        Node[] others = [.. _child.Sight.WrongThings().Where(other => other.Parent == _thing.Parent && other.Get<LoosePiece>() is not { IsLoose: false }).DistinctBy(static other => other.Name).Take(MostOthers)];
        _child.Do(Ways.Brought, () => _child.Game.Input.Drag(_home, _goal));
        _child.Settle();
        if (TakeOut(_thing, _home) is not { } outcome)
            return;
        _child.Note("taken out again", outcome == Outcome.Back ? Outcome.Fast : outcome);
        foreach (var other in others)
        {
            if (outcome != Outcome.Out || !_child.IsOpen || _child.Sight.Next().FirstOrDefault() is not Move.Drag { Thing: var again } || _child.Sight.Find(again) is not { } next)
                return;
            _child.Try(() => _child.Game.Input.Drag(next.Point, _goal));
            _child.Settle();
            // Where all are alike, it may be the other one itself.
            if (TaskSight.IsPart(other, again) || _child.Sight.Find(other) is not { } onto || TakeOut(again, onto.Point) is not { } there)
                return;
            _child.Note("taken out, and let go on another thing", outcome = there);
        }
    }

    /// <summary>Gives what becomes of it, or null where nothing lies there that one could take out, or nobody knows whether it does.</summary>
    private string? TakeOut(Node brought, Vector2 to)
    {
        var inside = Signs(_child);
        if (!_child.IsOpen || inside == _outside || FindInside(brought) is not { } piece)
            return null;
        var pieces = Count(piece.Node);
        var outcome = _child.Try(() => _child.Game.Input.Drag(piece.Point, to));
        _child.Settle();
        if (outcome != Outcome.Taken && !Outcome.IsNothing(outcome))
            return outcome;
        var now = Signs(_child);
        return now == _outside ? Outcome.Out : now == inside && Count(piece.Node) == pieces && FindInside(brought) is not null ? Outcome.Back : Outcome.Elsewhere;
    }

    /// <summary>In any order: what was taken and comes back is drawn last.</summary>
    private static string Signs(WayChild child) => string.Join('|', child.Sight.Signs().Split('|').Order(StringComparer.Ordinal));

    private int Count(Node piece) => _child.Sight.Targets(PointerTargetKind.Drag).Count(target => target.Node.Name == piece.Name);

    private PointerTarget? FindInside(Node brought) =>
        _child.Sight.Targets(PointerTargetKind.Drag).Where(target => (TaskSight.IsPart(target.Node, brought) || !_known.Contains(target.Node)) && Vector2.Distance(target.Point, _goal) < Near)
            .OrderBy(target => Vector2.Distance(target.Point, _goal)).Cast<PointerTarget?>().FirstOrDefault();
}
