using Tovana.Common.Script.BaseFramework.ObjectPool;

namespace Tovana.Modules.Common.Plavo;

/// <summary>Shows one effect in many places, also at the same time.</summary>
public sealed class PlavoParticleComponentPool : Component
{
    private const int DefaultCapacity = 5;

    /// <summary>The effect; it sleeps itself and is only copied.</summary>
    public ParticleSystem prefab = null!;

    /// <summary>Null when the pool is gone.</summary>
    public ComponentPool<ParticleSystem>? Pool { get; private set; }

    /// <summary>Plays it at a place in the world. It comes back by itself when it has ended, or the caller brings it back.</summary>
    public ParticleSystem PlayParticle(Vector3 position, bool autoCollect = true)
    {
        var particle = Pool!.Pop();
        particle.Node.Position = position;
        particle.Play();
        if (autoCollect)
            DelayCallUtils.DelayCallCoroutine(this, prefab.Settings?.Duration ?? 0, () => Pool?.Push(particle));
        return particle;
    }

    protected override void OnCreate() => Pool = ComponentPool<ParticleSystem>.Create(prefab, Node, DefaultCapacity);

    protected override void OnDestroy()
    {
        Pool?.Dispose();
        Pool = null;
    }
}
