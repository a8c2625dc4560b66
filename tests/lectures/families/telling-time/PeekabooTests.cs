using Tovana.Contents.Math.Clocks;
using Tovana.Contents.Math.MM603;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>What is seen of a window while a child looks on: a robot never does for long.</summary>
public sealed class PeekabooTests
{
    [Fact]
    public void WhoLooksOutOfAWindowHidesTwiceUnlessTheChildTurnsOn()
    {
        using var run = LectureRun.Begin(new MM603Scene());
        var stage = Game.Current.Scenes.FindAll<MM603_Stage>().Single();
        Assert.True(run.Game.StepUntil(() => stage.Interact is { CanInteract: true }, 30));
        // Vezo looks out at three.
        Lead(stage.clock.HourHand, 2 * TurningClock.Hour);
        Assert.Equal(["open", "close", "open", "close", "open"], Watch(12));
        Lead(stage.clock.HourHand, 2 * TurningClock.Hour);
        Assert.Equal(["close", "open", "close"], Watch(5));
        // The window is closed now, and opens once for the next one, who does more than look out.
        Lead(stage.clock.HourHand, TurningClock.Hour);
        Assert.Equal(["close", "open"], Watch(12));
        Assert.Empty(run.Failures);

        void Lead(ClockHand hand, int minutes)
        {
            var done = run.Game.Input.Draw([.. hand.WayTo(minutes).Select(run.Game.Screen.MainCamera!.WorldToScreen)]);
            Assert.True(run.Game.StepUntil(() => done.IsCompleted));
        }

        List<string> Watch(float seconds)
        {
            var seen = new List<string>();
            run.Game.StepUntil(() =>
            {
                if (stage.window.State.Current()?.Name is "open" or "close" && stage.window.State.Current()!.Name != seen.LastOrDefault())
                    seen.Add(stage.window.State.Current()!.Name);
                return false;
            }, seconds);
            return seen;
        }
    }
}
