using System.Collections.Concurrent;
using Tovana.Common.Extensions;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests;

/// <summary>Plays every lecture there is, from its loading to its record.</summary>
public sealed class EveryLectureTests
{
    private const float SecondsAtHome = 6;

    [Theory]
    [InlineData(PlayStyle.Right, 16, 9, 60)]
    [InlineData(PlayStyle.WithMistakes, 4, 3, 60)]
    [InlineData(PlayStyle.AtRandom, 20, 9, 60)]
    [InlineData(PlayStyle.Interrupting, 16, 9, 30)]
    [InlineData(PlayStyle.Clumsy, 4, 3, 30)]
    public void IsPlayedToItsEndOnAllComputers(PlayStyle style, int width, int height, int framesPerSecond)
    {
        var (progress, left) = (new Progress($"{style}"), new Leftovers());
        var faults = FaultsOfAll(lecture =>
        {
            var run = new LectureRun(lecture, new() { FramesPerSecond = framesPerSecond });
            run.Game.Screen.SetWindow(width, height);
            if (style == PlayStyle.Right)
                DrawnInParts.Watch(run);
            var found = Play(run, style);
            left.Add(run);
            progress.Tell(lecture, found);
            return found;
        });
        AssertNone(faults.Concat(left.Find().Select(static code => $"{code}: is still in memory after its end")));
    }

    /// <summary>Whoever waits for the end of a sound that isn't there waits for ever.</summary>
    [Fact]
    public void EverySoundThatALectureNamesIsThere()
    {
        var common = SoundSheet.Of(typeof(CommonSounds).Assembly, SoundUtils.CommonSound).Keys;
        AssertNone(FaultsOfAll(lecture =>
        {
            var assembly = lecture.GetType().Assembly;
            var named = assembly.GetTypes().Where(type => type.Name == $"{lecture.Code}_SoundKey").SelectMany(static type => type.ExGetAllPublicConstantValues<string>());
            return named.Select(static key => key.Value).Except(SoundSheet.Of(lecture.GetType()).Keys).Except(common);
        }));
    }

    /// <summary>Else nobody finds it in the app.</summary>
    [Fact]
    public void EveryLectureStandsInTheCatalogue() =>
        AssertNone(Chosen.Lectures.Where(static lecture => LectureCatalogue.Find(lecture.Code) is null).Select(static lecture => $"{lecture.Code}: has no line in app/data/catalogue"));

    /// <summary>The song of home is heard there only.</summary>
    [Fact]
    public void NoTwoGamesOfADayShareASong()
    {
        const string Home = "BGM003";
        var songs = Chosen.Lectures.ToDictionary(static lecture => lecture.Code, static lecture => SoundSheet.Of(lecture.GetType()).Songs.Distinct());
        AssertNone(from day in LectureCatalogue.Days
                   from lecture in day.Lectures
                   from song in songs.GetValueOrDefault(lecture.Code, [])
                   group lecture.Code by (day.Name, song) into games
                   where games.Key.song == Home || games.Count() > 1
                   select $"{games.Key.Name}: {string.Join(" and ", games)} play {games.Key.song}");
    }

    /// <summary>Says all of them, and each in full.</summary>
    private static void AssertNone(IEnumerable<string> faults)
    {
        var all = string.Join('\n', faults.Order());
        Assert.True(all.Length == 0, all);
    }

    private static ConcurrentBag<string> FaultsOfAll(Func<Lecture, IEnumerable<string>> check)
    {
        var faults = new ConcurrentBag<string>();
        SideBySide.Play(Chosen.Lectures, lecture =>
        {
            foreach (var fault in check(lecture))
                faults.Add($"{lecture.Code}: {fault}");
        });
        return faults;
    }

    private static List<string> Play(LectureRun run, PlayStyle style)
    {
        var faults = new List<string>();
        try
        {
            var record = run.Play(style);
            if (record is not { isCompleted: true })
                faults.Add("is not recorded as finished");
            if (style == PlayStyle.Right && record is { retry: > 0 })
                faults.Add("counts mistakes of somebody who makes none");
            run.GoHome();
            // What was drawn last is kept until home is drawn.
            run.Game.Pass(SecondsAtHome);
        }
        catch (StuckException stuck)
        {
            faults.Add(stuck.Message);
        }
        // A warning is a missing sound, an animation that no figure has, or the like.
        return [.. faults, .. run.Remarks.Faults, .. run.Failures, .. run.Warnings];
    }
}
