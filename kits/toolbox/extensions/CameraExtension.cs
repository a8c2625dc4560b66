namespace Tovana.Common.Extensions;

/// <summary>Leads from one camera's world to another's.</summary>
public static class CameraExtension
{
    /// <summary>The place that shows at the same point through the other camera.</summary>
    public static Vector3 ExToCameraWorldPosition(this Camera fromCamera, Camera toCamera, Vector3 fromWordPosition) =>
        CameraUtils.ConvertToCameraWorldPosition(fromCamera, toCamera, fromWordPosition);
}
