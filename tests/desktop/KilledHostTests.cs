using System.Runtime.CompilerServices;
using Tovana.App.Tests.Data;
using Tovana.Common.Script.Manager;
using Tovana.Desktop.Host;

namespace Tovana.Desktop.Tests;

/// <summary>The app ends at the worst moment: during its very first start, or while the host saves a play.</summary>
public sealed class KilledHostTests
{
    private const int Kills = 100;

    /// <summary>What is said before there is a family.</summary>
    private const int Begins = -1;

    [Fact]
    public void AChildIsThereReadyToPlayHoweverEarlyTheFirstStartEnded() => Parallel.For(0, Kills, new ParallelOptions { MaxDegreeOfParallelism = 8 }, static i =>
    {
        var options = new GameOptions();
        try
        {
            var last = KilledRun.Kill(options.DataFolder, new GameRandom(i).Range(0f, 0.2f));
            using var game = new Game(options);
            using var here = game.Enter();
            MainTexts.AddTo(game);
            var family = new Family(game);
            Assert.Equal([family.Chosen], family.Children);
            Assert.InRange(family.LastPlayed(family.Chosen.Id, int.MaxValue).Count, last + 1, last + 2);
            Assert.DoesNotContain(game.Files.List(""), static file => file.EndsWith(".damaged", StringComparison.Ordinal));
        }
        finally
        {
            Directory.Delete(options.DataFolder, recursive: true);
        }
    });

    [ModuleInitializer]
    internal static void Save() => KilledRun.Save(static folder =>
    {
        var game = new Game(new GameOptions { DataFolder = folder });
        game.Enter();
        MainTexts.AddTo(game);
        Family? family = null;
        return (Begins, Play);

        void Play(int number)
        {
            if (number > Begins)
                (family ??= new Family(game)).PlaysOf(1).Add("curriculum", 100 + number, """{"isCompleted":true}""");
        }
    });
}
