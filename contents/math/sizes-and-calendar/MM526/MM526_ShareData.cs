namespace Tovana.Contents.Math.MM526.Scripts;

/// <summary>What glitters where the child touches a day, and at the end of a stage.</summary>
public sealed class MM526_ShareData : ShareData
{
    public ParticleSystem successParticle = null!, stageClearParticle = null!;
}
