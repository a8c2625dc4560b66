using Tovana.Contents.Math.Clocks;
using Tovana.Contents.Math.MM644;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>The child puts parts "on its watch", and lets go of them anywhere on it.</summary>
public sealed class OwnWatchTests
{
    [Theory]
    [InlineData(ClockPart.HourHand, ClockPart.Three)]
    [InlineData(ClockPart.MinuteHand, ClockPart.Twelve)]
    [InlineData(ClockPart.Frame, ClockPart.Three)]
    [InlineData(ClockPart.Face, ClockPart.Six)]
    public void ANumberRefusesNothingThatBelongsToTheWholeWatch(ClockPart part, ClockPart under)
    {
        using var run = LectureRun.Begin("MM644");
        var stage = run.PlayTo<MM644_Stage>();
        var piece = stage.tabs.Parts.First(piece => piece.part == part && piece.Node.IsActive);
        run.Game.Carry(piece.Node, stage.clock.PartOf(under).Position);
        Assert.True(run.Game.StepUntil(() => piece.Place is not null, 4));
    }
}
