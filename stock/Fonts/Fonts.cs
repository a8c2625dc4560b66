namespace Tovana.Stock;

/// <summary>The fonts of the app. The first is the standard one; the others step in for the letters that it lacks.</summary>
public static class Fonts
{
    public const string Text = "Baloo";
    public const string Bold = "BalooBold";

    private static readonly string[] s_files = [Text, Bold, "Jua", "Rounded", "Sans"];

    /// <summary>Gives a game all fonts; none is read before a text needs it.</summary>
    public static void AddTo(Game game)
    {
        foreach (var name in s_files)
            game.Fonts.Add(name, Path.Combine(AppContext.BaseDirectory, "stock", $"{name}.ttf"));
    }
}
