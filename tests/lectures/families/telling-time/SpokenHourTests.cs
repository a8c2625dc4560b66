using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Contents.Math.MM613;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>The hour of times like 3:10, said aloud: what no robot does.</summary>
public sealed class SpokenHourTests
{
    [Fact]
    public void TheHourCountsHoweverItIsSaidAndAnotherOneDoesNot()
    {
        using var run = new LectureRun(new MM613Scene());
        var answers = new Queue<(int Stage, string Words)>([(0, "seven ten"), (0, "three"), (1, "eleven thirty"), (2, "one o'clock")]);
        run.Host.NextWords = phrases =>
        {
            var (stage, words) = answers.Dequeue();
            Assert.Equal(stage, StageNow);
            Assert.Contains(words, phrases.Choices);
            return words;
        };
        run.Open();
        using var here = run.Game.Enter();
        Assert.True(run.Game.StepUntil(static () => StageNow == 3, 120));
        Assert.Empty(answers);
        Assert.Empty(run.Failures);
    }

    private static int StageNow => Game.Current.Scenes.Find<IShowsStage>()?.StageNow ?? -1;
}
