namespace Tovana.Contents.Math.MO513.Scripts;

/// <summary>The coins for a number that is complete.</summary>
public sealed class MO513_ShareData : ShareData
{
    public ParticleSystem particle = null!;
}
