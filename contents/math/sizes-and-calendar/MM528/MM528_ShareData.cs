namespace Tovana.Contents.Math.MM528.Scripts;

/// <summary>What glitters at a right answer, and at the end of a stage.</summary>
public sealed class MM528_ShareData : ShareData
{
    public ParticleSystem successParticle = null!, stageClearParticle = null!;
}
