namespace Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

/// <summary>What kind of stage a mission has.</summary>
public sealed record ExpStageData(ExpStageData.EStageType stageType)
{
    public enum EStageType
    {
        Basic,
        Coding,
    }
}
