using Tovana.Contents.Math.MN481;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>"And now four more", and the eight shines. A robot draws there.</summary>
public sealed class ShiningNumberTests
{
    [Theory]
    [InlineData("MN481")]
    [InlineData("MN487")]
    public void WhoeverHasReachedTheFirstGoalMayTouchTheNextOne(string code)
    {
        using var run = LectureRun.Begin(code);
        var dots = run.PlayTo<MN481_BaseStage>().dotController;
        run.Game.Pass(2);
        // Up to there one goes from number to number.
        Touch(dots.step);
        Assert.Equal(0, dots.CurrentDot!.index);
        for (var i = 1; i <= dots.step; i++)
            Touch(i);
        Touch(2 * dots.step);
        Assert.Equal(2 * dots.step, dots.CurrentDot.index);

        void Touch(int dot)
        {
            run.Game.Tap(dots.Dots[dot].Node);
            run.Game.Pass(1.5f);
        }
    }
}
