using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager;
using Tovana.Modules.Pabbo;
using Tovana.SchoolDebug.Looks;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Desktop;

/// <summary>Draws what one asks for without a window, and prints the file's name.</summary>
internal static class Looker
{
    private const string Folder = ".look", Ways = $"{Folder}/ways.tsv";

    /// <summary>All videos that are written as storyboards.</summary>
    internal static Dictionary<string, Func<Storyboard>> Films { get; } = Lectures.All.SelectMany(static lecture => lecture.Videos).DistinctBy(static film => film.Key).ToDictionary();

    public static int Run(string[] what)
    {
        if (what[0] == "lines")
            return WriteLines();
        if (what[0] == "remarks")
            return WriteList("remarks", RemarkList.Of, what[1..]);
        if (what[0] == "patience")
            return WriteList("patience", RemarkList.OfPatience, what[1..]);
        if (what[0] == "replies")
            return WriteList("replies", ReplyList.Of, what[1..]);
        if (what[0] == "speech")
            return WriteList("speech", SpeechList.Of, what[1..]);
        if (what[0] == "flashes")
            return WriteList("flashes", FlashList.Of, what[1..]);
        if (what[0] == "heard")
            return WriteFolder("heard", Courses.Play, what[1..]);
        if (what[0] == "ways")
            return what is [_, "since", var before] ? ShowChanges(before) : WriteWays(what[1..]);
        if (what[0] == "diary")
            return WriteFolder("diary", Diaries.Play, what[1..]);
        if (what[0] == "answers")
            return WriteFolder("answers", AnswerTrial.Play, what[1..]);
        if (what[0] == "behind")
            return ShowBehind(what[1..]);
        if (what[0] == "cards")
            return TakeCards(what[1..]);
        if (Lectures.Find(what[0]) is { } lecture)
            return ShowLecture(lecture, what.ElementAtOrDefault(1) ?? "");
        if (what[0] == "ui" || UiSheet.Names.Contains(what[0]))
        {
            Save(UiSheet.Draw(what[0] == "ui" ? what[1..] : what), string.Join('-', what));
            return 0;
        }
        if (Locales.All.Any(locale => locale.Code == what[0]))
        {
            ShowLanguage(what[0]);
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
        if ((what[0] == "pieces" ? PieceSheet.Draw(what[1..]) : what[0] == "behaviours" ? BehaviourSheet.Draw(what[1..]) : Sheets.Draw(what[0], what[1..]) ?? FilmSheet.Draw(game, what[0])) is not { } sheet)
        {
            Console.Error.WriteLine($"There is no \"{what[0]}\" to look at.");
            ShowChoices();
            return 1;
        }
        Save(sheet, string.Join('-', what));
        return 0;
    }

    public static void ShowChoices() => Console.WriteLine($"""
        One can look at:
        - any of {Lectures.All.Count} lectures by its code: {Lectures.All[0].Code}, {Lectures.All[0].Code} 2 (a stage), or followed by idle, mistakes, narrow, again
        - any of {Films.Count} films: {string.Join(", ", Films.Keys.Take(4))} ...
        - the app around them: {List(UiSheet.Names.Concat(LobbySheet.Names).Append("ui"))}
        - what lectures are made of: {List(Sheets.Names.Concat(["pieces", "behaviours"]))}
        - the app in a language: {List(Locales.All.Select(static locale => locale.Code))}
        - texts whose English has changed since somebody read them: behind, or behind de-DE; once they say the same again, behind held
        - what is said, and what a robot noticed: lines, replies, remarks, patience, heard, ways, diary, answers, speech, flashes
        "cards" takes the pictures of all lectures for their cards anew, "cards MN401" that of one.
        """);

    private static string List(IEnumerable<string> names) => string.Join(", ", names.Distinct().Order());

    /// <summary>Whatever is written around the lectures in one language, on wide and narrow screens.</summary>
    private static void ShowLanguage(string code)
    {
        foreach (var screen in (string[])["home", "road", "catalogue", "login", "grownups", "terms", "mine"])
            Save(LobbySheet.Draw(screen, code), $"{code}-{screen}");
        foreach (var shape in (string[])["narrow", "wide"])
            Save(UiSheet.Draw(["leave", "popups", "next", "shelf", "lock", "level", "children", "parents", shape, code]), $"{code}-{shape}");
    }

    /// <summary>Lets the robot play the lecture: all of it, also on a "narrow" screen or "again", one stage, "idle" or "mistakes".</summary>
    private static int ShowLecture(Lecture lecture, string what)
    {
        var stage = int.TryParse(what, CultureInfo.InvariantCulture, out var number) ? number : (int?)null;
        var isOverview = what is "" or "narrow" or "again";
        float? shape = what == "narrow" ? 4 / 3f : null;
        if (stage is null && !isOverview && what is not ("idle" or "mistakes"))
            return Fail($"One can look at {lecture.Code}, at one of its stages ({lecture.Code} 2), at {lecture.Code} idle, {lecture.Code} mistakes, {lecture.Code} narrow and {lecture.Code} again.");
        // A second play beside the first: a game keeps to its thread.
        var other = isOverview ? Task.Run(() => Play(lecture, PlayStyle.WithMistakes, shape: shape, isAgain: what == "again")) : null;
        using var play = Play(lecture, what switch { "idle" => PlayStyle.Hesitating, "mistakes" => PlayStyle.WithMistakes, _ => PlayStyle.Right }, stage, shape, what == "again");
        using var mistakes = other?.Result;
        using var here = play.Run.Game.Enter();
        var rows = stage is { } only ? StageRows.Strip(play, only)
            : mistakes is not null ? StageRows.Overview(play, mistakes)
            : what == "idle" ? StageRows.Idle(play) : StageRows.Mistakes(play);
        var name = what == "" ? lecture.Code : $"{lecture.Code}-{what}";
        var heard = play.Script.ToText(stage);
        var page = 0;
        foreach (var sheet in StageSheet.Draw($"{lecture.Code}  {lecture.Title}{(what == "" ? "" : stage is null ? $"  ({what})" : $"  (stage {stage})")}", rows))
            Save(sheet, ++page == 1 ? name : $"{name}-page{page}");
        Write($"{name}.txt", heard);
        Console.WriteLine(heard);
        foreach (var line in new[] { play, mistakes }.SelectMany(static look => look?.Complaints ?? []).Distinct())
            Console.Error.WriteLine(line);
        if (page == 0)
            Console.WriteLine(what == "mistakes" ? "No answer counts as wrong." : "There is nothing of this to see.");
        return play.Trouble is null ? 0 : 1;
    }

    private static LectureLook Play(Lecture lecture, PlayStyle style, int? stage = null, float? shape = null, bool isAgain = false)
    {
        var look = new LectureLook(lecture, style, StageSheet.PictureHeight, stage, isAgain);
        look.Run.Game.Screen.FixAspect(shape);
        look.Play();
        return look;
    }

    private static int Fail(string why)
    {
        Console.Error.WriteLine(why);
        return 1;
    }

    /// <summary>Takes the pictures for the cards of all lectures anew, or of those that are named, and puts them into the stock. The next build brings them into the app.</summary>
    private static int TakeCards(string[] codes)
    {
        Directory.CreateDirectory(LecturePictures.Folder);
        var cards = new ConcurrentDictionary<string, Texture>();
        var failures = new ConcurrentBag<string>();
        SideBySide.Play(Lectures.All.Where(lecture => codes.Length == 0 || codes.Contains(lecture.Code)), lecture =>
        {
            try
            {
                var card = cards[lecture.Code] = CardPhoto.Take(lecture);
                File.WriteAllBytes(Path.Combine(LecturePictures.Folder, lecture.Code + LecturePictures.Ending), card.ToWebp());
            }
            catch (Exception error)
            {
                // All others are taken nevertheless.
                failures.Add($"{lecture.Code} keeps its card: {error.Message}");
            }
        });
        using var game = new Game();
        using var here = game.Enter();
        Fonts.AddTo(game);
        var page = 0;
        foreach (var sheet in CardSheet.Draw(cards))
            Save(sheet, $"cards-{++page}");
        foreach (var failure in failures)
            Console.Error.WriteLine(failure);
        return failures.IsEmpty ? 0 : 1;
    }

    private static int WriteLines()
    {
        using var game = new Game();
        using var here = game.Enter();
        MainTexts.AddTo(game);
        var lines = LineList.All(game, Films.Values);
        Write("lines.tsv", LineList.ToTable(lines));
        Console.WriteLine($"{lines.Count} lines");
        return 0;
    }

    /// <summary>Lists texts that may say something else than their English, or remembers that they were held against it.</summary>
    private static int ShowBehind(string[] words)
    {
        if (words.FirstOrDefault() == "held")
        {
            BehindList.Hold(words[1..]);
            return 0;
        }
        var lines = BehindList.Of(words).ToArray();
        foreach (var line in lines)
            Console.WriteLine(line);
        Console.WriteLine($"{lines.Length} texts are behind their English");
        return 0;
    }

    /// <summary>Writes down how lectures answer to each way of playing. What is known of all others stays.</summary>
    private static int WriteWays(string[] codes)
    {
        var (before, lectures) = (File.Exists(Ways) ? ReadWays(Ways) : [], Chosen(codes));
        var lines = WayTrial.Play(HowFar.Tell(lectures));
        var others = before.Where(line => !lectures.Any(lecture => lecture.Code == line.Code));
        Write(Path.GetFileName(Ways), string.Concat(lines.Concat(others).Select(static line => $"{line}\n").Order(StringComparer.Ordinal)));
        Console.Write(WayFaults.Tell(before, lines));
        return 0;
    }

    /// <summary>Says what they answer otherwise than in a file that was written before.</summary>
    private static int ShowChanges(string before)
    {
        Console.Write(WayChanges.Between(ReadWays(before), ReadWays(Ways)));
        return 0;
    }

    private static WayLine[] ReadWays(string file) => [.. File.ReadLines(file).Select(WayLine.Read)];

    /// <summary>Writes a file for each play into a folder of their own, which was empty before. What is told of one lecture is shown, too.</summary>
    private static int WriteFolder(string name, Action<IEnumerable<Lecture>, Action<string, string>> play, string[] codes)
    {
        var (folder, lectures) = (Path.Combine(Folder, name), Chosen(codes));
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);
        play(HowFar.Tell(lectures), (file, text) =>
        {
            File.WriteAllText(Path.Combine(folder, $"{file}.txt"), text);
            if (lectures.Length == 1)
                Console.WriteLine($"{file}\n{text}");
        });
        Console.WriteLine(Path.GetFullPath(folder));
        return 0;
    }

    /// <summary>All lectures, or those whose codes begin with one of these words, or whose family has that name.</summary>
    private static Lecture[] Chosen(string[] words) => [.. Lectures.All.Where(lecture => words.Length == 0
        || words.Any(word => lecture.Code.StartsWith(word, StringComparison.OrdinalIgnoreCase) || lecture.GetType().Assembly.GetName().Name == $"Tovana.Contents.{word}"))];

    private static int WriteList(string name, Func<IEnumerable<Lecture>, IEnumerable<string>> write, string[] codes)
    {
        var lines = write(HowFar.Tell(Chosen(codes))).ToArray();
        Write($"{name}.tsv", string.Join('\n', lines));
        Console.WriteLine($"{lines.Length} {name}");
        return 0;
    }

    private static void Save(Picture sheet, string name)
    {
        using var picture = sheet.ToTexture();
        Write($"{name}.png", picture.ToPng());
    }

    private static void Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    private static void Write(string name, byte[] content)
    {
        Directory.CreateDirectory(Folder);
        var file = Path.Combine(Folder, name);
        File.WriteAllBytes(file, content);
        Console.WriteLine(Path.GetFullPath(file));
    }
}
