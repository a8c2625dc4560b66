namespace Tovana.Common.Utils.Plavo;

/// <summary>Fits one size into another.</summary>
public static class SizeFitUtils
{
    /// <summary>Which side decides.</summary>
    public enum EFitAxisType
    {
        X,
        Y,
        Min,
        Max,
    }

    public static float GetFitScale(Vector2 my, Vector2 match, EFitAxisType axisType)
    {
        if (my.X == 0 || my.Y == 0)
            return 1;
        var scale = match / my;
        return axisType switch
        {
            EFitAxisType.X => scale.X,
            EFitAxisType.Y => scale.Y,
            EFitAxisType.Min => MathF.Min(scale.X, scale.Y),
            EFitAxisType.Max => MathF.Max(scale.X, scale.Y),
            _ => throw new ArgumentOutOfRangeException(nameof(axisType)),
        };
    }

    public static Vector2 GetFitSize(Vector2 my, Vector2 match, EFitAxisType axisType) => my * GetFitScale(my, match, axisType);

    /// <summary>Changes a rectangle's size so that it fits another's.</summary>
    public static void FitTheSizeWidthSizeDelta(UiRect my, UiRect match, EFitAxisType axisType) =>
        my.SizeDelta = GetFitSize(my.SizeDelta, match.SizeDelta, axisType);

    /// <summary>Scales a rectangle, whatever scale it had, so that it fits another's size.</summary>
    public static void FitTheSizeWidthScale(UiRect my, UiRect match, EFitAxisType axisType) =>
        my.Node.LocalScale = new Vector3(GetFitScale(my.SizeDelta, match.SizeDelta, axisType));
}
