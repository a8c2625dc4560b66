namespace Tovana.Common.Script.Manager.API;

/// <summary>What was agreed to on the page of terms.</summary>
public sealed class SocialLectureCollectAgreeInfo
{
    public bool updated { get; set; }
    public string? agreementStatus { get; set; }
}
