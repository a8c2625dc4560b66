namespace Tovana.Modules.Common.Trovik;

/// <summary>What a camera shows, and which one does.</summary>
public static class TrovikCameraUtility
{
    /// <summary>Width and height of what it shows, in the world.</summary>
    public static Vector2 GetCameraViewWorldRectSize(Camera camera) => CameraUtils.WorldSize(camera);

    /// <summary>Whether any of it lies within what the camera shows.</summary>
    public static bool IsObjectVisible(Camera camera, Collider collider) =>
        Rect.Around(camera.Node.Position.AsVector2(), GetCameraViewWorldRectSize(camera)).Overlaps(collider.Bounds);

    public static void ChangeMainCamera(Camera from, Camera to)
    {
        from.Node.IsSwitchedOn = false;
        to.Node.IsSwitchedOn = true;
    }
}
