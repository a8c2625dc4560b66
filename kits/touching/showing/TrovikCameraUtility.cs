namespace Tovana.Modules.Common.Trovik;

/// <summary>What a camera shows, and which one does.</summary>
public static class TrovikCameraUtility
{
    /// <summary>Width and height of what it shows, in the world.</summary>
    public static Vector2 GetCameraViewWorldRectSize(Camera camera) => CameraUtils.WorldSize(camera);

    public static void ChangeMainCamera(Camera from, Camera to)
    {
        from.Node.IsSwitchedOn = false;
        to.Node.IsSwitchedOn = true;
    }
}
