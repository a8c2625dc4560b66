using Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

namespace Tovana.Kits.Tests;

/// <summary>The stars of a mission.</summary>
public sealed class MissionMarkTests : RunningApp
{
    [Fact]
    public void AMissionShowsItsMarksExceptWhileTheChildCodes()
    {
        var marks = new Node("Marks", UiNodes.Canvas("canvas", CanvasMode.Overlay).Node).Add<ExpStageState>();
        var model = new Node("model").Add<ExpStageProgressModel>(own => own.stageDataArr =
            [new(ExpStageData.EStageType.Basic), new(ExpStageData.EStageType.Coding), new(ExpStageData.EStageType.Basic)]);
        var controller = new Node("controller").Add<ExpStageProgressController>(own => (own.stageState, own.stageProgressModel) = (marks, model));
        controller.Init();
        var seen = new List<(bool, int)>();
        for (var i = 0; i < 3; i++)
        {
            Step(0.6f);
            seen.Add((marks.Node.IsSwitchedOn, marks.stepItems.Count(static item => item.IsActiveItem)));
            if (i < 2)
                controller.SetNextStageProgress();
        }
        Assert.Equal([(true, 1), (false, 2), (true, 3)], seen);
        Assert.Throws<ArgumentException>(() => marks.Init(1));
    }
}
