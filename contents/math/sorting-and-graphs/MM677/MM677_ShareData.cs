namespace Tovana.Contents.Math.MM677;

/// <summary>What glitters at the right answer.</summary>
public sealed class MM677_ShareData : ShareData
{
    public ParticleSystem successParticle = null!;
}
