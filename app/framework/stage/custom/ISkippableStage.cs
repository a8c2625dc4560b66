namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.Stage;

/// <summary>A stage that a child may leave out.</summary>
public interface ISkippableStage
{
    bool CanSkip { get; }
    void Skip();
}
