namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>Marks stages that are made of others, of whatever class.</summary>
public interface IStageGroup
{
    /// <summary>How many seconds the change from one stage to the next takes.</summary>
    float ChangeSeconds { get; }
}
