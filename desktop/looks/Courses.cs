using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Looks;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Desktop;

/// <summary>What is heard and done in many lectures, played rightly and with mistakes: two folders of them show which lectures a change has touched.</summary>
internal static class Courses
{
    /// <summary>Tells each one as soon as it is there.</summary>
    public static void Play(IEnumerable<Lecture> lectures, Action<string, string> tell) =>
        SideBySide.Play(lectures.SelectMany(static lecture => new[] { (lecture, "", PlayStyle.Right), (lecture, "-mistakes", PlayStyle.WithMistakes) }), play =>
        {
            var (lecture, ending, style) = play;
            using var run = new LectureRun(lecture);
            using var watcher = new PlayWatcher(run);
            var script = new PlayScript(watcher);
            var trouble = run.TryPlay(style);
            tell(lecture.Code + ending, $"{script.ToCourse()}{trouble}");
        });
}
