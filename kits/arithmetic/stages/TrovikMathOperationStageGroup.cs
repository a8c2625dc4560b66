namespace Tovana.Modules.Common.Trovik._7th.MathOperation;

/// <summary>All stages of a lecture on sums: a cover hides each change.</summary>
public sealed class TrovikMathOperationStageGroup : FadeStageGroupBase<StageBase>;
