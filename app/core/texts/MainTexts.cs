namespace Tovana.Common.Script.Manager;

/// <summary>The words of the app and the titles of its lectures, from the folder "languages" beside this file: one file each, read when its language is needed.</summary>
public static class MainTexts
{
    private const string Ending = ".texts";

    private static readonly Dictionary<string, Lazy<IReadOnlyDictionary<string, string>>> s_languages =
        TextSheet.Names(Ending).ToDictionary(static name => name[..^Ending.Length], static name => new Lazy<IReadOnlyDictionary<string, string>>(() => Read(name)));

    /// <summary>The codes of all languages that have a file.</summary>
    public static IEnumerable<string> Languages => s_languages.Keys;

    /// <summary>All texts of a language by their keys.</summary>
    public static IReadOnlyDictionary<string, string> In(string language) => s_languages[language].Value;

    public static void AddTo(Game game)
    {
        foreach (var language in Languages)
            game.Locales.Add(Locales.MainTable, language, () => In(language));
    }

    private static Dictionary<string, string> Read(string name) => TextSheet.Read(name).ToDictionary(static line => line[0], static line => line[1]);
}
