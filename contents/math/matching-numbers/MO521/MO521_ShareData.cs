namespace Tovana.Contents.Math.MO521.Scripts;

/// <summary>The dwarf who mends robots, and the stars for a mended one.</summary>
public sealed class MO521_ShareData : ShareData
{
    public SkeletonRenderer guide = null!;
    public ParticleSystem particle = null!;
}
