namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.StageGroup;

/// <summary>A group whose first stage, a video in Korean, plays only in that language.</summary>
public class GlobalVideoStageGroup : Lecture.Stage.StageGroup
{
    protected override IList<StageBase> Played => GameDataManager.Instance.IsGlobalVersion ? [.. stages.Skip(1)] : stages;
}
