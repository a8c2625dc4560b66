using Tovana.App.Tests;
using Tovana.Contents.Math.Clocks;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Where the hands of a clock come to rest when a child lets go of them.</summary>
public sealed class TurningClockTests : RunningApp
{
    private readonly TurningClock _clock;

    public TurningClockTests()
    {
        SceneBasics.Add();
        _clock = TurningClock.Add(new Node("stage"), default, new());
        Game.Step();
    }

    [Theory]
    // Whole hours: the nearest one counts.
    [InlineData(false, 13 * 60, 40, 60, null, 14 * 60)]
    [InlineData(false, 13 * 60, -20, 60, null, 13 * 60)]
    [InlineData(true, 13 * 60, 385, 60, null, 19 * 60)]
    [InlineData(true, 13 * 60, 396, 60, null, 20 * 60)]
    [InlineData(true, 6 * 60, 36, 60, null, 7 * 60)]
    // Half hours stay what they are while the hour hand is turned.
    [InlineData(false, 13 * 60, 22, 30, null, (13 * 60) + 30)]
    [InlineData(true, (13 * 60) + 30, 170, 30, null, (16 * 60) + 30)]
    // At half past, the nine means half past nine, whatever time it was before.
    [InlineData(true, (8 * 60) + 30, 30, 30, null, (9 * 60) + 30)]
    [InlineData(true, (13 * 60) + 30, 90, 30, null, (15 * 60) + 30)]
    [InlineData(true, (10 * 60) + 30, -90, 30, null, (9 * 60) + 30)]
    // The minute that is asked for has a wide place, but not all of the dial.
    [InlineData(false, 13 * 60, 27, 30, 80, (13 * 60) + 20)]
    [InlineData(false, 13 * 60, 31, 30, 80, (13 * 60) + 30)]
    // Beside it the hand rests at the hour or at half past, far from any number.
    [InlineData(false, 13 * 60, 42, 30, 390, (13 * 60) + 30)]
    // On its way over the top the minute hand takes the hour along.
    [InlineData(false, 13 * 60, 46, 60, 13 * 60, 14 * 60)]
    // For 3:50 the hour hand may be led to the three, or a little before it, though it belongs just before the four.
    [InlineData(true, (13 * 60) + 50, 70, 30, 230, (15 * 60) + 50)]
    [InlineData(true, (13 * 60) + 50, 60, 30, 230, (15 * 60) + 50)]
    [InlineData(true, (13 * 60) + 50, 50, 30, 230, (14 * 60) + 50)]
    [InlineData(true, (13 * 60) + 20, 157, 30, 230, (15 * 60) + 20)]
    // For 1:20 it is one o'clock until the hand has come to the two.
    [InlineData(true, (15 * 60) + 20, -90, 30, 80, (13 * 60) + 20)]
    // For 4:30 it may come first, while the minute hand still points up; at the five it means five.
    [InlineData(true, 15 * 60, 90, 30, 270, 16 * 60)]
    [InlineData(true, 16 * 60, 60, 30, 270, 17 * 60)]
    // From half past three it is led only half as far to the four.
    [InlineData(true, (3 * 60) + 30, 30, 30, 270, (4 * 60) + 30)]
    public void HandsRestWhereTheChildMeansThem(bool isHour, int from, int turned, int step, int? asked, int expected)
    {
        (_clock.Minutes, _clock.step, _clock.asked) = (from, step, asked);
        if (asked % 30 > 0)
            _clock.ShowMinutes();
        var told = new List<int>();
        _clock.Turned += (_, before, now) => told.AddRange(before, now);
        Lead(isHour ? _clock.HourHand : _clock.MinuteHand, turned);
        Assert.Equal([from, expected], told);
        Step(1);
        Assert.Equal(expected, _clock.Minutes, 0.01f);
    }

    [Fact]
    public void TimeGoesOnOverNoonAndMidnightAndBack()
    {
        _clock.Minutes = 17 * 60;
        Assert.True(_clock.IsDay);
        for (var turn = 0; turn < 13; turn++)
        {
            Lead(_clock.MinuteHand, 60);
            Step(1);
        }
        Assert.Equal(30 * 60, _clock.Minutes, 0.01f);
        Assert.True(_clock.IsDay);
        Lead(_clock.HourHand, -60);
        Step(1);
        Assert.False(_clock.IsDay);
        Assert.Equal("five o'clock", TimeWords.Of((int)_clock.Minutes));
    }

    [Theory]
    [InlineData(12 * 60, (12 * 60) + 30)]
    [InlineData((12 * 60) + 30, 13 * 60)]
    public void StraightAcrossTheMiddleTimeGoesOn(int from, int expected)
    {
        (_clock.Minutes, _clock.step) = (from, 30);
        // A little beside the middle, now on one side and now on the other.
        foreach (var beside in new[] { -20, 0, 20 })
        {
            _clock.Minutes = from;
            var (start, end) = (_clock.MinuteHand.WayTo(0)[0], _clock.MinuteHand.WayTo(30)[^1]);
            Follow([.. Enumerable.Range(0, 11).Select(i => Vector3.Lerp(start, end, i / 10f) + new Vector3(beside, 0, 0))]);
            Step(1);
            Assert.Equal(expected, _clock.Minutes, 0.01f);
        }
    }

    private void Lead(ClockHand hand, int minutes) => Follow(hand.WayTo(minutes));

    private void Follow(IReadOnlyList<Vector3> way)
    {
        var done = Game.Input.Draw([.. way.Select(Game.Screen.MainCamera!.WorldToScreen)]);
        Assert.True(Game.StepUntil(() => done.IsCompleted));
        Game.Step();
    }
}
