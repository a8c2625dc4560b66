namespace Tovana.Common.Script.Manager.API;

/// <summary>What the host read in a picture.</summary>
public sealed class TextImageRecognitionData
{
    public int httpStatusCode { get; set; }
    public string? responseJsonString { get; set; }
    public bool requested { get; set; }
    public CorvyOCRAPIResponseData? corvyOcrApiResponseData { get; set; }
}
