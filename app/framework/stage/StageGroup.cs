namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>A group of any stages.</summary>
public sealed class StageGroup : StageGroupBase<StageBase>;
