namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>A group of any stages that slide.</summary>
public class MoveTransitionStageGroup : MoveTransitionStageGroupBase<StageBase>;
