using System.Text.RegularExpressions;
using Tovana.SchoolDebug.Robot;

namespace Tovana.App.Tests.Robots;

/// <summary>The robot tells what a child would stumble over.</summary>
public sealed class RemarkTests
{
    [Theory]
    [InlineData(PlayStyle.Right, new[]
    {
        "Stage 1: \"tiny\" is only 60 units large",
        "Stage 1: Of \"edge\" only 30 units are on the screen",
        "Stage 1: Nothing is seen or heard when",
        "Stage 1: The child's first turn comes, and nobody has said what to do",
        "Stage 2: \"Once upon a time there was a very long line.\" is cut off after 1.0",
        "which was long, too.\" and \"Nobody could understand a single word of it.\" are said at once",
    })]
    [InlineData(PlayStyle.Interrupting, new[] { "Stage 1: A child who waits is never shown what to do" })]
    public void AClumsyLectureIsFoundOut(PlayStyle style, string[] faults)
    {
        using var run = new LectureRun(new ZZ101Scene());
        run.Game.Screen.SetWindow(4, 3);
        run.Play(style);
        Assert.Empty(run.Failures);
        var said = string.Join('\n', run.Remarks.Faults);
        Assert.True(faults.All(said.Contains), said);
        Assert.Contains(run.Remarks.Doubts, static doubt => doubt.Contains("\"another color\"", StringComparison.Ordinal));
        if (style == PlayStyle.Right)
            Assert.Equal("Stage 1: \"teapot\" hangs in the air.", Assert.Single(run.Remarks.Doubts, static doubt => doubt.EndsWith("air.", StringComparison.Ordinal)));
    }

    [Fact]
    public void ALectureThatLeavesAChildAloneIsFoundOut()
    {
        using var run = new LectureRun(new ZZ104Scene());
        run.Play(PlayStyle.WithMistakes);
        Assert.Empty(run.Failures);
        Assert.Equivalent(
            new[]
            {
                "After 6 mistakes nobody shows what is right.",
                "A mistake counts before anybody has asked anything.",
                "A child who has erred can't go on, and sees nothing new.",
                "\"Touch the other card, too, and it lies just where it has been lying all the time.\" is said on after a right answer.",
            },
            run.Remarks.Faults.Select(static fault => Regex.Replace(fault["Stage 1: ".Length..], " for [0-9.]+ s", "")).Distinct(), strict: true);
    }

    [Fact]
    public void AWrongPlaceThatTakesTheRightThingIsFoundOut()
    {
        using var run = new LectureRun(new ZZ103Scene());
        run.Play();
        Assert.Empty(run.Failures);
        var taken = run.Remarks.Faults.Where(static fault => fault.Contains("\"pear\" counts for \"bowl\"", StringComparison.Ordinal)).Order().ToArray();
        Assert.Equal(2, taken.Length);
        Assert.Contains("let go on \"cup\"", taken[0], StringComparison.Ordinal);
        Assert.Contains("let go on \"lid\"", taken[1], StringComparison.Ordinal);
    }
}
