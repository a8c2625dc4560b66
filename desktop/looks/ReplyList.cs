using System.Collections.Concurrent;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Looks;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Desktop;

/// <summary>What children hear about their mistakes in many lectures at once, a line for each mistake.</summary>
internal static class ReplyList
{
    public static IEnumerable<string> Of(IEnumerable<Lecture> lectures)
    {
        var lines = new ConcurrentBag<(string Code, int Number, string Text)>();
        SideBySide.Play(lectures, lecture =>
        {
            using var run = new LectureRun(lecture);
            using var play = new PlayWatcher(run);
            var (task, heard, isWrong, number) = ("", new List<string>(), false, 0);
            play.Heard += sound =>
            {
                if (sound.Clip.IsSpeech)
                    heard.Add(sound.Clip.Name);
            };
            play.Happened += moment => isWrong |= moment == Moment.Wrong;
            play.Entered += Tell;
            play.Touching += _ => Tell();
            if (run.TryPlay(PlayStyle.WithMistakes) is { } trouble)
                heard.Add(trouble);
            Tell();

            void Tell()
            {
                if (isWrong)
                    lines.Add((lecture.Code, ++number, $"{play.Stage}\t{task}\t{string.Join(" | ", heard)}"));
                else if (heard.Count > 0)
                    task = heard[^1];
                heard.Clear();
                isWrong = false;
            }
        });
        return lines.Order().Select(static line => $"{line.Code}\t{line.Text}");
    }
}
