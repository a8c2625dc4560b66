namespace Tovana.Contents.Logic.LR608;

/// <summary>The host of the party, who travels with her table.</summary>
public sealed class LR608_Share : ShareData
{
    public SkeletonRenderer host = null!;
    public ParticleSystem fx_particle = null!, fx_color_paper = null!;
}
