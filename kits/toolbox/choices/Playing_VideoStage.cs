namespace Tovana.Modules.Common.Plavo.Lecture;

/// <summary>Shows a film and waits, where that loops or ends by itself, until somebody says which stage of an <see cref="Option_StageGroup"/> comes next.</summary>
public class Playing_VideoStage : VideoStage, INextStageData
{
    /// <summary>Those that may follow.</summary>
    public int[] NextStageLoadIndexList = [];

    public int SelectIndex { get; private set; } = -1;

    public IReadOnlyList<int> NextLoadStageIndex => NextStageLoadIndexList;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        SelectIndex = -1;
        base.StartStage(completeCallback);
    }

    /// <summary>It stays, since a way may lead back to it.</summary>
    public override void DeactivateStage() => Node.IsSwitchedOn = false;

    /// <summary>Ends the stage, and lets this one follow.</summary>
    public void CompleateStageNextStage(int NextStageIndex)
    {
        SelectIndex = NextStageIndex;
        CompleteStage();
    }

    /// <summary>Its last picture stays until somebody has chosen.</summary>
    protected override void OnVideoFinishedPlaying()
    {
        if (NextStageLoadIndexList.Length == 0)
            base.OnVideoFinishedPlaying();
    }
}
