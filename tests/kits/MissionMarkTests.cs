using Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

namespace Tovana.Kits.Tests;

/// <summary>The stars of a mission.</summary>
public sealed class MissionMarkTests : RunningApp
{
    [Fact]
    public void WhileTheChildCodesOnlyTheMarksOfItsCodingStagesAreSeen()
    {
        var controller = ExpStageProgressController.Add(5, coding: [2, 3]);
        controller.Init();
        var marks = controller.stageState;
        var seen = new List<string>();
        for (var i = 0; i < 5; i++)
        {
            if (i > 0)
                controller.SetNextStageProgress();
            Step(0.6f);
            seen.Add(string.Concat(marks.stepItems.Select(static mark => !mark.Node.IsActive ? ' ' : mark.IsActiveItem ? '*' : '.')));
        }
        Assert.Equal(["*....", " *.  ", " **  ", "****.", "*****"], seen);
        Assert.Throws<ArgumentException>(() => marks.Init(1));
    }
}
