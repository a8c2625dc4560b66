namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>
/// A group that travels to wherever its next stage lies: to the side, up or down. A land that lies in the group itself, and follows the camera,
/// passes by meanwhile.
/// </summary>
public sealed class JourneyStageGroup : StageGroupBase<StageBase>
{
    private const float Seconds = 1.5f;

    public override float ChangeSeconds => Seconds;

    protected override IStageTransition<StageBase> CreateStageTransition() => new MoveStageTransition<StageBase>(new(Node, null, Seconds, Ease.InOutSine));
}
