namespace Tovana.Common.Utils.Lecture;

/// <summary>How things of all lectures appear, shake and move.</summary>
public static class CodingTweenUtils
{
    private const float BlockStrength = 20;
    private const int BlockVibrato = 100;

    public static Tween Appear(this Node tf, float startScale = 0.9f, float endScale = 1, float duration = 0.95f, Ease ease = Ease.OutElastic) =>
        tf.ScaleTo(endScale, duration).From(new Vector3(startScale)).Ease(ease);

    public static Tween BlockAppear(this Node tf, float startScale = 0.3f, float endScale = 1, float duration = 0.5f, Ease ease = Ease.OutElastic) =>
        Appear(tf, startScale, endScale, duration, ease);

    public static Tween PunchPosition(Node tf, float punchX = 10, float punchY = 10, float duration = 0.5f, int vibrato = 10, float elasticity = 1) =>
        tf.PunchPlace(new Vector2(punchX, punchY), duration, vibrato, elasticity);

    public static Tween DoShakeBlockPosition(Node tf, float duration = 0.5f) => tf.ShakePlace(new Vector2(BlockStrength), duration, BlockVibrato);

    /// <summary>The same for a thing that has to end in the plane of the scene, whatever its depth was.</summary>
    public static Tween DoShakePosition2D(Node tf, float duration = 0.5f) => DoShakeBlockPosition(tf, duration).OnChange(() => tf.Position = tf.Position with { Z = 0 });

    /// <summary>Moves in a bow: so far along the way, and so far to its left, lies the middle.</summary>
    public static Tween CatmullromMove(Node target, Vector3 dest, float centerRatio = 0.4f, float centerHeightRatio = 0.3f)
    {
        const float Seconds = 1.5f;
        var (start, way) = (target.Position, dest - target.Position);
        var middle = start + (way * centerRatio) + (new Vector3(-way.Y, way.X, 0) * centerHeightRatio);
        return target.MoveAlong(Route.Smooth(middle, dest), Seconds).Ease(Ease.InCubic);
    }
}
