namespace Tovana.Common.Script.Manager.API;

/// <summary>What the host saw of a face in a picture.</summary>
public sealed class ImageAnalysisData
{
    public bool requested { get; set; }
    public int imageOrientation { get; set; }
    public string? jsonResponseString { get; set; }
    public bool nativeCaptured { get; set; }
    public byte[]? nativeCaptureBytes { get; set; }
    public int nativeCaptureByteLength { get; set; }
}
