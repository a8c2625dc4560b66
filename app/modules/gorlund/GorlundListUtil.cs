/*
 * Sets IsSwitchedOn on the nodes of a list in their order; for skeletons it first gathers the
 * renderers' nodes into a new list.
 */
namespace Tovana.Modules.Common.Gorlund;

/// <summary>Switches many things on and off at once.</summary>
public static class GorlundListUtil
{
    public static void SetListItemActive(IReadOnlyList<Node> list, bool value)
    {
        foreach (var item in list)
            item.IsSwitchedOn = value;
    }

    public static void SetSkeletonAnimationListItemActive(IReadOnlyList<SkeletonRenderer> list, bool value) =>
        SetListItemActive([.. list.Select(static figure => figure.Node)], value);
}
