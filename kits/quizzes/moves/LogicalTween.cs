using Tovana.Common.Utils.Lecture;

namespace Tovana.Modules.Logical;

/// <summary>How a wrong answer shakes its head.</summary>
public static class LogicalTween
{
    private const float Seconds = 0.5f;

    public static Tween Shakeit(Node go) => LogicTweenUtils.Shakeit(go);

    /// <summary>Goes to a place afterwards.</summary>
    public static Tween Shakeit(Node go, Vector3 returnPos, bool isLocalPosition) => LogicTweenUtils.Shakeit(go, returnPos, isLocalPosition);

    /// <summary>Shakes for so long, and tells the time to wait.</summary>
    public static float Shakeit(Node go, float duration) => LogicTweenUtils.Shakeit(go, duration);

    /// <summary>Shakes, opens the gate, and goes to a place in the world.</summary>
    public static Tween ShakeitInteract(Node go, Vector3 returnPos, LogicalCanInteract interact) => Shakeit(go, interact, go.MoveTo(returnPos, Seconds));

    /// <summary>The same to a place below the parent.</summary>
    public static Tween ShakeitInteractLocal(Node go, Vector3 returnPos, LogicalCanInteract interact) => Shakeit(go, interact, go.MoveLocalTo(returnPos, Seconds));

    private static Sequence Shakeit(Node go, LogicalCanInteract interact, Tween home) =>
        new Sequence(go).Then(Shakeit(go)).Then(() => interact.Value = true).Then(home);
}
