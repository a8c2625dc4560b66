using Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

namespace Tovana.Kits.Tests;

/// <summary>The stars of a mission.</summary>
public sealed class MissionMarkTests : RunningApp
{
    [Fact]
    public void WhileTheChildCodesOnlyTheMarksOfItsMachineAreSeen()
    {
        var controller = ExpStageProgressController.Add(6, coding: [2, 3, 4, 5]);
        var marks = controller.stageState;
        marks.stagesPerMachine = 2;
        controller.Init();
        var seen = new List<string>();
        for (var i = 0; i < 6; i++)
        {
            if (i > 0)
                controller.SetNextStageProgress();
            Step(0.6f);
            seen.Add(string.Concat(marks.stepItems.Select(static mark => !mark.Node.IsActive ? ' ' : mark.IsActiveItem ? '*' : '.')));
        }
        Assert.Equal(["*.....", " *.   ", " **   ", "   *. ", "   ** ", "******"], seen);
        Assert.Throws<ArgumentException>(() => marks.Init(1));
    }
}
