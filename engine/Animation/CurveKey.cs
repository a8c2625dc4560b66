namespace Tovana.Engine;

/// <summary>A value at a time, and how steeply the curve comes and goes there. A pair of numbers is a key without slope.</summary>
public readonly record struct CurveKey(float Time, float Value, float SlopeIn = 0, float SlopeOut = 0)
{
    public static implicit operator CurveKey((float Time, float Value) key) => new(key.Time, key.Value);
}
