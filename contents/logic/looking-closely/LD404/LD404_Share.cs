namespace Tovana.Contents.Logic.LD404;

/// <summary>The burst that shows where a bag has come to its friend.</summary>
public sealed class LD404_Share : ShareData
{
    public ParticleSystem particle = null!;
}
