using Tovana.Stock;

namespace Tovana.Desktop;

/// <summary>Draws what one asks for without a window, and prints the file's name.</summary>
internal static class Looker
{
    private const string Folder = ".look";

    public static int Run(string[] what)
    {
        using var game = new Game();
        using var here = game.Enter();
        Fonts.AddTo(game);
        if (Sheets.Draw(what[0], what[1..]) is not { } sheet)
        {
            Console.Error.WriteLine($"There is no \"{what[0]}\" to look at. There are: {string.Join(", ", Sheets.Names)}");
            return 1;
        }
        Directory.CreateDirectory(Folder);
        var file = Path.Combine(Folder, $"{string.Join('-', what)}.png");
        using var picture = sheet.ToTexture();
        File.WriteAllBytes(file, picture.ToPng());
        Console.WriteLine(Path.GetFullPath(file));
        return 0;
    }
}
