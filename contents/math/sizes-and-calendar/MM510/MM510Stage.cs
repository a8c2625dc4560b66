using Tovana.Contents.Math.MM510.Script;
using Tovana.Modules.Charts;

namespace Tovana.Contents.Math.MM510;

/// <summary>Two friends look for two kinds of animals.</summary>
public sealed class MM510Stage : VisualPlayStage
{
    public ParticleSystem pop = null!;

    protected override async Task Vanish(VisualTargetObject thing)
    {
        SoundLoader.PlaySfxFromKey(MM510_SoundKey.ObjectToIcon);
        pop.PlayOnce(thing.Node.ExGetSeenMiddle());
        await Pause(0.2f);
    }
}
