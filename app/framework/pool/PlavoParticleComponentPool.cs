using Tovana.Common.Script.BaseFramework.ObjectPool;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Shows one effect in many places, also at the same time.</summary>
public sealed class PlavoParticleComponentPool : Component
{
    private const int DefaultCapacity = 5;

    /// <summary>The effect; only its copies are seen.</summary>
    public ParticleSystem prefab = null!;

    /// <summary>Null when the pool is gone.</summary>
    public ComponentPool<ParticleSystem>? Pool { get; private set; }

    /// <summary>Plays it at a place in the world. It comes back when its last particle is gone, or the caller brings it back.</summary>
    public ParticleSystem PlayParticle(Vector3 position, bool autoCollect = true)
    {
        var particle = Pool!.Pop();
        particle.Node.Position = position;
        particle.Play();
        if (autoCollect)
            Collect(particle).Forget();
        return particle;
    }

    protected override void OnCreate()
    {
        prefab.Node.IsSwitchedOn = false;
        Pool = ComponentPool<ParticleSystem>.Create(prefab, Node, DefaultCapacity);
    }

    protected override void OnDestroy()
    {
        Pool?.Dispose();
        Pool = null;
    }

    private async Task Collect(ParticleSystem particle)
    {
        await Wait.Seconds(prefab.Length(), Lifetime.Token);
        if (!particle.IsAlive)
            return;
        particle.Stop();
        await Wait.While(() => particle is { IsAlive: true, IsPlaying: true }, Lifetime.Token);
        if (particle.IsAlive)
            Pool?.Push(particle);
    }
}
