namespace Tovana.Common.Utils;

/// <summary>What a camera shows.</summary>
public static class CameraUtils
{
    public static float WorldHeight(Camera cam) => cam.HeightAt();
    public static float WorldWidth(Camera cam) => WorldHeight(cam) * cam.Aspect;
    public static Vector2 WorldSize(Camera cam) => new(WorldWidth(cam), WorldHeight(cam));

    /// <summary>The place that shows at the same point through another camera.</summary>
    public static Vector3 ConvertToCameraWorldPosition(Camera fromCamera, Camera toCamera, Vector3 fromWordPosition) =>
        toCamera.ViewportToWorld(fromCamera.WorldToViewport(fromWordPosition));

    /// <summary>A picture of what the camera shows; the caller disposes it. One pixel a unit unless a height is given.</summary>
    public static Texture CaptureScreen(Camera cam, int? height = null) => cam.TakePicture(height ?? (int)WorldHeight(cam));
}
