using System.Collections.Concurrent;
using System.Globalization;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Looks;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Desktop;

/// <summary>What could harm a child's eyes or ears in many lectures: each second that flashes or is full of stripes, and each bang.</summary>
internal static class FlashList
{
    /// <summary>In decibels above speech.</summary>
    private const float LoudestBang = 10;

    public static IEnumerable<string> Of(IEnumerable<Lecture> lectures)
    {
        var lines = new ConcurrentBag<string>();
        SideBySide.Play(lectures, lecture =>
        {
            using var run = new LectureRun(lecture);
            using var play = new PlayWatcher(run);
            using var flashes = new FlashMeter(run.Game);
            var bangs = new BangMeter(run.Game);
            var seconds = new Dictionary<(int Stage, int Second, string What), float>();
            flashes.Found += (share, what) =>
            {
                var second = (play.Stage, (int)play.Now, what);
                seconds[second] = MathF.Max(share, seconds.GetValueOrDefault(second));
            };
            if (run.TryPlay(PlayStyle.WithMistakes) is { } trouble)
                lines.Add($"{lecture.Code}\t{trouble}");
            foreach (var ((stage, second, what), share) in seconds)
                lines.Add(string.Create(CultureInfo.InvariantCulture, $"{lecture.Code}\tStage {stage}, second {second}: {share * 100:0} % of the screen {what}"));
            if (bangs.AboveSpeech > LoudestBang)
                lines.Add(string.Create(CultureInfo.InvariantCulture, $"{lecture.Code}\t{string.Join(", ", bangs.Loudest)}: {bangs.AboveSpeech:0.0} dB above speech"));
        });
        return lines.Order();
    }
}
