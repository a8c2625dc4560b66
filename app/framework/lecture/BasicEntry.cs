namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>The entry of a lecture whose stages need no common class of their own.</summary>
public class BasicEntry : EntryBase<StageBase>;
