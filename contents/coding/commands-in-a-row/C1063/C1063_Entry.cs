namespace Tovana.Contents.Coding.C1063;

/// <summary>The marks are gone while knights and miner show what the weapons are for.</summary>
public sealed class C1063_Entry : BasicEntry
{
    protected override void ShowStageStateViewIfProgressStage(StageBase? beforeStage, StageBase afterStage)
    {
        if (!IsOutro(afterStage))
            base.ShowStageStateViewIfProgressStage(beforeStage, afterStage);
    }

    protected override void HideStageStateViewIfNotProgressStage(StageBase? beforeStage, StageBase afterStage)
    {
        if (IsOutro(afterStage))
            HideStageStateView(0).Forget();
        else
            base.HideStageStateViewIfNotProgressStage(beforeStage, afterStage);
    }

    private static bool IsOutro(StageBase stage) => stage is C1063_OutroStage or C1063_MinerStage;
}
