/*
 * Groups the landmarks, picture size and head angles of one face; each of the three may be null.
 */
namespace Tovana.Common.Script.Manager.API;

/// <summary>A face in a picture.</summary>
public sealed class ImageAnalysisFaceData
{
    public List<ImageAnalysisFaceLandmarkData>? faceLandmarks { get; set; }
    public ImageAnalysisFaceImageBoundsData? imageBounds { get; set; }
    public ImageAnalysisFaceEulerAngle? eulerAngle { get; set; }
}
