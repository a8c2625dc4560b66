using System.Diagnostics.CodeAnalysis;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Common.Extensions;

/// <summary>Changes one part of a node's place, and finds what lies below it.</summary>
public static class TransformExtension
{
    public static void ExSetPositionX(this Node transform, float x) => transform.Position = transform.Position with { X = x };
    public static void ExSetPositionY(this Node transform, float y) => transform.Position = transform.Position with { Y = y };
    public static void ExSetPositionZ(this Node transform, float z) => transform.Position = transform.Position with { Z = z };
    public static void ExSetLocalPositionX(this Node transform, float x) => transform.LocalPosition = transform.LocalPosition with { X = x };
    public static void ExSetLocalPositionY(this Node transform, float y) => transform.LocalPosition = transform.LocalPosition with { Y = y };
    public static void ExSetLocalPositionZ(this Node transform, float z) => transform.LocalPosition = transform.LocalPosition with { Z = z };
    public static void ExSetLocalScaleX(this Node transform, float x) => transform.LocalScale = transform.LocalScale with { X = x };
    public static void ExSetLocalScaleY(this Node transform, float y) => transform.LocalScale = transform.LocalScale with { Y = y };
    public static void ExSetLocalScaleZ(this Node transform, float z) => transform.LocalScale = transform.LocalScale with { Z = z };

    /// <summary>Things exchange their places, so that a right answer lies elsewhere in every play.</summary>
    public static void ChangePlaces(this IReadOnlyCollection<Node> things)
    {
        foreach (var (thing, place) in things.Zip(Game.Current.Random.Shuffle(things.Select(static thing => thing.LocalPosition))))
            thing.LocalPosition = place;
    }

    /// <summary>The first node of this name level by level, beginning with the parent itself. What counts as a match can be changed: (child's name, searched name).</summary>
    public static Node? ExFindChildBfs(this Node parent, string name, Func<string, string, bool>? namePredicate = null) =>
        parent.Levels().FirstOrDefault(Named(name, namePredicate));

    public static bool ExTryFindChildBfs(this Node parent, string name, [NotNullWhen(true)] out Node? child) => parent.ExTryFindChildBfs(name, null, out child);

    public static bool ExTryFindChildBfs(this Node parent, string name, Func<string, string, bool>? namePredicate, [NotNullWhen(true)] out Node? child) =>
        (child = parent.ExFindChildBfs(name, namePredicate)) is not null;

    /// <summary>The first node of this name below the parent, each child with all below it before the next.</summary>
    public static Node? ExFindChildDfs(this Node parent, string name, Func<string, string, bool>? namePredicate = null) =>
        parent.Tree().Skip(1).FirstOrDefault(Named(name, namePredicate));

    public static bool ExTryFindChildDfs(this Node parent, string name, [NotNullWhen(true)] out Node? child) =>
        (child = parent.ExFindChildDfs(name)) is not null;

    /// <summary>The middle of what is seen of a node and all below it, without what carries it; the node's own place when that is nothing.</summary>
    public static Vector3 ExGetSeenMiddle(this Node transform) =>
        transform.ExGetCarriedArea() is { } seen ? new(seen.Center, transform.Position.Z) : transform.Position;

    /// <summary>What a node and all below it cover in the world, without what carries it; null when that is nothing.</summary>
    public static Rect? ExGetCarriedArea(this Node transform) => transform.SeenArea(static renderer => renderer.Node.Get<Support>() is null);

    /// <summary>What a node and all below it cover in the world, as one sees it; null when that is nothing.</summary>
    public static Rect? ExGetSeenArea(this Node transform) => transform.SeenArea(static _ => true);

    private static Rect? SeenArea(this Node transform, Func<Renderer, bool> counts)
    {
        Rect? all = null, hidden = null;
        foreach (var renderer in transform.FindAll<Renderer>(Among.Active))
        {
            if (!renderer.Enabled || renderer.SeenBounds is not { Width: > 0 } area || !counts(renderer))
                continue;
            // A cloud that has flown off covers nothing any more.
            if (renderer.Color.A > 0)
                all = all?.Union(area) ?? area;
            else
                hidden = hidden?.Union(area) ?? area;
        }
        return all ?? hidden ?? (transform.Rect is { } rect ? UIUtils.GetWorldRect(rect) : null);
    }

    /// <summary>Fades a node with all below it, as one picture.</summary>
    public static Tween ExFadeTo(this Node transform, float alpha, float duration)
    {
        if (transform.Rect is not null)
            return transform.GetOrAdd<CanvasGroup>().FadeTo(alpha, duration);
        var group = transform.GetWhole();
        return Tween.Value(() => group.Alpha, value => group.Alpha = value, alpha, duration).On(group);
    }

    /// <summary>Lets a node come or go softly, with all below it; gone, it is switched off, and will be seen when somebody switches it on again. What began last counts.</summary>
    public static Tween ExFadeActive(this Node transform, bool active, float duration)
    {
        transform.Game.Tweens.Kill(transform.Rect is null ? transform.GetWhole() : transform.GetOrAdd<CanvasGroup>());
        if (active && !transform.IsSwitchedOn)
        {
            transform.ExSetAlpha(0);
            transform.IsSwitchedOn = true;
        }
        return transform.ExFadeTo(active ? 1 : 0, duration).OnComplete(() =>
        {
            transform.IsSwitchedOn = active;
            transform.ExSetAlpha(1);
        });
    }

    /// <summary>The same at once.</summary>
    public static void ExSetAlpha(this Node transform, float alpha)
    {
        if (transform.Rect is not null)
            transform.GetOrAdd<CanvasGroup>().Alpha = alpha;
        else
            transform.GetWhole().Alpha = alpha;
    }

    /// <summary>The children as they are now: they may go or come while one goes through them.</summary>
    public static Node[] ExGetChildren(this Node transform) => [.. transform.Children];

    /// <summary>For searches: whether a name holds a word.</summary>
    public static bool ContainsWord(string childName, string word) => childName.Contains(word, StringComparison.Ordinal);

    /// <summary>The components of all nodes below whose names hold this; an empty place for a node without one.</summary>
    public static List<T?> ExFindObjectsOfName<T>(this Node transform, string name) where T : class =>
        [.. transform.Tree().Skip(1).Where(node => ContainsWord(node.Name, name)).Select(static node => node.Get<T>())];

    /// <summary>The names from the root down, joined by "/".</summary>
    public static string ExGetHierarchyPath(this Node current) =>
        current.Parent is { } parent ? $"{parent.ExGetHierarchyPath()}/{current.Name}" : current.Name;

    private static Func<Node, bool> Named(string name, Func<string, string, bool>? isMatch) =>
        isMatch is null ? node => node.Name == name : node => isMatch(node.Name, name);

    /// <summary>What is faded as one stays where it was among the others.</summary>
    private static SortingGroup GetWhole(this Node transform) => transform.Get<SortingGroup>() ?? transform.Add<SortingGroup>(group =>
    {
        if (transform.Find<Renderer>() is { } first)
            (group.SortingLayer, group.SortingOrder) = (first.SortingLayer, first.SortingOrder);
    });
}
