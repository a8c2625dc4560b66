namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>A group that slides from stage to stage.</summary>
public class MoveTransitionStageGroupBase<T> : StageGroupBase<T> where T : StageBase
{
    public MoveInfo moveInfo;

    public override float ChangeSeconds => moveInfo.duration;

    protected override IStageTransition<T> CreateStageTransition() => new MoveStageTransition<T>(moveInfo);
}
