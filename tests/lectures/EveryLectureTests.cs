using System.Collections.Concurrent;
using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests;

/// <summary>Plays every lecture there is, from its loading to its record.</summary>
public sealed class EveryLectureTests
{
    [Theory]
    [InlineData(PlayStyle.Right)]
    [InlineData(PlayStyle.WithMistakes)]
    [InlineData(PlayStyle.AtRandom)]
    public void IsPlayedToItsEnd(PlayStyle style) => Assert.Empty(FaultsOfAll(lecture => Play(lecture, style)));

    [Fact]
    public void NoStageGoesOnWithoutAnAnswer() => Assert.Empty(FaultsOfAll(static lecture => Idle(lecture) is { } fault ? [fault] : []));

    /// <summary>Whoever waits for the end of a sound that isn't there waits for ever.</summary>
    [Fact]
    public void EverySoundThatALectureNamesIsThere()
    {
        var common = SoundSheet.Of(typeof(CommonSounds).Assembly, SoundUtils.CommonSound).Keys;
        Assert.Empty(FaultsOfAll(lecture =>
        {
            var assembly = lecture.GetType().Assembly;
            var named = assembly.GetTypes().Where(type => type.Name == $"{lecture.Code}_SoundKey").SelectMany(static type => type.ExGetAllPublicConstantValues<string>());
            return named.Select(static key => key.Value).Except(SoundSheet.Of(assembly, lecture.Code).Keys).Except(common);
        }));
    }

    private static ConcurrentBag<string> FaultsOfAll(Func<Lecture, IEnumerable<string>> check)
    {
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(Common.Script.BaseFramework.Lecture.Scenes.Lectures.All, lecture =>
        {
            foreach (var fault in check(lecture))
                faults.Add($"{lecture.Code}: {fault}");
        });
        return faults;
    }

    private static List<string> Play(Lecture lecture, PlayStyle style)
    {
        using var run = new LectureRun(lecture);
        var faults = new List<string>();
        try
        {
            var record = run.Play(style);
            if (!record.isCompleted)
                faults.Add("is not recorded as finished");
            if (!run.LeavesNothingBehind())
                faults.Add("is still in memory after its end");
        }
        catch (StuckException stuck)
        {
            faults.Add(stuck.Message);
        }
        // A warning is a missing sound, an animation that no figure has, or the like.
        return [.. faults, .. run.Failures, .. run.Warnings];
    }

    /// <summary>Looks on for two minutes without touching anything. Stories go on by themselves, and some lectures are nothing else.</summary>
    private static string? Idle(Lecture lecture)
    {
        const float Seconds = 120, LongestStory = 600;
        using var run = new LectureRun(lecture);
        run.Open();
        var shown = run.Game.Scenes.Find<IShowsStage>()!;
        if (!run.Game.StepUntil(() => shown.IsOpen || run.Host.Requests.Count > 0, LongestStory) || !shown.IsOpen)
            return lecture.Videos.Count > 0 && run.Host.Requests.Count > 0 ? null : "never waits for the child";
        var stage = shown.StageNow;
        run.Game.StepUntil(static () => false, Seconds);
        return shown.StageNow == stage && shown.IsOpen && run.Host.Requests.Count == 0 ? null : "goes on without the child";
    }
}
