using System.Collections.Concurrent;
using System.Globalization;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Looks;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Desktop;

/// <summary>How many decibels each line of many lectures lies above all else that is heard meanwhile, the worst first.</summary>
internal static class SpeechList
{
    public static IEnumerable<string> Of(IEnumerable<Lecture> lectures)
    {
        var lines = new ConcurrentBag<(double Above, string Code, string Line)>();
        SideBySide.Play(lectures, lecture =>
        {
            using var run = new LectureRun(lecture);
            using var play = new PlayWatcher(run);
            var levels = new SpeechLevels(play);
            run.TryPlay();
            foreach (var (line, above) in levels.All)
                lines.Add((above, lecture.Code, line));
        });
        return lines.Order().Select(static line => string.Create(CultureInfo.InvariantCulture, $"{line.Above,5:0.0}\t{line.Code}\t{line.Line}"));
    }
}
