namespace Tovana.Contents.Math.MN401;

/// <summary>What all windows share.</summary>
public sealed class MN401ShareData : ShareData
{
    /// <summary>What flies about where the child knocks.</summary>
    public ParticleSystem knockParticlePrefab = null!;

    public void PlayKnockParticle(Vector3 position) => knockParticlePrefab.PlayOnce(position);
}
