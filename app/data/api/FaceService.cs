using Tovana.Stock;

namespace Tovana.Common.Script.Manager.API;

/// <summary>Tells of the child's face in what its camera sees, as a JSON text. It is found on this computer: no picture leaves it.</summary>
public static class FaceService
{
    /// <summary>The face in a picture; empty when there is none.</summary>
    public static string Read(Texture picture) => Write(FaceFinder.Find(picture), picture.Width, picture.Height);

    /// <summary>A face in a picture of this size; empty when there is none.</summary>
    public static string Write(FoundFace? face, int width, int height) => face is null ? "" : Json.Write(new ImageAnalysisFaceData
    {
        faceLandmarks = [.. face.Points.Select(static point => new ImageAnalysisFaceLandmarkData { x = point.X, y = point.Y })],
        imageBounds = new() { width = width, height = height },
        eulerAngle = new() { x = face.Angles.X, y = face.Angles.Y, z = face.Angles.Z },
    });
}
