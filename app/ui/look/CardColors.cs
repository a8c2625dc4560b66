namespace Tovana.Common.Script.Manager.Look;

/// <summary>The colours of lecture cards.</summary>
public static class CardColors
{
    private static readonly Color[] s_colors = [.. Enum.GetValues<CardColor>().Select(static color => Color.Rgb((uint)color))];

    /// <summary>The record's own colour, else that of the catalogue, else always the same one for the same scene.</summary>
    public static Color Of(SceneDataInfo? scene) =>
        Color.TryParse(scene?.backgroundColor ?? LectureCatalogue.Find(scene?.courseCode)?.BackgroundColor ?? "", out var color)
            ? color
            : s_colors[(scene?.courseCode ?? "").Sum(static letter => letter) % s_colors.Length];
}
