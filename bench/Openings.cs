/*
 * Times two waits: from an empty game to the first picture of a full scene, and from asking for
 * thirty spoken lines until they are there. Each measurement comes back as one padded line of the
 * table. FullScene runs Open several times, each in a new game, and takes the median. Narration
 * steps a single game that has an empty data folder of its own.
 */
using System.Diagnostics;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.Bench;

/// <summary>How long a child waits for the first picture of a full scene.</summary>
internal static class Openings
{
    /// <summary>A backdrop, four characters and sixty pictures, in a game that has shown nothing yet.</summary>
    public static string FullScene()
    {
        // Seven sorted runs have their median at index 3; a brief run has only index 0.
        var times = Enumerable.Range(0, Effort.Times(7)).Select(static _ => Open()).Order().ToArray();
        return $"{"first picture of a full scene",-34}{times[times.Length / 2],12:0.00}";
    }

    /// <summary>Thirty lines that were never spoken before: the first one, and all of them.</summary>
    public static string Narration()
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            using var game = new Game(new GameOptions { Simulated = false, DataFolder = folder.FullName });
            using var here = game.Enter();
            var stock = game.Services.Get<SoundStock>();
            var watch = Stopwatch.GetTimestamp();
            Task<SoundClip>[] lines = [.. Enumerable.Range(1, 30).Select(i => stock.Speech($"There are {i} apples in the basket. Can you count them?", Speaker.Narrator))];
            double? first = null;
            // A line that failed counts as completed too, so it cannot keep the loop going.
            while (!Array.TrueForAll(lines, static line => line.IsCompleted))
            {
                game.Step();
                if (lines[0].IsCompleted)
                    first ??= Stopwatch.GetElapsedTime(watch).TotalMilliseconds;
            }
            return $"{"first of 30 spoken lines, and all",-34}{first,12:0}{Stopwatch.GetElapsedTime(watch).TotalMilliseconds,10:0}";
        }
        finally
        {
            // The game is disposed where the try block ends, so before its folder is deleted.
            folder.Delete(recursive: true);
        }
    }

    private static double Open()
    {
        using var game = new Game();
        using var here = game.Enter();
        var names = Pictures.Names.Where(static (_, i) => i % 20 == 0).Take(60).ToArray();
        // Making the game and choosing the names stay outside the measured time.
        var watch = Stopwatch.GetTimestamp();
        SceneBasics.Add();
        var stage = new Node("stage");
        Backdrops.Meadow.AddTo(stage);
        foreach (var (friend, i) in Cast.All.Take(4).Select(static (friend, i) => (friend, i)))
            stage.Figure(friend, new((i * 300) - 450, -300));
        // Twelve in a row, from x = -770 to 770; the fifth row lies at y = 460.
        for (var i = 0; i < names.Length; i++)
            stage.Picture(Pictures.Get(names[i]), new((i % 12 * 140) - 770, (i / 12 * 140) - 100), 120);
        game.Step();
        using var picture = game.Screen.TakePicture();
        return Stopwatch.GetElapsedTime(watch).TotalMilliseconds;
    }
}
