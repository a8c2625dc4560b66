using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Looks;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Desktop;

/// <summary>A <see cref="Diary"/> for each way to play a lecture.</summary>
internal static class Diaries
{
    private static readonly PlayStyle[] s_styles = [PlayStyle.Right, PlayStyle.WithMistakes, PlayStyle.Hesitating];

    /// <summary>Tells each one as soon as it is there.</summary>
    public static void Play(IEnumerable<Lecture> lectures, Action<string, string> tell) =>
        SideBySide.Play(lectures.SelectMany(static lecture => s_styles.Select(style => (lecture, style))), play =>
        {
            using var run = new LectureRun(play.lecture);
            using var watcher = new PlayWatcher(run);
            var diary = new Diary(watcher);
            var trouble = run.TryPlay(play.style);
            tell($"{play.lecture.Code}-{play.style}", $"{diary}{trouble}");
        });
}
