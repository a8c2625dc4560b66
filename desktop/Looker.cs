using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager;
using Tovana.Lobby.Intro.Script;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Desktop;

/// <summary>Draws what one asks for without a window, and prints the file's name.</summary>
internal static class Looker
{
    private const string Folder = ".look";

    /// <summary>All videos that are written as storyboards.</summary>
    private static Dictionary<string, Func<Storyboard>> Films { get; } = Lectures.All.SelectMany(static lecture => lecture.Videos)
        .Append(new(IntroStory.Name, IntroStory.Write)).DistinctBy(static film => film.Key).ToDictionary();

    public static int Run(string[] what)
    {
        if (what[0] == "lines")
            return WriteLines();
        if (Lectures.Find(what[0]) is { } lecture)
            return ShowStages(lecture, what is [_, var style, ..] ? Enum.Parse<PlayStyle>(style, ignoreCase: true) : PlayStyle.Right);
        if (what[0] == "ui" || UiSheet.Names.Contains(what[0]))
        {
            Save(UiSheet.Draw(what[0] == "ui" ? what[1..] : what), string.Join('-', what));
            return 0;
        }
        if (LobbySheet.Names.Contains(what[0]))
        {
            Save(LobbySheet.Draw(what[0], what[1..]), string.Join('-', what));
            return 0;
        }
        using var game = new Game();
        using var here = game.Enter();
        Fonts.AddTo(game);
        game.Log.Received += static line => Console.Error.WriteLine(line.Text);
        foreach (var (name, write) in Films)
            Storyboard.Add(game, name, write);
        if ((Sheets.Draw(what[0], what[1..]) ?? FilmSheet.Draw(game, what[0])) is not { } sheet)
        {
            Console.Error.WriteLine($"There is no \"{what[0]}\" to look at.");
            ShowChoices();
            return 1;
        }
        Save(sheet, string.Join('-', what));
        return 0;
    }

    public static void ShowChoices() =>
        Console.WriteLine($"One can look at: {string.Join(", ", [.. Sheets.Names.Concat(UiSheet.Names).Concat(LobbySheet.Names).Append("ui").Concat(Films.Keys).Order(), .. Lectures.All.Select(static lecture => lecture.Code)])}");

    /// <summary>Lets the robot play the lecture and shows what it saw.</summary>
    private static int ShowStages(Lecture lecture, PlayStyle style)
    {
        using var run = new LectureRun(lecture);
        using var here = run.Game.Enter();
        using var album = new StageAlbum(run);
        try
        {
            run.Play(style);
            return 0;
        }
        catch (StuckException stuck)
        {
            Console.Error.WriteLine(stuck.Message);
            return 1;
        }
        finally
        {
            foreach (var failure in run.Failures)
                Console.Error.WriteLine(failure);
            Save(album.ToPicture(), lecture.Code);
        }
    }

    private static int WriteLines()
    {
        using var game = new Game();
        using var here = game.Enter();
        MainTexts.AddTo(game);
        var lines = LineList.All(game, Films.Values);
        Directory.CreateDirectory(Folder);
        var file = Path.Combine(Folder, "lines.tsv");
        File.WriteAllText(file, LineList.ToTable(lines));
        Console.WriteLine($"{lines.Count} lines: {Path.GetFullPath(file)}");
        return 0;
    }

    private static void Save(Picture sheet, string name)
    {
        Directory.CreateDirectory(Folder);
        var file = Path.Combine(Folder, $"{name}.png");
        using var picture = sheet.ToTexture();
        File.WriteAllBytes(file, picture.ToPng());
        Console.WriteLine(Path.GetFullPath(file));
    }
}
