using Tovana.Contents.Math.Groups;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Hens with six eggs under each, to be touched one after the other.</summary>
public sealed class QuickCountTests
{
    [Fact]
    public void WhoeverIsQuickerThanTheCountingHasTouchedThemAll()
    {
        using var run = LectureRun.Begin("MN482");
        var stage = run.PlayTo<TapGroupsStage>(static stage => stage.Index == 1);
        foreach (var group in stage.groups)
            run.Game.Tap(group.cover);
        run.Game.Pass(6);
        Assert.All(stage.groups, static group => Assert.True(group.IsOpen));
        Assert.Empty(run.Failures);
    }
}
