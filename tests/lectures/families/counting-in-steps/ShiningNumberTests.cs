/*
 * Tests how the second goal of a number line is reached and where it lies. The first test taps
 * dots itself, through the local Touch, and reads CurrentDot. The second lets a whole run play and
 * measures the goal's place on the screen at each touch.
 */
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
        // The tap on the first goal came too early, so the line still stands at dot 0.
        Assert.Equal(0, dots.CurrentDot!.index);
        for (var i = 1; i <= dots.step; i++)
            Touch(i);
        // With a step of 4, dots 1 to 4 are touched one by one, and then dot 8 directly, without 5
        // to 7.
        Touch(2 * dots.step);
        Assert.Equal(2 * dots.step, dots.CurrentDot.index);

        void Touch(int dot)
        {
            run.Game.Tap(dots.Dots[dot].Node);
            run.Game.Pass(1.5f);
        }
    }

    /// <summary>Whoever draws there would touch the way out.</summary>
    [Theory]
    [InlineData("MN481")]
    [InlineData("MN483")]
    [InlineData("MN485")]
    [InlineData("MN487")]
    [InlineData("MN490")]
    public void TheNextGoalNeverLiesBelowTheButtonInTheCorner(string code)
    {
        const float FromButton = 132, Apart = 200;
        using var run = new LectureRun(Common.Script.BaseFramework.Lecture.Scenes.Lectures.Find(code)!);
        var (game, hidden) = (run.Game, new List<string>());
        // The handler has to be in place before Play, which runs the lecture. It only gathers the
        // goals that lie too near, so that the assertion at the end can list them together.
        run.Begins += robot => robot.Touched += _ =>
        {
            if (game.Scenes.Find<MN481_BaseStage>() is not { Interact.CanInteract: true, dotController: var dots })
                return;
            var goal = dots.Dots[dots.targetNumberIndex];
            var place = game.Screen.MainCamera!.WorldToScreen(goal.Node.Position);
            // Both points are in screen coordinates: the button's is 132 short of the width and of
            // the height, and a goal has to keep 200 away from it.
            if (Vector2.Distance(place, new(game.Screen.Width - FromButton, Screen.Height - FromButton)) < Apart)
                hidden.Add($"{goal.number} at {place}");
        };
        run.Play();
        Assert.Empty(hidden);
    }
}
