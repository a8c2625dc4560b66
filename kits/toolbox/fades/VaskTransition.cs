namespace Tovana.VaskLab;

/// <summary>Fades things, and lets balloons pop up.</summary>
public static class VaskTransition
{
    private const float Seconds = 0.5f;

    /// <summary>Only what the node itself shows.</summary>
    public static Tween? Alpha(Node go, float alpha, float duration) => go.Get<IColored>()?.FadeTo(alpha, duration);

    /// <summary>All that is seen on a node and below it.</summary>
    public static Tween[] AlphaChildren(Node go, float alpha, float duration) => [.. go.FindAll<IColored>().Select(thing => thing.FadeTo(alpha, duration))];

    /// <summary>Fades all but a few.</summary>
    public static void SetAlphaChildrenExcept(IEnumerable<VaskTransformMemorizer> items, float alpha, params VaskTransformMemorizer[] excepts)
    {
        foreach (var item in items.Except(excepts))
            AlphaChildren(item.Node, alpha, Seconds);
    }

    /// <summary>Grows to its full size, and a little beyond on the way.</summary>
    public static Tween ForBalloon(Node go) => go.ScaleTo(1, Seconds).Ease(Ease.OutBack);
}
