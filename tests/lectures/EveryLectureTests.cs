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
    public void IsPlayedToItsEnd(PlayStyle style)
    {
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(Common.Script.BaseFramework.Lecture.Scenes.Lectures.All, lecture =>
        {
            foreach (var fault in Play(lecture, style))
                faults.Add($"{lecture.Code}: {fault}");
        });
        Assert.Empty(faults);
    }

    [Fact]
    public void NoStageGoesOnWithoutAnAnswer()
    {
        const float Seconds = 120;
        foreach (var lecture in Common.Script.BaseFramework.Lecture.Scenes.Lectures.All)
        {
            using var run = new LectureRun(lecture);
            run.Open();
            var shown = run.Game.Scenes.Find<IShowsStage>()!;
            // A story may come first, which goes on by itself.
            Assert.True(run.Game.StepUntil(() => shown.IsOpen, Seconds), $"{lecture.Code} never waits for the child.");
            var stage = shown.StageNow;
            run.Game.StepUntil(static () => false, Seconds);
            Assert.Equal((lecture.Code, stage, true, 0), (lecture.Code, shown.StageNow, shown.IsOpen, run.Host.Requests.Count));
        }
    }

    /// <summary>Whoever waits for the end of a sound that isn't there waits for ever.</summary>
    [Fact]
    public void EverySoundThatALectureNamesIsThere()
    {
        var common = SoundSheet.Of(typeof(CommonSounds).Assembly, SoundUtils.CommonSound).Keys;
        Assert.All(Common.Script.BaseFramework.Lecture.Scenes.Lectures.All, lecture =>
        {
            var assembly = lecture.GetType().Assembly;
            var named = assembly.GetTypes().Where(type => type.Name == $"{lecture.Code}_SoundKey").SelectMany(static type => type.ExGetAllPublicConstantValues<string>());
            Assert.Empty(named.Select(static key => key.Value).Except(SoundSheet.Of(assembly, lecture.Code).Keys).Except(common));
        });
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
}
