namespace Tovana.Common.Utils;

/// <summary>Where the parts of an interface are on the screen and in the world.</summary>
public static class UIUtils
{
    /// <summary>How many of the canvas's units the screen is wide.</summary>
    public static float GetScreenWidth(Canvas canvas) => canvas.Game.Screen.Width / canvas.ScaleFactor;

    /// <summary>How many of the canvas's units the screen is high.</summary>
    public static float GetScreenHeight(Canvas canvas) => Screen.Height / canvas.ScaleFactor;

    public static float GetScreenWidth(UiRect rectTransform) => GetScreenWidth(rectTransform.Node.FindAbove<Canvas>()!);

    public static float GetScreenHeight(UiRect rectTransform) => GetScreenHeight(rectTransform.Node.FindAbove<Canvas>()!);

    public static bool ContainsScreenPointInRectTransform(UiRect rectTransform, Vector2 screenPoint, Camera? cam = null) =>
        ContainsScreenPointInRectTransform(rectTransform, screenPoint, out _, cam);

    /// <summary>Whether a point of the screen lies on the rectangle, and where, seen from its pivot. An overlay has no camera.</summary>
    public static bool ContainsScreenPointInRectTransform(UiRect rectTransform, Vector2 screenPoint, out Vector2 localPoint, Camera? cam = null)
    {
        var ray = cam?.RayThrough(screenPoint) ?? new Ray(new Vector3(screenPoint, -1), Vector3.UnitZ);
        var start = rectTransform.Node.ToLocal(ray.Origin);
        var onPlane = new Ray(start, rectTransform.Node.ToLocal(ray.Origin + ray.Direction) - start).AtDepth(0);
        localPoint = onPlane is { } point ? new(point.X, point.Y) : default;
        return onPlane is not null && rectTransform.Rect.Contains(localPoint);
    }

    /// <summary>From its lower left corner in the world to its upper right one.</summary>
    public static Rect GetWorldRect(UiRect uiElement) => Between(uiElement, static corner => new(corner.X, corner.Y));

    /// <summary>The same on the screen, as a camera shows it; an overlay has none.</summary>
    public static Rect GetScreenRect(UiRect uiElement, Camera? cam) => cam is null ? GetWorldRect(uiElement) : Between(uiElement, cam.WorldToScreen);

    public static Vector2 ClampPointInRect(Rect rect, Vector2 point) => RectUtils.ClampPointInRect(rect, point);

    private static Rect Between(UiRect uiElement, Func<Vector3, Vector2> place)
    {
        var corners = uiElement.WorldCorners;
        var (first, last) = (place(corners[0]), place(corners[2]));
        return Rect.FromEdges(first.X, first.Y, last.X, last.Y);
    }
}
