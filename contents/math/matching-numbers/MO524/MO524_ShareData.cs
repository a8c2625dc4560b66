namespace Tovana.Contents.Math.MO524.Scripts;

/// <summary>Bimo, who looks on with a ten in his bubble, and the stars of a pair that has been found.</summary>
public sealed class MO524_ShareData : ShareData
{
    public SkeletonRenderer bimoSpine = null!;
    public ParticleSystem cardDestoryParticle = null!;
}
