using Tovana.Contents.Math.FairShares;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Something is cut into equal pieces.</summary>
public sealed class CutTests
{
    /// <summary>As soon as a tool was let go too soon, each touch elsewhere is a mistake, too, until one has come to its end. Where there is only one tool, it is always meant.</summary>
    [Theory]
    [InlineData("MN664", 0, 2, 2)]
    [InlineData("MN680", 1, 3, 3)]
    public void WhoeverTouchesSomethingElseHasGivenUpTheCut(string code, int before, int after, int done)
    {
        using var run = LectureRun.Begin(code);
        var stage = run.PlayTo<CutStage>();
        var (grip, way) = (stage.whole.Lines[0].Way[0], stage.whole.Lines[0].Way[^1] - stage.whole.Lines[0].Way[0]);
        var beside = stage.whole.Node.Position + new Vector3(620, -280, 0);
        run.Game.Carry(beside, beside);
        Assert.Equal(before, stage.StageResult!.wrongCount.Value);
        run.Game.Carry(grip, grip + (way * 0.6f));
        run.Game.Carry(beside, beside);
        Assert.Equal(after, stage.StageResult.wrongCount.Value);
        run.Game.Carry(grip, grip + way);
        run.Game.Carry(beside, beside);
        Assert.Equal(done, stage.StageResult.wrongCount.Value);
    }
}
