using System.Collections.Concurrent;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Desktop;

/// <summary>What the robot remarks in many lectures at once, a line each.</summary>
internal static class RemarkList
{
    public static IEnumerable<string> Of(IEnumerable<Lecture> lectures) => Of(lectures, PlayStyle.Right);

    /// <summary>Where a child that waits, or keeps touching what leads nowhere, is left alone.</summary>
    public static IEnumerable<string> OfPatience(IEnumerable<Lecture> lectures) => Of(lectures, PlayStyle.Hesitating, PlayStyle.Insisting);

    private static IOrderedEnumerable<string> Of(IEnumerable<Lecture> lectures, params PlayStyle[] styles)
    {
        var lines = new ConcurrentBag<string>();
        SideBySide.Play(lectures.SelectMany(lecture => styles.Select(style => (lecture, style))), play =>
        {
            var (lecture, style) = play;
            using var run = new LectureRun(lecture);
            if (run.TryPlay(style) is { } trouble)
                lines.Add($"{lecture.Code}\t{trouble}");
            foreach (var remark in run.Remarks.Faults.Concat(run.Remarks.Doubts))
                lines.Add($"{lecture.Code}\t{remark}");
        });
        return lines.Order();
    }
}
