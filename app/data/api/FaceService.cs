using Tovana.Stock;

namespace Tovana.Common.Script.Manager.API;

/// <summary>Finds the child's face in what its camera sees, on this computer: no picture leaves it.</summary>
public static class FaceService
{
    /// <summary>The face in a picture file, as a JSON text; empty when there is none.</summary>
    public static string Read(byte[] picture)
    {
        using var photo = Texture.Decode(picture);
        return FaceFinder.Find(photo) is not { } face ? "" : Json.Write(new ImageAnalysisFaceData
        {
            faceLandmarks = [.. face.Points.Select(static point => new ImageAnalysisFaceLandmarkData { x = (int)point.X, y = (int)point.Y })],
            imageBounds = new() { width = photo.Width, height = photo.Height },
            eulerAngle = new() { x = face.Angles.X, y = face.Angles.Y, z = face.Angles.Z },
        });
    }
}
