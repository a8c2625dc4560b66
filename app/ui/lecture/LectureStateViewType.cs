namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>What is celebrated.</summary>
public enum LectureStateViewType
{
    LectureComplete,
    LevelChange,
}
