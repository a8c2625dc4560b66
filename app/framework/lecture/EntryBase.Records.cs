namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <content>The record of each stage: when it was begun and done, and how many mistakes there were.</content>
public abstract partial class EntryBase<T>
{
    private int _numberedStages;

    /// <summary>The last stage with a record, when all is done there that counts.</summary>
    private ISharedStageData? _done;

    protected virtual void SetUpStageProgressIndexer()
    {
        shareData.TotalStageCount = StageGroupBase<T>.SearchStageCount(stageGroup);
        if (!customStageProgressIndex)
            stageProgressIndexer = new StageProgressIndexer([.. stageGroup.Records().SelectMany(static (records, i) => Enumerable.Repeat((i, i), records))]);
    }

    protected virtual void OnStageStart(ISharedStageData stageData)
    {
        if (stageData is IStageGroup)
            return;
        foreach (var record in stageProgressIndexer.BeginningWith(stageData.StartIndex))
            StartStageSaveProgress(record);
    }

    protected virtual void OnStageComplete(ISharedStageData stageData)
    {
        if (stageData is IStageGroup || stageData == _done)
            return;
        if (stageData.StartIndex < 0)
        {
            Number((T)stageData);
            return;
        }
        // Of several records the last one keeps the time and the mistakes.
        var retries = stageData.StageResult?.Retries ?? 0;
        foreach (var record in stageProgressIndexer.EndingWith(stageData.StartIndex).Reverse())
        {
            EndStageSaveProgress(record, retries);
            retries = 0;
        }
    }

    /// <summary>In the last stage that has a record the child has done all: it has finished the lecture, though all are still glad, or say goodbye.</summary>
    private void OnAllDone(T stage)
    {
        if (stageProgressIndexer.EndsAfter(stage.StartIndex))
            return;
        OnStageComplete(stage);
        _done = stage;
        MarkDone();
    }

    protected override void SetIncompleteStageProgressData(StageProgress stageProgress)
    {
        base.SetIncompleteStageProgressData(stageProgress);
        if (shareData?.currentStageData?.StageResult is { } result)
            Data.SetIncompleteStageProgressInfo(new StageProgress { retry = result.Retries });
    }

    /// <summary>
    /// Numbers a stage in the order of the start, and with it its record. One that is played again keeps its number;
    /// one that is left out has its own, too.
    /// </summary>
    private void Number(T stage)
    {
        if (stage.StartIndex < 0)
            stage.StartIndex = _numberedStages++;
    }
}
