namespace Tovana.Modules.Common.Fennik;

/// <summary>One round of the game that the lecture's shared data runs.</summary>
public class FennikNormalStage : StageBase
{
    protected FennikNormalShareData normalShare { get; private set; } = null!;

    public override void LinkShareData(ShareData? share)
    {
        base.LinkShareData(share);
        normalShare = (FennikNormalShareData)share!;
    }

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        normalShare.StageStart(this);
        base.StartStage(completeCallback);
    }

    /// <summary>Nobody cuts off who has just encouraged the child.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await SoundLoader.Quiet(token);
        if (normalShare.Hint(token) is not { } hint)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        await hint;
        if (NeedsAnswer)
            await ShowNextMove(token);
    }
}
