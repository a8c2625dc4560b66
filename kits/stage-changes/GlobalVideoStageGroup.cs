namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.StageGroup;

/// <summary>A group whose first stage, a video in Korean, plays only in that language.</summary>
public class GlobalVideoStageGroup : Lecture.Stage.StageGroup
{
    protected override IStageController<StageBase> CreateStageController() => GameDataManager.Instance.IsGlobalVersion
        ? new StageController<StageBase>(ResourceCode, shareData, new StageTransition<StageBase>(), new StageContainer<StageBase>([.. stages.Skip(1)]))
        : base.CreateStageController();
}
