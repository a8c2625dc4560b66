namespace Tovana.Engine;

/// <summary>All particle systems that are alive.</summary>
public sealed class ParticleList
{
    internal void Advance(float seconds) { }
}
