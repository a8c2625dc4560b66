namespace Tovana.Contents.Logic.LR607;

/// <summary>The girl who stays beside her rail.</summary>
public sealed class LR607_Share : ShareData
{
    public SkeletonRenderer girl = null!;

    /// <summary>What the missing clothes lie in.</summary>
    public Node[] baskets = [];

    public ParticleSystem fx_clear = null!, fx_particle_note = null!;

    public void Act(string animation)
    {
        girl.State.Set(0, animation, loop: false);
        girl.State.Add(0, "idle", loop: true);
    }
}
