using Tovana.Contents.Math.FairShares;
using Tovana.Contents.Math.MN660.Scripts;

namespace Tovana.Contents.Math.MN660;

/// <summary>Horses for a castle. Half of them come when the others are in.</summary>
public sealed class MN660_CastleStage : GatherStage
{
    /// <summary>The key of what is said when the second half comes.</summary>
    public string more = "";

    protected override Task Refilled()
    {
        SoundLoader.PlaySfxFromKey(MN660_SoundKey.c0463_22_horsewhinny);
        return Say(more);
    }
}
