namespace Tovana.Modules.Common.Krunet;

/// <summary>Moves, turns and effects of quizzes. Places are seen from the anchors of what lies on a canvas, else from the parent.</summary>
public static class KrunetUtil
{
    /// <summary>Which of the two numbers of a place counts.</summary>
    public enum VectorEnum
    {
        X,
        Y,
        X_Y,
    }

    public static Tween DoAnchorPos3D(Node transform, VectorEnum vectorEnum, float x = 0, float y = 0, float duration = 0, Ease ease = Ease.Linear)
    {
        var goal = Goal(transform, vectorEnum, x, y);
        return transform.Rect is { } rect ? rect.MoveTo(goal, duration).Ease(ease) : transform.MoveLocalTo(goal, duration).Ease(ease);
    }

    /// <summary>The same at so many units in a second; tells how long it takes.</summary>
    public static float DoAnchorPos3DSetSpeed(Node transform, VectorEnum vectorEnum, float x = 0, float y = 0, float speed = 100, Ease ease = Ease.Linear)
    {
        var seconds = Vector2.Distance(Place(transform), Goal(transform, vectorEnum, x, y)) / speed;
        DoAnchorPos3D(transform, vectorEnum, x, y, seconds, ease);
        return seconds;
    }

    /// <summary>Calls this later, if the thing is still there.</summary>
    public static IDisposable DelayCall(Node addToObj, float timeSec, Action action) => DelayCallUtils.DelayCall(timeSec, action).AddTo(addToObj);

    /// <summary>The direction from one point to another in degrees from the right.</summary>
    public static float GetZRot(Vector3 origin, Vector3 target) => MathUtils.GetAngle360(new(origin.X, origin.Y), new(target.X, target.Y));

    public static void LookAtObj(Node transform, Vector3 target, float addRot = 0) => transform.WorldAngles = new(0, 0, GetZRot(transform.Position, target) + addRot);

    /// <param name="deActiveTime">How long an effect without an end goes on; 0 for ever.</param>
    public static void ParticlePlay(ParticleSystem particle, Vector3 position, float deActiveTime = 0) => particle.PlayOnce(position with { Z = 0 }, deActiveTime);

    /// <summary>Repeats a part of an animation once it has been reached, until something else is played.</summary>
    public static SpineLoopPlay SpineLoopPlay(Node skeleton, string animName, float start, float end, int maxLoopCnt = -1, float speed = 1)
    {
        var loop = skeleton.GetOrAdd<SpineLoopPlay>();
        loop.DataInit(animName, start, end, maxLoopCnt, speed);
        return loop;
    }

    private static Vector2 Place(Node transform) => transform.Rect?.AnchoredPosition ?? new(transform.LocalPosition.X, transform.LocalPosition.Y);

    private static Vector2 Goal(Node transform, VectorEnum vectorEnum, float x, float y)
    {
        var place = Place(transform);
        return new(vectorEnum == VectorEnum.Y ? place.X : x, vectorEnum == VectorEnum.X ? place.Y : y);
    }
}
