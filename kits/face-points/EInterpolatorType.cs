namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>How points follow a face.</summary>
public enum EInterpolatorType
{
    None,
    Normal,
}
