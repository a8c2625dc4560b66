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
        var places = children.Select(static child => child.Position).ToArray();
        var hand = new Node("ShakeItChildren", children[0].Parent);
        LogicTweenUtils.Shakeit(hand).OnChange(() =>
        {
            var way = hand.ToWorld(Vector3.Zero) - hand.Position;
            foreach (var (child, place) in children.Zip(places))
                child.Position = place + way;
        }).OnComplete(hand.Destroy);
    }
}
