namespace Tovana.Engine;

/// <summary>Moves and changes the parts of an interface over time.</summary>
public static class UiTweens
{
    /// <summary>To a place seen from its anchors.</summary>
    public static ValueTween<Vector2> MoveTo(this UiRect rect, Vector2 position, float length) =>
        new(rect, () => rect.AnchoredPosition, value => rect.AnchoredPosition = value, position, length, Mixes.Point);

    public static ValueTween<float> MoveXTo(this UiRect rect, float x, float length) =>
        new(rect, () => rect.AnchoredPosition.X, value => rect.AnchoredPosition = rect.AnchoredPosition with { X = value }, x, length, Mixes.Number);

    public static ValueTween<float> MoveYTo(this UiRect rect, float y, float length) =>
        new(rect, () => rect.AnchoredPosition.Y, value => rect.AnchoredPosition = rect.AnchoredPosition with { Y = value }, y, length, Mixes.Number);

    public static ValueTween<Vector2> SizeTo(this UiRect rect, Vector2 size, float length) =>
        new(rect, () => rect.Size, value => rect.Size = value, size, length, Mixes.Point);

    public static ValueTween<Vector2> PivotTo(this UiRect rect, Vector2 pivot, float length) =>
        new(rect, () => rect.Pivot, value => rect.Pivot = value, pivot, length, Mixes.Point);

    /// <summary>Everything below the group at once.</summary>
    public static ValueTween<float> FadeTo(this CanvasGroup group, float alpha, float length) =>
        new(group, () => group.Alpha, value => group.Alpha = value, alpha, length, Mixes.Number);

    /// <summary>Shows more or less of the picture.</summary>
    public static ValueTween<float> FillTo(this Image image, float amount, float length) =>
        new(image, () => image.FillAmount, value => image.FillAmount = value, amount, length, Mixes.Number);

    /// <summary>Opens or closes the hole.</summary>
    public static ValueTween<float> RadiusTo(this HoleMask mask, float radius, float length) =>
        new(mask, () => mask.Radius, value => mask.Radius = value, radius, length, Mixes.Number);

    /// <summary>To a position from (0, 0) at the lower left end to (1, 1).</summary>
    public static ValueTween<Vector2> ScrollTo(this ScrollView view, Vector2 position, float length) =>
        new(view, () => view.Position, value => view.Position = value, position, length, Mixes.Point);
}
