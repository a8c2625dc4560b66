namespace Tovana.Modules.Common.Gorlund;

/// <summary>Switches many things on and off at once.</summary>
public static class GorlundListUtil
{
    public static void SetListItemActive(IReadOnlyList<Node> list, bool value) => list.ExSetActive(value);

    public static void SetSkeletonAnimationListItemActive(IReadOnlyList<SkeletonRenderer> list, bool value) => list.ExSetActive(value);
}
