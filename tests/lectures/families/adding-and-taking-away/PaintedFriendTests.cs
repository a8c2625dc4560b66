using Tovana.Contents.Math.MO617;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Friends who all want the same crayon.</summary>
public sealed class PaintedFriendTests
{
    [Fact]
    public void ACrayonThatWasTouchedPaintsOneFriendAfterTheOther()
    {
        using var run = LectureRun.Begin("MO617");
        run.Game.Pass(8);
        var stage = run.Game.Scenes.Find<MO617_Stage>()!;
        run.Game.Tap(stage.tools[0].Node.Position);
        run.Game.Pass(0.6f);
        foreach (var friend in stage.persons)
        {
            run.Game.Tap(friend.Node.Position);
            run.Game.Pass(9);
        }
        run.Game.Pass(9);

        Assert.All(stage.persons, static friend => Assert.True(friend.IsPainted));
        Assert.Empty(run.Failures);
    }
}
