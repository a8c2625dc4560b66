namespace Tovana.SchoolDebug.Pieces;

/// <summary>A stage each of whose doors leads to another stage, also back to an earlier one.</summary>
public sealed class WayStage : DoorStage, INextStageData
{
    /// <summary>For each door the place of its stage in the group.</summary>
    public IReadOnlyList<int> ways = [];

    int INextStageData.SelectIndex => ways[SelectIndex];
}
