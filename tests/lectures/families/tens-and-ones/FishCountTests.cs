using Tovana.Modules.Schools;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

public sealed class FishCountTests
{
    /// <summary>Whoever skips a fish, and touches the number that it has heard last, needs to know that there are more.</summary>
    [Fact]
    public void WhoeverHasCountedTooFewHearsThatThereAreMore()
    {
        using var run = LectureRun.Begin("MN514");
        var stage = run.PlayTo<SchoolStage>();
        run.Game.Pass(5);
        var heard = run.Listen();
        foreach (var fish in stage.fishes[1..])
        {
            run.Game.Tap(fish.Node.Position);
            run.Game.Pass(0.5f);
        }
        run.Game.Tap(Array.Find(stage.buttons, button => button.number == stage.fishes.Length - 1)!.Node.Position);
        Assert.True(run.Game.StepUntil(() => heard.Contains("Twelve isn't enough. Count again!"), 3), string.Join('\n', heard));
    }
}
