using Tovana.Contents.Math.MN604.Scripts;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

public sealed class JewelCountTests
{
    /// <summary>Sixteen are many: whoever needs a while for them is neither asked again nor told to count meanwhile.</summary>
    [Fact]
    public void WhoeverCountsWithItsFingerHearsOnlyTheNumbers()
    {
        using var run = LectureRun.Begin("MN604");
        var stage = run.PlayTo<MN604_Stage>(static stage => stage.jewelArr.Length == 16);
        run.Game.Pass(10);
        var heard = run.Listen();
        foreach (var jewel in stage.jewelArr)
        {
            run.Game.Tap(jewel.Position);
            run.Game.Pass(1);
        }
        Assert.Equal(Enumerable.Range(1, 16).Select(static number => Formula.Sentence($"{number}")), heard);
    }
}
