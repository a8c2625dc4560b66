using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.LiveCameraManager;

/// <summary>How a camera's picture has to be turned, so that the child sees itself as in a mirror.</summary>
public static class CameraFacingExtension
{
    public static ECameraFacing Toggle(this ECameraFacing facing) => facing switch
    {
        ECameraFacing.Front => ECameraFacing.Back,
        ECameraFacing.Back => ECameraFacing.Front,
        _ => ECameraFacing.None,
    };

    /// <summary>-1 on a side that is mirrored. A device that is held the other way round shows everything upside down.</summary>
    public static Vector2 ScreenOrientationToFlipScale(int orientation, ECameraFacing facing)
    {
        var turned = orientation == UIOrientationType.LandscapeLeft ? -1 : 1;
        return facing == ECameraFacing.Front ? new(-turned, turned) : new(turned, turned);
    }

    public static TextureUtils.EFlipAxis ScreenOrientationToFlipAxis(int orientation, ECameraFacing facing)
    {
        var scale = ScreenOrientationToFlipScale(orientation, facing);
        return (scale.X < 0 ? TextureUtils.EFlipAxis.FlipX : 0) | (scale.Y < 0 ? TextureUtils.EFlipAxis.FlipY : 0);
    }
}
