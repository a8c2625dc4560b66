namespace Tovana.Contents.Math.MM540.Scripts;

/// <summary>What glitters around the right cup.</summary>
public sealed class MM540_ShareData : ShareData
{
    public ParticleSystem stageClear = null!;
}
