namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>Marks stages that are made of others, of whatever class.</summary>
public interface IStageGroup;
