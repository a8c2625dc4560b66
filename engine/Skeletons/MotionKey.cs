namespace Tovana.Engine;

/// <summary>A value at a time of an animation, and how it is left for the next one.</summary>
public readonly record struct MotionKey(float Time, float Value, Ease Ease = Ease.InOutSine)
{
    public static implicit operator MotionKey((float Time, float Value) key) => new(key.Time, key.Value);

    public static implicit operator MotionKey((float Time, float Value, Ease Ease) key) => new(key.Time, key.Value, key.Ease);

    internal static float Evaluate(MotionKey[] keys, float time)
    {
        if (time <= keys[0].Time)
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            if (time >= keys[i].Time)
                continue;
            var (from, to) = (keys[i - 1], keys[i]);
            return float.Lerp(from.Value, to.Value, Easing.Of(from.Ease).Evaluate((time - from.Time) / (to.Time - from.Time)));
        }
        return keys[^1].Value;
    }
}
