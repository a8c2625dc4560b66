namespace Tovana.Contents.Math.MN411.Scripts;

/// <summary>What all rooms share: the mirror ball, and the sparkles around a toy that wakes up.</summary>
public sealed class MN411_ShareData : ShareData
{
    public Node mirrorball = null!;
    public ParticleSystem particleToyOn = null!;
    public ParticleSystem particleStageClear = null!;
}
