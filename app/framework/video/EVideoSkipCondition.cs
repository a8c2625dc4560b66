namespace Tovana.Common.Script.BaseFramework.Video;

/// <summary>When a child may skip the videos of a lecture.</summary>
public enum EVideoSkipCondition
{
    None,
    /// <summary>When it has finished the lecture before.</summary>
    LectureComplete,
    /// <summary>When the lecture's entry allows it.</summary>
    LecturePlayed,
}
