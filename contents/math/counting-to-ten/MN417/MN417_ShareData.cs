namespace Tovana.Contents.Math.MN417.Script;

/// <summary>What all skies share: Dozo, who watches, and the place among the stars to which the right one flies.</summary>
public sealed class MN417_ShareData : ShareData
{
    public SkeletonRenderer dozo = null!;
    public Node startSlot = null!;
    public ParticleSystem starParticle = null!;
}
