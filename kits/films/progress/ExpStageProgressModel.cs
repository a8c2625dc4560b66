namespace Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

/// <summary>Where a mission is.</summary>
public sealed class ExpStageProgressModel : Component
{
    private readonly ObservableValue<int> _stage = new(0);

    public ExpStageData[] stageDataArr = [];

    /// <summary>Tells the stage, beginning with the one that is open.</summary>
    public Observable<int> StageChangedObservable => _stage;

    public int StageCount => stageDataArr.Length;

    public int CurrentStageIndex
    {
        get => _stage.Value;
        set
        {
            if (HasStage(value))
                _stage.Value = value;
            else
                FWDebug.LogError($"ExpStageProgressModel Out Of Stage Index {value}");
        }
    }

    public bool HasStage(int index) => index >= 0 && index < StageCount;
}
