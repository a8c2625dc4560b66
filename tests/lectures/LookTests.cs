using System.Text.RegularExpressions;
using Tovana.SchoolDebug.Looks;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests;

/// <summary>Whoever judges a lecture by its sheet must see and read what a child does.</summary>
public sealed class LookTests
{
    private const int Height = 45;

    private static readonly Lecture s_lecture = Common.Script.BaseFramework.Lecture.Scenes.Lectures.Find("MN408")!;

    [Fact]
    public void ASheetShowsEachStageAtItsTellingMoments()
    {
        using var play = Play(PlayStyle.Right);
        using var mistakes = Play(PlayStyle.WithMistakes);
        using var waiting = Play(PlayStyle.Hesitating);
        var rows = StageRows.Overview(play, mistakes).ToArray();
        Assert.Equal(7, rows.Length);
        Assert.All(rows, static row =>
        {
            Assert.Equal([Moment.Turn, Moment.Right, Moment.Wrong, Moment.Course], row.Select(static cell => cell.Shot!.Moment));
            Assert.True(row[0].Shot!.Time < row[1].Shot!.Time && row[1].Shot!.Time < row[3].Shot!.Time);
            Assert.Single(row.Select(static cell => cell.Shot!.Stage).Distinct());
        });
        Assert.Equal(["Bimo is hungry. Bring Bimo the apple!", "One!", "Oh! Up here, please!", "Thank you! That was yummy!"], rows[0].Select(static cell => cell.Said));
        // A drag is drawn from the fruit to the mouth.
        Assert.True(rows[0][1].Shot!.Way.Count > 1);
        Assert.All(StageRows.Idle(waiting), static row => Assert.Equal(Moment.Help, row[1].Shot!.Moment));
        Assert.Equal(7, StageRows.Mistakes(mistakes).Count());
    }

    [Fact]
    public void TheScriptTellsWhoSaysWhatAndWhatIsCutOff()
    {
        using var play = new LectureLook(s_lecture, PlayStyle.Right, Height, stage: 2);
        play.Run.Game.Sound.Started += static sound =>
        {
            if (sound.Clip.Name == "Two! All eaten up.")
                StopSoon().Forget();
        };
        play.Play();
        var lines = play.Script.ToText(2).Split('\n');
        Assert.Contains(lines, static line => Regex.IsMatch(line, "vezo.*\"I'm hungry, too! Two carrots, please.\"  \\d\\.\\d s$"));
        Assert.Contains(lines, static line => line.Contains("\"Two! All eaten up.\"") && line.Contains("cut off after 0.5 s"));
        Assert.All(play.Shots, static shot => Assert.Equal(2, shot.Stage));

        static async Task StopSoon()
        {
            await Wait.Seconds(0.5f);
            SoundLoader.StopNarration();
        }
    }

    /// <summary>Whoever mends a reason has to see which answers it serves.</summary>
    [Fact]
    public void EachWrongAnswerStandsAboveWhatItIsTold()
    {
        var told = "";
        AnswerTrial.Play([Common.Script.BaseFramework.Lecture.Scenes.Lectures.Find("MN409")!], (_, text) => told = text);
        Assert.Equal(5, Regex.Count(told, "^Stage ", RegexOptions.Multiline));
        Assert.Matches("""touches sign 3\s+-> wrong: "Three is too many""", told);
        Assert.Matches("""touches sign 1\s+-> wrong: "One isn't enough""", told);
        Assert.DoesNotContain("RIGHT", told);
    }

    private static LectureLook Play(PlayStyle style)
    {
        var look = new LectureLook(s_lecture, style, Height);
        look.Play();
        Assert.Null(look.Trouble);
        return look;
    }
}
