namespace Tovana.VaskLab;

/// <summary>Fades things, each with all below it as one picture, and lets balloons pop up.</summary>
public static class VaskTransition
{
    private const float Seconds = 0.5f;

    public static Tween Alpha(Node go, float alpha, float duration) => go.ExFadeTo(alpha, duration);

    public static Tween AlphaChildren(Node go, float alpha, float duration) => Alpha(go, alpha, duration);

    /// <summary>Fades all but a few.</summary>
    public static void SetAlphaChildrenExcept(IEnumerable<VaskTransformMemorizer> items, float alpha, params VaskTransformMemorizer[] excepts)
    {
        foreach (var item in items.Except(excepts))
            Alpha(item.Node, alpha, Seconds);
    }

    /// <summary>Grows to its full size, and a little beyond on the way.</summary>
    public static Tween ForBalloon(Node go) => go.ScaleTo(1, Seconds).Ease(Ease.OutBack);
}
