namespace Tovana.Stock;

/// <summary>The fonts of the app. The first is the standard one; the others step in for the letters that it lacks.</summary>
public static class Fonts
{
    public const string Text = "Baloo";
    public const string Bold = "BalooBold";

    /// <summary>Digits and letters as little children learn them.</summary>
    public const string Letters = "Letters";

    private static readonly (string Name, string Language)[] s_fonts = [(Text, ""), (Bold, ""), (Letters, ""), ("Jua", "ko-KR"), ("Rounded", "ja-JP"), ("Sans", "zh-CN"), ("Traditional", "zh-TW")];

    /// <summary>Gives a game all fonts; none is read before a text needs it.</summary>
    public static void AddTo(Game game)
    {
        foreach (var (name, language) in s_fonts)
            game.Fonts.Add(name, Path.Combine(Installed.Folder, "stock", $"{name}.ttf"), language);
    }
}
