using Tovana.Modules.Common.Selk;

namespace Tovana.Contents.Math.MN401;

/// <summary>What all windows share.</summary>
public sealed class MN401ShareData : ShareData
{
    private const int StepsAboveWindow = 50;

    /// <summary>What flies about where the child knocks.</summary>
    public ParticleSystem? knockParticlePrefab;

    public void PlayKnockParticle(Vector3 position)
    {
        if (!knockParticlePrefab.Alive())
            return;
        var particles = knockParticlePrefab.Copy();
        particles.Node.Position = position;
        particles.Node.IsSwitchedOn = true;
        ParticleSystemUtility.SetDestroyOnStop(particles);
        ParticleSystemUtility.AddSortingOrder(particles, StepsAboveWindow);
        particles.Play();
    }
}
