namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>A group of any stages that change behind a cover.</summary>
public class FadeStageGroup : FadeStageGroupBase<StageBase>;
