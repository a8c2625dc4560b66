namespace Tovana.Contents.Logic.LR607;

/// <summary>The girl who stays beside her rail.</summary>
public sealed class LR607_Share : ShareData
{
    public SkeletonRenderer girl = null!;
    public ParticleSystem fx_clear = null!;

    public void Act(string animation)
    {
        girl.State.Set(0, animation, loop: false);
        girl.State.Add(0, "idle", loop: true);
    }
}
