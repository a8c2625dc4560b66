namespace Tovana.Common.Script.Common;

/// <content>The marks and records of the scene's stages.</content>
public abstract partial class AbstractEntry
{
    /// <summary>Whether the start of a stage's record also lights its mark.</summary>
    protected bool _autoStageStateView = true;

    /// <summary>When each record last began: a finished one keeps its own start until the stage is finished again.</summary>
    private readonly Dictionary<StageProgress, string> _starts = new(ReferenceEqualityComparer.Instance);

    private StageProgress[]? _stageProgresses;

    /// <summary>Takes the shared row of marks for this scene.</summary>
    protected virtual void SettingStageStateView() => _stageStateView = Buttons.StageState;

    protected virtual void InitStageStateView(int stageLength)
    {
        if (_stageStateView is null)
        {
            FWDebug.LogError("[AbstractEntry] InitStageState -> Not Find StageState");
            return;
        }
        _stageStateView.Init(stageLength);
        ShowStageStateView(0).Forget();
    }

    protected virtual Task ShowStageStateView(float duration) => _stageStateView?.Show(duration) ?? Task.CompletedTask;

    protected virtual Task HideStageStateView(float duration) => _stageStateView?.Hide(duration) ?? Task.CompletedTask;

    protected void StageStateActive(int startStageIndex) => _stageStateView?.ActiveItem(startStageIndex);

    /// <summary>Prepares a record for each stage that counts.</summary>
    protected virtual void CreateStageProgress(int stageLength)
    {
        if (stageLength <= 0)
            return;
        _stageProgresses = [.. Enumerable.Range(1, stageLength).Select(static step => new StageProgress { step = step })];
        InitStageStateView(stageLength);
    }

    /// <summary>A stage begins.</summary>
    protected void StartStageSaveProgress(int startStageIndex)
    {
        if (RecordOf(startStageIndex) is not { } record)
            return;
        if (_autoStageStateView)
            StageStateActive(startStageIndex);
        var now = _starts[record] = TimeStamp.Now;
        if (record.end.Length == 0)
            record.start = now;
        Main.StartGameTimer();
    }

    /// <summary>A stage ends; gives the seconds that it took. After the scene's end nothing is recorded.</summary>
    protected float EndStageSaveProgress(int endStageIndex, int retry)
    {
        if (RecordOf(endStageIndex) is not { } record || _isCompleteEntry)
            return 0;
        record.start = _starts.GetValueOrDefault(record, record.start);
        (record.end, record.duration, record.retry) = (TimeStamp.Now, Main.EndGameTimer(), retry);
        return record.duration;
    }

    /// <summary>A stage was begun and never ended: it counts as not begun.</summary>
    protected virtual void SetIncompleteStageProgressData(StageProgress stageProgress) => stageProgress.start = "";

    private StageProgress? RecordOf(int index)
    {
        if (_stageProgresses is { } records && index >= 0 && index < records.Length)
            return records[index];
        FWDebug.LogError("Call CreateStageProgress first.");
        return null;
    }

    private void AddProgressData(ContentProgress progress, StageProgress[] records)
    {
        foreach (var record in records)
            if (record.start.Length > 0 && record.end.Length == 0)
                SetIncompleteStageProgressData(record);
        progress.stages = records;
        progress.retry = records.Sum(static record => record.retry);
    }
}
