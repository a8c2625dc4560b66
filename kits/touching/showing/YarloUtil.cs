namespace Tovana.Modules.Common.Yarlo;

/// <summary>What groups of things do together.</summary>
public static class YarloUtil
{
    private const float FadeSeconds = 0.5f;

    public static void SwapPosition(Node a, Node b) => (a.Position, b.Position) = (b.Position, a.Position);

    public static Tween DoHide(Node go) => go.ExFadeTo(0, FadeSeconds);

    /// <summary>Shakes several things as one.</summary>
    public static void ShakeItAll(IReadOnlyList<Node> children)
    {
        var places = children.Select(static child => child.LocalPosition).ToArray();
        var hand = new Node("ShakeItChildren", children[0].Parent);
        LogicTweenUtils.Shakeit(hand).OnChange(() =>
        {
            foreach (var (child, place) in children.Zip(places))
                child.LocalPosition = place + hand.LocalPosition;
        }).OnComplete(hand.Destroy);
    }
}
