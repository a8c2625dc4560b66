namespace Tovana.Modules.Common.Plavo.Lecture;

/// <summary>A choice among any stages.</summary>
public sealed class PlavoSelectionStageGroup : PlavoSelectionStageGroupBase<StageBase>;
