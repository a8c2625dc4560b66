using Tovana.Common.Script.Manager.CommonUI.StageStateContent;

namespace Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

/// <summary>The marks of a mission's stages. Those in which the child codes have a sign of their own.</summary>
public sealed class ExpStageState : StageState
{
    /// <summary>What the mark of each kind of stage turns into.</summary>
    public Dictionary<ExpStageData.EStageType, Picture> stepIconPrefabDict = new()
    {
        [ExpStageData.EStageType.Basic] = Pictures.Get("star"),
        [ExpStageData.EStageType.Coding] = Pictures.Get("robot"),
    };

    private ExpStageData[] _stages = [];

    public override void Init(int stageCount) => Init([.. Enumerable.Repeat(new ExpStageData(ExpStageData.EStageType.Basic), stageCount)]);

    public void Init(ExpStageData[] stageDataArr)
    {
        if (stageDataArr.Length < 2)
            throw new ArgumentException("A mission has at least two stages.");
        _stages = stageDataArr;
        base.Init(stageDataArr.Length);
    }

    public Picture GetStepItemByStageType(ExpStageData.EStageType stageType) => stepIconPrefabDict.TryGetValue(stageType, out var sign)
        ? sign : throw new KeyNotFoundException($"There is no {nameof(StepItem)} for {stageType}.");

    protected override Picture SignOf(int stageIndex) => GetStepItemByStageType(_stages[stageIndex].stageType);
}
