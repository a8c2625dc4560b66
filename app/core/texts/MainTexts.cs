namespace Tovana.Common.Script.Manager;

/// <summary>The words of the app itself, from the sheet beside this file.</summary>
public static class MainTexts
{
    private const string Sheet = "Main.texts";

    private static readonly string[] s_languages = ["en-US", "ko-KR"];

    public static void AddTo(Game game)
    {
        var lines = TextSheet.Read(Sheet).ToArray();
        for (var i = 0; i < s_languages.Length; i++)
            game.Locales.Add(Locales.MainTable, s_languages[i], lines.ToDictionary(static line => line[0], line => line[i + 1]));
    }
}
