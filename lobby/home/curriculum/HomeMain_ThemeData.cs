namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>The colours of all rounds.</summary>
public static class HomeMain_ThemeData
{
    private static readonly HomeMain_ThemeInfo[] s_themeInfos =
    [
        new(CurriculumBackgroundType.BG1, Color.Rgb(0x2FA36B), Color.Rgb(0xFFB52E), Color.Rgb(0xDDF6E8)),
        new(CurriculumBackgroundType.BG2, Color.Rgb(0xDE6B2B), Color.Rgb(0xFFC04D), Color.Rgb(0xFFEBD8)),
        new(CurriculumBackgroundType.BG3, Color.Rgb(0x3F8BE0), Color.Rgb(0x9C8BF5), Color.Rgb(0xDFF0FF)),
        new(CurriculumBackgroundType.BG4, Color.Rgb(0xB45BC9), Color.Rgb(0xFF8FB6), Color.Rgb(0xF7E3FB)),
        new(CurriculumBackgroundType.BG5, Color.Rgb(0x55912F), Color.Rgb(0xF2A33A), Color.Rgb(0xE9F5D8)),
        new(CurriculumBackgroundType.BG6, Color.Rgb(0x1583B8), Color.Rgb(0xFFB03A), Color.Rgb(0xD9F3FB)),
        new(CurriculumBackgroundType.BG7, Color.Rgb(0x6F5FE0), Color.Rgb(0xFF9F6B), Color.Rgb(0xE9E5FF)),
    ];

    /// <summary>The colours for a place; an unknown one counts as the first.</summary>
    public static HomeMain_ThemeInfo GetThemeInfo(string? curriculumBackgroundType) =>
        Array.Find(s_themeInfos, theme => theme.Background == curriculumBackgroundType) ?? s_themeInfos[0];

    public static HomeMain_ThemeInfo GetThemeInfo(Curriculum curriculum) => GetThemeInfo(curriculum.background);
}
