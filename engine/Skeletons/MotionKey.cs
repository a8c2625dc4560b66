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
        if (time >= keys[^1].Time)
            return keys[^1].Value;
        var (first, last) = (0, keys.Length - 1);
        while (last - first > 1)
        {
            var middle = (first + last) / 2;
            (first, last) = keys[middle].Time <= time ? (middle, last) : (first, middle);
        }
        var (from, to) = (keys[first], keys[last]);
        var share = (time - from.Time) / (to.Time - from.Time);
        return float.Lerp(from.Value, to.Value, from.Ease == Ease.Linear ? share : Easing.Of(from.Ease).Evaluate(share));
    }
}
