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
    private const int LecturesInMemory = 64;

    [Theory]
    [InlineData(PlayStyle.Right)]
    [InlineData(PlayStyle.WithMistakes)]
    [InlineData(PlayStyle.AtRandom)]
    public void IsPlayedToItsEnd(PlayStyle style) => Assert.Empty(Common.Script.BaseFramework.Lecture.Scenes.Lectures.All.Chunk(LecturesInMemory).SelectMany(batch => Play(batch, style)));

    [Fact]
    public void WaitsForTheChild() => Assert.Empty(FaultsOfAll(static lecture => Idle(lecture) is { } fault ? [fault] : []));

    /// <summary>Whoever waits for the end of a sound that isn't there waits for ever.</summary>
    [Fact]
    public void EverySoundThatALectureNamesIsThere()
    {
        var common = SoundSheet.Of(typeof(CommonSounds).Assembly, SoundUtils.CommonSound).Keys;
        Assert.Empty(FaultsOfAll(lecture =>
        {
            var assembly = lecture.GetType().Assembly;
            var named = assembly.GetTypes().Where(type => type.Name == $"{lecture.Code}_SoundKey").SelectMany(static type => type.ExGetAllPublicConstantValues<string>());
            return named.Select(static key => key.Value).Except(SoundSheet.Of(lecture.GetType()).Keys).Except(common);
        }));
    }

    private static ConcurrentBag<string> FaultsOfAll(Func<Lecture, IEnumerable<string>> check) => FaultsOf(Common.Script.BaseFramework.Lecture.Scenes.Lectures.All, check);

    private static ConcurrentBag<string> FaultsOf(IEnumerable<Lecture> lectures, Func<Lecture, IEnumerable<string>> check)
    {
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(lectures, lecture =>
        {
            foreach (var fault in check(lecture))
                faults.Add($"{lecture.Code}: {fault}");
        });
        return faults;
    }

    /// <summary>The games of a batch live until memory was searched for lectures that they keep.</summary>
    private static IEnumerable<string> Play(Lecture[] batch, PlayStyle style)
    {
        var runs = batch.ToDictionary(static lecture => lecture, static lecture => new LectureRun(lecture));
        try
        {
            var faults = FaultsOf(batch, lecture => Play(runs[lecture], style));
            return [.. faults, .. LectureRun.FindKept(runs.Values).Select(static code => $"{code}: is still in memory after its end")];
        }
        finally
        {
            foreach (var run in runs.Values)
                run.Dispose();
        }
    }

    private static List<string> Play(LectureRun run, PlayStyle style)
    {
        var faults = new List<string>();
        try
        {
            if (!run.Play(style).isCompleted)
                faults.Add("is not recorded as finished");
            run.GoHome();
        }
        catch (StuckException stuck)
        {
            faults.Add(stuck.Message);
        }
        // A warning is a missing sound, an animation that no figure has, or the like.
        return [.. faults, .. run.Failures, .. run.Warnings];
    }

    /// <summary>Looks on without touching anything. Greetings and stories go on by themselves, and some lectures are nothing else.</summary>
    private static string? Idle(Lecture lecture)
    {
        const float Patience = 120;
        using var run = new LectureRun(lecture);
        using var here = run.Game.Enter();
        run.Open();
        var shown = run.Game.Scenes.Find<IShowsStage>()!;
        bool IsOver() => run.Host.Requests.Count > 0;
        for (var stage = -1; stage != shown.StageNow && !IsOver();)
        {
            (stage, var asked) = (shown.StageNow, false);
            run.Game.StepUntil(() =>
            {
                var isSame = shown.StageNow == stage && !IsOver();
                asked |= isSame && shown.IsOpen;
                return !isSame;
            }, Patience);
            if (asked && (shown.StageNow != stage || IsOver()))
                return "goes on without the child";
        }
        return IsOver() ? lecture.Videos.Count > 0 ? null : "ends without the child" : shown.IsOpen ? null : "never waits for the child";
    }
}
