namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>
/// Runs the stages of a group: loads each before its turn, changes from one to the next, and gives up the one that is over.
/// The following stage is loaded while the present one plays.
/// </summary>
public class StageController<T> : IStageController<T> where T : StageBase
{
    /// <summary>What is loaded or on its way, whatever the stages themselves say of it.</summary>
    private readonly Dictionary<T, Task> _loads = [];
    private readonly Lifetime _released = new();
    private readonly string _resourceCode;
    private readonly ShareData? _shareData;
    private T? _shownStage;

    public StageController(string resourceCode, ShareData? shareData, IStageTransition<T> stageTransition, IStageContainer<T> stageContainer)
    {
        (_resourceCode, _shareData) = (resourceCode, shareData);
        (StageTransition, StageContainer) = (stageTransition, stageContainer);
        stageTransition.OnStageTransitionEnd += OnStageTransitionEnd;
        stageContainer.OnStageAdd += OnStageAdd;
    }

    public event Action<T>? StageStartEvent;
    public event Action<T>? StageCompleteEvent;

    public IStageTransition<T> StageTransition { get; }
    public IStageContainer<T> StageContainer { get; }

    public virtual void StartStage(int stageIndex) => StartStage(StageContainer.GetStage(stageIndex));

    public virtual void StartNextStage() => StartStage(StageContainer.NextStage());

    public virtual void StartStage(T? stage) => Run(stage).Forget();

    public virtual async Task InitializeAndLoadStage(T stage)
    {
        if (!stage.IsInitialized)
            stage.Initialize(_resourceCode, _shareData);
        await LoadStage(stage);
    }

    public virtual async Task LoadStage(T stage, Action<float>? onProgressChange = null)
    {
        if (_loads.TryGetValue(stage, out var before))
        {
            if (before.IsCompleted)
                FWDebug.LogError("Stage is already loaded");
            else
                FWDebug.LogWarning("Stage is already loading");
            return;
        }
        try
        {
            await (_loads[stage] = stage.Load(_resourceCode, onProgressChange));
        }
        catch
        {
            // So that its turn tries once more.
            _loads.Remove(stage);
            if (stage.Alive())
                stage.Unload();
            throw;
        }
    }

    public virtual void UnloadStage(T stage)
    {
        if (!_loads.Remove(stage))
        {
            FWDebug.LogError("Stage not loaded");
            return;
        }
        stage.Unload();
    }

    public virtual void UnloadAllLoadedStage()
    {
        foreach (var stage in _loads.Keys)
            if (stage.Alive())
                stage.Unload();
        _loads.Clear();
    }

    /// <summary>Gives everything up; no stage starts any more.</summary>
    public virtual void Release()
    {
        UnloadAllLoadedStage();
        _released.End(Game.Current.Log);
    }

    protected virtual void CallStageStart(T stage)
    {
        StageContainer.CurrentStage = _shownStage = stage;
        var isPlayable = TryStart(stage);
        StageStartEvent?.Invoke(stage);
        PreLoadNextStage().Forget();
        if (!isPlayable && !stage.IsCompleted)
            stage.CompleteStage();
    }

    protected virtual Task PreLoadNextStage() =>
        StageContainer.NextStage() is { } next && !_loads.ContainsKey(next) ? InitializeAndLoadStage(next) : Task.CompletedTask;

    protected virtual void OnStageTransitionEnd(T? beforeStage, T afterStage)
    {
        if (beforeStage == afterStage || !beforeStage.Alive())
            return;
        beforeStage.Leave();
        UnloadStage(beforeStage);
        beforeStage.DeactivateStage();
    }

    protected virtual void OnStageComplete(StageBase stage) => StageCompleteEvent?.Invoke((T)stage);

    protected virtual void OnStageAdd(int indexInContainer, T stage)
    {
        var current = StageContainer.GetStageIndexInContainer(StageContainer.CurrentStage);
        if (current >= 0 && indexInContainer == current + 1)
            InitializeAndLoadStage(stage).Forget();
    }

    private async Task Run(T? stage)
    {
        ArgumentNullException.ThrowIfNull(stage);
        if (_released.HasEnded)
            return;
        try
        {
            if (!await MakeReady(stage))
                return;
        }
        catch (Exception error)
        {
            // A stage that can't be loaded must not hold the child up: the next one has its turn.
            Game.Current.Log.Exception(error, $"[StageController] {stage} is left out");
            StageContainer.CurrentStage = stage;
            OnStageComplete(stage);
            return;
        }
        await ChangeTo(stage);
        if (!_released.HasEnded)
            CallStageStart(stage);
    }

    private async Task ChangeTo(T stage)
    {
        // Not always the current stage: one that was left out was never shown.
        var before = _shownStage;
        if (before == stage)
            stage.Leave();
        try
        {
            await StageTransition.StartTransition(before, stage, _released.Token);
        }
        catch (Exception error) when (!_released.HasEnded)
        {
            // Somebody who follows the change has failed: the stage has its turn all the same.
            Game.Current.Log.Exception(error, $"[StageController] {stage}");
            if (before is not null && _loads.ContainsKey(before))
                OnStageTransitionEnd(before, stage);
            stage.ActivateStage();
        }
    }

    /// <summary>A stage that fails at its very start would leave the child with nothing to do.</summary>
    private bool TryStart(T stage)
    {
        try
        {
            stage.StartStage(OnStageComplete);
            return true;
        }
        catch (Exception error)
        {
            Game.Current.Log.Exception(error, $"[StageController] {stage} can't be played");
            return false;
        }
    }

    private async Task<bool> MakeReady(T stage)
    {
        if (_loads.TryGetValue(stage, out var load) && !load.IsCompleted)
            await Wait.Until(() => load.IsCompleted, _released.Token).Quietly();
        if (!_loads.ContainsKey(stage) && !_released.HasEnded)
            await InitializeAndLoadStage(stage);
        if (!_released.HasEnded)
            return true;
        if (_loads.ContainsKey(stage))
            UnloadStage(stage);
        return false;
    }
}
