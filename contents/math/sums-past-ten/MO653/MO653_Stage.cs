namespace Tovana.Contents.Math.MO653.Scripts;

/// <summary>Blocks are tidied away, and the others close up.</summary>
public sealed class MO653_Stage : TakeAwayStage
{
    protected override string GoneKey => MO653_SoundKey.kr_mo653_na3_06;

    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        // As long as the long one hasn't fallen apart.
        foreach (var ten in blocks.Rods)
            ten.Pulse(1.1f, 0.5f, 2);
        return base.OnNoReactionGuideStart(token);
    }

    protected override async Task CloseUp()
    {
        await base.CloseUp();
        Burst(blocks.Node);
    }
}
