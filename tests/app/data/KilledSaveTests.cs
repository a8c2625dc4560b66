/*
 * Kills a saving copy of this program again and again and checks that what it had reported is
 * still there. Each lane starts and kills a copy through KilledRun, then opens the same folder in
 * a game of its own. The copy enters by Save, which goes on from the first number not yet played.
 */
using System.Runtime.CompilerServices;

namespace Tovana.App.Tests.Data;

/// <summary>The app ends at the worst moment: while it saves what a child has played.</summary>
public sealed class KilledSaveTests
{
    private const int Lanes = 8, KillsPerLane = 13;

    [Fact]
    public void NothingIsLostOrHalfWrittenHoweverOftenTheAppIsKilled()
    {
        var saves = new int[Lanes];
        Parallel.For(0, Lanes, new ParallelOptions { MaxDegreeOfParallelism = Lanes }, lane =>
        {
            // Each lane has its own folder, so no two copies write to the same files.
            var options = new GameOptions();
            var random = new GameRandom(lane);
            try
            {
                for (var i = 0; i < KillsPerLane; i++)
                    saves[lane] = Math.Max(saves[lane], Check(options, KilledRun.Kill(options.DataFolder, random.Range(0f, 0.02f))));
            }
            finally
            {
                Directory.Delete(options.DataFolder, recursive: true);
            }
        });
        // Each run adds at least one number, beginning with 0, so 13 kills must reach 12.
        Assert.All(saves, static last => Assert.True(last >= KillsPerLane - 1, $"Only {last} saves outlived {KillsPerLane} kills."));
    }

    /// <summary>
    /// Runs when the program is loaded, so a copy saves before it would start any tests.
    /// </summary>
    [ModuleInitializer]
    internal static void Save() => KilledRun.Save(static folder =>
    {
        new Game(new GameOptions { DataFolder = folder }).Enter();
        var data = Open();
        var number = 0;
        // Counts past the last reported number too, as a kill may fall between saving and
        // reporting.
        while (data.IsPlayedLecture($"{number}"))
            number++;
        return (number, number => data.SetPlayedLecture($"{number}"));
    });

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
