using Tovana.Contents.Math.JoiningAndSplitting;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

public sealed class GroupButtonTests
{
    /// <summary>A button that is to be touched "until it stops" is held by many a child.</summary>
    [Fact]
    public void AHeldButtonGoesOnUntilTheFingerLeavesItOrTheGroupIsFull()
    {
        using var run = LectureRun.Begin("MO573");
        var stage = run.PlayTo<AddStage>();

        Hold(1.7f);
        Assert.Equal(2, Count());

        run.Game.Tap(stage.buttons[0].Node);
        run.Game.Pass(1);
        Assert.Equal(3, Count());

        Hold(8);
        Assert.Equal(stage.room[0], Count());
        Assert.Empty(run.Failures);

        int Count() => stage.things.Sum(static group => group.Count(static thing => thing.IsSwitchedOn));

        void Hold(float seconds)
        {
            _ = run.Game.Input.Hold(run.Game.Screen.MainCamera!.WorldToScreen(stage.buttons[0].Node.Position), seconds);
            run.Game.Pass(seconds + 1);
        }
    }
}
