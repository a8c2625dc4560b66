namespace Tovana.Common.Script.Manager.Look;

/// <summary>The colours of lecture cards.</summary>
public static class CardColors
{
    private static readonly Color[] s_colors =
    [
        Color.Rgb(0xFF7A6B), Color.Rgb(0xFFA62B), Color.Rgb(0x3CBF9A), Color.Rgb(0x5AA6FF), Color.Rgb(0xFF8FB1), Color.Rgb(0x8D7BF7), Color.Rgb(0x45C4B0), Color.Rgb(0xFFB547),
    ];

    /// <summary>The record's own colour, else always the same one for the same lecture.</summary>
    public static Color Of(SceneDataInfo? scene) =>
        Color.TryParse(scene?.backgroundColor ?? "", out var color) ? color : s_colors[(scene?.courseCode ?? "").Sum(static letter => letter) % s_colors.Length];
}
