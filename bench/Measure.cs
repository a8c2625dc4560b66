using System.Diagnostics;

namespace Tovana.Bench;

/// <summary>Runs a scene until it is warm and takes the median frame.</summary>
internal static class Measure
{
    private const int Sums = 1_000_000;

    public static string Frames(BenchScene scene)
    {
        using var game = new Game();
        using var here = game.Enter();
        new Node("camera").Add<Camera>();
        return Frames(scene.Name, game, scene.Build(game));
    }

    /// <summary>The same for a game that runs already.</summary>
    public static string Frames(string name, Game game, Action step)
    {
        game.Screen.Surface = new RecordingSurface(1920, 1080);
        var frames = Effort.Times(200);
        for (var i = 0; i < frames; i++)
            Run(game, step);
        var before = GC.GetAllocatedBytesForCurrentThread();
        var times = Enumerable.Range(0, frames).Select(_ => Time(() => Run(game, step))).Order().ToArray();
        // The list of times itself takes some bytes.
        var bytes = Math.Max(0, (GC.GetAllocatedBytesForCurrentThread() - before - 20_000) / frames);
        var median = times[times.Length / 2];
        return $"{name,-34}{median,12:0.00}{median / Arithmetic(),10:0.0}{bytes,16:0}";
    }

    private static void Run(Game game, Action step)
    {
        step();
        game.Step();
    }

    /// <summary>The milliseconds of a million multiplications and sums.</summary>
    private static double Arithmetic() => Enumerable.Range(0, 20).Select(static _ => Time(static () =>
    {
        var sum = Vector4.One;
        for (var i = 0; i < Sums; i++)
            sum = (sum * 0.999f) + Vector4.One;
        GC.KeepAlive(sum);
    })).Min();

    private static double Time(Action action)
    {
        var watch = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(watch).TotalMilliseconds;
    }
}
