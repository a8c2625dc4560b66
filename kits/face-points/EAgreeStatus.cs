namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>Whether parents have agreed; none when they weren't asked.</summary>
public enum EAgreeStatus
{
    None,
    Y,
    N,
}
