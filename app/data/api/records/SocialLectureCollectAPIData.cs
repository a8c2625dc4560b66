namespace Tovana.Common.Script.Manager.API;

/// <summary>A request that hands over what a child made in a lecture about people.</summary>
public sealed class SocialLectureCollectAPIData : APIData
{
    public int kidId { get; set; }
    public string? lectureCode { get; set; }
    public int stageId { get; set; }
    public string? fileName { get; set; }
    public byte[]? fileBytes { get; set; }
    public int fileBytesLength { get; set; }
    public string? fileCreateDate { get; set; }
}
