using System.Diagnostics;
using System.Globalization;
using Tovana.Common.Script.Manager;
using Tovana.Common.Utils;
using Tovana.Desktop.Host;
using Tovana.Engine.Tests;

namespace Tovana.Desktop.Tests;

/// <summary>A family plays while another program has its files open: scanners, cloud folders, a backup.</summary>
public sealed class HeldFilesTests : IDisposable
{
    private const int Rounds = 20;

    private static readonly string s_picture = Paint();

    private readonly GameOptions _options = new();

    public void Dispose() => Directory.Delete(_options.DataFolder, recursive: true);

    /// <summary>Each file is held as soon as it is written: for a moment, or until the app has ended.</summary>
    [Theory]
    [InlineData(1, true), InlineData(3, true), InlineData(int.MaxValue, true), InlineData(int.MaxValue, false)]
    public void WhatIsSavedWhileItsFileIsHeldIsThereAtTheNextStart(int refusals, bool isClosed)
    {
        var disk = new BusyDisk { Refusals = refusals };
        var game = new Game(_options with { Disk = disk });
        using (game.Enter())
        {
            var family = Open(game);
            for (var i = 0; i < Rounds; i++)
            {
                Play(game, family, i);
                game.Step(1);
                Check(game, family, i + 1);
            }
            family.Works.Delete(1);
            Assert.Equal(Rounds - 1, family.Works.Of(1, null).Count);
        }
        Assert.True(disk.Refused > Rounds);
        if (isClosed)
            game.Dispose();
        for (var start = 0; start < 2; start++)
            Run(new Disk(), (next, family) =>
            {
                family.Works.Tidy();
                Check(next, family, Rounds, Rounds - 1);
                Assert.False(next.Files.Exists("works/1.jpg"));
            });
        Assert.DoesNotContain(Directory.GetFileSystemEntries(_options.DataFolder, "*", SearchOption.AllDirectories), static file => file.EndsWith("late", StringComparison.Ordinal) || file.Contains("damaged", StringComparison.Ordinal));
    }

    /// <summary>The same with a real program beside the app. Only Windows lets that keep anybody from saving: tests/windows tries it there.</summary>
    [Fact]
    public void NothingIsLostWhileAnotherProgramLooksAtEachNewFile()
    {
        Directory.CreateDirectory(_options.DataFolder);
        using (new Scanner(_options.DataFolder))
        {
            using var game = new Game(_options with { Simulated = false });
            using var here = game.Enter();
            var (family, watch) = (Open(game), Stopwatch.StartNew());
            for (var i = 0; i < Rounds; i++)
            {
                Play(game, family, i);
                SpinWait.SpinUntil(static () => false, 100);
                game.Step((float)watch.Elapsed.TotalSeconds);
                watch.Restart();
            }
        }
        Run(new Disk(), static (game, family) =>
        {
            family.Works.Tidy();
            Check(game, family, Rounds);
        });
    }

    /// <summary>Nobody can read them as the app starts. What the child does then may be lost, but nothing that there was.</summary>
    [Theory]
    [InlineData(false), InlineData(true)]
    public void WhatCannotBeReadIsNeitherMissingNorReplaced(bool isFreeSoon)
    {
        Run(new Disk(), static (game, family) =>
        {
            for (var i = 0; i < Rounds; i++)
                Play(game, family, i);
        });
        var disk = new BusyDisk { Kept = [".json", ".copy"], Patience = 50 };
        Run(disk, (game, family) =>
        {
            family.ForgetRemoved();
            if (isFreeSoon)
                disk.Kept = [];
            family.Works.Tidy();
            Play(game, family, Rounds);
            game.Step();
            Assert.True(game.Files.HasFailed);
        });
        Run(new Disk(), (game, family) =>
        {
            family.Works.Tidy();
            var more = isFreeSoon ? 1 : 0;
            Assert.Equal(($"Ayşe {Rounds - 1}", $"{Rounds - 1}"), (family.Chosen.Name, game.Preferences.GetText("volume")));
            Assert.Equal((Rounds + more, Rounds + more), (family.LastPlayed(1, int.MaxValue).Count, PicturesOf(game, family)));
        });
    }

    /// <summary>Only one of the two is held: the other tells the same.</summary>
    [Theory]
    [InlineData(""), InlineData(".copy")]
    public void OneOfTwoIsEnough(string ending)
    {
        Run(new Disk(), static (game, family) => Play(game, family, 0));
        Run(new BusyDisk { Kept = [.. new[] { "family", "preferences", "works", "2026-03" }.Select(name => $"{name}.json{ending}")], Patience = 50 }, static (game, family) =>
        {
            Check(game, family, 1);
            Play(game, family, 1);
        });
        Run(new Disk(), static (game, family) => Check(game, family, 2));
    }

    /// <summary>The app stands still as long as it waits for a file: once, and not at each question that needs it.</summary>
    [Fact]
    public void WhoeverKeepsAMonthForLongIsWaitedForOnce()
    {
        Run(new Disk(), static (game, family) => Play(game, family, 0));
        var disk = new BusyDisk { Kept = ["03.json", "03.json.copy"], Patience = 200 };
        Run(disk, static (_, family) =>
        {
            for (var i = 0; i < Rounds; i++)
                Assert.Empty(family.LastPlayed(1, int.MaxValue));
        });
        // Two files, a single try at each question, and ten more for the one that was waited for.
        Assert.InRange(disk.Refused, Rounds, (3 * Rounds) + 10);
    }

    private static void Play(Game game, Family family, int number)
    {
        var time = new DateTime(2026, 3, 1).AddMinutes(number).ToString("yyyy-MM-dd'T'HH:mm:ss'.000Z'", CultureInfo.InvariantCulture);
        family.PlaysOf(1).Add("curriculum", 101, $$"""{"isCompleted":true,"stages":[{"step":1}],"end":"{{time}}"}""");
        family.Works.Add(1, "curriculum", 101, s_picture);
        try
        {
            family.Change(family.Chosen with { Name = $"Ayşe {number}" });
        }
        catch (IOException)
        {
            // Parents are told.
        }
        game.Preferences.Set("volume", number);
        FileUtil.SaveFile($"{number}", "MM401", "MM401.json", "", "1");
    }

    private static void Check(Game game, Family family, int plays, int? pictures = null)
    {
        var last = $"{plays - 1}";
        Assert.Equal((plays, pictures ?? plays, $"Ayşe {last}"), (family.LastPlayed(1, int.MaxValue).Count, PicturesOf(game, family), family.Chosen.Name));
        Assert.Equal((last, last), (game.Preferences.GetText("volume"), FileUtil.ReadAllText("MM401", "MM401.json", "1")));
    }

    /// <summary>Those that the list names and that are there.</summary>
    private static int PicturesOf(Game game, Family family) => family.Works.Of(1, null).Count(work => game.Files.Read(work.imagePath!.Split(':')[1]) is not null);

    private static Family Open(Game game)
    {
        MainTexts.AddTo(game);
        return new Family(game);
    }

    private static string Paint()
    {
        using var picture = new Texture(2, 2, new Pixel[4]);
        return Convert.ToBase64String(picture.ToJpeg());
    }

    private void Run(Disk disk, Action<Game, Family> act)
    {
        using var game = new Game(_options with { Disk = disk });
        using var here = game.Enter();
        act(game, Open(game));
    }
}
