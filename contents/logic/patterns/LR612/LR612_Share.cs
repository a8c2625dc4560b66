namespace Tovana.Contents.Logic.LR612;

/// <summary>What is seen when a row is full.</summary>
public sealed class LR612_Share : ShareData
{
    public ParticleSystem fx_correct = null!, fx_stage_clear = null!;
}
