using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>What there is to do in a task, and to touch around it.</summary>
internal sealed class TaskSight(Game game)
{
    /// <summary>All that would be right now, the most obvious first.</summary>
    public Move[] Next() => [.. game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves())];

    /// <summary>What is wrong, as the lecture tells it by itself.</summary>
    public Move? KnownMistake() => game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.Mistakes()).FirstOrDefault();

    /// <summary>What the next move takes hold of.</summary>
    public Node? RightThing() => Next().FirstOrDefault() is var next && next is Move.Type type ? type.Keys[0] : next?.Held;

    /// <summary>What else could be taken for the right thing: first whatever the child can choose from, then what lies beside it.</summary>
    public Node[] WrongThings()
    {
        var next = Next();
        if (RightThing() is not { } right)
            return [];
        var kind = next[0] is Move.Drag ? PointerTargetKind.Drag : PointerTargetKind.Tap;
        var rights = next.SelectMany(static move => move switch { Move.Tap tap => [tap.Thing], Move.Drag drag => [drag.Thing], Move.Type type => type.Keys, _ => Array.Empty<Node>() }).Append(right).ToHashSet();
        var choices = LectureFinder.Find(game) is Component lecture ? LikelyChoices.Of(lecture.Node, next) : [];
        return [.. from target in Targets(kind)
                   where !rights.Any(one => IsPart(one, target.Node))
                   let rank = choices.Any(choice => IsPart(choice, target.Node)) ? 0 : target.Node.Parent == right.Parent ? 1 : target.Node.Parent?.Parent == right.Parent?.Parent ? 2 : 3
                   orderby rank, target.Node.Name, target.Point.X
                   select target.Node];
    }

    /// <summary>What the child can reach, without the buttons of the app.</summary>
    public PointerTarget[] Targets(PointerTargetKind kind) =>
        [.. game.Input.FindTargets().Where(target => target.Kind == kind && target.IsReachable && target.Node.FindAbove<BaseMonoSingleton>() is null)];

    /// <summary>Friends and vehicles, but none that another one holds.</summary>
    public IEnumerable<Node> Figures() => game.Scenes.FindAll<SkeletonRenderer>(Among.Active)
        .Where(static figure => figure.Skeleton.Data != Things.HandFigure && figure.Node.Parent?.FindAbove<SkeletonRenderer>() is null).Select(static figure => figure.Node);

    /// <summary>Where to take hold of a thing.</summary>
    public PointerTarget? Find(Node? thing, PointerTargetKind? kind = null)
    {
        if (thing is not null)
            foreach (var target in game.Input.FindTargets())
                if (target.IsReachable && target.Kind != PointerTargetKind.Drop && (kind ?? target.Kind) == target.Kind && IsPart(target.Node, thing))
                    return target;
        return null;
    }

    /// <summary>What a finger meets there first.</summary>
    public Node? Under(Vector2 point) =>
        game.Input.FindTargets().Where(target => target.IsReachable && target.Area.Contains(point)).OrderBy(static target => target.Area.Width * target.Area.Height).FirstOrDefault().Node;

    /// <summary>Changes as soon as something else would be right, or another digit, sum or text is seen: what is typed counts, though nobody has judged it yet.</summary>
    public string Signs() => string.Join('|', Next().Select(static move => move switch
    {
        Move.Tap tap => tap.Thing.Name,
        Move.Drag drag => $"{drag.Thing.Name} {drag.Thing.Parent?.Name}",
        Move.Type type => type.Text,
        // As long as what is left of the line.
        Move.Trace trace => $"{trace.Way.Count} points",
        _ => move.GetType().Name,
    }).Order(StringComparer.Ordinal)
        .Concat(game.Scenes.FindAll<IText>(Among.Active).Select(static text => text.Text))
        .Concat(game.Scenes.FindAll<SpriteRenderer>(Among.Active).Select(static part => part.Sprite?.Picture?.Name ?? "").Where(static name => name.Any(char.IsDigit))));

    public static bool IsPart(Node one, Node other) => one == other || one.IsBelow(other) || other.IsBelow(one);
}
