namespace Tovana.Common.Script.Manager.API;

/// <summary>Words and lines in a picture.</summary>
public sealed class CorvyOCRAPIResponseData
{
    public CorvyOCRAPIMeta? meta { get; set; }
    public List<CorvyOCRAPIWordInfo>? words { get; set; }
    public List<CorvyOCRAPIlineInfo>? lines { get; set; }
}
