namespace Tovana.Common.Utils.Lecture;

/// <summary>How things of logic lectures shake their heads.</summary>
public static class LogicTweenUtils
{
    private const float Seconds = 0.5f;
    private static readonly Vector2 s_strength = new(40, 40);

    public static Tween Shakeit(Node go) => go.ShakePlace(s_strength, Seconds);

    /// <summary>Shakes for so long, and tells the time to wait.</summary>
    public static float Shakeit(Node go, float duration)
    {
        go.ShakePlace(s_strength, duration);
        return duration;
    }

    /// <summary>Shakes, and goes to a place afterwards.</summary>
    public static Tween Shakeit(Node go, Vector3 returnPos, bool isLocalPosition = false) => new Sequence(go)
        .Then(Shakeit(go))
        .Then(isLocalPosition ? go.MoveLocalTo(returnPos, Seconds) : go.MoveTo(returnPos, Seconds));
}
