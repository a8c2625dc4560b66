using System.Diagnostics;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Bench;

/// <summary>How long the pictures of all lectures take on a computer without a graphics card, and in which ones they take longest.</summary>
internal static class LecturePictures
{
    private const int Width = 1920, Height = 1080, MostNamed = 10;

    /// <summary>In each stage so many frames are drawn from the child's first turn on. The first ones make what all others share.</summary>
    private const int Frames = 30, Warm = 18;

    public static void Measure(string? codes)
    {
        var lectures = Lectures.All.Where(lecture => lecture.Code.StartsWith(codes ?? "", StringComparison.OrdinalIgnoreCase)).Take(Effort.Times(int.MaxValue));
        var times = lectures.Select(static lecture => (lecture.Code, Time: TimeOf(lecture))).OrderByDescending(static one => one.Time).ToArray();
        Console.WriteLine($"{"a picture of a lecture",-34}{times[times.Length / 2].Time,12:0.00}");
        foreach (var (code, time) in times.Take(MostNamed))
            Console.WriteLine($"{$"  in {code}",-34}{time,12:0.00}");
    }

    /// <summary>The milliseconds that a frame takes, in the stage that takes longest.</summary>
    private static double TimeOf(Lecture lecture)
    {
        using var run = new LectureRun(lecture);
        using var surface = new BitmapSurface(Width, Height);
        var (stage, slowest) = (-1, 0.0);
        run.Begins += robot => robot.Looked += _ =>
        {
            if (run.Game.Scenes.Find<IShowsStage>() is not { } shown || shown.StageNow == stage)
                return;
            stage = shown.StageNow;
            run.Game.Screen.Surface = surface;
            double[] times = [.. Enumerable.Range(0, Frames).Select(_ => TimeOf(run.Game)).Skip(Warm).Order()];
            slowest = Math.Max(slowest, times[times.Length / 2]);
            run.Game.Screen.Surface = null;
        };
        run.TryPlay();
        return slowest;
    }

    private static double TimeOf(Game game)
    {
        var watch = Stopwatch.GetTimestamp();
        game.Step();
        return Stopwatch.GetElapsedTime(watch).TotalMilliseconds;
    }
}
