using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Tovana.App.Tests;

/// <summary>The app ends at the worst moment: while it saves what a child has played.</summary>
public sealed class KilledSaveTests
{
    private const string FolderVariable = "TOVANA_TESTS_SAVE_INTO";
    private const int Lanes = 8, KillsPerLane = 13, LongestLife = 30;

    [Fact]
    public void NothingIsLostOrHalfWrittenHoweverOftenTheAppIsKilled()
    {
        var saves = new int[Lanes];
        Parallel.For(0, Lanes, new ParallelOptions { MaxDegreeOfParallelism = Lanes }, lane =>
        {
            var options = new GameOptions();
            var random = new GameRandom(lane);
            try
            {
                for (var i = 0; i < KillsPerLane; i++)
                    saves[lane] = Math.Max(saves[lane], Check(options, SaveUntilKilled(options.DataFolder, random.Range(0f, 0.02f))));
            }
            finally
            {
                Directory.Delete(options.DataFolder, recursive: true);
            }
        });
        Assert.All(saves, static count => Assert.True(count > KillsPerLane));
    }

    /// <summary>In a process that was started for it, this saves for ever, and tells each save that is done.</summary>
    [ModuleInitializer]
    internal static void Save()
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is not { } folder)
            return;
        using var game = new Game(new GameOptions { DataFolder = folder });
        using var here = game.Enter();
        var data = Open();
        var number = 0;
        while (data.IsPlayedLecture($"{number}"))
            number++;
        for (var life = Stopwatch.StartNew(); life.Elapsed.TotalSeconds < LongestLife; number++)
        {
            data.SetPlayedLecture($"{number}");
            Console.WriteLine(number);
        }
        Environment.Exit(0);
    }

    /// <summary>Gives the number of the last save that was told.</summary>
    private static int SaveUntilKilled(string folder, float seconds)
    {
        var program = Path.Combine(AppContext.BaseDirectory, typeof(KilledSaveTests).Assembly.GetName().Name! + (OperatingSystem.IsWindows() ? ".exe" : ""));
        using var process = Process.Start(new ProcessStartInfo(program) { RedirectStandardOutput = true, Environment = { [FolderVariable] = folder } })!;
        var last = process.StandardOutput.ReadLine();
        SpinWait.SpinUntil(static () => false, TimeSpan.FromSeconds(seconds));
        process.Kill();
        while (process.StandardOutput.ReadLine() is { } line)
            last = line;
        return int.Parse(last!, System.Globalization.CultureInfo.InvariantCulture);
    }

    private static int Check(GameOptions options, int last)
    {
        using var game = new Game(options);
        using var here = game.Enter();
        var data = Open();
        Assert.All(Enumerable.Range(0, last + 1), number => Assert.True(data.IsPlayedLecture($"{number}"), $"{number} of {last} is lost."));
        Assert.DoesNotContain(game.Files.List("data"), static file => file.EndsWith(".damaged", StringComparison.Ordinal));
        return last;
    }

    private static GameDataManager Open()
    {
        GameDataManager.Initialize();
        var data = GameDataManager.Instance;
        data.GetLocalUsersDataInfo();
        data.SetUserInfo(new UserDataInfo { id = 1 });
        return data;
    }
}
