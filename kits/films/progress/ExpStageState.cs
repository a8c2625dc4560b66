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

    /// <summary>So many coding stages belong to one machine.</summary>
    public int stagesPerMachine = int.MaxValue;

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

    /// <summary>While the child codes it sees how far it has come with that machine; otherwise the whole mission.</summary>
    /// <param name="open">The open stage, counted from 0.</param>
    public void ShowMarksFor(int open)
    {
        var machine = MachineOf(open);
        foreach (var (stage, mark) in stepItems.Take(_stages.Length).Index())
            mark.Node.IsSwitchedOn = machine is null || MachineOf(stage) == machine;
    }

    private int? MachineOf(int stage) => IsCoding(_stages[stage]) ? _stages.Take(stage).Count(IsCoding) / stagesPerMachine : null;

    private static bool IsCoding(ExpStageData stage) => stage.stageType == ExpStageData.EStageType.Coding;

    protected override Picture SignOf(int stageIndex) => GetStepItemByStageType(_stages[stageIndex].stageType);
}
