using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.SchoolDebug.Robot;
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Lectures.Tests.Families;

/// <summary>How often a frame repeats what is inside.</summary>
public sealed class FrameNumberTests
{
    /// <summary>The bubble closes as soon as the finger has left it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ANumberPulledOutOfItsBubbleIsChosen(bool ontoFrame)
    {
        using var run = LectureRun.Begin("C1064");
        var stage = run.PlayTo<CodingTaskStage>();
        stage.Give(ScriptStep.Repeat(2, Right));
        var frame = (PlavoRepeatCommandBlock)stage.codingController.RootBlock.Blocks[0];
        run.Game.Tap(frame.ClickArea.Node);
        var three = stage.commandBlockSelectPanelDict[frame.Command].buttons[1].Node;
        run.Game.Carry(three, ontoFrame ? frame.ClickArea.Node.Position : new(0, 200, 0));

        Assert.Equal(3, frame.RepeatCount);
        Assert.Empty(run.Failures);
    }
}
