namespace Tovana.Common.Extensions;

/// <summary>Moves one edge of an interface's rectangle: a positive distance leads inwards from the parent's edge.</summary>
public static class RectTransformExtension
{
    public static void ExSetLeft(this UiRect rt, float left) => rt.OffsetMin = rt.OffsetMin with { X = left };
    public static void ExSetRight(this UiRect rt, float right) => rt.OffsetMax = rt.OffsetMax with { X = -right };
    public static void ExSetTop(this UiRect rt, float top) => rt.OffsetMax = rt.OffsetMax with { Y = -top };
    public static void ExSetBottom(this UiRect rt, float bottom) => rt.OffsetMin = rt.OffsetMin with { Y = bottom };
    public static void ExSetAnchoredPositionX(this UiRect rt, float x) => rt.AnchoredPosition = rt.AnchoredPosition with { X = x };
    public static void ExSetAnchoredPositionY(this UiRect rt, float y) => rt.AnchoredPosition = rt.AnchoredPosition with { Y = y };

    /// <summary>Whether a point of the screen lies on it, seen through a camera; without one for an overlay.</summary>
    public static bool ExContainsScreenPoint(this UiRect rt, Vector2 screenPoint, Camera? camera) =>
        UIUtils.ContainsScreenPointInRectTransform(rt, screenPoint, camera);

    public static bool ExContainsScreenPoint(this UiRect rt, PointerEvent eventData) => rt.ExContainsScreenPoint(eventData.Position, eventData.PressCamera);
}
