/*
 * Holds the running particle systems, which enter and leave through Set, and advances them in
 * turn.
 */
namespace Tovana.Engine;

/// <summary>All particle systems on active nodes.</summary>
public sealed class ParticleList
{
    private readonly List<ParticleSystem> _systems = [];

    internal void Set(ParticleSystem system, bool isRunning)
    {
        if (isRunning)
            _systems.Add(system);
        else
            _systems.Remove(system);
    }

    internal void Advance(float seconds)
    {
        // By index, as a system may destroy its node here and foreach throws when the list
        // changes.
        for (var i = 0; i < _systems.Count; i++)
            _systems[i].Advance(seconds);
    }
}
