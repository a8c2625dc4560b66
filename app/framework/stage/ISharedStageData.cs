namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>What others may know of a stage.</summary>
public interface ISharedStageData
{
    /// <summary>The place in its group.</summary>
    int Index { get; }
    bool IsFirstStage { get; }
    bool IsLastStage { get; }

    /// <summary>The place among all stages, in the order of their start.</summary>
    int StartIndex { get; }
    bool IsCompleted { get; }
    string ResourceCode { get; }
    StageResult? StageResult { get; }
    Interact? Interact { get; }
    NoReactionGuide? NoReactionGuide { get; }
}
