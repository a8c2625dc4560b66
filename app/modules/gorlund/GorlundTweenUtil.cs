namespace Tovana.Modules.Common.Gorlund;

/// <summary>Small movements that draw a child's eye.</summary>
public static class GorlundTweenUtil
{
    /// <summary>Swells and shrinks back.</summary>
    public static Tween MakeYoyo(Node transform, float scale = 1.1f, float duration = 0.2f, int loops = 2)
    {
        var size = transform.LocalScale.X * scale;
        return transform.ScaleTo(new Vector3(size, size, 1), duration).BackAndForth(loops);
    }

    /// <summary>Ducks and rises again.</summary>
    public static Tween MakeShake(Node transform, float scale = 0.95f, float duration = 0.1f, int loops = 2)
    {
        var size = transform.LocalScale.Y;
        return transform.ScaleTo(new Vector3(size, size * scale, 1), duration).BackAndForth(loops);
    }

    /// <summary>Moves sideways by this distance.</summary>
    public static Tween MoveXTo(Node obj, float toX, float duration, Ease easing = Ease.OutQuad) =>
        obj.MoveXTo(obj.LocalPosition.X + toX, duration).Ease(easing);
}
