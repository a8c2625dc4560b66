using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Contents.Math.MM613;
using Tovana.Modules.Speaking;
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
        while (answers.Count > 0)
        {
            var left = answers.Count;
            Assert.True(run.Game.StepUntil(static () => Microphone is not null, 60));
            // It still grows.
            run.Game.StepUntil(static () => false, 1);
            run.Game.Input.Tap(run.Game.Screen.MainCamera!.WorldToScreen(Microphone!.Position)).Forget();
            Assert.True(run.Game.StepUntil(() => answers.Count < left, 40));
        }
        Assert.True(run.Game.StepUntil(static () => StageNow == 3, 60));
        Assert.Empty(run.Failures);
    }

    /// <summary>When the child may touch it.</summary>
    private static Node? Microphone => Game.Current.Scenes.FindAll<SpokenChoice>().SelectMany(static choice => ((IKnowsNextMoves)choice).NextMoves()).OfType<Move.Tap>().FirstOrDefault()?.Thing;

    private static int StageNow => Game.Current.Scenes.Find<IShowsStage>()?.StageNow ?? -1;
}
