namespace Tovana.Contents.Logic.LR601;

/// <summary>The grandmother who knits for everybody.</summary>
public sealed class LR601_Main : ShareData
{
    public SkeletonRenderer hero = null!;
    public ParticleSystem fxCorrect = null!, fxNote = null!;
}
