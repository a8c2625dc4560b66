namespace Tovana.Common.Extensions;

/// <summary>Where a pointer is and was.</summary>
public static class PointerEventDataExtension
{
    public static Vector3 ExScreenToWorldPosition(this PointerEvent data) => InputUtils.ScreenToWorldPoint(data);

    /// <summary>Where it was on the screen in the frame before.</summary>
    public static Vector2 ExPrevPosition(this PointerEvent data) => data.Position - data.Delta;
}
