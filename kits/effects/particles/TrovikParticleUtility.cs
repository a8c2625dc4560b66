namespace Tovana.Modules.Common.Trovik;

/// <summary>Shows effects where something happens.</summary>
public static class TrovikParticleUtility
{
    public static void Play(ParticleSystem particle, Vector3? position = null) => particle.PlayOnce(position, particle.Length());

    /// <summary>Ends when no more new particles come.</summary>
    public static Task PlayAsync(ParticleSystem particle, Vector3 position)
    {
        Play(particle, position);
        return TrovikTaskUtility.Delay(particle.Length(), particle.Node);
    }

    /// <summary>Shows one of many, before or behind other things.</summary>
    public static void PlayWithPoolOnOrder(PlavoParticleComponentPool particlePool, Vector3 position, int sortingOrder)
    {
        foreach (var renderer in particlePool.PlayParticle(position).Node.FindAll<Renderer>())
            renderer.SortingOrder = sortingOrder;
    }
}
