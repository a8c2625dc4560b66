using Tovana.SchoolDebug.Looks;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests;

/// <summary>A child who can't read depends on every word. "./look speech" measures all other lectures, too.</summary>
public sealed class SpeechLevelTests
{
    /// <summary>In decibels above all else that is heard.</summary>
    private const double Least = 6, Usual = 10;

    [Fact]
    public void WhoeverSpeaksIsHeardAboveTheLoudestEffects()
    {
        var lines = new[] { "MN647", "MO655", "MN554", "MN622" }.AsParallel().SelectMany(Measure).ToArray();
        Assert.DoesNotContain(lines, static line => line.Above < Least);
        Assert.InRange(lines.Count(static line => line.Above < Usual), 0, lines.Length / 10);
    }

    private static (string Line, double Above)[] Measure(string code)
    {
        using var run = new LectureRun(Common.Script.BaseFramework.Lecture.Scenes.Lectures.Find(code)!);
        using var play = new PlayWatcher(run);
        var levels = new SpeechLevels(play);
        Assert.Null(run.TryPlay());
        return [.. levels.All];
    }
}
