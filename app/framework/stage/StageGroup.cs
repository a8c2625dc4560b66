namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>A group of any stages.</summary>
public class StageGroup : StageGroupBase<StageBase>;
