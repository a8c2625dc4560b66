using System.Diagnostics;

namespace Tovana.Bench;

/// <summary>What pictures cost, and where they cost most.</summary>
internal static class PictureTimes
{
    /// <summary>A usual screen.</summary>
    public const int Width = 1920, Height = 1080;

    private const int MostNamed = 10;

    /// <summary>The milliseconds of one frame.</summary>
    public static double Of(Game game, float seconds = 1 / 60f)
    {
        var watch = Stopwatch.GetTimestamp();
        game.Step(seconds);
        return Stopwatch.GetElapsedTime(watch).TotalMilliseconds;
    }

    /// <summary>Prints what most take, and the slowest.</summary>
    public static void Print(string name, IEnumerable<(string Code, double Time)> measured)
    {
        var times = measured.OrderByDescending(static one => one.Time).ToArray();
        if (times.Length == 0)
            return;
        Console.WriteLine($"{name,-34}{times[times.Length / 2].Time,12:0.00}");
        foreach (var (code, time) in times.Take(MostNamed))
            Console.WriteLine($"{$"  in {code}",-34}{time,12:0.00}");
    }
}
