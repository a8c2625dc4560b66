namespace Tovana.Common.Utils.Dwerm;

/// <summary>Turns what a camera sees into a thing of the scene.</summary>
public static class DwermUtils
{
    /// <summary>One pixel a unit, held in its middle. Its texture belongs to the caller.</summary>
    public static Sprite GetSpriteFromCamera(Camera camera) => new(CameraUtils.CaptureScreenWithCustomResolution(camera));
}
