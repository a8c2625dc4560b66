using Tovana.Contents.Math.Clocks;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>"Seven o'clock" is the seven, and "thirty" the three: many children turn the long hand there, or begin with the short one. A robot never does.</summary>
public sealed class LongHandTests
{
    [Theory]
    [InlineData("MM602", 15, "The long hand went back to the top. Try the short one!")]
    [InlineData("MM603", 15, "The long hand went back to the top. Try the short one!")]
    [InlineData("MM605", 35, "The long hand stays at the top. Turn the short one!")]
    [InlineData("MM609", 17, "For thirty, the long hand points straight down. Then the short hand is halfway to the next number.")]
    [InlineData("MM610", 20, "The short hand shows the hour. For o'clock, the long hand points straight up to the twelve.")]
    public void WhoeverTurnsItToANumberHearsWhereItBelongs(string code, int minutes, string expected) =>
        AssertHeard(code, static clock => clock.MinuteHand, minutes, expected);

    [Fact]
    public void WhoeverFirstLeadsTheShortHandOnForHalfPastHearsWhichOneComesNext() =>
        AssertHeard("MM609", static clock => clock.HourHand, 30, "The short hand is right! Now the long one.");

    private static void AssertHeard(string code, Func<TurningClock, ClockHand> hand, int minutes, string expected)
    {
        using var run = LectureRun.Begin(code);
        TurningClock? clock = null;
        Assert.True(run.Game.StepUntil(() => (clock = Game.Current.Scenes.FindAll<TurningClock>(Among.Active).FirstOrDefault(static clock => Interact.Above(clock.Node) is { CanInteract: true })) is not null, 60));
        var heard = run.Listen();
        run.Game.Input.Draw([.. hand(clock!).WayTo(minutes).Select(run.Game.Screen.MainCamera!.WorldToScreen)]);
        Assert.True(run.Game.StepUntil(() => heard.Contains(expected), 6), string.Join('\n', heard));
    }
}
