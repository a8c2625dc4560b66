namespace Tovana.Common.Utils;

/// <summary>What a camera shows.</summary>
public static class CameraUtils
{
    public static float WorldHeight(Camera cam) => cam.HeightAt();
    public static float WorldWidth(Camera cam) => WorldHeight(cam) * cam.Aspect;
    public static Vector2 WorldSize(Camera cam) => new(WorldWidth(cam), WorldHeight(cam));

    /// <summary>The place that shows at the same point through another camera, as far from it.</summary>
    public static Vector3 ConvertToCameraWorldPosition(Camera fromCamera, Camera toCamera, Vector3 fromWordPosition) => toCamera.ViewportToWorld(
        fromCamera.WorldToViewport(fromWordPosition), fromWordPosition.Z - fromCamera.Node.Position.Z + toCamera.Node.Position.Z);

    /// <summary>A picture of all that the camera sees, as large as it is on the screen. The caller disposes it, as with all captures.</summary>
    public static Texture CaptureScreen(Camera cam) => cam.TakePicture((int)cam.ScreenArea.Height);

    /// <summary>The part of the camera's picture that lies in this area of the screen. What reaches beyond the picture is transparent.</summary>
    public static Texture CaptureScreenArea(Camera cam, Rect rect)
    {
        var (shown, area) = (cam.ScreenArea, RectUtils.ToRectInt(rect));
        using var picture = CaptureScreen(cam);
        return picture.Cut(area with { X = area.X - (int)shown.X, Y = area.Y - (int)shown.Y });
    }

    /// <summary>What the camera sees of an area around a node.</summary>
    public static Texture CaptureArea(Camera cam, Node middle, Vector2 size)
    {
        var (least, most) = (cam.WorldToScreen(middle.ToWorld(new(-size / 2, 0))), cam.WorldToScreen(middle.ToWorld(new(size / 2, 0))));
        return CaptureScreenArea(cam, new Rect(least.X, least.Y, most.X - least.X, most.Y - least.Y));
    }

    public static Texture CaptureScreenArea(Camera cam, UiRect rectTransform) => CaptureScreenArea(cam, UIUtils.GetScreenRect(rectTransform, cam));

    /// <summary>The camera's picture in so many pixels, or one a unit; on request only the part that lies in an area.</summary>
    public static Texture CaptureScreenWithCustomResolution(Camera cam, (int Width, int Height)? renderTextureResolution = null, RectInt? readPixelRect = null)
    {
        var (width, height) = renderTextureResolution ?? ((int)WorldWidth(cam), (int)WorldHeight(cam));
        var picture = cam.TakePicture(width, height);
        if (readPixelRect is not { } area)
            return picture;
        using (picture)
            return picture.Cut(RectUtils.ClampRectInt(area, (0, 0), (width, height)));
    }
}
