namespace Tovana.Contents.Math.MM675;

/// <summary>What glitters where something is counted, and where an answer is right.</summary>
public sealed class MM675_ShareData : ShareData
{
    public ParticleSystem smallCorrectParticle = null!, largeCorrectParticle = null!, clearParticle = null!;
}
