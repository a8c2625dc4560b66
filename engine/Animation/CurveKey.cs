namespace Tovana.Engine;

/// <summary>A value at a time, and how steeply the curve comes and goes there.</summary>
public readonly record struct CurveKey(float Time, float Value, float SlopeIn = 0, float SlopeOut = 0);
