namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>A group that slides from stage to stage.</summary>
public class MoveTransitionStageGroupBase<T> : StageGroupBase<T> where T : StageBase
{
    public MoveInfo moveInfo;

    protected override IStageController<T> CreateStageController() =>
        new StageController<T>(ResourceCode, shareData, new MoveStageTransition<T>(moveInfo), new StageContainer<T>(stages));
}
