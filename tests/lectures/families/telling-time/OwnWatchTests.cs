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
        MM644_Stage? stage = null;
        Assert.True(run.Game.StepUntil(() => (stage = Game.Current.Scenes.FindAll<MM644_Stage>().FirstOrDefault()) is { Interact.CanInteract: true }, 30));
        var piece = stage!.tabs.Parts.First(piece => piece.part == part && piece.Node.IsActive);
        var way = new[] { piece.Node.Position, stage.clock.PartOf(under).Position };
        run.Game.Input.Draw([.. way.Select(run.Game.Screen.MainCamera!.WorldToScreen)]);
        Assert.True(run.Game.StepUntil(() => piece.Place is not null, 4));
    }
}
