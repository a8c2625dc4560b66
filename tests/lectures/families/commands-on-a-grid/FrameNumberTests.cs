using Tovana.Contents.Coding.C1064;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.SchoolDebug.Robot;
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Lectures.Tests.Families;

/// <summary>How often a frame repeats what is inside.</summary>
public sealed class FrameNumberTests : IDisposable
{
    private readonly LectureRun _run = new(new C1064Scene());

    public void Dispose() => _run.Dispose();

    /// <summary>The bubble closes as soon as the finger has left it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ANumberPulledOutOfItsBubbleIsChosen(bool ontoFrame)
    {
        _run.Open();
        using var here = _run.Game.Enter();
        var stage = _run.PlayTo<CodingTaskStage>();
        stage.Give(ScriptStep.Repeat(2, Right));
        var frame = (PlavoRepeatCommandBlock)stage.codingController.RootBlock.Blocks[0];
        _run.Game.Tap(frame.ClickArea.Node);
        var three = stage.commandBlockSelectPanelDict[frame.Command].buttons[1].Node;
        _run.Game.Carry(three, ontoFrame ? frame.ClickArea.Node.Position : new(0, 200, 0));

        Assert.Equal(3, frame.RepeatCount);
        Assert.Empty(_run.Failures);
    }
}
