using Tovana.Contents.Math.Jumps;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>"Count five more, and touch that stone!" Many count by touching each stone on the way.</summary>
public sealed class CountedStonesTests
{
    [Theory]
    [InlineData(5, 0)]
    [InlineData(4, 1)]
    public void TouchingEachStoneCountsThemAndOnlyStoppingTooEarlyIsAMistake(int touched, int mistakes)
    {
        using var run = LectureRun.Begin("MN477");
        var stage = run.PlayTo<JumpStage>();
        run.Game.Pass(12);
        foreach (var stone in stage.allButton[1..(touched + 1)])
        {
            run.Game.Tap(stone.Node);
            run.Game.Pass(1);
        }
        run.Game.Pass(3);
        Assert.Equal((mistakes, 1 - mistakes), (stage.StageResult!.wrongCount.Value, stage.StageResult.correctCount.Value));
    }
}
