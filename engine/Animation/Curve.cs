namespace Tovana.Engine;

/// <summary>A course of values over time: through keys, or by a formula. Outside its keys it keeps the end values.</summary>
public sealed class Curve
{
    private readonly Func<float, float>? _formula;
    private readonly CurveKey[] _keys;

    public Curve(Func<float, float> formula) => (_formula, _keys) = (formula, []);

    /// <summary>Through these keys, in the order of time. Without keys it is the straight line from 0 to 1.</summary>
    public Curve(params CurveKey[] keys) => _keys = [.. keys.OrderBy(static key => key.Time)];

    public IReadOnlyList<CurveKey> Keys => _keys;

    /// <summary>From key to key in straight lines.</summary>
    public static Curve Straight(params CurveKey[] keys)
    {
        var curve = new Curve(keys);
        for (var i = 1; i < keys.Length; i++)
        {
            var (left, right) = (curve._keys[i - 1], curve._keys[i]);
            var slope = left.Time == right.Time ? 0 : (right.Value - left.Value) / (right.Time - left.Time);
            (curve._keys[i - 1], curve._keys[i]) = (left with { SlopeOut = slope }, right with { SlopeIn = slope });
        }
        return curve;
    }

    public float Evaluate(float time)
    {
        if (_formula is not null)
            return _formula(time);
        if (_keys.Length == 0)
            return time;
        var next = 0;
        while (next < _keys.Length && _keys[next].Time <= time)
            next++;
        if (next == 0)
            return _keys[0].Value;
        if (next == _keys.Length)
            return _keys[^1].Value;
        var (from, to) = (_keys[next - 1], _keys[next]);
        var length = to.Time - from.Time;
        var t = (time - from.Time) / length;
        var (t2, t3) = (t * t, t * t * t);
        return (((2 * t3) - (3 * t2) + 1) * from.Value) + ((t3 - (2 * t2) + t) * length * from.SlopeOut)
            + (((3 * t2) - (2 * t3)) * to.Value) + ((t3 - t2) * length * to.SlopeIn);
    }
}
