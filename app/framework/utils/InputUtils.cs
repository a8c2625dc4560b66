namespace Tovana.Common.Utils;

/// <summary>From the screen to the world.</summary>
public static class InputUtils
{
    /// <summary>
    /// The place under a pointer, seen through the camera of its press. Where far things look smaller, it is as deep as what is dragged;
    /// without that there is no answer but the origin.
    /// </summary>
    public static Vector3 ScreenToWorldPoint(PointerEvent data)
    {
        var camera = data.PressCamera.Alive() ? data.PressCamera : Game.Current.Screen.MainCamera;
        if (camera is null)
            return Vector3.Zero;
        if (camera.FieldOfView is null)
            return camera.ScreenToWorld(data.Position);
        return data.Dragged.Alive() ? ScreenToWorldPointOnPlane(data.Position, camera, data.Dragged.Position.Z) : Vector3.Zero;
    }

    /// <summary>Where a point of the screen lies at a depth; the origin when the camera does not see that far.</summary>
    public static Vector3 ScreenToWorldPointOnPlane(Vector2 screenPosition, Camera cam, float z) => cam.ScreenToWorld(screenPosition, z);
}
