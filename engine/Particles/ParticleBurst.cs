namespace Tovana.Engine;

/// <summary>Many particles at once, some time after the start.</summary>
public readonly record struct ParticleBurst(float Time, ValueRange Count);
