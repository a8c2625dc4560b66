namespace Tovana.Modules.Common.Gorlund;

/// <summary>Small movements that draw a child's eye.</summary>
public static class GorlundTweenUtil
{
    /// <summary>Swells and shrinks back.</summary>
    public static Tween MakeYoyo(Node transform, float scale = 1.1f, float duration = 0.2f, int loops = 2) => Pulse(transform, new(scale), duration, loops);

    /// <summary>Ducks and rises again.</summary>
    public static Tween MakeShake(Node transform, float scale = 0.95f, float duration = 0.1f, int loops = 2) => Pulse(transform, new(1, scale), duration, loops);

    /// <summary>Moves sideways by this distance.</summary>
    public static Tween MoveXTo(Node obj, float toX, float duration, Ease easing = Ease.OutQuad) =>
        obj.MoveXTo(obj.LocalPosition.X + toX, duration).Ease(easing);

    /// <summary>Two loops are once there and back; below 0 they never end.</summary>
    private static ValueTween<float> Pulse(Node node, Vector2 size, float duration, int loops) =>
        loops < 0 ? node.Pulse(size, duration * 2).Repeat() : node.Pulse(size, duration * 2, Math.Max(1, loops / 2));
}
