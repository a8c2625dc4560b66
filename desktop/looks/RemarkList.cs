using System.Collections.Concurrent;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Desktop;

/// <summary>What the robot remarks in many lectures at once, a line each.</summary>
internal static class RemarkList
{
    public static IEnumerable<string> Of(IEnumerable<Lecture> lectures)
    {
        var lines = new ConcurrentBag<string>();
        Parallel.ForEach(lectures, lecture =>
        {
            using var run = new LectureRun(lecture);
            if (run.TryPlay() is { } trouble)
                lines.Add($"{lecture.Code}\t{trouble}");
            foreach (var remark in run.Remarks.Faults.Concat(run.Remarks.Doubts))
                lines.Add($"{lecture.Code}\t{remark}");
        });
        return lines.Order();
    }
}
