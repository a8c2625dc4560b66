using Tovana.Contents.Math.FairShares;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Something is cut into equal pieces.</summary>
public sealed class CutTests
{
    /// <summary>The tool is back at the beginning by then, but whoever was told to cut to the end means the rest.</summary>
    [Fact]
    public void WhoeverHasStoppedHalfWayMayGoOnFromThere()
    {
        const float Stop = 0.6f;
        using var run = LectureRun.Begin("MN664");
        var stage = run.PlayTo<CutStage>();
        var line = stage.whole.Lines[0];
        var (grip, way) = (line.Way[0], line.Way[^1] - line.Way[0]);
        var start = stage.whole.Node.Position - (way / 2);
        run.Game.Carry(start + (way * Stop), start + way);
        Assert.False(line.IsDone);
        run.Game.Carry(grip, grip + (way * Stop));
        run.Game.Carry(start + (way * Stop), start + way);
        Assert.True(line.IsDone);
    }
}
