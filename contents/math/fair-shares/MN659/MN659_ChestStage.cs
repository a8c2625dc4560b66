using Tovana.Contents.Math.FairShares;
using Tovana.Contents.Math.MN659.Scripts;

namespace Tovana.Contents.Math.MN659;

/// <summary>A chest that snaps shut over each group of coins, and opens again for the next.</summary>
public sealed class MN659_ChestStage : GatherStage
{
    private const float ShutSeconds = 0.45f;

    public Node open = null!, shut = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        Shut(false);
    }

    protected override async Task Answer(int count)
    {
        Shut(true);
        SoundLoader.PlaySfxFromKey(MN659_SoundKey.lm605_07_close);
        await base.Answer(count);
        await Pause(ShutSeconds);
        if (count == Groups.Count)
            return;
        Shut(false);
        SoundLoader.PlaySfxFromKey(MN659_SoundKey.lm605_07_open);
    }

    private void Shut(bool isShut) => (open.IsSwitchedOn, shut.IsSwitchedOn) = (!isShut, isShut);
}
