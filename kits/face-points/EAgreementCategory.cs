namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>What is to be collected.</summary>
public enum EAgreementCategory
{
    None,
    IMAGE,
    VOICE,
}
