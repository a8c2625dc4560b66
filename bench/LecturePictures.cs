using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Bench;

/// <summary>How long the pictures of all lectures take on a computer without a graphics card, and in which ones they take longest.</summary>
internal static class LecturePictures
{
    /// <summary>In each stage so many frames are drawn from the child's first turn on. The first ones make what all others share.</summary>
    private const int Frames = 30, Warm = 18;

    public static void Measure(IEnumerable<Lecture> lectures) => PictureTimes.Print("a picture of a lecture", lectures.Select(static lecture => (lecture.Code, TimeOf(lecture))));

    /// <summary>The milliseconds that a frame takes, in the stage that takes longest.</summary>
    private static double TimeOf(Lecture lecture)
    {
        using var run = new LectureRun(lecture);
        using var surface = new BitmapSurface(PictureTimes.Width, PictureTimes.Height);
        var (stage, slowest) = (-1, 0.0);
        run.Begins += robot => robot.Looked += _ =>
        {
            if (run.Game.Scenes.Find<IShowsStage>() is not { } shown || shown.StageNow == stage)
                return;
            stage = shown.StageNow;
            run.Game.Screen.Surface = surface;
            double[] times = [.. Enumerable.Range(0, Frames).Select(_ => PictureTimes.Of(run.Game)).Skip(Warm).Order()];
            slowest = Math.Max(slowest, times[times.Length / 2]);
            run.Game.Screen.Surface = null;
        };
        run.TryPlay();
        return slowest;
    }
}
