using Tovana.Common.Extensions;

namespace Tovana.Common.Utils;

/// <summary>Movements that many lectures share.</summary>
public static class TrovikTweenPresets
{
    private const float FullWay = 1200;

    /// <summary>Swells and shrinks back.</summary>
    /// <param name="loop">How often it swells or shrinks: twice is there and back.</param>
    public static Tween Pump(Node transform, float scale = 1.1f, float durationOnce = 0.5f, int loop = 4) =>
        transform.Pulse(scale, 2 * durationOnce, Math.Max(1, loop / 2));

    public static Tween Shake(Node transform, float duration = 0.75f, float strength = 18) => transform.ShakePlace(new(strength), duration);

    /// <summary>Turns to look at a place.</summary>
    public static Tween DoLooktAt2D(Node transform, Vector3 look, float duration, float offsetAngle = 0)
    {
        var way = look - transform.Position;
        return transform.TurnTo(new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) + offsetAngle), duration);
    }

    /// <summary>Flies to a place in a curve. Short ways take less time.</summary>
    public static Tween Comeback(Node transform, Vector3 goal, float maxDuration = 0.4f)
    {
        var way = MathF.Min(1, Vector3.Distance(transform.Position, goal) / FullWay);
        var seconds = maxDuration * MathF.Sin(way * MathF.PI / 2);
        return new Sequence(transform).Then(transform.MoveXTo(goal.X, seconds).Ease(Ease.OutQuad)).With(transform.MoveYTo(goal.Y, seconds).Ease(Ease.InQuad));
    }

    /// <summary>One thing fades into the other, which may be hidden at first. The first stays there, unseen.</summary>
    public static Task CrossDisolveActiveSprites(Node from, Node to, float duration = 1)
    {
        // It goes late, so that nothing shines through both.
        from.ExFadeTo(0, duration).Ease(Ease.InQuad);
        to.ExSetAlpha(0);
        to.ExFadeActive(true, duration);
        return TrovikTaskUtility.Delay(duration, from);
    }

    /// <summary>Lights up so many times, and is gone in the end.</summary>
    public static Task Blink(IColored spriteRenderer, int count, float interval)
    {
        spriteRenderer.ExSetAlpha(0);
        return spriteRenderer.FadeTo(1, interval).BackAndForth(2 * count).Finished();
    }
}
