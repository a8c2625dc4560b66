namespace Tovana.Common.Script.Manager.API;

/// <summary>A point of a face, in the picture's pixels.</summary>
public sealed class ImageAnalysisFaceLandmarkData
{
    public float x { get; set; }
    public float y { get; set; }
}
